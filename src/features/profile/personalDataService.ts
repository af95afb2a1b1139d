import * as v from 'valibot';
import { flag, flagOrNull, givenAnything, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

/** How a save is answered: with fields of the record, or with no more than that it was taken. */
export const saved = <Shape extends v.GenericSchema>(shape: Shape) =>
  v.pipe(
    givenAnything,
    v.transform((answer) => (typeof answer === 'object' && !Array.isArray(answer) ? answer : {})),
    shape,
  );

const personalReply = saved(
  v.looseObject({
    status: flagOrNull,
    weight: value,
    code: text,
    message: v.nullish(v.string()),
    user: v.nullish(v.looseObject({ emailOffice: value, mobile: value, height: value, birthday: value, govId: value })),
  }),
);
export type PersonalReply = v.InferOutput<typeof personalReply>;

/** The service took the request and refused what it asked for. */
export class RefusedSave extends Error {
  constructor(
    readonly code: string,
    message?: string | null,
  ) {
    super(message ?? '');
  }
}

/** Changes the given fields of the person's data. A refusal that comes as an answer is a failure all the same. */
export async function updatePersonalData(body: object): Promise<PersonalReply> {
  const reply = await post(path`api/updatePersonalPartialData`, body, personalReply);
  if (reply.status === false) throw new RefusedSave(reply.code, reply.message);
  return reply;
}

const standardData = v.looseObject({
  systolicBlood1: value,
  systolicBlood2: value,
  diastolicBlood1: value,
  diastolicBlood2: value,
  heartrate1: value,
  heartrate2: value,
  exercise: value,
  sleep: text,
  birthday: text,
  govId: text,
  weight: value,
  height: value,
  isPersonalModify: flag,
  initSetting: text,
});
/** The person's norms and goals, and how far the first setup has come. */
export type StandardData = v.InferOutput<typeof standardData>;

export const getPersonalDefinedData = () => get(path`api/getPersonalDefinedData`, standardData);

const savedData = v.pipe(
  saved(standardData),
  v.transform((data) => (data.systolicBlood1 ? data : null)),
);
/** The record as it is now, or null from a service that doesn't repeat it. */
export const updatePersonalDefinedData = (body: object) => post(path`api/updatePersonalDefinedData`, body, savedData);

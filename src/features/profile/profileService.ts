import { z } from 'zod';
import { anything, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const personalInfo = z.looseObject({
  accountId: text,
  accountName: text,
  govId: text,
  birthday: text,
  photo: z.string().nullish(),
  emailOffice: text,
  mobile: text,
  emrRelationship: text,
  emrRelationshipName: text,
  height: value,
  weight: value,
  isIot: anything,
});
export type PersonalInfo = z.infer<typeof personalInfo>;

const relationship = z.looseObject({ key: text, name: text });
export type Relationship = z.infer<typeof relationship>;

const photoAnswer = z.looseObject({
  photo: z
    .string()
    .nullish()
    .transform((photo) => photo ?? null),
});

export const getProfileData = () => get(path`api/getUserInfo`, personalInfo);
export const getEmrRelationship = () => get(path`api/user/emrRelationship`, z.array(relationship));
export const editPhoto = (form: FormData) => post(path`api/updatePhoto`, form, photoAnswer);
export const deletePhoto = () => post(path`api/deletePhoto`, undefined, photoAnswer);

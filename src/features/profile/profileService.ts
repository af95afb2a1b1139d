import * as v from 'valibot';
import { anything, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

const personalInfo = v.looseObject({
  accountId: text,
  accountName: text,
  govId: text,
  birthday: text,
  photo: v.nullish(v.string()),
  emailOffice: text,
  mobile: text,
  emrRelationship: text,
  emrRelationshipName: text,
  height: value,
  weight: value,
  isIot: anything,
});
export type PersonalInfo = v.InferOutput<typeof personalInfo>;

const relationship = v.looseObject({ key: text, name: text });
export type Relationship = v.InferOutput<typeof relationship>;

const photoAnswer = v.looseObject({
  photo: v.nullish(v.string(), null),
});

export const getProfileData = () => get(path`api/getUserInfo`, personalInfo);
export const getEmrRelationship = () => get(path`api/user/emrRelationship`, v.array(relationship));
export const editPhoto = (form: FormData) => post(path`api/updatePhoto`, form, photoAnswer);
export const deletePhoto = () => post(path`api/deletePhoto`, undefined, photoAnswer);

import { z } from 'zod';
import { AppGlobal } from '../../core/AppGlobal';
import { appService, refusePage } from '../../core/http/appService';

const value = z
  .union([z.string(), z.number()])
  .nullish()
  .transform((given) => given ?? '');
const text = value.transform(String);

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
  isIot: z.unknown().optional(),
});
export type PersonalInfo = z.infer<typeof personalInfo>;

const relationships = z.array(z.looseObject({ key: text, name: text }));
export type Relationship = z.infer<typeof relationships>[number];

const photoAnswer = z.looseObject({
  photo: z
    .string()
    .nullish()
    .transform((photo) => photo ?? null),
});

export const getProfileData = async () =>
  personalInfo.parse(refusePage(await appService.get(`${AppGlobal.url}api/getUserInfo`)));
export const getEmrRelationship = async () =>
  relationships.parse(refusePage(await appService.get(`${AppGlobal.url}api/user/emrRelationship`)));
export const editPhoto = async (form: FormData) =>
  photoAnswer.parse(refusePage(await appService.post(`${AppGlobal.url}api/updatePhoto`, form, false)));
export const deletePhoto = async () =>
  photoAnswer.parse(refusePage(await appService.post(`${AppGlobal.url}api/deletePhoto`)));

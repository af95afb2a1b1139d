import * as v from 'valibot';
import { anything, flag, flagOrNull, givenList, text, textOrNull, value } from '../../core/http/fields';
import { get, path, post, put } from '../../core/http/service';
import { saved } from './personalDataService';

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
  // What people may leave open goes back to the service as it came.
  emailOther: textOrNull,
  phone: textOrNull,
  officeTelExt: textOrNull,
  Emp_PostalNo: textOrNull,
  Emp_address: textOrNull,
  emergencyName: textOrNull,
  emergencyPhone: textOrNull,
  active_flag: anything,
  company: text,
  dept: text,
  location: text,
  section: text,
  jobTitle: text,
  height: value,
  weight: value,
  /** Null as long as nobody has said yes or no. */
  isIot: flagOrNull,
});
export type PersonalInfo = v.InferOutput<typeof personalInfo>;

const relationship = v.looseObject({ key: text, name: text });
export type Relationship = v.InferOutput<typeof relationship>;

const photoAnswer = v.looseObject({
  photo: v.nullish(v.string(), null),
});

export const getProfileData = () => get(path`api/getUserInfo`, personalInfo);
export const getEmrRelationship = () => get(path`api/user/emrRelationship`, givenList(relationship));
export const editPhoto = (form: FormData) => post(path`api/updatePhoto`, form, photoAnswer);
export const deletePhoto = () => post(path`api/deletePhoto`, undefined, photoAnswer);

/** The fields that people can change, as the service takes them: all of them at once. */
export const CONTACT_FIELDS = [
  'emailOffice',
  'emailOther',
  'phone',
  'mobile',
  'officeTelExt',
  'Emp_PostalNo',
  'Emp_address',
  'emergencyName',
  'emrRelationship',
  'emergencyPhone',
] as const;
export type ContactField = (typeof CONTACT_FIELDS)[number];
export type ContactForm = Record<ContactField, string | null | undefined> & { active_flag: unknown };

const savedProfile = saved(v.looseObject({ user: v.nullish(personalInfo) }));
export const editProfile = (params: ContactForm) => post(path`api/updatePersonalData`, params, savedProfile);

export interface PasswordForm {
  password: string;
  newPassword: string;
  confirmPassword: string;
}
/** `status` is false when the old password was wrong. */
export const editPassword = (params: PasswordForm) =>
  put(path`api/user/changePassword`, params, v.looseObject({ status: flag }));

const companyInfo = v.looseObject({ emergencyPhone: text, emergencyServiceHours: text });
export type CompanyInfo = v.InferOutput<typeof companyInfo>;
/** Whom people of the company call in an emergency. */
export const getCompanyInfo = () => get(path`api/company/info`, companyInfo);

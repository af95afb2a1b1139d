import type { ContactForm, PasswordForm } from './profileService';

export const getPersonalInfo = () => ({ type: 'GET_PERSONPROFILE_PERSONALINFO_REQUEST' }) as const;
export const getEmrRelationship = () => ({ type: 'GET_PERSONPROFILE_EMRRELATIONSHIP_REQUEST' }) as const;
/** Sends a new photo as a form. */
export const editPhoto = (params: FormData) => ({ type: 'EDIT_PERSONALPHOTO_REQUEST', params }) as const;
export const deletePhoto = () => ({ type: 'DELETE_PERSONALPHOTO_REQUEST' }) as const;

export const editProfile = (params: ContactForm) =>
  ({ type: 'EDIT_PERSONALPROFILE_REQUEST', payload: { params } }) as const;
export const editPassword = (params: PasswordForm) =>
  ({ type: 'EDIT_PERSONAL_PASSWORD_REQUEST', payload: { params } }) as const;
export const companyInfoAction = () => ({ type: 'GET_COMPANY_INFO_REQUEST' }) as const;

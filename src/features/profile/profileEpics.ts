import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './profileActions';
import {
  deletePhoto,
  editPassword,
  editPhoto,
  editProfile,
  getCompanyInfo,
  getEmrRelationship,
  getProfileData,
} from './profileService';

export const getProfileDataEpic = requestEpic('GET_PERSONPROFILE_PERSONALINFO', getProfileData);
export const getEmrRelationshipEpic = requestEpic('GET_PERSONPROFILE_EMRRELATIONSHIP', () =>
  Promise.all([getEmrRelationship(), getProfileData()]),
);
export const editPhotoEpic = requestEpic('EDIT_PERSONALPHOTO', ({ params }: Sent<typeof actions.editPhoto>) =>
  editPhoto(params),
);
export const deletePhotoEpic = requestEpic('DELETE_PERSONALPHOTO', deletePhoto);

export const editProfileEpic = requestEpic(
  'EDIT_PERSONALPROFILE',
  ({ payload: { params } }: Sent<typeof actions.editProfile>) => editProfile(params),
);
export const editPasswordEpic = requestEpic(
  'EDIT_PERSONAL_PASSWORD',
  ({ payload: { params } }: Sent<typeof actions.editPassword>) => editPassword(params),
);
export const getCompanyInfoEpic = requestEpic('GET_COMPANY_INFO', getCompanyInfo);

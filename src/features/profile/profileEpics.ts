import { AppGlobal } from '../../core/AppGlobal';
import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import { renewPassword } from '../login/storedRecords';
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

/** Contact data and photo are changed again as they lie in the store. */
const PERSON = {
  renewedBy: ['EDIT_PERSONALPROFILE_SUCCESS', 'EDIT_PERSONALPHOTO_SUCCESS', 'DELETE_PERSONALPHOTO_SUCCESS'],
} as const;

export const getProfileDataEpic = requestEpic('GET_PERSONPROFILE_PERSONALINFO', getProfileData, PERSON);
export const getEmrRelationshipEpic = requestEpic(
  'GET_PERSONPROFILE_EMRRELATIONSHIP',
  () => Promise.all([getEmrRelationship(), getProfileData()]),
  PERSON,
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
  async ({ payload: { params } }: Sent<typeof actions.editPassword>) => {
    const { loginId = '' } = AppGlobal;
    const reply = await editPassword(params);
    // The form of the next login fills it in.
    if (reply.status) await renewPassword(loginId, params.password, params.newPassword);
    return reply;
  },
);
export const getCompanyInfoEpic = requestEpic('GET_COMPANY_INFO', getCompanyInfo);

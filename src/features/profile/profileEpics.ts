import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './profileActions';
import { deletePhoto, editPhoto, getEmrRelationship, getProfileData } from './profileService';

export const getProfileDataEpic = requestEpic('GET_PERSONPROFILE_PERSONALINFO', getProfileData);
export const getEmrRelationshipEpic = requestEpic('GET_PERSONPROFILE_EMRRELATIONSHIP', () =>
  Promise.all([getEmrRelationship(), getProfileData()]),
);
export const editPhotoEpic = requestEpic('EDIT_PERSONALPHOTO', ({ params }: Sent<typeof actions.editPhoto>) =>
  editPhoto(params),
);
export const deletePhotoEpic = requestEpic('DELETE_PERSONALPHOTO', deletePhoto);

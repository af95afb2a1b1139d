import { AVATAR_SOURCE } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './profileActions';
import { deletePhoto, editPhoto, getEmrRelationship, getProfileData } from './profileService';

/** The new photo shows everywhere, whether or not its screen is still open. */
const takePhoto = <Answer extends { photo: string | null }>(answer: Answer) => {
  const { photo } = answer;
  AppGlobal.setAvatarSource(photo ? { uri: `data:image/jpeg;base64,${photo}` } : AVATAR_SOURCE);
  return answer;
};

export const getProfileDataEpic = requestEpic('GET_PERSONPROFILE_PERSONALINFO', getProfileData);
export const getEmrRelationshipEpic = requestEpic('GET_PERSONPROFILE_EMRRELATIONSHIP', () =>
  Promise.all([getEmrRelationship(), getProfileData()]),
);
export const editPhotoEpic = requestEpic('EDIT_PERSONALPHOTO', ({ params }: Sent<typeof actions.editPhoto>) =>
  editPhoto(params).then(takePhoto),
);
export const deletePhotoEpic = requestEpic('DELETE_PERSONALPHOTO', () => deletePhoto().then(takePhoto));

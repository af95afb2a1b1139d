import { AVATAR_SOURCE } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { photoSource } from '../../core/photoSource';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import type * as epics from './profileEpics';
import type { PersonalInfo } from './profileService';

/** The new photo shows everywhere, whether or not its screen is still open. */
const takePhoto = ({ payload: { photo } }: { payload: { photo: string | null } }) =>
  AppGlobal.setAvatarSource(photoSource(photo) ?? AVATAR_SOURCE);

const takePerson = ({ photo, emailOffice }: PersonalInfo) => {
  AppGlobal.setAvatarSource(photoSource(photo) ?? AVATAR_SOURCE);
  AppGlobal.setMail(emailOffice);
};

export const profileEffects: SessionEffects<AnswersOf<typeof epics>> = {
  GET_PERSONPROFILE_PERSONALINFO_SUCCESS: ({ payload }) => takePerson(payload),
  GET_PERSONPROFILE_EMRRELATIONSHIP_SUCCESS: ({ payload: [, person] }) => takePerson(person),
  EDIT_PERSONALPROFILE_SUCCESS: ({ payload: { user }, request }) => {
    const { emailOffice, mobile } = user ?? request.payload.params;
    AppGlobal.editUserProfile(emailOffice ?? '', mobile ?? '');
  },
  EDIT_PERSONAL_PASSWORD_SUCCESS: ({ payload: { status } }) => {
    if (status === true) AppGlobal.setNeedUpdatePassword(false);
  },
  EDIT_PERSONALPHOTO_SUCCESS: takePhoto,
  DELETE_PERSONALPHOTO_SUCCESS: takePhoto,
};

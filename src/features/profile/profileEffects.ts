import { AppGlobal } from '../../core/AppGlobal';
import { avatarOf } from '../../core/photoSource';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import type * as epics from './profileEpics';
import type { PersonalInfo } from './profileService';

/** The new photo shows everywhere, whether or not its screen is still open. */
const takePhoto = ({ photo }: Pick<PersonalInfo, 'photo'>) => AppGlobal.setAvatarSource(avatarOf(photo));

const takePerson = (person: PersonalInfo) => {
  takePhoto(person);
  AppGlobal.setMail(person.emailOffice);
};

export const profileEffects: SessionEffects<AnswersOf<typeof epics>> = {
  GET_PERSONPROFILE_PERSONALINFO_SUCCESS: ({ payload }) => takePerson(payload),
  GET_PERSONPROFILE_EMRRELATIONSHIP_SUCCESS: ({ payload: [, person] }) => takePerson(person),
  EDIT_PERSONALPROFILE_SUCCESS: ({ payload: { user }, request }) => {
    const { emailOffice, mobile } = user ?? request.payload.params;
    AppGlobal.editUserProfile(emailOffice ?? '', mobile ?? '');
    // Reports to the company begin with it.
    AppGlobal.setUser({ officeTelExt: request.payload.params.officeTelExt ?? '' });
  },
  EDIT_PERSONAL_PASSWORD_SUCCESS: ({ payload: { status } }) => {
    if (status) AppGlobal.setNeedUpdatePassword(false);
  },
  EDIT_PERSONALPHOTO_SUCCESS: ({ payload }) => takePhoto(payload),
  DELETE_PERSONALPHOTO_SUCCESS: ({ payload }) => takePhoto(payload),
};

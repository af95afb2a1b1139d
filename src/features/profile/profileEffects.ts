import { AVATAR_SOURCE } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { photoSource } from '../../core/photoSource';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import type * as epics from './profileEpics';

/** The new photo shows everywhere, whether or not its screen is still open. */
const takePhoto = ({ payload: { photo } }: { payload: { photo: string | null } }) =>
  AppGlobal.setAvatarSource(photoSource(photo) ?? AVATAR_SOURCE);

export const profileEffects: SessionEffects<AnswersOf<typeof epics>> = {
  EDIT_PERSONALPHOTO_SUCCESS: takePhoto,
  DELETE_PERSONALPHOTO_SUCCESS: takePhoto,
};

import { AppGlobal } from '../../core/AppGlobal';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { SessionEffects } from '../../core/store/sessionEffects';
import type * as epics from './biometricsEpics';

/** The session knows which kind of sensor the account signs in with. */
export const biometricsEffects: SessionEffects<AnswersOf<typeof epics>> = {
  RESET_BIOMETRICS_SETTING_SUCCESS: () => AppGlobal.resetBiometryType(),
  UPDATE_BIOMETRICS_SETTING_SUCCESS: ({ request }) => AppGlobal.setBiometryType(request.params.type),
};

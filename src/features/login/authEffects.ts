import { appConfig } from '../../core/appConfig';
import { AppGlobal } from '../../core/AppGlobal';
import type { SessionEffects } from '../../core/store/sessionEffects';
import { chooseRecord, type StoredLogin } from './storedLogin';

/** What the login changes in the session. Between its steps nobody counts as logged in. */
export const authEffects: SessionEffects = {
  GET_STORAGE_PARAMS_SUCCESS: ({ payload }, { auth }) => {
    const { userURL, token } = chooseRecord(payload as StoredLogin);
    if (!appConfig.IS_LOCAL_URL && userURL) AppGlobal.setUrl(userURL);
    // After a logout the record may have been read before its token was blanked.
    if (token && auth.state === null) AppGlobal.setToken(token);
  },
  TRIGGER_IOT_ALERT: () => AppGlobal.setLoginPending(true),
  PRIVACY: () => AppGlobal.setLoginPending(true),
  GET_PERSONALINFOSETTING_REQUEST: () => AppGlobal.setLoginPending(false),
};

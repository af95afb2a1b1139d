import { appConfig } from '../../core/appConfig';
import { AppGlobal } from '../../core/AppGlobal';
import type { SessionEffects } from '../../core/store/sessionEffects';
import { chooseRecord, type StoredLogin } from './storedLogin';

/** What the login changes in the session. Between its steps nobody counts as logged in. */
export const authEffects: SessionEffects = {
  GET_STORAGE_PARAMS_SUCCESS: ({ payload }) => {
    const { userURL, token } = chooseRecord(payload as StoredLogin);
    if (!appConfig.IS_LOCAL_URL && userURL) AppGlobal.setUrl(userURL);
    if (token) AppGlobal.setToken(token);
  },
  TWO_FACTOR_AUTHENTICATION: () => AppGlobal.setLoginPending(true),
  TRIGGER_IOT_ALERT: () => AppGlobal.setLoginPending(true),
  PRIVACY: () => AppGlobal.setLoginPending(true),
  GET_PERSONALINFOSETTING_REQUEST: () => AppGlobal.setLoginPending(false),
};

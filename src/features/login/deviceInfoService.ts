import { AppGlobal } from '../../core/AppGlobal';
import { appService } from '../../core/http/appService';

/** Tells the service under which token push messages reach this phone. */
export const checkOrUpdateUserDeviceInfo = (deviceInfo: ReturnType<typeof AppGlobal.getDeviceInfo>) =>
  appService.post(`${AppGlobal.url}api/updateDeviceToken`, deviceInfo);

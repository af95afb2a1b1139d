import { AppGlobal } from '../../core/AppGlobal';
import { appService, refusePage } from '../../core/http/appService';

const address = (path: string) => `${AppGlobal.url}api/authenticate/device/${path}`;

export const registeredAuthentication = (type: string, key: string, signatureData: string) =>
  appService.post(address('update'), { type, key, signatureData }).then(refusePage);

export const resetAuthentication = () => appService.del(address('reset')).then(refusePage);

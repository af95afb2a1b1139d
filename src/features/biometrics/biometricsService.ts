import { del, path, post } from '../../core/http/service';

export const registeredAuthentication = (type: string, key: string, signatureData: string) =>
  post(path`api/authenticate/device/update`, { type, key, signatureData });

export const resetAuthentication = () => del(path`api/authenticate/device/reset`);

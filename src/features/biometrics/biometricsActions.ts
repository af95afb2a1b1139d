export const getAuthentication = () => ({ type: 'GET_BIOMETRICS_SETTING_REQUEST' }) as const;
export const resetAuthentication = () => ({ type: 'RESET_BIOMETRICS_SETTING_REQUEST' }) as const;
export const createKeys = () => ({ type: 'CREATE_BIOMETRICS_KEY_REQUEST' }) as const;
/** Asks for the person's finger or face, and signs the text with the phone's key. */
export const createSignature = (signKey: string) =>
  ({ type: 'VERIFY_BIOMETRICS_SETTING_REQUEST', params: { signKey } }) as const;
export const registeredAuthentication = (type: string, key: string, signatureData: string) =>
  ({ type: 'UPDATE_BIOMETRICS_SETTING_REQUEST', params: { type, key, signatureData } }) as const;

import { AppGlobal } from '../../core/AppGlobal';
import type { Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './biometricsActions';
import { biometricsBridge } from './biometricsBridge';
import { getBiometricsInfo, NO_BIOMETRICS, saveBiometricsInfo } from './biometricsInfo';
import { registeredAuthentication, resetAuthentication } from './biometricsService';

export const getAuthenticationEpic = requestEpic('GET_BIOMETRICS_SETTING', async () => {
  const [availableInfo, isKeyExist, biometricsInfo] = await Promise.all([
    biometricsBridge.isSensorAvailable(),
    biometricsBridge.biometricKeysExist(),
    getBiometricsInfo(),
  ]);
  return {
    availableInfo,
    isKeyExist,
    biometricsInfo,
    uid: AppGlobal.uid ?? '',
    registeredType: AppGlobal.getBiometryType(),
  };
});

export const resetAuthenticationEpic = requestEpic(
  'RESET_BIOMETRICS_SETTING',
  async () => {
    await Promise.all([resetAuthentication(), biometricsBridge.deleteKeys()]);
    void saveBiometricsInfo(NO_BIOMETRICS);
  },
  { empty: 'success' },
);

export const createKeysEpic = requestEpic('CREATE_BIOMETRICS_KEY', async () => {
  const publicKey = await biometricsBridge.createKeys();
  return publicKey ? { publicKey } : null;
});

export const createSignatureEpic = stepEpic(
  'VERIFY_BIOMETRICS_SETTING_REQUEST',
  async ({ params }: Sent<typeof actions.createSignature>) => {
    const result = await biometricsBridge.createSignature(I18n.t('biometrics.verify'), params.signKey);
    if (result.success) return { type: 'VERIFY_BIOMETRICS_SETTING_SUCCESS', payload: { signature: result.signature } };
    console.warn('[createSignatureEpic] The prompt was closed');
    return { type: 'VERIFY_BIOMETRICS_SETTING_CANCEL' };
  },
  (payload) => ({ type: 'VERIFY_BIOMETRICS_SETTING_FAILURE', payload }),
);

export const registeredAuthenticationEpic = requestEpic(
  'UPDATE_BIOMETRICS_SETTING',
  async ({ params: { type, key, signatureData } }: Sent<typeof actions.registeredAuthentication>) => {
    const isRegistered = await registeredAuthentication(type, key, signatureData);
    if (!isRegistered) throw new Error('The service refused the registration');
    const { loginId = '', uid = '', name = '' } = AppGlobal.user;
    void saveBiometricsInfo({ accountId: loginId, accountUID: uid, accountName: name, signatureData });
    return true;
  },
);

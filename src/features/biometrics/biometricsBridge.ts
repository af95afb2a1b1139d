import { RNOzvinBiometrics } from '../../core/ports/biometrics';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { BiometryType } from './biometryTypes';

interface SensorReport {
  available: boolean;
  /** Why the sensor can't be used now, in words. */
  error: string;
  /** Absent when the phone has told of no sensor. */
  biometryType?: BiometryType;
}

const SENSOR_ERRORS: Record<string, TextKey> = {
  BIOMETRIC_ERROR_NO_HARDWARE: 'biometrics.error.noHardware',
  BIOMETRIC_ERROR_HW_UNAVAILABLE: 'biometrics.error.unAvailable',
  BIOMETRIC_ERROR_NONE_ENROLLED: 'biometrics.error.noneEnrolled',
  BIOMETRIC_ERROR_REFUSED: 'biometrics.error.refused',
};

const guarded = async <Result>(name: string, call: () => Promise<Result>, otherwise: Result): Promise<Result> => {
  try {
    return await call();
  } catch (error) {
    console.warn(`[${name}] error:`, error);
    return otherwise;
  }
};

/** A prompt that fails is a failure to its caller; one that was closed is not. */
const prompt = async <Result extends { success: boolean }>(name: string, call: () => Promise<Result>) => {
  try {
    const result = await call();
    return result.success ? result : { success: false as const, error: I18n.t('common.cancel') };
  } catch (error) {
    console.warn(`[${name}] error:`, error);
    throw error instanceof Error ? error : new Error(I18n.t('common.error_check'));
  }
};

/** The way to the phone's sensor, and to the key pair that stands behind signing in with it. */
export const biometricsBridge = {
  isSensorAvailable: () =>
    guarded<SensorReport>(
      'isSensorAvailable',
      async () => {
        const { available, error, biometryType } = await RNOzvinBiometrics.isSensorAvailable();
        const message = I18n.t(SENSOR_ERRORS[error ?? ''] ?? 'biometrics.error.unknown');
        return { available, error: available ? '' : message, biometryType };
      },
      { available: false, error: I18n.t('biometrics.error.unknown') },
    ),
  createKeys: () => guarded('createKeys', async () => (await RNOzvinBiometrics.createKeys()).publicKey || null, null),
  biometricKeysExist: () =>
    guarded('biometricKeysExist', async () => (await RNOzvinBiometrics.biometricKeysExist()).keysExist, false),
  deleteKeys: () => guarded('deleteKeys', async () => (await RNOzvinBiometrics.deleteKeys()).keysDeleted, false),
  createSignature: (promptMessage: string, payload: string, cancelButtonText = I18n.t('common.cancel')) =>
    prompt('createSignature', () => RNOzvinBiometrics.createSignature({ promptMessage, payload, cancelButtonText })),
  simplePrompt: (promptMessage: string, cancelButtonText = I18n.t('common.cancel')) =>
    prompt('simplePrompt', () => RNOzvinBiometrics.simplePrompt({ promptMessage, cancelButtonText })),
};

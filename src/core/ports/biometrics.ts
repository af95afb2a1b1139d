import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { p256 } from '@noble/curves/nist.js';
import * as LocalAuthentication from 'expo-local-authentication';
import * as SecureStore from 'expo-secure-store';
import { Platform } from 'react-native';
import { encodeBytes } from '../storage/base64';

type Sensor = 'TouchID' | 'FaceID' | 'Biometrics';
interface Prompt {
  promptMessage: string;
  cancelButtonText: string;
}

// The private key stays on this phone and out of its backups.
const KEY = 'biometrics';
const OPTIONS = { keychainAccessible: SecureStore.WHEN_UNLOCKED_THIS_DEVICE_ONLY };

async function sensorKind(): Promise<Sensor | undefined> {
  const kinds = await LocalAuthentication.supportedAuthenticationTypesAsync();
  if (kinds.length === 0) return undefined;
  if (Platform.OS !== 'ios') return 'Biometrics';
  return kinds.includes(LocalAuthentication.AuthenticationType.FACIAL_RECOGNITION) ? 'FaceID' : 'TouchID';
}

const CANCELLED = ['user_cancel', 'system_cancel', 'app_cancel', 'user_fallback'];

async function simplePrompt({ promptMessage, cancelButtonText }: Prompt): Promise<{ success: boolean }> {
  const result = await LocalAuthentication.authenticateAsync({
    promptMessage,
    cancelLabel: cancelButtonText,
    disableDeviceFallback: true,
  });
  if (result.success || CANCELLED.includes(result.error)) return { success: result.success };
  throw new Error(result.error);
}

/** The phone's sensor, and a key pair whose private half never leaves the phone. */
export const RNOzvinBiometrics = {
  async isSensorAvailable(): Promise<{ available: boolean; error?: string; biometryType?: Sensor }> {
    const biometryType = await sensorKind();
    if (!(await LocalAuthentication.hasHardwareAsync())) {
      // An iPhone says so, too, when people don't let the app use its sensor; of what kind that is it still tells.
      const isRefused = Platform.OS === 'ios' && biometryType;
      const error = isRefused ? 'BIOMETRIC_ERROR_REFUSED' : 'BIOMETRIC_ERROR_NO_HARDWARE';
      return { available: false, error, biometryType };
    }
    const available = await LocalAuthentication.isEnrolledAsync();
    return { available, error: available ? undefined : 'BIOMETRIC_ERROR_NONE_ENROLLED', biometryType };
  },
  async createKeys() {
    const { secretKey, publicKey } = p256.keygen();
    await SecureStore.setItemAsync(KEY, bytesToHex(secretKey), OPTIONS);
    return { publicKey: encodeBytes(publicKey) };
  },
  biometricKeysExist: async () => ({ keysExist: (await SecureStore.getItemAsync(KEY)) !== null }),
  async deleteKeys() {
    await SecureStore.deleteItemAsync(KEY);
    return { keysDeleted: true };
  },
  async createSignature({ payload, ...prompt }: Prompt & { payload: string }) {
    const { success } = await simplePrompt(prompt);
    if (!success) return { success, signature: '' };
    const secretKey = await SecureStore.getItemAsync(KEY);
    if (!secretKey) throw new Error('The key pair is gone');
    return { success, signature: encodeBytes(p256.sign(utf8ToBytes(payload), hexToBytes(secretKey))) };
  },
  simplePrompt,
};

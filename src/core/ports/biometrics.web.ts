import { bytesToHex, hexToBytes, utf8ToBytes } from '@noble/hashes/utils.js';
import { encodeBytes } from '../storage/base64';

interface Prompt {
  promptMessage: string;
  cancelButtonText: string;
}

const KEY = 'biometrics';

// Few need it, so it isn't part of the first script.
const loadCurve = async () => (await import('@noble/curves/nist.js')).p256;

// Browsers offer no sensor. With the demo service a question of the browser plays one.
const isPlayed = !process.env.EXPO_PUBLIC_SERVICE_URL;

const simplePrompt = ({ promptMessage }: Prompt) => Promise.resolve({ success: window.confirm(promptMessage) });

export const RNOzvinBiometrics = {
  isSensorAvailable: (): Promise<{ available: boolean; error?: string; biometryType?: 'Biometrics' }> =>
    Promise.resolve(
      isPlayed
        ? { available: true, biometryType: 'Biometrics' }
        : { available: false, error: 'BIOMETRIC_ERROR_NO_HARDWARE' },
    ),
  async createKeys() {
    const { secretKey, publicKey } = (await loadCurve()).keygen();
    localStorage.setItem(KEY, bytesToHex(secretKey));
    return { publicKey: encodeBytes(publicKey) };
  },
  biometricKeysExist: () => Promise.resolve({ keysExist: localStorage.getItem(KEY) !== null }),
  deleteKeys() {
    localStorage.removeItem(KEY);
    return Promise.resolve({ keysDeleted: true });
  },
  async createSignature({ payload, ...prompt }: Prompt & { payload: string }) {
    const { success } = await simplePrompt(prompt);
    const secretKey = localStorage.getItem(KEY);
    if (!success || !secretKey) return { success: false, signature: '' };
    const curve = await loadCurve();
    return { success, signature: encodeBytes(curve.sign(utf8ToBytes(payload), hexToBytes(secretKey))) };
  },
  simplePrompt,
};

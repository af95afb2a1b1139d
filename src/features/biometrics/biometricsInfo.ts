import * as v from 'valibot';
import { BIOMETRICS_INFO } from '../../core/appConstants';
import { parse } from '../../core/parse';
import { getParamsFromStorage, setParamsFromStorage } from '../../core/storage/storage';

const text = v.fallback(v.string(), '');
const shape = v.object({ accountId: text, accountUID: text, accountName: text, signatureData: text });

/** The account that signs in with this phone's sensor, and the signature of its enrolment. */
export type BiometricsInfo = v.InferOutput<typeof shape>;
export const NO_BIOMETRICS: BiometricsInfo = { accountId: '', accountUID: '', accountName: '', signatureData: '' };

export const getBiometricsInfo = async (): Promise<BiometricsInfo> => {
  try {
    return parse(shape, await getParamsFromStorage(BIOMETRICS_INFO));
  } catch {
    // Nobody has ever enrolled here.
    return NO_BIOMETRICS;
  }
};

export const saveBiometricsInfo = (info: BiometricsInfo) => setParamsFromStorage(BIOMETRICS_INFO, info);

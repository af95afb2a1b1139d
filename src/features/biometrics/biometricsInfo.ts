import { z } from 'zod';
import { BIOMETRICS_INFO } from '../../core/appConstants';
import { getParamsFromStorage, setParamsFromStorage } from '../../core/storage/storage';

const text = z.string().catch('');
const shape = z.object({ accountId: text, accountUID: text, accountName: text, signatureData: text });

/** The account that signs in with this phone's sensor, and the signature of its enrolment. */
export type BiometricsInfo = z.infer<typeof shape>;
export const NO_BIOMETRICS: BiometricsInfo = { accountId: '', accountUID: '', accountName: '', signatureData: '' };

export const getBiometricsInfo = async (): Promise<BiometricsInfo> => {
  try {
    return shape.parse(await getParamsFromStorage(BIOMETRICS_INFO));
  } catch {
    // Nobody has ever enrolled here.
    return NO_BIOMETRICS;
  }
};

export const saveBiometricsInfo = (info: BiometricsInfo) => setParamsFromStorage(BIOMETRICS_INFO, info);

import { mirror } from '../../core/mirror';

/** The kinds of sensor that phones have. */
export const BiometryType = mirror(['TouchID', 'FaceID', 'Biometrics']);
export type BiometryType = keyof typeof BiometryType;

/** The names under which the service registers them. */
export const BiometryRegisteredType = {
  TouchID: 'TOUCH_ID',
  FaceID: 'FACE_ID',
  Biometrics: 'BIOMETRIC',
} as const satisfies Record<BiometryType, string>;

export const BiometryServerType: Readonly<Record<string, BiometryType | undefined>> = {
  TOUCH_ID: 'TouchID',
  FACE_ID: 'FaceID',
  BIOMETRIC: 'Biometrics',
};

export { Biometrics } from './screens/Biometrics';
export { BiometricsNotice } from './screens/BiometricsNotice';

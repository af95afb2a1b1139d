import { biometricsEffects } from '../../features/biometrics/biometricsEffects';
import { glucoseEffects } from '../../features/glucose/glucoseEffects';
import { homeEffects } from '../../features/home/homeEffects';
import { keyReportEffects } from '../../features/keyReport/keyReportEffects';
import { authEffects } from '../../features/login/authEffects';
import { profileEffects } from '../../features/profile/profileEffects';
import { globalEffects } from '../../core/store/sessionEffects';

/** What the features change in the session, in the order in which they do it. */
export const rootEffects = [
  authEffects,
  profileEffects,
  biometricsEffects,
  glucoseEffects,
  homeEffects,
  keyReportEffects,
  globalEffects,
];

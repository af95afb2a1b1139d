export { ForgetPassword } from './screens/ForgetPassword';
export { LoginCompany } from './screens/LoginCompany';
export { NonePage } from './screens/NonePage';
export { Privacy } from './screens/Privacy';
export { TwoFactorAuthentication } from './screens/TwoFactorAuthentication';

export interface LoginParams {
  ForgetPassword: { isFromCompany?: boolean };
}

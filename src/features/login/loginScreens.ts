export { ForgetPassword } from './screens/ForgetPassword';
export { LoginCompany } from './screens/LoginCompany';
export { NonePage } from './screens/NonePage';
export { Privacy } from './screens/Privacy';
export { TwoFactorAuthentication } from './screens/TwoFactorAuthentication';

declare module '../../navigation/params' {
  interface RouteParams {
    ForgetPassword: { isFromCompany?: boolean };
  }
}

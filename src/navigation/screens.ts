import type { ComponentType } from 'react';
import { Demo } from '../features/demo/Demo';
import { Language } from '../features/language/screens/Language';
import { Biometrics } from '../features/biometrics/screens/Biometrics';
import { BiometricsNotice } from '../features/biometrics/screens/BiometricsNotice';
import { ForgetPassword } from '../features/login/screens/ForgetPassword';
import { LoginCompany } from '../features/login/screens/LoginCompany';
import { LoginIntroduction } from '../features/login/screens/LoginIntroduction';
import { NonePage } from '../features/login/screens/NonePage';
import { Privacy } from '../features/login/screens/Privacy';
import { TwoFactorAuthentication } from '../features/login/screens/TwoFactorAuthentication';
import { BasicCustomInfo } from '../features/login/setup/BasicCustomInfo';
import { BasicInfo } from '../features/login/setup/BasicInfo';
import { BodyMeasurement } from '../features/login/setup/BodyMeasurement';
import { DailyAchieve } from '../features/login/setup/DailyAchieve';
import { InitSetup } from '../features/login/setup/InitSetup';
import { StandardValue } from '../features/login/setup/StandardValue';
import { IntroAndSetting } from '../features/profile/screens/IntroAndSetting';
import type { ScreenName } from './routes';

/** The screens that are built; every other route shows its title. */
export const screens: Partial<Record<ScreenName, ComponentType>> = {
  LoginIntroduction,
  LoginCompany,
  ForgetPassword,
  TwoFactorAuthentication,
  NonePage,
  Privacy,
  InitSetup,
  BasicInfo,
  BasicCustomInfo,
  BodyMeasurement,
  StandardValue,
  DailyAchieve,
  Language,
  Biometrics,
  BiometricsNotice,
  IntroAndSetting,
  Demo,
};

import type { Middleware } from 'redux';
import { AppGlobal } from '../core/AppGlobal';
import { PushNotification } from '../core/ports/push';
import type { Action } from '../core/store/Action';
import type { ActionType } from '../core/store/actionTypes';
import type { ParamsOf } from './params';
import { navigationService } from './navigationService';
import type { DrawerName, ScreenName } from './routes';
import { findStartScreen } from './target';

const { activeDrawer, navigate, navigateRestStack, popToFirst, resetAll } = navigationService;

const openStart = () => navigate(findStartScreen(AppGlobal));
const LOGIN: readonly DrawerName[] = ['OutsideNavigator', 'PrivacyNavigator'];
/** Who has left the login already stays there: an offline session that goes online, or a push message just opened. */
const endLogin = () => {
  if (LOGIN.includes(activeDrawer())) openStart();
};
const openWizard =
  (screen: ScreenName) =>
  ({ payload }: Action) =>
    navigateRestStack('PrivacyNavigator', screen, payload ?? {});

const moves: Partial<Record<ActionType, (action: Action) => void>> = {
  TWO_FACTOR_AUTHENTICATION: () => navigate('TwoFactorAuthentication'),
  PRIVACY: () => navigate('PrivacyNavigator'),
  HOME: endLogin,
  OFFLINE_AUTO_LOGIN_SUCCESS: openStart,
  KEY_REPORT: () => navigate('KeyReportNavigator'),
  INITSETTING_DATASYNC: openWizard('InitSetup'),
  INITSETTING_BASICINFO: openWizard('BasicInfo'),
  INITSETTING_BASIC_CUSTOM_INFO: openWizard('BasicCustomInfo'),
  INITSETTING_BODYMEASUREMENT: openWizard('BodyMeasurement'),
  INITSETTING_STANDARDVALUE: openWizard('StandardValue'),
  INITSETTING_DAILYACHIEVE: openWizard('DailyAchieve'),
  NOTIFICATION_DETAIL: ({ params }) =>
    navigateRestStack('NotificationDetailNavigator', 'NotificationDetailByUser', params ?? {}),
  BACK_TO_BOOKING_ACTIVITY: () => popToFirst('BookingActivityNavigator'),
  KEY_REPORT_SURVEY: ({ params }) => navigate('KeyReportSurvey', params as ParamsOf<'KeyReportSurvey'>),
  BIOMETRICS: () => navigate('PersonalProfileNavigator'),
  LOGOUT: () => {
    PushNotification.setBadgesCount(0);
    resetAll();
  },
  NAVIGATE_HEALTH_BOOK_INTRO_PAGE: () => navigate('HealthBookApplication'),
};

/** Makes the moves that cross the tree. They come before the reducers, so that screens find themselves moved. */
export const navigationMiddleware: Middleware<object, object> = () => (next) => (incoming) => {
  const action = incoming as Action;
  moves[action.type]?.(action);
  next(action);
};

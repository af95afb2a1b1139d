import { images } from '../images/images';
import { CHART_WINDOW_WIDTH, PHONE_OS } from './deviceConstants';

/** Where one value lies in the encrypted store. */
export interface StorageEntry {
  readonly key: string;
  readonly id: string;
}

export const LOGIN_ACCOUNTS: StorageEntry = { key: 'loginInfo', id: '1001' };
export const ACCOUNTS_INFO: StorageEntry = { key: 'accountInfo', id: '1002' };
export const BASIC_MEASUREMENT: StorageEntry = { key: 'basicMeasurement', id: '2001' };
export const USER_STANDARD: StorageEntry = { key: 'userStandard', id: '2002' };
export const USER_GLUCOSE_SETTING: StorageEntry = { key: 'userGlucoseSetting', id: '2003' };
export const HEALTH_RECORD_SEQ_SETTING: StorageEntry = { key: 'healthRecordSeqSetting', id: '2004' };
export const LOGIN_USER_INFO: StorageEntry = { key: 'userInfo', id: '2005' };
export const BIOMETRICS_INFO: StorageEntry = { key: 'biometricsInfo', id: '2006' };
export const APP_INFO: StorageEntry = { key: 'appInfo', id: '3001' };

/** The groups of the drawer menu. The first allowed name is the start screen of whoever may not open Home. */
export const SECTIONS = [
  [
    'HomeNavigator',
    'HealthKnowledgeNavigator',
    'HealthRecordNavigator',
    'DiaryNavigator',
    'QuestionnaireNavigator',
    'HealthScheduleNavigator',
    'PregnancyNavigator',
    'GlucoseNavigator',
    'BodyTemperatureNavigator',
    'EnterpriseEmergencyInfoNavigator',
  ],
  ['HealthReportNavigator', 'DicomNavigator', 'GeneReportNavigator', 'KeyReportNavigator'],
  ['BookingHealthNavigator', 'BookingActivityNavigator', 'BookingServiceNavigator'],
  [
    'MedicineNavigator',
    'AllergyNavigator',
    'AnnouncementNavigator',
    'PushNotificationNavigator',
    'PersonalProfileNavigator',
  ],
] as const;
export type SectionName = (typeof SECTIONS)[number][number];

export const RANGE_TYPES = { DAY: 'day', WEEK: 'week', MONTH: 'month', YEAR: 'year' } as const;
export type RangeType = (typeof RANGE_TYPES)[keyof typeof RANGE_TYPES];

/** Attachments that the app can show. */
export const FILE_TYPES = ['pdf', 'jpg', 'png'] as const;

export const BG_IMAGES = { normalBgSource: images.BG_bluegradients, errorBgSource: images.errorBgSource };
export const AVATAR_SOURCE = images.AVATAR_SOURCE;

export const ChartW = CHART_WINDOW_WIDTH;
export const ChartH = 126;
export const CHART_FONT_FAMILY = PHONE_OS === 'android' ? 'notoserif' : 'Menlo-Regular';

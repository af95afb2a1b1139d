import { Platform } from 'react-native';
import { demoServiceUrl } from './ports/demoServiceUrl';

// Each has to be named in full: the bundler puts the values in their places.
const env: Partial<Record<'url' | 'allergyUrl' | 'storeUrl' | 'passphrase', string>> = {
  url: process.env.EXPO_PUBLIC_SERVICE_URL as string | undefined,
  allergyUrl: process.env.EXPO_PUBLIC_ALLERGY_URL as string | undefined,
  storeUrl: process.env.EXPO_PUBLIC_STORE_URL as string | undefined,
  passphrase: process.env.EXPO_PUBLIC_STORAGE_PASSPHRASE as string | undefined,
};
// An empty setting is none.
const url = env.url || demoServiceUrl();

/** The settings of this build. */
export const appConfig = {
  /** Base address of the service, with a slash at its end. */
  url,
  allergyUrl: env.allergyUrl || url,
  /** Sent with every call and shown to people. */
  version: '1.74',
  /** What the version check compares with the newest release; it stays behind `version` until the service follows. */
  checkedVersion: '1.73.5',
  modifiedTime: '2026-04-28 16:00:01 +0800',
  installSourceId: Platform.OS === 'ios' ? 'Apple' : 'Google',
  /** Where people get the app; the version dialog opens it. */
  storeUrl:
    env.storeUrl || (Platform.OS === 'ios' ? 'itms-apps://apps.apple.com/' : 'https://play.google.com/store/apps'),
  /** Other apps that people are told of: how they are opened, and where people get them. */
  recommendedApps: {
    ozvinLife: { pkgName: 'com.ozvin.life', urlScheme: 'ozvinlife://', appUrl: 'https://life.ozvin.example/' },
    Weighly: { pkgName: 'com.weighly.app', urlScheme: 'weighly://', appUrl: 'https://weighly.example/' },
    Slumbra: { pkgName: 'com.slumbra.clock', urlScheme: 'slumbra://', appUrl: 'https://slumbra.example/' },
  },
  /** What the health authority says of COVID-19. */
  covidInfoUrl: 'https://www.cdc.gov.tw/',
  APP_CODE: 'TOLVY-app',
  fakeDeviceToken: 'fakeDeviceToken',
  /** Entries written under one passphrase can be read under no other. */
  storagePassphrase: env.passphrase || 'ardemi',
  defaultLanguageCode: 'zh_TW',
  unitStandard: 'SI',
  /** True keeps the address above whatever address the company has. */
  IS_LOCAL_URL: false,
  navigatorExcluded: ['OrganAssessmentNavigator'],
  dicomDeleteDays: 7,
  HEALTBOOK_SDK_ENABLED: true,
  FORMAT_DATE: 'YYYY/MM/DD',
  FORMAT_MONTH: 'YYYY/MM',
  FORMAT_MONTH_DATE: 'MM/DD',
  FORMAT_DATE_TIME: 'YYYY/MM/DD HH:mm',
  FORMAT_TIME: 'HH:mm',
  FORMAT_24_HOUR: 'YYYY/MM/DD HH',
} as const;

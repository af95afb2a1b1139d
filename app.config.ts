import type { ExpoConfig } from 'expo/config';

/** Why the phone asks people for something, in their language. */
const reasons = {
  'zh-Hant': {
    NSFaceIDUsageDescription: '登入時以臉部辨識確認是您本人',
    NSPhotoLibraryUsageDescription: '選擇相片作為您的大頭照',
    NSCameraUsageDescription: '拍攝您的大頭照',
  },
  'zh-Hans': {
    NSFaceIDUsageDescription: '登录时以脸部辨识确认是您本人',
    NSPhotoLibraryUsageDescription: '选择照片作为您的头像',
    NSCameraUsageDescription: '拍摄您的头像',
  },
  en: {
    NSFaceIDUsageDescription: 'Your face shows that it is you who logs in',
    NSPhotoLibraryUsageDescription: 'Choose a photo of yourself for your profile',
    NSCameraUsageDescription: 'Take a photo of yourself for your profile',
  },
};
const { 'zh-Hant': original } = reasons;

const buildNumber = (process.env.BUILD_NUMBER as string | undefined) || '1';

const config: ExpoConfig = {
  name: 'TOLVY_Mobile',
  slug: 'tolvy-mobile',
  scheme: 'tolvy',
  version: '1.74',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  locales: Object.fromEntries(Object.entries(reasons).map(([language, ios]) => [language, { ios }])),
  ios: { bundleIdentifier: 'com.ozvin.tolvy', supportsTablet: false, buildNumber },
  android: {
    package: 'com.ozvin.tolvy',
    versionCode: Number(buildNumber),
    // Without it no push message reaches the phone.
    googleServicesFile: process.env.GOOGLE_SERVICES_FILE as string | undefined,
    // Health data and passwords stay on this phone.
    allowBackup: false,
    // Without it the phone refuses the question about the step counter.
    permissions: ['android.permission.ACTIVITY_RECOGNITION'],
    // The toolkit's template asks to draw over other apps, for the warnings of its own developers.
    blockedPermissions: ['android.permission.SYSTEM_ALERT_WINDOW'],
    adaptiveIcon: {
      foregroundImage: './assets/adaptive-foreground.png',
      backgroundImage: './assets/adaptive-background.png',
      monochromeImage: './assets/adaptive-foreground.png',
    },
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/favicon.png' },
  // The toolkit would take `src/app` for a folder of routes.
  extra: { router: { root: 'app' } },
  plugins: [
    'expo-sqlite',
    'expo-localization',
    'expo-secure-store',
    ['expo-local-authentication', { faceIDPermission: original.NSFaceIDUsageDescription }],
    [
      'expo-image-picker',
      {
        photosPermission: original.NSPhotoLibraryUsageDescription,
        cameraPermission: original.NSCameraUsageDescription,
        microphonePermission: false,
      },
    ],
    ['expo-notifications', { icon: './assets/notification.png', color: '#3B6D99', defaultChannel: 'default' }],
    'expo-background-task',
    './plugins/nothingLeftBehind',
    './plugins/alwaysUpright',
    ['expo-splash-screen', { image: './assets/splash.png', imageWidth: 200, backgroundColor: '#3B6D99' }],
  ],
};

export default config;

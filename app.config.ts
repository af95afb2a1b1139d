import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'TOLVY_Mobile',
  slug: 'tolvy-mobile',
  scheme: 'tolvy',
  version: '1.74',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './assets/icon.png',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.ozvin.tolvy', supportsTablet: false },
  android: {
    package: 'com.ozvin.tolvy',
    // Health data and passwords stay on this phone.
    allowBackup: false,
    // Without it the phone refuses the question about the step counter.
    permissions: ['android.permission.ACTIVITY_RECOGNITION'],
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
    ['expo-local-authentication', { faceIDPermission: '登入時以臉部辨識確認是您本人' }],
    [
      'expo-image-picker',
      {
        photosPermission: '選擇相片作為您的大頭照',
        cameraPermission: '拍攝您的大頭照',
        microphonePermission: false,
      },
    ],
    ['expo-notifications', { icon: './assets/notification.png', color: '#3B6D99' }],
    'expo-background-task',
    ['expo-splash-screen', { image: './assets/splash.png', backgroundColor: '#3B6D99' }],
  ],
};

export default config;

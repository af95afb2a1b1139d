import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'TOLVY_Mobile',
  slug: 'tolvy-mobile',
  scheme: 'tolvy',
  version: '1.74',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  platforms: ['ios', 'android', 'web'],
  ios: { bundleIdentifier: 'com.ozvin.tolvy', supportsTablet: false },
  android: { package: 'com.ozvin.tolvy' },
  web: { bundler: 'metro', output: 'single' },
  plugins: ['expo-sqlite', 'expo-localization', 'expo-secure-store', 'expo-notifications', 'expo-background-task'],
};

export default config;

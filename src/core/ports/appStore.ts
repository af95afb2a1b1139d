import * as Application from 'expo-application';
import { Linking } from 'react-native';
import { appConfig } from '../appConfig';

/** What the phone says of the installed app, and the way to its store page. */
export const appStore = {
  getPackageName: () => Application.applicationId,
  getCurrentBuildNumber: () => Application.nativeBuildVersion,
  getCurrentVersion: () => Application.nativeApplicationVersion,
  getStoreUrl: () => appConfig.storeUrl,
  /** Asks the store for a newer version. No store tells without a service of its own. */
  needUpdate: (): Promise<{ isNeeded: boolean }> => Promise.reject(new Error('The app store cannot be asked')),
  open: () => Linking.openURL(appConfig.storeUrl),
};

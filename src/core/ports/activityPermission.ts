import { PermissionsAndroid, Platform } from 'react-native';

const ANDROID_10 = 29;

/** Asks for the steps that the phone counts. Older phones and iPhones give them without this question. */
export async function getActivityRecognitionPermission(): Promise<boolean> {
  if (Platform.OS !== 'android' || Platform.Version < ANDROID_10) return true;
  const answer = await PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.ACTIVITY_RECOGNITION);
  return answer === PermissionsAndroid.RESULTS.GRANTED;
}

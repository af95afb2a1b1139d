import { reloadAppAsync } from 'expo';
import { AppState } from 'react-native';
import { Database } from '../database/Database';
import { keyValueStore } from './keyValueStore';

/** A window that Android has just made anew can't be started before it is in front. */
const untilInFront = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const subscription = AppState.addEventListener('change', (state) => {
      if (state !== 'active') return;
      subscription.remove();
      resolve();
    });
  });

/** Starts the app anew. Android would keep a file locked that this run leaves open in the midst of its work. */
export async function restartApp() {
  await untilInFront();
  await Promise.allSettled([Database.close(), keyValueStore.close()]);
  await reloadAppAsync();
}

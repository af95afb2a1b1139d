import { reloadAppAsync } from 'expo';
import { Database } from '../database/Database';
import { keyValueStore } from './keyValueStore';

/** Starts the app anew. Android would keep a file locked that this run leaves open in the midst of its work. */
export async function restartApp() {
  await Promise.allSettled([Database.close(), keyValueStore.close()]);
  await reloadAppAsync();
}

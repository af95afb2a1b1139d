import { useEffect } from 'react';
import { checkOrUpdateUserDeviceInfo } from '../../features/login/deviceInfoService';
import { openHealthData } from '../../features/login/openHealthData';
import { AppGlobal } from '../../core/AppGlobal';
import { Database } from '../../core/database/Database';
import { deviceReady } from '../../core/deviceConstants';
import { whenDrawn } from '../../core/ports/whenDrawn';
import { backgroundTask } from '../../core/ports/backgroundTask';
import { keyValueStore } from '../../core/ports/keyValueStore';
import { PushNotification } from '../../core/ports/push';
import { useLatest } from '../../core/useLatest';
import { initSyncStartDate } from '../../core/sync/syncStart';
import { runInTurn } from './startUp';

const TABLE_STAMP = '@bgStamp';

async function createGlucoseTable() {
  if (await keyValueStore.getItem(TABLE_STAMP)) return;
  await Database.executeQuery(Database.bloodGlucoseScript);
  await keyValueStore.setItem(TABLE_STAMP, 'true');
}

/** A session that is open already told the service the old values, so it tells the new ones too. */
async function tellService() {
  if (!AppGlobal.isLoggedIn || AppGlobal.isOfflineLogin) return;
  try {
    await checkOrUpdateUserDeviceInfo(AppGlobal.getDeviceInfo());
  } catch (error) {
    console.warn('[updateDeviceToken] error:', error);
  }
}

async function registerPush() {
  await PushNotification.requestPermissions();
  PushNotification.doRegister((token) => {
    console.log('Device Token Received');
    AppGlobal.setDeviceToken(token);
    void tellService();
  });
}

async function recordDeviceId() {
  const { platformId } = await deviceReady;
  AppGlobal.setDeviceInfo(platformId);
  await tellService();
}

async function configureWakeUps(wakeUp: () => Promise<void>) {
  await backgroundTask.configure(async () => {
    console.log('=== Received background-fetch event');
    await wakeUp();
  });
  console.log('BackgroundFetch is', await backgroundTask.getStatus());
}

interface Operations {
  checkAppVersion: () => Promise<void>;
  /** What the phone wakes the app for. */
  wakeUp: () => Promise<void>;
}

/** Runs the steps of the app's start, once. */
export function useStartUp(operations: Operations) {
  const latest = useLatest(operations);
  useEffect(
    () =>
      whenDrawn(() => {
        void openHealthData();
        void recordDeviceId();
        void runInTurn([
          ['initSyncStartDate', initSyncStartDate],
          ['checkAppVersion', () => void latest.current.checkAppVersion()],
          ['Notification[requestPermissions]', registerPush],
          ['createGlucoseTable', createGlucoseTable],
          ['BackgroundFetch', () => configureWakeUps(() => latest.current.wakeUp())],
        ]);
      }),
    [latest],
  );
}

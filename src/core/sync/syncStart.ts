import dayjs from 'dayjs';
import { keyValueStore } from '../ports/keyValueStore';

const STAMP = '@dataSyncStamp';
const STARTED = '@dataInitSyncStarted';

export const checkIsInitSyncStarted = () => keyValueStore.getItem(STARTED);

export const updateInitSyncStarted = async (isStarted: boolean) => {
  console.log('=== updateInitSyncStarted: finish init sync with ', isStarted);
  await keyValueStore.setItem(STARTED, String(isStarted));
};

/** From when on health data is synced: three months before the app's first start. */
export async function initSyncStartDate(): Promise<number> {
  const stamp = await keyValueStore.getItem(STAMP);
  if (stamp) return Number(stamp);
  const start = dayjs().subtract(3, 'month').valueOf();
  await keyValueStore.setItem(STAMP, String(start));
  await updateInitSyncStarted(true);
  return start;
}

export const getSyncStartDate = initSyncStartDate;

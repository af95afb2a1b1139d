import { AppGlobal } from '../AppGlobal';
import { BASIC_MEASUREMENT } from '../appConstants';
import { PHONE_OS } from '../deviceConstants';
import type { FitnessAccess } from '../ports/fitness';
import { getParamsFromStorage } from '../storage/storage';
import { GoogleFit } from './GoogleFit';
import { type SyncMessage, syncWorker } from './syncWorker';

let isAuthorised = false;
let isFirstCall = true;

export const setGoogleAuthStatus = (status: boolean) => {
  isAuthorised = status;
};

export const getPostParams = (task: SyncMessage['task']): SyncMessage => ({
  task,
  uid: AppGlobal.uid,
  token: AppGlobal.token,
  url: AppGlobal.url,
  allowIot: AppGlobal.allowIot,
});

async function authorise(): Promise<Partial<FitnessAccess>> {
  try {
    await GoogleFit.isAvailable({ autoResolve: true });
  } catch (error) {
    const { code, message } = error as { code?: string; message?: string };
    console.log('Play services error', code, message);
    return {};
  }
  const access = await new Promise<FitnessAccess>((resolve) => GoogleFit.authorize(resolve));
  isAuthorised = access.authorized;
  return access;
}

/** Steps can only be analysed with the person's height and weight. */
async function deliverWithMeasurement(message: SyncMessage) {
  const stored = (await getParamsFromStorage(BASIC_MEASUREMENT).catch(() => null)) as {
    height?: string | number;
    weight?: string | number;
  } | null;
  const { height, weight } = stored ?? {};
  syncWorker.deliver(height && weight ? { ...message, height, weight } : { ...message, disabledAnalyzeStep: true });
}

/**
 * Hands a task to the sync worker. Where the phone's fitness service must be asked first, that happens at the first call
 * of a run and at wake-ups in the background; otherwise `onUnauthorised` may ask the person.
 */
export async function postMessage(message: SyncMessage, onUnauthorised?: () => void, isBackgroundFetch = false) {
  if (message.task !== 'execute') {
    syncWorker.deliver(message);
    return;
  }
  if (PHONE_OS !== 'android' || !AppGlobal.allowIot || isAuthorised) return deliverWithMeasurement(message);
  if (isFirstCall || isBackgroundFetch) {
    isFirstCall = false;
    const { doJob } = await authorise();
    if (doJob) await deliverWithMeasurement(message);
  } else {
    onUnauthorised?.();
  }
}

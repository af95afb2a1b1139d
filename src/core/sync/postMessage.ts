import { AppGlobal } from '../AppGlobal';
import { BASIC_MEASUREMENT } from '../appConstants';
import { Database } from '../database/Database';
import { PHONE_OS } from '../deviceConstants';
import { path, put } from '../http/service';
import type { FitnessAccess } from '../ports/fitness';
import { currentSession } from '../session';
import { getParamsFromStorage } from '../storage/storage';
import { GoogleFit } from './GoogleFit';
import { type SyncMessage, syncWorker } from './syncWorker';

let isAuthorised = false;
let isFirstCall = true;

export const getGoogleAuthStatus = () => isAuthorised;
/** Access that was taken back is asked for anew, whoever logs in next or agrees again. */
export const setGoogleAuthStatus = (status: boolean) => {
  isAuthorised = status;
  if (!status) isFirstCall = true;
};

/** After a logout or a consent taken back. Only Android has such a service. */
export const disconnectFitness = () => {
  if (PHONE_OS !== 'android') return;
  setGoogleAuthStatus(false);
  GoogleFit.disconnect();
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

/** Asks for access, or has the person asked first. Tells whether there is any. */
async function openFitness(onUnauthorised?: () => void, isBackgroundFetch = false) {
  if (!isFirstCall && !isBackgroundFetch) {
    onUnauthorised?.();
    return false;
  }
  isFirstCall = false;
  const { doJob } = await authorise();
  return doJob === true;
}

/** Steps can only be analysed with the person's height and weight. */
async function withMeasurement(message: SyncMessage): Promise<SyncMessage> {
  const stored = (await getParamsFromStorage(BASIC_MEASUREMENT).catch(() => null)) as {
    accountUID?: string;
    height?: string | number;
    weight?: string | number;
  } | null;
  // A full phone may still hold those of somebody else.
  const { accountUID = message.uid, height, weight } = stored ?? {};
  return accountUID === message.uid && height && weight
    ? { ...message, height, weight }
    : { ...message, disabledAnalyzeStep: true };
}

/** Has the service deliver again what the phone lacks though it counts as delivered. */
async function renewData() {
  try {
    if (!(await Database.isNew()) || !AppGlobal.isLoggedIn) return;
    syncWorker.deliver({ task: 'reset' });
    // That has ended whatever the worker did.
    syncWorker.announce();
    await put(path`protobuf/sync/reset`);
    await Database.renew(String(AppGlobal.uid));
  } catch (error) {
    // The next sync tries again.
    console.warn('[renewData] error:', error);
  }
}
let renewal = Promise.resolve();

/**
 * Hands a task to the sync worker. Where the phone's fitness service must be asked first, that happens at the first call
 * of a run or after access was taken back, and at wake-ups in the background; otherwise `onUnauthorised` may ask the
 * person. Only whoever is logged in is synced. Tells whether a worker has taken the task.
 */
export async function postMessage(message: SyncMessage, onUnauthorised?: () => void, isBackgroundFetch?: boolean) {
  if (message.task !== 'execute') return syncWorker.deliver(message);
  // The phone may wake the app in the midst of a login.
  if (!AppGlobal.isLoggedIn) return false;
  const session = currentSession();
  const isClosed = PHONE_OS === 'android' && AppGlobal.allowIot && !isAuthorised;
  const isRefused = isClosed && !(await openFitness(onUnauthorised, isBackgroundFetch));
  // The person may have left while the phone was asking.
  if (session !== currentSession()) return false;
  if (isRefused) {
    syncWorker.callOff();
    return false;
  }
  syncWorker.announce();
  const complete = await withMeasurement(message);
  // No sync begins meanwhile: what it wrote would be lost.
  renewal = renewal.then(renewData);
  await renewal;
  // A logout meanwhile has stopped the worker, and this must not start it again.
  return session === currentSession() && syncWorker.deliver(complete);
}

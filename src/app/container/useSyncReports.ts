import { useCallback, useEffect, useRef, useState } from 'react';
import * as v from 'valibot';
import { AppGlobal } from '../../core/AppGlobal';
import { fetchDefaultGlucose } from '../../core/database/healthDataQueries';
import { parse } from '../../core/parse';
import { currentSession } from '../../core/session';
import { getPostParams, postMessage } from '../../core/sync/postMessage';
import { syncWorker } from '../../core/sync/syncWorker';
import { useAppDispatch } from '../../core/store/hooks';

const reportShape = v.looseObject({
  isBackgroundFetch: v.optional(v.boolean()),
  terminate: v.optional(v.boolean()),
  sync: v.optional(v.boolean()),
  hasFailed: v.optional(v.boolean(), false),
});

const readReport = (text: string) => {
  try {
    return parse(reportShape, JSON.parse(text));
  } catch (error) {
    console.warn('[handleMessage] The sync worker sent something unreadable:', error);
    return null;
  }
};

/** Glucose values may have come with a sync while the feature was still off for this person. */
async function hasNewGlucose() {
  const { isLoggedIn, glucose, navigatorIncluded } = AppGlobal;
  if (!isLoggedIn || glucose || !navigatorIncluded.includes('GlucoseNavigator')) return false;
  const session = currentSession();
  try {
    const [newest] = await fetchDefaultGlucose();
    // A logout ends a running sync, and leaves nobody to ask the service for.
    return newest !== undefined && session === currentSession();
  } catch (error) {
    console.error('AppWithNavigationState [fetchDefaultGlucose] error:', error);
    return false;
  }
}

/** Listens to the sync worker: whether it is at work or has failed, and when it has done what the phone woke the app for. */
export function useSyncReports() {
  const dispatch = useAppDispatch();
  const [{ isSyncing, hasFailed }, setStatus] = useState({ isSyncing: false, hasFailed: false });
  const finishWakeUp = useRef<() => void>(undefined);

  useEffect(() => {
    const handleMessage = async (text: string) => {
      const report = readReport(text);
      if (report?.isBackgroundFetch) finishWakeUp.current?.();
      else if (report?.terminate) await postMessage(getPostParams('terminate'));
      else if (report?.sync !== undefined) {
        setStatus({ isSyncing: report.sync, hasFailed: report.hasFailed });
        if (!report.sync && (await hasNewGlucose())) dispatch({ type: 'GET_GLUCOSE_DEFINE_REQUEST' });
      }
    };
    syncWorker.listen((text) => void handleMessage(text));
  }, [dispatch]);

  const wakeUpEnd = useCallback(
    () =>
      new Promise<void>((resolve) => {
        finishWakeUp.current = resolve;
      }),
    [],
  );

  return { isSyncing, hasFailed, wakeUpEnd };
}

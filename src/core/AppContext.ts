import { createContext, useContext, useEffect, useRef } from 'react';
import { I18n } from '../i18n/I18n';
import type { TextKey } from '../i18n/zh-TW';

/** What the app container offers to every screen. */
export interface AppOperations {
  doLogout: () => void;
  /** Whether health data is being synced. */
  getSyncStatus: () => boolean;
  /** Whether the last sync could not fetch all of them. */
  hasSyncFailed: () => boolean;
}

export const AppContext = createContext<AppOperations>({
  doLogout: () => undefined,
  getSyncStatus: () => false,
  hasSyncFailed: () => false,
});

export const useAppContext = () => useContext(AppContext);

/** What stands in place of health data: that they are on their way, could not be had, or that there are `none`. */
export function useMissingText(none: TextKey) {
  const { getSyncStatus, hasSyncFailed } = useAppContext();
  return I18n.t(getSyncStatus() ? 'initSetup.healthDataSync' : hasSyncFailed() ? 'common.error_getData' : none);
}

/** Calls back each time a sync ends: only then the new health data are there. */
export function useSyncEnd(onEnd: () => void) {
  const isSyncing = useAppContext().getSyncStatus();
  const former = useRef({ isSyncing, onEnd });
  useEffect(() => {
    if (former.current.isSyncing && !isSyncing) onEnd();
    former.current = { isSyncing, onEnd };
  });
}

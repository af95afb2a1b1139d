import { createContext, useContext, useEffect, useRef } from 'react';

/** What the app container offers to every screen. */
export interface AppOperations {
  doLogout: () => void;
  /** Whether health data is being synced. */
  getSyncStatus: () => boolean;
}

export const AppContext = createContext<AppOperations>({
  doLogout: () => undefined,
  getSyncStatus: () => false,
});

export const useAppContext = () => useContext(AppContext);

/** Calls back each time a sync ends: only then the new health data are there. */
export function useSyncEnd(onEnd: () => void) {
  const isSyncing = useAppContext().getSyncStatus();
  const former = useRef({ isSyncing, onEnd });
  useEffect(() => {
    if (former.current.isSyncing && !isSyncing) onEnd();
    former.current = { isSyncing, onEnd };
  });
}

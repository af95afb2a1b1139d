import { createContext, useContext } from 'react';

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

import { useCallback, useEffect, useMemo } from 'react';
import { StatusBar } from 'react-native';
import { OverlayHost } from '../../components/overlay/OverlayHost';
import { CheckIsKeyReport } from '../../features/keyReport/CheckIsKeyReport';
import { RootNavigator } from '../navigation/RootNavigator';
import { AppContext } from '../../core/AppContext';
import { AppGlobal } from '../../core/AppGlobal';
import { otherTabs } from '../../core/ports/otherTabs';
import { currentSession } from '../../core/session';
import { getPostParams, postMessage } from '../../core/sync/postMessage';
import { AppOverlays } from './AppOverlays';
import { ClearOfSystem } from './ClearOfSystem';
import { isPastSetup } from './isPastSetup';
import { isKeyReportCheckDue } from './keyReportDue';
import { useForeground } from '../../core/useForeground';
import { useNetworkState } from './useNetworkState';
import { useStartUp } from './useStartUp';
import { useSyncReports } from './useSyncReports';
import { useVersionCheck } from './useVersionCheck';
import { useZoneChange } from './useZoneChange';
import { useAppDispatch } from '../../core/store/hooks';

/** Lives as long as the app: draws all screens and what lies over them, and turns the phone's events into actions. */
export function AppWithNavigationContainer() {
  const dispatch = useAppDispatch();
  const { isSyncing, hasFailed, wakeUpEnd } = useSyncReports();
  const version = useVersionCheck();
  const { checkAppVersion } = version;

  const doConfirmIOT = () => dispatch({ type: 'RECONFIRM_ASK_IOT_ALERT' });

  useZoneChange();
  useNetworkState();
  useStartUp({
    checkAppVersion,
    wakeUp: async () => {
      const end = wakeUpEnd();
      if (await postMessage(getPostParams('execute'), doConfirmIOT, true)) await end;
    },
  });
  useForeground(() => {
    void checkAppVersion();
    if (!AppGlobal.isLoggedIn) return;
    console.log('App has come to the foreground!');
    void postMessage(getPostParams('execute'), doConfirmIOT);
    if (!isPastSetup() || !isKeyReportCheckDue(Date.now())) return;
    const session = currentSession();
    void CheckIsKeyReport.check(() => {
      if (session !== currentSession()) return;
      AppGlobal.setIsGoToKeyreportCheckDataTime(Date.now());
      dispatch({ type: 'KEY_REPORT' });
    });
  });

  const doLogout = useCallback(() => {
    dispatch({ type: 'LOGOUT' });
    otherTabs.tellLogout();
  }, [dispatch]);
  useEffect(
    () =>
      otherTabs.hearLogout(() => {
        if (AppGlobal.token) dispatch({ type: 'LOGOUT' });
      }),
    [dispatch],
  );
  const operations = useMemo(
    () => ({ doLogout, getSyncStatus: () => isSyncing, hasSyncFailed: () => hasFailed }),
    [doLogout, isSyncing, hasFailed],
  );

  return (
    <AppContext.Provider value={operations}>
      <StatusBar barStyle="dark-content" />
      <ClearOfSystem>
        <OverlayHost>
          <RootNavigator />
          <AppOverlays version={version} />
        </OverlayHost>
      </ClearOfSystem>
    </AppContext.Provider>
  );
}

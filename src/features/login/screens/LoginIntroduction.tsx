import { useEffect, useState } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '../../../components/dialogs/Loading';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { AppGlobal } from '../../../core/AppGlobal';
import { firstPage } from '../../../core/ports/firstPage';
import { readNetwork } from '../../../core/ports/network';
import { useQuestion } from '../../../core/store/useRequest';
import { useIsSlow } from '../../../core/useIsSlow';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { doAutoLogin, doAutoOfflineLogin, getStoredAccounts, goToCompanyLogin } from '../authActions';
import { loginInfoOf } from '../authState';
import { IntroductionPage } from '../components/IntroductionPage';
import type { getStorageEpic } from '../loginEpics';
import { findOfflineLogin } from '../storedLogin';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';

/** The app's first screen. Whoever was logged in last is logged in again; everybody else finds the way to the login. */
export function LoginIntroduction() {
  const dispatch = useAppDispatch();
  const { getState } = useAppStore();
  const { navigate } = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const isLoading = useAppSelector((state) => state.auth.isLoading);
  const [isStarting, setStarting] = useState(true);
  const [isNew, setNew] = useState(firstPage.isShown);

  const logInAgain = async () => {
    const { type } = await readNetwork();
    if (type === 'none') {
      AppGlobal.disconnectedNetwork();
    } else {
      AppGlobal.connectedNetwork();
      dispatch(doAutoLogin(loginInfoOf(getState().auth)));
    }
    setStarting(false);
  };

  /** Without a network the form could only say so. */
  const enter = async () => {
    const { type } = await readNetwork();
    const kept = type === 'none' ? await findOfflineLogin() : null;
    if (kept) {
      dispatch(doAutoOfflineLogin(kept.loginUserInfo, kept.storageData));
    } else {
      dispatch(goToCompanyLogin());
      navigate('LoginCompany');
    }
  };

  const readAccounts = useQuestion<typeof getStorageEpic>(() => {
    const { token, state } = getState().auth;
    const wasPressed = firstPage.end();
    setNew(false);
    // After a logout a state is set, and nobody is logged in against their will.
    if (token && state === null) return void logInAgain();
    setStarting(false);
    if (wasPressed) void enter();
  });
  useEffect(() => readAccounts(getStoredAccounts()), [readAccounts]);

  // Whoever has seen the button in the page keeps it.
  const isBusy = !isNew && (isStarting || isLoading);
  const isSlow = useIsSlow(isBusy);
  return (
    <IntroductionPage isBusy={isBusy} bottom={bottom} onEnter={() => void enter()}>
      <NetInfoToast isFullScreen />
      <Loading show={isSlow} isWhite />
    </IntroductionPage>
  );
}

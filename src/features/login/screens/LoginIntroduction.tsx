import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Loading } from '../../../components/dialogs/Loading';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { color } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { readNetwork } from '../../../core/ports/network';
import { useQuestion } from '../../../core/store/useRequest';
import { useIsSlow } from '../../../core/useIsSlow';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { doAutoLogin, doAutoOfflineLogin, getStoredAccounts, goToCompanyLogin } from '../authActions';
import { loginInfoOf } from '../authState';
import { IntroductionSlides } from '../components/IntroductionSlides';
import { LoginButton } from '../components/LoginButton';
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
  const readAccounts = useQuestion<typeof getStorageEpic>(() => {
    const { token, state } = getState().auth;
    // After a logout a state is set, and nobody is logged in against their will.
    if (token && state === null) void logInAgain();
    else setStarting(false);
  });
  useEffect(() => readAccounts(getStoredAccounts()), [readAccounts]);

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

  const isBusy = isStarting || isLoading;
  const isSlow = useIsSlow(isBusy);
  return (
    <View style={styles.page}>
      <Image source={images.BG_bluegradients} resizeMode="stretch" style={styles.ground} />
      {!isBusy && (
        <>
          <IntroductionSlides />
          <View style={[styles.footer, { paddingBottom: 24 + bottom }]}>
            <LoginButton text={I18n.t('login.companyLogin')} onPress={() => void enter()} />
          </View>
        </>
      )}
      <NetInfoToast isFullScreen />
      <Loading show={isSlow} isWhite />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.primary },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});

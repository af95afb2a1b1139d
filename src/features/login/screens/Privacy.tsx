import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Loading } from '../../../components/dialogs/Loading';
import { NavBarToast } from '../../../components/banners/NavBarToast';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { SwitchWords } from '../../../components/touch/SwitchWords';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { WebPage } from '../../../components/web/WebPage';
import { useAppContext } from '../../../core/AppContext';
import { useSystemBack } from '../../../core/ports/systemBack';
import { I18n } from '../../../i18n/I18n';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';
import { doAcceptedPrivacy } from '../authActions';
import { LoginButton } from '../components/LoginButton';
import { showLanguageBlock } from '../policyPage';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';

const SCRIPT = showLanguageBlock(I18n.locale, { isWhite: true });

/** Asks for consent to the privacy policy. The only other way out is to log out. */
export function Privacy() {
  const dispatch = useAppDispatch();
  const { doLogout } = useAppContext();
  const { bottom } = useSafeAreaInsets();
  const { policyUrl, errorMsgPrivacy, isLoading } = useAppSelector((state) => state.auth);
  const [accepted, setAccepted] = useState(false);

  const leave = () =>
    showAlert({
      title: I18n.t('common.doubleConfirm'),
      content: I18n.t('privacy.cancel'),
      buttons: [{ text: I18n.t('common.cancel') }, { text: I18n.t('common.confirm'), onPress: doLogout }],
    });
  useSystemBack(() => {
    if (!isLoading) leave();
  }, useIsFocused());

  return (
    <GradientPage
      title={I18n.t('privacy.title')}
      hasError={errorMsgPrivacy !== ''}
      isLoading={isLoading}
      right={<HeaderButton side="right" name={spoken('logout')} icon={images.btn_nv_logout_white} onPress={leave} />}
    >
      <View style={styles.policy}>
        {policyUrl !== '' && <WebPage isWhite uri={policyUrl} title={I18n.t('privacy.title')} script={SCRIPT} />}
        <Loading show={isLoading} style={StyleSheet.absoluteFill} />
      </View>
      <View style={[styles.footer, { paddingBottom: 24 + bottom }]}>
        <View style={styles.row}>
          <TolvySwitch name={I18n.t('privacy.read')} value={accepted} onValueChange={setAccepted} />
          <SwitchWords value={accepted} onValueChange={setAccepted} style={styles.words}>
            <Text style={styles.read}>{I18n.t('privacy.read')}</Text>
          </SwitchWords>
        </View>
        <LoginButton
          text={I18n.t('privacy.agree')}
          isDisabled={!accepted}
          onPress={() => dispatch(doAcceptedPrivacy({ updateType: 'InitSetup' }))}
        />
      </View>
      <NavBarToast isShowToast={errorMsgPrivacy !== ''} errorMsg={errorMsgPrivacy} isShowClose={false} />
      <NetInfoToast />
    </GradientPage>
  );
}

const styles = StyleSheet.create({
  policy: { flex: 1, borderTopWidth: 1, borderTopColor: color.white },
  footer: { paddingHorizontal: 16, paddingTop: 16, gap: 16 },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  read: { ...text.sub, color: color.white },
});

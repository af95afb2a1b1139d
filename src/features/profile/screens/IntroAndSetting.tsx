import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { CellButton } from '../../../components/touch/CellButton';
import { Dialog } from '../../../components/dialogs/Dialog';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { openLink } from '../../../components/web/openLink';
import { appConfig } from '../../../core/appConfig';
import { useAppContext } from '../../../core/AppContext';
import { AppGlobal } from '../../../core/AppGlobal';
import { showNetInfo } from '../../../core/store/netInfoActions';
import { I18n } from '../../../i18n/I18n';
import type { ScreenName } from '../../../navigation/routes';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { closeBiometricsTip } from '../../login/authActions';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';

/** The service's web portal goes by this name in every language. */
const PORTAL = 'Vornely';

/** The menu of the settings, and the place to log out. */
export function IntroAndSetting() {
  const dispatch = useAppDispatch();
  const { navigate } = useAppNavigation();
  const { doLogout } = useAppContext();
  // In a session that was opened without a network, people can still leave as soon as there is one.
  const isConnected = useAppSelector(({ network }) => network.isConnected);
  const [isLeaving, setLeaving] = useState(false);

  // The hint about the biometric login leads here, and would lie over the first row.
  useEffect(() => void dispatch(closeBiometricsTip()), [dispatch]);
  const isAllowed = (feature: string) => AppGlobal.navigatorIncluded.includes(feature);

  const online = (act: () => void) => () => (isConnected ? act() : void dispatch(showNetInfo()));
  const row = (name: string, route: ScreenName) => ({ name, onPress: online(() => navigate(route)) });
  const groups = [
    [
      row(I18n.t('introAndSetting.personalFile'), 'PersonalProfile'),
      { name: PORTAL, onPress: () => openLink(appConfig.url) },
      row(I18n.t('introAndSetting.standardSetting'), 'StandardSetting'),
      ...(AppGlobal.getTfaFlag() && isAllowed('BiometricsScreen')
        ? [row(I18n.t('biometrics.title'), 'Biometrics')]
        : []),
    ],
    [
      row(I18n.t('menu.label.FeaturesIntroduceNavigator'), 'FeaturesIntroduce'),
      row(I18n.t('messageNotify.title'), 'MessageNotify'),
      row(I18n.t('introAndSetting.clearCache.title'), 'ClearCache'),
    ],
    [
      row(I18n.t('introAndSetting.language.title'), 'Language'),
      row(I18n.t('introAndSetting.aboutTolvy'), 'AboutTOLVY'),
      ...(isAllowed('ContactUsScreen') ? [row(I18n.t('introAndSetting.replySuggestion'), 'ContactUs')] : []),
    ],
    [{ name: I18n.t('logout'), isRed: true, onPress: online(() => setLeaving(true)) }],
  ];

  return (
    <ScreenPage>
      <ScrollView contentContainerStyle={styles.groups}>
        {groups.map((rows) => (
          <View key={rows[0]?.name}>
            {rows.map((entry, at) => (
              <CellButton key={entry.name} {...entry} isTop={at === 0} isBottom={at === rows.length - 1} />
            ))}
          </View>
        ))}
      </ScrollView>
      <Dialog
        show={isLeaving}
        showCancel
        title={I18n.t('common.doubleConfirm')}
        content={I18n.t('logoutMsg')}
        buttonTxt={I18n.t('logout')}
        cancelFun={() => setLeaving(false)}
        confirmFun={doLogout}
      />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ groups: { paddingVertical: 32, gap: 32 } });

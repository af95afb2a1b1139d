import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity } from 'react-native';
import { SettingRow } from '../../../components/fields/SettingRow';
import { Dialog } from '../../../components/dialogs/Dialog';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { showAlert } from '../../../components/dialogs/showAlert';
import { SuccessToast } from '../../../components/banners/SuccessToast';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { AppGlobal } from '../../../core/AppGlobal';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import {
  createKeys,
  createSignature,
  getAuthentication,
  registeredAuthentication,
  resetAuthentication,
} from '../biometricsActions';
import { BiometryRegisteredType } from '../biometryTypes';
import type * as epics from '../biometricsEpics';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';

const TOAST_TIME = 2000;

/** Turns signing in with the phone's sensor on and off. */
export function Biometrics() {
  const { navigate } = useAppNavigation();
  const store = useAppStore();
  const settings = useAppSelector((state) => state.biometrics);
  const [isAsking, setAsking] = useState(false);
  const [error, setError] = useState('');
  const [isSaved, setSaved] = useState(false);

  useEffect(() => {
    if (!isSaved) return undefined;
    const timer = setTimeout(() => setSaved(false), TOAST_TIME);
    return () => clearTimeout(timer);
  }, [isSaved]);

  // Turning it on takes three steps: a key pair, a signature with the sensor, and the registration of both. An answer
  // comes before the screen is drawn anew, so the store is asked for what it has changed.
  const send = useRequest<(typeof epics)[keyof typeof epics]>(({ type }, hasLeft) => {
    const { publicKey, signature, biometryType, errorMsg } = store.getState().biometrics;
    if (type.endsWith('_FAILURE')) setError(errorMsg);
    else if (type === 'CREATE_BIOMETRICS_KEY_SUCCESS') {
      // The sensor asks nobody who has left.
      if (!hasLeft) send(createSignature(String(AppGlobal.uid)));
    } else if (type === 'VERIFY_BIOMETRICS_SETTING_SUCCESS' && biometryType) {
      send(registeredAuthentication(BiometryRegisteredType[biometryType], publicKey, signature));
    } else if (type === 'UPDATE_BIOMETRICS_SETTING_SUCCESS' || type === 'RESET_BIOMETRICS_SETTING_SUCCESS') {
      setSaved(true);
    }
  });
  useEffect(() => send(getAuthentication()), [send]);

  const change = (isOn: boolean) => {
    if (!isOn) send(resetAuthentication());
    else if (settings.deviceMsg) showAlert({ title: settings.deviceMsg });
    else if (settings.forceMsg) setAsking(true);
    else send(createKeys());
  };

  return (
    <ScreenPage isLoading={settings.isLoading}>
      <ScrollView>
        <Text style={styles.tip}>{settings.tipMsg}</Text>
        <SettingRow name={settings.biometryTypeName || I18n.t('biometrics.error.noHardware')} isTop isBottom>
          {settings.biometryTypeName !== '' && (
            <TolvySwitch
              name={settings.biometryTypeName}
              value={settings.isOpened}
              disabled={settings.isLoading}
              onValueChange={change}
            />
          )}
        </SettingRow>
        <TouchableOpacity accessibilityRole="link" onPress={() => navigate('BiometricsNotice')} style={styles.terms}>
          <Text style={styles.memo}>
            {I18n.t('biometrics.memo')}
            <Text style={styles.link}>{I18n.t('biometrics.memo1')}</Text>
            {I18n.t('biometrics.memo2')}
          </Text>
        </TouchableOpacity>
      </ScrollView>
      <SuccessToast isShown={isSaved} text={`${I18n.t('common.success_save')}!`} />
      <Dialog
        show={isAsking}
        content={settings.forceMsg}
        cancelFun={() => setAsking(false)}
        confirmFun={() => {
          setAsking(false);
          send(createKeys());
        }}
      />
      <Dialog show={error !== ''} content={error} cancelFun={() => setError('')} confirmFun={() => setError('')} />
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  tip: { ...text.sub, minHeight: 38, paddingHorizontal: 16, paddingVertical: 8, color: color.redText },
  terms: { padding: 16 },
  memo: { ...text.sub, color: color.inkSoft },
  link: { color: color.primary },
});

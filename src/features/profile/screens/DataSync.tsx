import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSuccess } from '../../../components/banners/useSuccess';
import { showAlert } from '../../../components/dialogs/showAlert';
import { SettingRow } from '../../../components/fields/SettingRow';
import { AfterChanges } from '../../../components/page/AfterChanges';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { color, text } from '../../../components/theme';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { AppGlobal } from '../../../core/AppGlobal';
import { useSystemBack } from '../../../core/ports/systemBack';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { disconnectFitness, getPostParams, postMessage } from '../../../core/sync/postMessage';
import { I18n } from '../../../i18n/I18n';
import { BackButton } from '../../../navigation/headerButtons';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { updatePersonalData } from '../../setup/initSetupActions';
import type { updatePersonalDetailEpic } from '../../setup/initSetupEpics';
import { getPersonalInfo } from '../profileActions';
import type { getProfileDataEpic } from '../profileEpics';
import { SyncNotes } from '../shared/SyncNotes';

/** Whether the phone's health data may be handed over. */
export const DataSync = () => (
  <AfterChanges of={['UPDATE_PERSONAL_DETAIL_REQUEST']}>
    <Consent />
  </AfterChanges>
);

function Consent() {
  const { goBack } = useAppNavigation();
  const isFocused = useIsFocused();
  const [atEntry] = useState(AppGlobal.allowIot === true);
  const profile = useLoaded<typeof getProfileDataEpic>(getPersonalInfo());
  const served = profile.data && profile.data.isIot === true;
  const [chosen, setChosen] = useState<boolean | null>(null);
  const [isSaving, setSaving] = useState(false);
  const success = useSuccess(`${I18n.t('common.success_save')}!`);
  const isOn = chosen ?? served ?? atEntry;
  const isBlocking = isSaving || success.isShown;

  useEffect(() => {
    if (served === undefined || served === atEntry) return;
    console.log('Mobile Global And Server Side healthDataSyncFlag is not the same!!', atEntry, served);
  }, [served, atEntry]);

  // The phone hears of the new consent when people have left, on whatever way, and of one that is still being saved then.
  const told = useRef(atEntry);
  const tellPhone = useCallback(() => {
    const isAllowed = AppGlobal.allowIot === true;
    if (!AppGlobal.isLoggedIn || isAllowed === told.current) return;
    told.current = isAllowed;
    if (!isAllowed) disconnectFitness();
    void postMessage(getPostParams('execute'));
  }, []);
  useEffect(() => tellPhone, [tellPhone]);

  const save = useRequest<typeof updatePersonalDetailEpic>((answer, hasLeft) => {
    setSaving(false);
    if (isFailure(answer)) {
      setChosen(answer.request.payload.body.isIot !== true);
      return showAlert({ content: I18n.t('common.error_save') });
    }
    success.show();
    if (hasLeft) tellPhone();
  });
  const onChange = (isIot: boolean) => {
    if (isBlocking) return;
    setChosen(isIot);
    setSaving(true);
    save(updatePersonalData({ isIot }));
  };
  const leave = () => {
    if (!isBlocking) goBack();
  };
  useSystemBack(leave, isBlocking && isFocused);
  useHeader({ left: <BackButton onPress={leave} /> });

  return (
    <ScreenPage isLoading={profile.isLoading || isSaving}>
      <ScrollView contentContainerStyle={styles.content}>
        <SettingRow isTop isBottom name={I18n.t('initSetup.healthDataSync')}>
          <TolvySwitch
            name={I18n.t('initSetup.healthDataSync')}
            value={isOn}
            disabled={isBlocking}
            onValueChange={onChange}
          />
        </SettingRow>
        <SyncNotes style={styles.note} />
      </ScrollView>
      {success.toast}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({
  content: { paddingVertical: 16 },
  note: { ...text.caption, marginTop: 8, marginHorizontal: 16, color: color.inkMuted },
});

import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { tellFailure } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { useLoaded } from '../../../components/page/useLoaded';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { getPostParams, postMessage } from '../../../core/sync/postMessage';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { getPersonalInfo } from '../../profile/profileActions';
import { SyncNotes } from '../../profile/shared/SyncNotes';
import { updatePersonalData } from '../initSetupActions';
import { SetupPage } from '../components/SetupPage';
import { RowChoice, SettingRow } from '../../../components/fields/SettingRow';
import type { getProfileDataEpic } from '../../profile/profileEpics';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

/** The first step: whether the phone's health data may be synced. */
export function InitSetup() {
  const { navigate } = useAppNavigation();
  const { isLoading, weight: knownWeight } = useAppSelector((state) => state.initSetup);
  const { data: person, hasFailed, reload } = useLoaded<typeof getProfileDataEpic>(getPersonalInfo());
  const [chosenIot, setIot] = useState<boolean | null>(null);
  // Null until the person's former choice has come. Nobody may lose it by a profile that failed to load. Who hasn't said no
  // yet begins with a yes.
  const isIot = chosenIot ?? (person ? person.isIot !== false : null);

  const save = useRequest<typeof setupEpics.updatePersonalDetailEpic>((answer, hasLeft) => {
    if (!isFailure(answer)) navigate('BasicInfo', { fromInit: 'Y' });
    else tellFailure(answer, I18n.t('common.error_save'), hasLeft);
  });
  const toNextStep = () => {
    const weight = person?.weight ?? knownWeight;
    save(
      updatePersonalData({
        ...(isIot !== null && { isIot }),
        accountUid: String(AppGlobal.uid),
        weight,
        updateType: 'BasicInfo',
      }),
    );
    void postMessage(getPostParams('execute'));
  };

  return (
    <SetupPage step="InitSetup" picture={images.bg_image_initialsetting_1} isLoading={isLoading} onNext={toNextStep}>
      <View style={styles.welcome}>
        <Text style={styles.welcomeText}>
          {I18n.t('initSetup.welcome')}
          {person && `${person.accountId} / ${person.accountName}`}
        </Text>
      </View>
      <SettingRow name={I18n.t('initSetup.healthDataSync')} isBottom>
        {isIot !== null && (
          <TolvySwitch name={I18n.t('initSetup.healthDataSync')} value={isIot} onValueChange={setIot} />
        )}
        {hasFailed && isIot === null && (
          <RowChoice
            name={I18n.t('initSetup.healthDataSync')}
            value={`${I18n.t('common.error_getData')} · ${I18n.t('keyReportSurvey.tryAgain')}`}
            onPress={reload}
          />
        )}
      </SettingRow>
      <View style={styles.notes}>
        <SyncNotes style={styles.note} />
      </View>
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  welcome: {
    minHeight: 40,
    justifyContent: 'center',
    paddingHorizontal: 16,
    paddingVertical: 8,
    backgroundColor: color.band,
  },
  welcomeText: { ...text.sub, color: color.inkSoft },
  notes: { padding: 16, gap: 12 },
  note: { ...text.sub, color: color.inkSoft },
});

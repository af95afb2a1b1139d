import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { isFailure } from '../../../core/store/Action';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import type { StandardData } from '../../profile/personalDataService';
import { getPersonalDefinedData, updatePersonalDefinedData } from '../initSetupActions';
import { areInOrder, type Norms, NORMS, readNorms } from '../../profile/norms';
import { SetupPage } from '../components/SetupPage';
import { DigitInput, SettingRow } from '../../../components/fields/SettingRow';
import type * as setupEpics from '../initSetupEpics';
import { useAppSelector } from '../../../core/store/hooks';

const ROWS: readonly { label: TextKey; unit: TextKey; low: keyof Norms; high: keyof Norms }[] = [
  { label: 'initSetup.systolic', unit: 'initSetup.mmHg', low: 'systolicLow', high: 'systolicHigh' },
  { label: 'initSetup.diastolic', unit: 'initSetup.mmHg', low: 'diastolicLow', high: 'diastolicHigh' },
  { label: 'initSetup.heartRate', unit: 'initSetup.bpm', low: 'heartRateLow', high: 'heartRateHigh' },
];

/** Asks for the personal norms: a lower and an upper bound each. */
export function StandardValue() {
  const { navigate } = useAppNavigation();
  const isLoading = useAppSelector((state) => state.initSetup.isLoading);
  const [data, setData] = useState<StandardData | null>(null);
  const [norms, setNorms] = useState<Norms>(readNorms(null));

  const load = useRequest<typeof setupEpics.getPersonalDefinedDataEpic>((answer) => {
    if (isFailure(answer)) return;
    setData(answer.payload);
    setNorms(readNorms(answer.payload));
  });
  useEffect(() => load(getPersonalDefinedData()), [load]);

  const save = useRequest<typeof setupEpics.updatePersonalDefineEpic>((answer) => {
    if (isFailure(answer)) showAlert({ content: I18n.t('common.error_save') });
  });
  const toNextStep = () => {
    if (NORMS.some((name) => !norms[name])) return showAlert({ content: I18n.t('initSetup.requiredField') });
    if (!areInOrder(norms)) return showAlert({ content: I18n.t('introAndSetting.missEntered') });
    save(
      updatePersonalDefinedData({
        ...norms,
        accountUid: String(AppGlobal.uid),
        updateType: 'DailyAchieve',
        dailyStep: data?.exercise ?? '',
        sleepTime: data?.sleep ?? '',
        diastolicBlood1Type: data?.diastolicBlood1Type ?? '',
        diastolicBlood2Type: data?.diastolicBlood2Type ?? '',
        systolicBlood1Type: data?.systolicBlood1Type ?? '',
        systolicBlood2Type: data?.systolicBlood2Type ?? '',
        heartrate1Type: data?.heartrate1Type ?? '',
        heartrate2Type: data?.heartrate2Type ?? '',
        exerciseDefName: data?.exerciseDefName ?? '',
        sleepDefName: data?.sleepDefName ?? '',
      }),
    );
    navigate('DailyAchieve', { fromInit: 'Y' });
  };

  const bound = (name: keyof Norms, label: string, style?: object) => (
    <DigitInput
      accessibilityLabel={label}
      maxLength={6}
      placeholder=""
      value={norms[name]}
      onChangeText={(value) => setNorms({ ...norms, [name]: value })}
      style={style}
    />
  );
  return (
    <SetupPage
      step="StandardValue"
      picture={images.bg_image_initialsetting_4}
      isLoading={isLoading}
      onNext={toNextStep}
    >
      {ROWS.map(({ label, unit, low, high }, at) => (
        <SettingRow key={label} name={I18n.t(label)} isBottom={at === ROWS.length - 1}>
          {bound(low, `${I18n.t(label)} ≥`)}
          <Text style={styles.dash}>-</Text>
          {bound(high, `${I18n.t(label)} ≤`, styles.high)}
          <Text style={styles.unit}>{I18n.t(unit)}</Text>
        </SettingRow>
      ))}
    </SetupPage>
  );
}

const styles = StyleSheet.create({
  dash: { ...text.body, color: color.inkSoft },
  // As wide in each row, so that the bounds stand in columns.
  unit: { ...text.body, minWidth: 56, textAlign: 'right', color: color.inkSoft },
  high: { textAlign: 'left', flexGrow: 0, flexShrink: 0, flexBasis: 64 },
});

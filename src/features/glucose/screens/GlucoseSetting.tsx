import { useIsFocused } from '@react-navigation/native';
import { useState } from 'react';
import { Image, Keyboard, ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { RowDate, RowInput, SettingRow } from '../../../components/fields/SettingRow';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { GLUCOSE_DISPLAY_ITEMS, GLUCOSE_TYPES } from '../../../core/glucoseConstants';
import { useSystemBack } from '../../../core/ports/systemBack';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { TypeRow } from '../components/TypeRow';
import { updateGlucoseSetting } from '../glucoseActions';
import type { updateSettingEpic } from '../glucoseEpics';
import { settingFault } from '../settingFault';

const { Memo, DailySchedule, BloodThreshold } = GLUCOSE_DISPLAY_ITEMS;

/** The types of values that are shown, the person's day, and what counts as low and high. */
export function GlucoseSetting() {
  const { goBack } = useAppNavigation();
  const isLoading = useAppSelector(({ glucose }) => glucose.isLoadingSetting);
  // What was changed lies over what is stored. So settings that arrive late take their place below.
  const stored = useAppSelector(({ glucose }) => glucose.settingData);
  const [edited, setEdited] = useState<Readonly<Record<string, string>>>({});
  const settingData: Readonly<Partial<Record<string, string>>> = { ...stored, ...edited };
  const storedLines = GLUCOSE_TYPES.map((type) => AppGlobal.showGlucoseItemIds?.includes(type) ?? false);
  const [editedLines, setEditedLines] = useState<readonly boolean[]>();
  const showDataLines = editedLines ?? storedLines;
  const isEdited =
    Object.keys(edited).some((key) => edited[key] !== stored[key]) ||
    showDataLines.some((isShown, index) => isShown !== storedLines[index]);

  const save = useRequest<typeof updateSettingEpic>((answer, hasLeft) => {
    if (isFailure(answer)) return tellFailure(answer, I18n.t('common.error_save'), hasLeft);
    setEdited({});
    setEditedLines(undefined);
  });

  const change = (key: string, value: string) => setEdited({ ...edited, [key]: value });
  const onChangeShowLineCheck = (index: number) => {
    const lines = showDataLines.map((isShown, at) => (at === index ? !isShown : isShown));
    if (lines.includes(true)) setEditedLines(lines);
    else showAlert({ content: I18n.t('glucose.setting.info') });
  };

  const doSaveSetting = () => {
    Keyboard.dismiss();
    if (isLoading) return;
    const fault = settingFault(settingData) ?? (showDataLines.includes(true) ? null : 'glucose.setting.info');
    if (fault) return showAlert({ content: I18n.t(fault) });
    const flags = Object.fromEntries(Memo.map((key, index) => [key, showDataLines[index] ? 'Y' : 'N']));
    save(updateGlucoseSetting({ ...stored, ...edited, ...flags }));
  };

  const leave = () => {
    if (!isEdited || isLoading) return goBack();
    showAlert({
      content: I18n.t('glucose.warn.save'),
      buttons: [{ text: I18n.t('common.cancel'), onPress: goBack }, { text: I18n.t('common.confirm') }],
    });
  };
  useSystemBack(leave, useIsFocused() && isEdited);

  useHeader({
    left: <HeaderButton side="left" name={I18n.t('common.back')} icon={images.btn_nv_back} onPress={leave} />,
    right: <HeaderButton side="right" text={I18n.t('common.save')} onPress={doSaveSetting} />,
  });

  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      <ScrollView keyboardShouldPersistTaps="handled" automaticallyAdjustKeyboardInsets>
        <Heading text="glucose.setting.valueMemo" />
        {Memo.map((key, index) => (
          <TouchableOpacity
            key={key}
            accessibilityRole="checkbox"
            aria-checked={showDataLines[index]}
            activeOpacity={0.6}
            onPress={() => onChangeShowLineCheck(index)}
          >
            <TypeRow type={key} isLast={index === Memo.length - 1}>
              <Image
                source={showDataLines[index] ? images.checkbutton_checked : images.checkbutton_default}
                style={styles.check}
              />
            </TypeRow>
          </TouchableOpacity>
        ))}

        <Heading text="glucose.setting.dailySchedule" />
        {DailySchedule.map((key, index) => (
          <SettingRow key={key} name={I18n.t(`glucose.setting.${key}`)} isBottom={index === DailySchedule.length - 1}>
            <RowDate
              name={I18n.t(`glucose.setting.${key}`)}
              mode="time"
              format="HH:mm"
              placeholder="--:--"
              date={settingData[key]}
              confirmBtnText={I18n.t('common.confirm')}
              cancelBtnText={I18n.t('common.cancel')}
              onDateChange={(time) => change(key, time)}
            />
          </SettingRow>
        ))}

        <Heading text="glucose.setting.bloodThreshold" />
        {BloodThreshold.map((key, index) => (
          <SettingRow
            key={key}
            name={I18n.t(`glucose.setting.${key}`)}
            unit={I18n.t('glucose.detail.unit')}
            isBottom={index === BloodThreshold.length - 1}
          >
            <RowInput
              accessibilityLabel={I18n.t(`glucose.setting.${key}`)}
              keyboardType="numeric"
              returnKeyType="done"
              maxLength={3}
              value={settingData[key] ?? ''}
              onChangeText={(value) => change(key, value)}
            />
          </SettingRow>
        ))}
        <ListEnd />
      </ScrollView>
    </ScreenPage>
  );
}

const Heading = ({ text }: { text: TextKey }) => (
  <View style={sharedStyles.th2}>
    <Text accessibilityRole="header" style={sharedStyles.thTxt2}>
      {I18n.t(text)}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  page: { backgroundColor: color.band },
  check: { width: 20, height: 20 },
});

import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, TouchableOpacity, View } from 'react-native';
import { NetInfoToast } from '../../../components/banners/NetInfoToast';
import { Loading } from '../../../components/dialogs/Loading';
import { showAlert } from '../../../components/dialogs/showAlert';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { Text } from '../../../components/text/Text';
import { color, radius, size, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { FOOTER_EMPTY } from '../../../core/deviceConstants';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { chooseOrgans, doPassSavedOrgans, getBasicOrgans, getHealthReportContent } from '../healthReportActions';
import type { getBasicOrganLisEpic } from '../healthReportEpics';

/** Narrows a report to some organ systems, to what is abnormal, or to both. */
export function OrganSelector() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const organs = useAppSelector(({ healthReport }) => healthReport.basicOrganItems);
  const saved = useAppSelector(({ healthReport }) => healthReport.savedSelectedOrgans);
  const isLoading = useAppSelector(({ healthReport }) => healthReport.isLoading);
  const store = useAppStore();
  // The screen below may choose another report meanwhile.
  const [opened] = useState(() => store.getState().healthReport);
  const { selectedReport, checkOrgans } = opened;
  const [abnormalOnly, setAbnormalOnly] = useState(opened.abnormalOnly);

  const load = useRequest<typeof getBasicOrganLisEpic>((answer) => {
    if (!isFailure(answer)) setAbnormalOnly(false);
    else if (!answer.isTimeout) showAlert({ content: I18n.t('common.error_getData') });
  });
  useEffect(() => {
    // While a filter is in force, the organs keep their marks.
    if (checkOrgans === '') load(getBasicOrgans());
  }, [load, checkOrgans]);

  const toggle = (id: string) =>
    dispatch(chooseOrgans(organs.map((organ) => (organ.id === id ? { ...organ, checked: !organ.checked } : organ))));
  const clear = () => {
    dispatch(chooseOrgans(organs.map((organ) => ({ ...organ, checked: false }))));
    setAbnormalOnly(false);
  };
  const close = () => {
    const wasChecked = new Map(saved.map(({ id, checked }) => [id, checked]));
    dispatch(chooseOrgans(organs.map((organ) => ({ ...organ, checked: wasChecked.get(organ.id) ?? organ.checked }))));
    goBack();
  };
  const confirm = () => {
    dispatch(doPassSavedOrgans(organs.map(({ id, checked }) => ({ id, checked }))));
    const chosen = organs.filter(({ checked }) => checked).map(({ id }) => id);
    const isFilter = chosen.length > 0 || abnormalOnly;
    if (selectedReport) {
      dispatch(getHealthReportContent(selectedReport, isFilter, chosen.join(',') || 'NA', abnormalOnly));
    }
    goBack();
  };

  return (
    <GradientPage
      title={I18n.t('healthReport.filterOrgan')}
      left={
        <HeaderButton side="left" isWhite isGuarded={false} text={I18n.t('healthReport.clearFilter')} onPress={clear} />
      }
      right={
        <HeaderButton side="right" name={I18n.t('common.close')} icon={images.btn_nv_close_white} onPress={close} />
      }
    >
      <ScrollView contentContainerStyle={styles.content}>
        <Text accessibilityRole="header" style={styles.title}>
          {I18n.t('healthReport.title')}
        </Text>
        <View style={[styles.pills, styles.first]}>
          <Pill
            label={I18n.t('healthReport.abnormalOnly')}
            isOn={abnormalOnly}
            onPress={() => setAbnormalOnly(!abnormalOnly)}
          />
        </View>
        <Text accessibilityRole="header" style={[styles.title, styles.next]}>
          {I18n.t('chooseOrganSys.organSystem')}
        </Text>
        <View style={styles.pills}>
          {organs.map(({ id, organ_name, checked }) => (
            <Pill key={id} label={organ_name} isOn={checked} onPress={() => toggle(id)} />
          ))}
        </View>
      </ScrollView>
      <View style={styles.footer}>
        <TolvyTouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={confirm} style={styles.button}>
          <Text style={[styles.pillText, styles.onText]}>{I18n.t('common.confirm2')}</Text>
        </TolvyTouchableOpacity>
      </View>
      <NetInfoToast />
      <Loading show={isLoading} />
    </GradientPage>
  );
}

interface PillProps {
  label: string;
  isOn: boolean;
  onPress: () => void;
}

const Pill = ({ label, isOn, onPress }: PillProps) => (
  <View style={styles.half}>
    <TouchableOpacity
      accessibilityRole="checkbox"
      aria-checked={isOn}
      activeOpacity={0.6}
      onPress={onPress}
      style={[styles.pill, isOn && styles.on]}
    >
      <Text numberOfLines={1} style={[styles.pillText, isOn && styles.onText]}>
        {label}
      </Text>
    </TouchableOpacity>
  </View>
);

const GAP = 12;

const styles = StyleSheet.create({
  content: { paddingHorizontal: 16, paddingTop: 24, paddingBottom: 32 },
  title: { ...text.title, marginBottom: GAP, color: color.white },
  next: { marginTop: 32 },
  // A last one without a neighbour stands in the middle.
  pills: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', margin: -GAP / 2 },
  first: { justifyContent: 'flex-start' },
  half: { width: '50%', padding: GAP / 2 },
  pill: {
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 12,
    borderWidth: 1,
    borderColor: color.white,
    borderRadius: radius.button,
  },
  on: { backgroundColor: color.white },
  pillText: { ...text.sub, color: color.white },
  onText: { color: color.primary, fontWeight: 'bold' },
  footer: { paddingHorizontal: 16, paddingVertical: 16, marginBottom: FOOTER_EMPTY },
  button: {
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
});

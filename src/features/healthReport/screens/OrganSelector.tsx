import { useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FilterPage } from '../../../components/page/FilterPage';
import { Text } from '../../../components/text/Text';
import { color, radius, size, text } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useRequest } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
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
    <FilterPage
      title={I18n.t('healthReport.filterOrgan')}
      onClear={clear}
      onClose={close}
      onConfirm={confirm}
      isLoading={isLoading}
    >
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
    </FilterPage>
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
});

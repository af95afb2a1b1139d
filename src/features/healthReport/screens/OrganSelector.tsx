import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Pills } from '../../../components/fields/Pills';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { FilterPage } from '../../../components/page/FilterPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { chooseOrgans, doPassSavedOrgans, getBasicOrgans, getHealthReportContent } from '../healthReportActions';
import type { getBasicOrganLisEpic } from '../healthReportEpics';

/** Narrows a report to some organ systems, to what is abnormal, or to both. */
export function OrganSelector() {
  const { report } = useRoute<RouteProp<ScreenParamList, 'OrganSelector'>>().params;
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const organs = useAppSelector(({ healthReport }) => healthReport.basicOrganItems);
  const saved = useAppSelector(({ healthReport }) => healthReport.savedSelectedOrgans);
  const store = useAppStore();
  const [opened] = useState(() => store.getState().healthReport);
  // While a filter is in force, the organs keep their marks.
  const isFiltered = opened.checkOrgans !== '';
  const [abnormalOnly, setAbnormalOnly] = useState(isFiltered && opened.abnormalOnly);
  const { isLoading, hasFailed, reload } = useLoaded<typeof getBasicOrganLisEpic>(isFiltered ? null : getBasicOrgans());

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
    dispatch(getHealthReportContent(report, isFilter, chosen.join(',') || 'NA', abnormalOnly));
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
      <Pills
        pills={[{ key: '', label: I18n.t('healthReport.abnormalOnly'), isChosen: abnormalOnly }]}
        onPress={() => setAbnormalOnly(!abnormalOnly)}
      />
      <Text accessibilityRole="header" style={[styles.title, styles.next]}>
        {I18n.t('chooseOrganSys.organSystem')}
      </Text>
      {hasFailed && <FailedLoad isWhite onRetry={reload} />}
      <Pills
        pills={organs.map(({ id, organ_name, checked }) => ({ key: id, label: organ_name, isChosen: checked }))}
        onPress={toggle}
        style={styles.organs}
      />
    </FilterPage>
  );
}

const styles = StyleSheet.create({
  title: { ...text.title, marginBottom: 12, color: color.white },
  next: { marginTop: 32 },
  // A last one without a neighbour stands in the middle.
  organs: { justifyContent: 'center' },
});

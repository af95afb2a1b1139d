import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Loading } from '../../../components/dialogs/Loading';
import { SearchField } from '../../../components/fields/OutlinedFields';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { GradientPage } from '../../../components/page/GradientPage';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { useAppDispatch, useAppSelector, useAppStore } from '../../../core/store/hooks';
import { I18n } from '../../../i18n/I18n';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { OptionList, useTicks } from '../components/OptionList';
import { doPassDiseaseList, getDiseaseList } from '../healthBookActions';
import type { getDiseaseListEpic } from '../healthBookEpics';

/** The service's word for any name. */
const ANY = 'null';

/** Chooses the diagnoses whose records are queried, and finds them by name. */
export function DiseaseSelector() {
  const dispatch = useAppDispatch();
  const { goBack } = useAppNavigation();
  const diseaseList = useAppSelector(({ healthBook }) => healthBook.diseaseList);
  const { selectedItems, toggle, tickedOf } = useTicks(useAppStore().getState().healthBook.selectedDiseases);
  const [name, setName] = useState('');

  const [wanted, setWanted] = useState(ANY);
  const { isLoading, hasFailed, reload } = useLoaded<typeof getDiseaseListEpic>(getDiseaseList(wanted));

  const doConfirm = () => {
    dispatch(doPassDiseaseList(tickedOf(diseaseList)));
    goBack();
  };
  return (
    <GradientPage
      onBack={goBack}
      middle={
        <SearchField
          name={I18n.t('healthBook.search')}
          maxLength={60}
          value={name}
          onChangeText={setName}
          onSubmitEditing={() => setWanted(name || ANY)}
        />
      }
      right={<HeaderButton side="right" isWhite text={I18n.t('common.confirm2')} onPress={doConfirm} />}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t('healthBook.treatmentReason')}
      </Text>
      {hasFailed ? (
        <FailedLoad isWhite onRetry={reload} />
      ) : (
        <OptionList options={diseaseList} selectedItems={selectedItems} onToggle={toggle} labelLines={1} />
      )}
      <Loading show={isLoading} isWhite />
    </GradientPage>
  );
}

const styles = StyleSheet.create({ title: { ...text.title, margin: 16, marginBottom: 8, color: color.white } });

import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { showAlert, tellFailure } from '../../../components/dialogs/showAlert';
import { FilterPage } from '../../../components/page/FilterPage';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { type Action, isFailure } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { Condition, DateField } from '../components/QueryFields';
import {
  doClearAllFilter,
  doPassDiseaseList,
  doPassHospitalList,
  doPassSearchTypes,
  doQueryXmlSingleData,
  doUnChangeAndBack as unChange,
} from '../healthBookActions';
import { dateSegment, filterData, givenDate } from '../passbookQuery';

/** Without single records the answer comes under another name than the question. */
const ENDS = [
  'QUERY_XML_SINGLE_DATA_SUCCESS',
  'QUERY_NHI_APPLY_FILE_SUCCESS',
  'QUERY_XML_SINGLE_DATA_FAILURE',
  'QUERY_NHI_APPLY_FILE_FAILURE',
] as const;

/** Lets the sheet of the dates go first. */
const PAUSE = 200;

/** The conditions of the passbook's list: when, what type, where, and why. */
export function HealthBookSelector() {
  const { searchRange: range } = useRoute<RouteProp<ScreenParamList, 'HealthBookSelector'>>().params;
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const healthBook = useAppSelector((state) => state.healthBook);
  const { selectedSearchTypes, selectedHospitals, selectedDiseases } = healthBook;
  const [start, setStart] = useState(givenDate(healthBook.searchFilterStartDate));
  const [end, setEnd] = useState(givenDate(healthBook.searchFilterEndDate));

  const sent = useRef<Action>(undefined);
  useAnswers<Action>(ENDS, (end) => {
    if (end.request !== sent.current) return;
    if (!isFailure(end)) goBack();
    else tellFailure(end);
  });

  /** Takes a date if the other one doesn't forbid it. */
  const pick = (newStart: string, newEnd: string) => {
    if (newStart && newEnd && dateSegment(newStart) > dateSegment(newEnd)) {
      setTimeout(() => showAlert({ content: I18n.t('healthBook.error.datesCompare') }), PAUSE);
      return;
    }
    setStart(newStart);
    setEnd(newEnd);
  };
  const goToMhbSelectorPage = () => navigate('MhbTypeSelector');
  const goToHospitalSelectorPage = () => navigate('HospitalSelector');
  const goToDiseaseSelectorPage = () => navigate('DiseaseSelector');
  const clearSearchTypes = () => dispatch(doPassSearchTypes([]));
  const clearHospitals = () => dispatch(doPassHospitalList([]));
  const clearDiseases = () => dispatch(doPassDiseaseList([]));
  const clearAllFilter = () => {
    setStart('');
    setEnd('');
    dispatch(
      doClearAllFilter({
        selectedSearchTypes: [],
        selectedHospitals: [],
        selectedDiseases: [],
        searchFilterStartDate: '',
        searchFilterEndDate: '',
      }),
    );
  };
  const doUnChangeAndBack = () => {
    dispatch(unChange());
    goBack();
  };
  const doConfirm = () => {
    const query = doQueryXmlSingleData(
      dateSegment(start),
      dateSegment(end),
      filterData(selectedSearchTypes),
      filterData(selectedHospitals),
      filterData(selectedDiseases),
      healthBook.searchRange,
      healthBook.searchFilterType,
      healthBook.searchFilterRange,
      {
        selectedSearchTypes,
        selectedHospitals,
        selectedDiseases,
        searchFilterStartDate: start,
        searchFilterEndDate: end,
      },
    );
    sent.current = query;
    dispatch(query);
  };

  return (
    <FilterPage
      title={I18n.t('healthReport.filterOrgan')}
      onClear={clearAllFilter}
      isClearDisabled={healthBook.isLoadingHomePage}
      onClose={doUnChangeAndBack}
      onConfirm={doConfirm}
      isLoading={healthBook.isLoadingHomePage}
    >
      <Text accessibilityRole="header" style={styles.title}>
        {I18n.t('healthBook.treatmentDate')}
      </Text>
      <DateField name={I18n.t('healthBook.dateStart')} date={start} onChange={(date) => pick(date, end)} />
      <DateField name={I18n.t('healthBook.dateEnd')} date={end} onChange={(date) => pick(start, date)} />
      <Condition
        title={I18n.t('healthBook.bookType')}
        chosen={selectedSearchTypes}
        onOpen={goToMhbSelectorPage}
        onClear={clearSearchTypes}
      />
      {range !== 'M' && (
        <>
          <Condition
            title={I18n.t('healthBook.orgName')}
            chosen={selectedHospitals}
            onOpen={goToHospitalSelectorPage}
            onClear={clearHospitals}
          />
          <Condition
            title={I18n.t('healthBook.treatmentReason')}
            chosen={selectedDiseases}
            onOpen={goToDiseaseSelectorPage}
            onClear={clearDiseases}
          />
        </>
      )}
    </FilterPage>
  );
}

const styles = StyleSheet.create({ title: { ...text.title, color: color.white } });

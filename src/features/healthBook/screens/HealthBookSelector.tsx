import { type RouteProp, useRoute } from '@react-navigation/native';
import { useRef, useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { showAlert } from '../../../components/dialogs/showAlert';
import { FilterPage } from '../../../components/page/FilterPage';
import { DatePicker } from '../../../components/pickers/DatePicker';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import type { Action } from '../../../core/store/Action';
import { useAppDispatch, useAppSelector } from '../../../core/store/hooks';
import { useAnswers } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import {
  doClearAllFilter,
  doPassDiseaseList,
  doPassHospitalList,
  doPassSearchTypes,
  doQueryXmlSingleData,
  doUnChangeAndBack as unChange,
} from '../healthBookActions';
import type { FilterOption } from '../healthBookService';
import { dateSegment, filterData, givenDate } from '../passbookQuery';

/** Lets the sheet of the dates go first. */
const PAUSE = 200;

const getSelectedText = (options: readonly FilterOption[]) => options.map(({ label }) => label).join('+');

/** The conditions of the passbook's list: when, what type, where, and why. */
export function HealthBookSelector() {
  const { searchRange: range } = useRoute<RouteProp<ScreenParamList, 'HealthBookSelector'>>().params;
  const dispatch = useAppDispatch();
  const { navigate, goBack } = useAppNavigation();
  const healthBook = useAppSelector((state) => state.healthBook);
  const { selectedSearchTypes, selectedHospitals, selectedDiseases } = healthBook;
  const [start, setStart] = useState(givenDate(healthBook.searchFilterStartDate));
  const [end, setEnd] = useState(givenDate(healthBook.searchFilterEndDate));

  // Without single records the answer comes under another name than the question.
  const sent = useRef<Action>(undefined);
  useAnswers<Action>(['QUERY_XML_SINGLE_DATA_SUCCESS', 'QUERY_NHI_APPLY_FILE_SUCCESS'], ({ request }) => {
    if (request === sent.current) goBack();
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

interface DateFieldProps {
  name: string;
  date: string;
  onChange: (date: string) => void;
}

const DateField = ({ name, date, onChange }: DateFieldProps) => (
  <View style={styles.dateLine}>
    <Text style={styles.dateName}>{name}</Text>
    <DatePicker
      mode={AppGlobal.isUSCU ? 'dateUSCU' : 'date'}
      format={AppGlobal.formatDate}
      name={name}
      // Without one an empty field would show today.
      placeholder=" "
      date={showDate(date, AppGlobal.formatDate)}
      iconSource={images.btn_calendar_wh}
      style={styles.date}
      customStyles={{ dateInput: styles.dateBox, dateText: styles.dateText }}
      onDateChange={onChange}
    />
  </View>
);

interface ConditionProps {
  title: string;
  chosen: readonly FilterOption[];
  onOpen: () => void;
  onClear: () => void;
}

/** What is chosen of one filter, and the way to its list. */
const Condition = ({ title, chosen, onOpen, onClear }: ConditionProps) => (
  <View style={styles.condition}>
    <View style={styles.conditionHead}>
      <Text accessibilityRole="header" style={styles.title}>
        {title}
      </Text>
      {chosen.length > 0 ? (
        <TouchableOpacity accessibilityRole="button" onPress={onClear} style={styles.clear}>
          <Text style={styles.clearText}>{I18n.t('healthBook.clear')}</Text>
        </TouchableOpacity>
      ) : (
        <TouchableOpacity accessibilityRole="link" accessibilityLabel={title} onPress={onOpen} style={styles.open}>
          <Image source={images.btn_chart_next_wh} style={styles.arrow} />
        </TouchableOpacity>
      )}
    </View>
    {chosen.length > 0 && (
      <TouchableOpacity accessibilityRole="link" onPress={onOpen} style={styles.summary}>
        <Text style={styles.summaryText}>{getSelectedText(chosen)}</Text>
      </TouchableOpacity>
    )}
  </View>
);

const styles = StyleSheet.create({
  title: { ...text.title, flexShrink: 1, color: color.white },

  dateLine: { marginTop: 12, flexDirection: 'row', alignItems: 'center', gap: 12 },
  dateName: { ...text.sub, width: 80, color: color.white },
  date: { flex: 1 },
  dateBox: {
    minHeight: 44,
    paddingHorizontal: 20,
    alignItems: 'flex-start',
    borderColor: color.white,
    borderRadius: 22,
  },
  dateText: { ...text.body, color: color.white },

  condition: { marginTop: 24 },
  conditionHead: { minHeight: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  clear: { minHeight: 44, paddingLeft: 16, justifyContent: 'center' },
  clearText: { ...text.sub, color: color.white },
  // The whole line leads on, though only its end shows so.
  open: { ...StyleSheet.absoluteFill, alignItems: 'flex-end', justifyContent: 'center' },
  arrow: { width: 24, height: 24 },
  summary: {
    minHeight: 44,
    paddingVertical: 10,
    paddingHorizontal: 20,
    justifyContent: 'center',
    borderWidth: 1,
    borderColor: color.white,
    borderRadius: 22,
  },
  summaryText: { ...text.sub, color: color.white },
});

import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchBloodPressureRowDataPie } from '../../../core/database/healthDataQueries';
import { I18n } from '../../../i18n/I18n';
import { chartRegistry } from '../../charts/chartRegistry';
import { placeOf } from '../../charts/chartSeriesHelpers';
import { TYPE_INDEX } from '../../charts/vitalSigns';
import { DayList } from '../components/DayList';
import { ReadingsPage } from '../components/ReadingsPage';
import { filterDayRecord } from '../dayRecords';
import { calPieRatio } from '../pressureClasses';
import { BLOOD_PRESSURE } from '../readings';
import { DetailPage } from '../shared/DetailPage';
import { useRead } from '../shared/useRead';
import { useVitalSign } from '../shared/useVitalSign';

const { BloodPressurePieChart } = chartRegistry;

/** Blood pressure of a range: as chart, by class and by day, and the single readings of a day. */
export function BloodPressure() {
  const { shown, viewer } = useVitalSign();
  const { rangeType, dateRange, bpData } = shown;
  const [searchDate, setSearchDate] = useState<Date | null>(null);

  const getPieData = useCallback(async () => calPieRatio(await fetchBloodPressureRowDataPie(dateRange)), [dateRange]);
  const { value: shares } = useRead(getPieData);

  const records = bpData.map(({ recordDateTime, systolicMin, systolicMax, diastolicMin, diastolicMax }) => ({
    x: placeOf(rangeType, recordDateTime),
    spans: [
      [systolicMin, systolicMax],
      [diastolicMin, diastolicMax],
    ] as const,
  }));

  return (
    <>
      <DetailPage
        {...viewer}
        typeIndex={TYPE_INDEX.bloodPressure}
        height={908}
        cardTop={412}
        cardHeight={464}
        figures={
          shares && (
            <View style={styles.pie}>
              <BloodPressurePieChart {...shares} />
            </View>
          )
        }
      >
        <DayList
          title={I18n.t('healthRecord.bloodPressure.records')}
          records={filterDayRecord(records, dateRange, rangeType)}
          isYear={rangeType === 'year'}
          labels={[
            I18n.t('healthRecord.bloodPressure.systolicType'),
            I18n.t('healthRecord.bloodPressure.diastolicType'),
          ]}
          onPress={({ x }) => setSearchDate(x)}
        />
      </DetailPage>
      <ReadingsPage
        kind={BLOOD_PRESSURE}
        date={searchDate}
        rangeType={rangeType}
        closeModal={() => setSearchDate(null)}
      />
    </>
  );
}

const styles = StyleSheet.create({ pie: { paddingTop: 18 } });

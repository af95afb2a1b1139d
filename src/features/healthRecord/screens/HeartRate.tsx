import { useState } from 'react';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../../charts/vitalSigns';
import { DayList } from '../components/DayList';
import { ReadingsPage } from '../components/ReadingsPage';
import { filterDayRecord, NO_VALUE } from '../dayRecords';
import { HEART_RATE } from '../readings';
import { DetailPage } from '../shared/DetailPage';
import { Figures, Unit } from '../shared/Figures';
import { useVitalSign } from '../shared/useVitalSign';

const COLOR = BACKGROUND_COLOR[TYPE_INDEX.heartRate];

const valueOf = (value: number) => (
  <>
    {value || NO_VALUE}
    <Unit>{I18n.t('healthRecord.heartRhythm.unit')}</Unit>
  </>
);

/** The heart rate of a range: as chart, its extremes, by day, and the single readings of a day. */
export function HeartRate() {
  const { shown, viewer } = useVitalSign();
  const { rangeType, dateRange, records, hrMax, hrMin } = shown;
  const [searchDate, setSearchDate] = useState<Date | null>(null);
  const days = records.map(({ x, y, y0 = y }) => ({ x, spans: [[y, y0]] as const }));

  return (
    <>
      <DetailPage
        {...viewer}
        typeIndex={TYPE_INDEX.heartRate}
        figures={
          <Figures
            figures={[
              {
                label: I18n.t('healthRecord.heartRhythm.high'),
                value: valueOf(hrMax),
                color: COLOR,
                icon: images.Ic_highestheartrate,
              },
              {
                label: I18n.t('healthRecord.heartRhythm.low'),
                value: valueOf(hrMin),
                color: COLOR,
                icon: images.Ic_lowestheartrate,
              },
            ]}
          />
        }
      >
        <DayList
          title={I18n.t('healthRecord.heartRhythm.records')}
          records={filterDayRecord(days, dateRange, rangeType)}
          isYear={rangeType === 'year'}
          onPress={({ x }) => setSearchDate(x)}
        />
      </DetailPage>
      <ReadingsPage kind={HEART_RATE} date={searchDate} rangeType={rangeType} closeModal={() => setSearchDate(null)} />
    </>
  );
}

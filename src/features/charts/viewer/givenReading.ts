import {
  calDomainByStartDateAndEndDate,
  calEntireDomainX,
  calGlucoseDomainByStartDateAndEndDate,
} from '../chartSeriesHelpers';
import type { ChartViewerProps } from '../viewerProps';
import { TYPE_INDEX } from '../vitalSigns';
import { type Night, nightWindow, type Reading } from './readings';

const nightOf = (day: Date, sleepData: NonNullable<ChartViewerProps['sleepData']>): Night => {
  const { bedRecords = [], sleepRecords = [], wakeRecords = [], bedStartTime = 0, bedEndTime = 0 } = sleepData;
  const [lastDate, thisDate] = nightWindow(day, bedStartTime, bedEndTime);
  const { sleepQuality = 0, sleepTime = 0, bedtime = 0, interruptionSleepTime = 0 } = sleepData;
  return {
    lastDate,
    thisDate,
    bands: { bedTime: bedRecords, sleepTime: sleepRecords, wakeTime: wakeRecords },
    summary: { sleepQuality, sleepTime, bedtime, interruptionSleepTime, bedStartTime, bedEndTime },
  };
};

/** What the owner of a viewer has read already, as if the viewer had read it. Null when it has to read for itself. */
export function givenReading(props: ChartViewerProps): Reading | null {
  const { typeIndex, dataSize, rangeType, dateRange, dateRange2, glucoseSearchKey, glucoseSearchType } = props;
  const { records = [], records2 = [], records3 = {}, maxYGlucose, sleepData, averageSleepLine } = props;
  if (!dataSize || props.isHome || props.isGlucose) return null;
  const given = { typeIndex, hasRows: true, records, records2, records3 };

  // A card's figures may name ranges of both kinds.
  if (typeIndex === TYPE_INDEX.glucose) {
    if (!dateRange2 || glucoseSearchKey === undefined || glucoseSearchType === undefined) return null;
    const x = calGlucoseDomainByStartDateAndEndDate(glucoseSearchType, ...dateRange2);
    return {
      ...given,
      range: { dateRange2, glucoseSearchKey, glucoseSearchType },
      currentDomain: { x },
      entireDomainX: calEntireDomainX('week', x),
      figures: { maxYGlucose },
    };
  }
  if (!rangeType || !dateRange) return null;
  const x = calDomainByStartDateAndEndDate(rangeType, ...dateRange);
  return {
    ...given,
    range: { rangeType, dateRange },
    currentDomain: { x },
    entireDomainX: calEntireDomainX(rangeType, x),
    night:
      typeIndex === TYPE_INDEX.sleep && sleepData && rangeType === 'day' ? nightOf(dateRange[0], sleepData) : undefined,
    figures: { averageSleepQuality: averageSleepLine },
  };
}

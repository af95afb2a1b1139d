import {
  getGlucoseSearchType,
  getSearchDateAndString,
  type GlucoseRangeClass,
} from '../../../core/glucose/glucoseSettingHelpers';
import type { DateRange } from '../chartTypes';
import type { ChartViewerProps } from '../viewerProps';
import { rangeOf } from './rangeSteps';
import type { CalendarRange, GlucoseRange } from './readings';

/** The last days up to today; 0 is today alone. */
export const daysUpToToday = (days: GlucoseRangeClass): GlucoseRange => {
  const { startDate, endDate } = getSearchDateAndString(days);
  return { glucoseSearchKey: days, glucoseSearchType: days, dateRange2: [startDate, endDate] };
};

/** A span that somebody has searched for. */
export const searchOf = (dateRange2: DateRange): GlucoseRange => ({
  glucoseSearchKey: -1,
  glucoseSearchType: getGlucoseSearchType(dateRange2[0].getTime(), dateRange2[1].getTime()),
  dateRange2,
});

const DAYS = 3;

/** Where a viewer begins, before it has read anything. */
export function firstRanges(props: ChartViewerProps): { calendar: CalendarRange; glucose: GlucoseRange } {
  const { typeIndex, rangeType = 'day', dateRange, dateRange2, glucoseSearchKey: key = DAYS } = props;
  const calendar = { rangeType, dateRange: dateRange ?? rangeOf(rangeType, new Date(), typeIndex) };
  if (!dateRange2) return { calendar, glucose: daysUpToToday(key === -1 ? DAYS : key) };
  return { calendar, glucose: key === -1 ? searchOf(dateRange2) : { ...daysUpToToday(key), dateRange2 } };
}

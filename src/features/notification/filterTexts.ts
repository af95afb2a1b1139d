import { parseDate } from '../../components/dateFormat';
import { AppGlobal } from '../../core/AppGlobal';

/** The filter of a list as people see it: a part of the title, and two days or nothing. */
export interface FilterTexts {
  pushTitle: string;
  startDate: string;
  endDate: string;
}

/** When the first day begins and the last one ends, in milliseconds; null where no day is chosen. */
export const dayBounds = ({ startDate, endDate }: FilterTexts) => ({
  startTime: parseDate(startDate, AppGlobal.formatDate)?.startOf('day').valueOf() ?? null,
  endTime: parseDate(endDate, AppGlobal.formatDate)?.endOf('day').valueOf() ?? null,
});

/** Whether the first day lies after the last one. */
export function isReversed(filter: FilterTexts) {
  const { startTime, endTime } = dayBounds(filter);
  return startTime !== null && endTime !== null && startTime > endTime;
}

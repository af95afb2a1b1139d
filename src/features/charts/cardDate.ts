import dayjs from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';
import type { RangeType } from '../../core/appConstants';
import type { DateRange } from './chartTypes';

/** The range as a card writes it: a year is a number, other ranges are days. */
export function getHeaderDate(rangeType: RangeType, [start, end]: Readonly<DateRange>) {
  const textOf = (format: string) => {
    const [first, last] = [start, end].map((date) => dayjs(date).format(format));
    return first === last ? String(first) : `${first} ~ ${last}`;
  };
  if (rangeType !== 'year') return textOf(AppGlobal.formatDate);
  return dayjs(start).isSame(end, 'year') ? dayjs(start).format('YYYY') : textOf(AppGlobal.formatMonth);
}

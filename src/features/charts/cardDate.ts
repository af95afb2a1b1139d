import dayjs from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';
import type { CompleteSummary } from './completeSummary';
import { TYPE_INDEX, type TypeIndex } from './vitalSigns';

/** The range as a card writes it: a year is a number, other ranges are days. */
export function getHeaderDate(typeIndex: TypeIndex, { rangeType, dateRange, dateRange2 }: CompleteSummary) {
  const isGlucose = typeIndex === TYPE_INDEX.glucose;
  const [start, end] = isGlucose ? dateRange2 : dateRange;
  const textOf = (format: string) => {
    const [first, last] = [start, end].map((date) => dayjs(date).format(format));
    return first === last ? String(first) : `${first} ~ ${last}`;
  };
  if (isGlucose || rangeType !== 'year') return textOf(AppGlobal.formatDate);
  return dayjs(start).isSame(end, 'year') ? dayjs(start).format('YYYY') : textOf(AppGlobal.formatMonth);
}

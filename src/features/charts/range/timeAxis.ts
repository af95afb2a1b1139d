import dayjs from 'dayjs';
import { weekdayText } from '../../../components/weekday';
import { AppGlobal } from '../../../core/AppGlobal';
import type { RangeType } from '../../../core/appConstants';
import { I18n } from '../../../i18n/I18n';
import { IS_EN } from '../../../i18n/localeUtils';
import type { DateRange } from '../chartTypes';

const HOUR = 3_600_000;

/** The range itself: a window adds an hour on both sides of a day, and a day or month before the others. */
export function shownRange(rangeType: RangeType, [start, end]: Readonly<DateRange>): DateRange {
  if (rangeType === 'day') return [new Date(start.getTime() + HOUR), new Date(end.getTime() - HOUR)];
  return [
    dayjs(start)
      .add(1, rangeType === 'year' ? 'month' : 'day')
      .toDate(),
    end,
  ];
}

/** Every so many hours, days or months of the calendar, from the first of them in the range to its end. */
export function timesIn([start, end]: Readonly<DateRange>, step: number, unit: 'hour' | 'day' | 'month') {
  const times: Date[] = [];
  const [year, month, day] = [start.getFullYear(), start.getMonth(), start.getDate()];
  const at = (count: number) =>
    unit === 'hour'
      ? new Date(year, month, day, count)
      : unit === 'day'
        ? new Date(year, month, day + count)
        : new Date(year, month + count, 1);
  for (let count = 0, time = at(0); time <= end; count += step, time = at(count)) if (time >= start) times.push(time);
  return times;
}

/** Sundays, by which weeks begin. */
export function sundaysIn([start, end]: Readonly<DateRange>) {
  const first = new Date(start.getFullYear(), start.getMonth(), start.getDate() + ((7 - start.getDay()) % 7));
  return timesIn([first < start ? start : first, end], 7, 'day');
}

/** The places of the labels below a chart. */
export function ticksX(rangeType: RangeType, range: Readonly<DateRange>, isSmall = false) {
  if (rangeType === 'day') return timesIn(range, isSmall ? 6 : 3, 'hour');
  if (rangeType === 'week') return timesIn(range, 1, 'day');
  return rangeType === 'month' ? sundaysIn(range) : timesIn(range, 1, 'month');
}

/** The weekday as it stands in brackets: Chinese leaves out the word for week. */
const getWeekday = (date: Date) => weekdayText(date).slice(IS_EN ? 0 : 1);

export const monthDate = (date: Date) => dayjs(date).format(AppGlobal.formatMonthDate);

/** "12時" or in a card "12:00", below the half of the day that begins there. */
export function hourLabel(date: Date, isSmall = false) {
  const hour = date.getHours();
  const half = hour === 0 ? I18n.t('healthRecord.am') : hour === 12 ? I18n.t('healthRecord.pm') : ' ';
  return `${half}\r\n\r\n${hour}${isSmall ? ':00' : I18n.t('healthRecord.date.hours')}`;
}

/** "05", or "5日" beside its tick. */
export const dayLabel = (date: Date) =>
  IS_EN ? dayjs(date).format('DD') : `${date.getDate()}${I18n.t('healthRecord.date.day')}`;
export const DAY_LABEL_SHIFT = IS_EN ? 0 : 6;

/** The label of a tick below a chart. */
export function tickLabelX(rangeType: RangeType, date: Date, isSmall = false) {
  if (rangeType === 'day') return hourLabel(date, isSmall);
  if (rangeType === 'week') return weekdayText(date);
  return rangeType === 'month' ? dayLabel(date) : String(date.getMonth() + 1);
}

/** "下午13時至14時", or "13h-14h PM". */
function hourSpan(date: Date) {
  const hour = date.getHours();
  const half = I18n.t(hour < 12 ? 'healthRecord.date.am' : 'healthRecord.date.pm');
  const unit = I18n.t('healthRecord.date.hours');
  const span = `${hour}${unit}${I18n.t('healthRecord.and')}${hour + 1}${unit}`;
  return IS_EN ? span + half : half + span;
}

/** The two lines that name a bar in its pop-up. */
export function dateLines(rangeType: RangeType, date: Date): [string, string] {
  const year = String(date.getFullYear());
  if (rangeType === 'day') return [monthDate(date), hourSpan(date)];
  if (rangeType === 'week') return [monthDate(date), year];
  return rangeType === 'month' ? [`${monthDate(date)} (${getWeekday(date)})`, year] : [dayjs(date).format('MM'), year];
}

import { writeDate } from '../../components/dateFormat';
import { AppGlobal } from '../../core/AppGlobal';
import { DAYS } from '../../core/glucose/glucoseScreenConstants';

export interface MessageTimes {
  /** The date as people read it. */
  dateStr: string;
  /** The weekday in brackets. */
  dateOfWeek: string;
  /** "HH:mm" */
  time: string;
}

/** When something was sent, in local time. What is no time shows as nothing. */
export function messageTimes(time: number | null): MessageTimes {
  if (time === null) return { dateStr: '', dateOfWeek: '', time: '' };
  const date = new Date(time);
  return {
    dateStr: writeDate(date, AppGlobal.formatDate),
    dateOfWeek: `(${DAYS[date.getDay()]})`,
    time: writeDate(date, AppGlobal.formatTime),
  };
}

export const timeLine = ({ dateStr, dateOfWeek, time }: MessageTimes) => `${dateStr} ${dateOfWeek} ${time}`;

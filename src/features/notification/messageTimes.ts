import { glucoseDayOf } from '../../core/glucose/glucoseDays';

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
  const { dateKey, dateOfWeek } = glucoseDayOf(time);
  // Thousands of rows get their times at once, which a second format would double.
  return { dateStr: dateKey, dateOfWeek, time: new Date(time).toTimeString().slice(0, 5) };
}

export const timeLine = ({ dateStr, dateOfWeek, time }: MessageTimes) => `${dateStr} ${dateOfWeek} ${time}`;

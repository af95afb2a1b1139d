import dayjs from 'dayjs';
import { AppGlobal } from '../AppGlobal';
import { DAYS } from './glucoseScreenConstants';

/** The heading over the readings of a day. */
export interface GlucoseDay {
  id: string;
  /** The date as people read it. */
  dateKey: string;
  /** The weekday in brackets. */
  dateOfWeek: string;
}

export const glucoseDayOf = (checkTime: number): GlucoseDay => {
  const day = dayjs(checkTime);
  const dateKey = day.format(AppGlobal.formatDate);
  return { id: dateKey, dateKey, dateOfWeek: `(${DAYS[day.day()]})` };
};

import { AppGlobal } from '../../core/AppGlobal';
import type { CalendarQuery } from './healthScheduleService';

/** One kind of records that people can switch on and off. */
export interface KindItem {
  title: string;
  show: boolean;
  /** The type of passbook records. */
  key?: string;
}

/** All kinds in their groups. What a checkup or a booking is follows from its place. */
export interface Kinds {
  /** Booked checkups and checkup reports. */
  checkType: readonly KindItem[];
  /** Visits and activities. */
  resvType: readonly KindItem[];
  /** Empty for people without a passbook. */
  bookType: readonly KindItem[];
}

const BOOK_TYPES = ['M001', 'M002', 'M003', 'M004', 'M005', 'M006', 'M007', 'M008', 'M009', 'M010', 'M011'];
const PAGE = 10;

/** Whether the person may see the health passbook. */
export const hasPassbook = () => AppGlobal.navigatorIncluded.includes('HealthBookNavigator');

export const isAnyShown = (items: readonly KindItem[]) => items.some(({ show }) => show);

/** Asks for everything, before the service's own list of types matters. */
export const getDefaultDataYearParams = (): CalendarQuery => ({
  bookingHealth: true,
  bookingService: true,
  bookingActivity: true,
  healthReport: true,
  healthBook: hasPassbook() ? BOOK_TYPES : [],
});

export function setGetYearParams({ checkType, resvType, bookType }: Kinds): CalendarQuery {
  const isOn = (item?: KindItem) => item?.show ?? false;
  return {
    bookingHealth: isOn(checkType[0]),
    bookingService: isOn(resvType[0]),
    bookingActivity: isOn(resvType[1]),
    healthReport: isOn(checkType[1]),
    healthBook: bookType.flatMap(({ key, show }) => (key && show ? [key] : [])),
  };
}

/** Asks for the next ten dates of a year, after the last one that is known. */
export function setGetDataListParams(kinds: Kinds, dates: readonly string[], last: string): CalendarQuery {
  const page = dates.filter((date) => date > last).slice(0, PAGE);
  return { startDate: page[0], endDate: page.at(-1), ...setGetYearParams(kinds) };
}

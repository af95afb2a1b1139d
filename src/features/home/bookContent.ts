import { images } from '../../images/images';
import { activityRows, healthRows, visitRows } from '../reservations/shared/rowsOf';
import { type BookCalendarItem, TYPES } from './calendarItems';

const HEALTH = {
  name: 'bookingContent.content.progName',
  status: 'bookingContent.content.status',
  subName: 'home.bookCalendar.progName',
  hospital: 'bookingContent.content.hospitalName',
} as const;
const SERVICE = {
  date: 'bookingCalendar.title',
  time: 'home.bookCalendar.reserveRange',
  name: 'home.bookCalendar.typeName',
  doctor: 'home.bookCalendar.doctor',
} as const;
const ACTIVITY = {
  name: 'home.bookCalendar.activity.title',
  place: 'home.bookCalendar.activity.place',
  date: 'home.bookCalendar.activity.time',
  agreement: 'home.bookCalendar.activity.agreement',
  status: 'home.bookCalendar.activity.resvStatus',
  desc: 'home.bookCalendar.activity.desc',
} as const;

/** What stands on the page of a reservation, by its kind. */
export function bookContent(item: BookCalendarItem) {
  switch (item._type) {
    case TYPES.HEALTH:
      return { picture: images.bg_image_healthcheck, rows: healthRows(item, HEALTH) };
    case TYPES.SERVICE:
      return { picture: images.bg_image_service, rows: visitRows(item, SERVICE) };
    case TYPES.ACTIVITY: {
      const participants = item.joins.map((who, index) => ({ who, state: item.joinStatusNames[index] ?? '' }));
      return { picture: images.bg_image_activity, rows: activityRows(item, participants, ACTIVITY) };
    }
  }
}

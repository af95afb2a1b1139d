import { anything, listOf } from '../../core/http/fields';
import { get, path } from '../../core/http/service';
import { activityReservation } from '../reservations/activityReservation';

/** A row for each person who takes part in one. */
export const getBookingActivityList = () =>
  get(path`client/activity/getReservationBySysDate`, listOf(activityReservation));

/** The number of unread push messages. */
export const getUnReadMessageCount = () => get(path`api/Notification/getAllUnreadCount`, anything);

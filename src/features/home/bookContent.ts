import { showDate } from '../../components/dateFormat';
import { color } from '../../components/theme';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { images } from '../../images/images';
import { type ActivityItem, type BookCalendarItem, TYPES } from './calendarItems';
import { participantLines } from './shared/participantLines';
import type { ReservationRow } from './shared/ReservationRows';
import { spanOf } from './shared/spanOf';

const joinsOf = ({ joins, joinStatusNames }: ActivityItem) =>
  participantLines(joins.map((who, index) => ({ who, state: joinStatusNames[index] ?? '' }))).join('\n');

/** "早上 (09:00-09:30)" */
const periodText = (period: string, startTime: string, endTime: string) =>
  `${I18n.t(`home.bookCalendar.range.${period}` as TextKey)} (${startTime}-${endTime})`;

/** What stands on the page of a reservation, by its kind. */
export function bookContent(item: BookCalendarItem) {
  const row = (label: TextKey, value: string, more?: Partial<ReservationRow>): ReservationRow => ({
    label: I18n.t(label),
    value,
    ...more,
  });
  switch (item._type) {
    case TYPES.HEALTH:
      return {
        picture: images.bg_image_healthcheck,
        rows: [
          row('bookingContent.content.progName', item.progName),
          row('bookingContent.content.status', item.statusDesc, {
            color: item.status === 'CR-APPLY' ? color.primary : color.ink,
          }),
          row('home.bookCalendar.progName', item.subName && `${item.subSeq}. ${item.subName}`),
          row('bookingContent.content.hospitalName', item.hospitalName),
        ],
      };
    case TYPES.SERVICE:
      return {
        picture: images.bg_image_service,
        rows: [
          row('bookingCalendar.title', showDate(item.visitDate, AppGlobal.formatDate)),
          row('home.bookCalendar.reserveRange', periodText(item.period, item.startTime, item.endTime)),
          row('home.bookCalendar.typeName', `${item.groupName} - ${item.typeName}`),
          row('home.bookCalendar.doctor', item.doctorName),
        ],
      };
    case TYPES.ACTIVITY:
      return {
        picture: images.bg_image_activity,
        rows: [
          row('home.bookCalendar.activity.title', item.name),
          row('home.bookCalendar.activity.place', item.place),
          row('home.bookCalendar.activity.time', spanOf(item, ' - ')),
          row('home.bookCalendar.activity.agreement', item.agreement),
          row('home.bookCalendar.activity.resvStatus', joinsOf(item)),
          ...(item.desc ? [row('home.bookCalendar.activity.desc', '', { html: item.desc })] : []),
        ],
      };
  }
}

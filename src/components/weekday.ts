import dayjs from 'dayjs';
import { AppGlobal } from '../core/AppGlobal';
import { readTime } from '../core/http/readTime';
import { I18n } from '../i18n/I18n';

/** Monday is 1, Sunday 7. */
export const weekdayText = (date: Date) => I18n.find(`common.days.${date.getDay() || 7}`, '');

/** A time of the service in any form as "2026/12/27 週日", and nothing for what is no time. */
export function dayText(value: string | number | null) {
  const time = readTime(value);
  return time === null ? '' : `${dayjs(time).format(AppGlobal.formatDate)} ${weekdayText(new Date(time))}`;
}

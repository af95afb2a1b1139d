import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { Reminder } from './messageNotifyService';

/** A reminder as the app shows it. */
export interface PushMsgNotifyItem extends Reminder {
  itemTitle: string;
}

/** What people can be reminded of, in the order of the list. */
const TITLES: readonly (readonly [defType: string, title: TextKey])[] = [
  ['TeethClean', 'messageNotify.teethClean'],
  ['CheckupDate', 'messageNotify.checkupDate'],
  ['ActivityDate', 'messageNotify.activityDate'],
  ['VisitDate', 'messageNotify.visitDate'],
];

/** The reminders that the app knows. Of two of a kind the last one counts. */
export const reminderItems = (reminders: readonly Reminder[]): PushMsgNotifyItem[] =>
  TITLES.flatMap(([type, title]) => {
    const reminder = reminders.findLast(({ defType }) => defType === type);
    return reminder ? [{ ...reminder, itemTitle: I18n.t(title) }] : [];
  });

/** The reminder as it goes to the service. */
export const reminderOf = ({ itemTitle: _, ...reminder }: PushMsgNotifyItem): Reminder => reminder;

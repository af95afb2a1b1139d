import dayjs from 'dayjs';
import { I18n } from '../../i18n/I18n';
import { AppGlobal } from '../AppGlobal';
import type { DateTime } from '../database/localTime';
import { GLUCOSE_SHOW_TYPES, GLUCOSE_TYPES, type GlucoseType } from '../glucoseConstants';
import { isYes } from '../http/fields';

const DAY_MINUTES = 24 * 60;
const DAY_MS = DAY_MINUTES * 60_000;

/** One setting, as the service keeps it. */
export interface GlucoseSettingRow {
  defGroup: string;
  defType?: string | null;
  defValue?: string | null;
}

/** When a meal, the night or the day begins. */
export interface ScheduleEntry {
  /** Minute of the day. */
  time: number;
  defType: string;
}

export interface GlucoseSetting {
  /** By time. */
  settingItems: ScheduleEntry[];
  settingData: Record<string, string>;
  showItemIds: GlucoseType[];
}

const readTime = (text: string) => {
  const [hours = '', minutes = ''] = text.split(':');
  return Number.parseInt(hours, 10) * 60 + Number.parseInt(minutes, 10);
};

/** Reads the settings of the service. */
export function readSettings(rows?: readonly GlucoseSettingRow[] | null): GlucoseSetting {
  const settingItems: ScheduleEntry[] = [];
  const settingData: Record<string, string> = {};
  const showItemIds: GlucoseType[] = [];

  for (const { defGroup, defType, defValue } of rows ?? []) {
    if (!defType || !defValue) continue;
    if (defGroup === 'ShowSchedule') {
      const shown = GLUCOSE_TYPES[GLUCOSE_SHOW_TYPES.findIndex((type) => type === `ShowSchedule_${defType}`)];
      if (shown && isYes(defValue)) showItemIds.push(shown);
      continue;
    }
    settingData[defType] = defValue;
    if (defType === 'LowGlucose' || defType === 'HighGlucose') continue;
    if (defGroup === 'DailySchedule') {
      const time = readTime(defValue);
      if (Number.isNaN(time)) console.warn('[parseSettingData] not a time:', defType, defValue);
      else settingItems.push({ time, defType });
    } else {
      console.info('[parseSettingData] not in use:', defGroup, defType, defValue);
    }
  }
  return { settingItems: settingItems.sort((a, b) => a.time - b.time), settingData, showItemIds };
}

/** The session holds the thresholds. One that is no number leaves the former. */
export function takeThresholds({ LowGlucose = '', HighGlucose = '' }: Partial<Record<string, string>>) {
  const [low, high] = [Number.parseInt(LowGlucose, 10), Number.parseInt(HighGlucose, 10)];
  if (!Number.isNaN(low)) AppGlobal.setLowGlucose(low);
  if (!Number.isNaN(high)) AppGlobal.setHeighGlucose(high);
}

/** Reads the settings of the service, and has the session take the thresholds at once. */
export function parseSettingData(rows?: readonly GlucoseSettingRow[] | null): GlucoseSetting {
  const setting = readSettings(rows);
  takeThresholds(setting.settingData);
  return setting;
}

/** Presets a new record by its time. */
export interface GlucoseRule {
  item: { key: GlucoseType; label: string };
  memo: { key: Meal | 'None'; label: string };
  /** Whether a minute of the day lies in the rule's window. */
  checkRangeFun: (minute: number) => boolean;
}

const MEALS = ['Breakfast', 'Lunch', 'Dinner'] as const;
type Meal = (typeof MEALS)[number];
const mealOf = (defType: string) => MEALS.find((meal) => meal === defType);

/** From the start to just before the end, past midnight when the end comes first. */
const isInWindow = (minute: number, start: number, end: number) =>
  start <= end ? start <= minute && minute < end : start <= minute || minute < end;

const rule = (key: GlucoseType, meal: Meal | undefined, start: number, end: number): GlucoseRule => ({
  item: { key, label: I18n.t(`glucose.detail.items.${key}`) },
  memo: meal ? { key: meal, label: I18n.t(`glucose.detail.memos.${meal}`) } : { key: 'None', label: '' },
  checkRangeFun: (minute) => isInWindow(minute, start, end),
});

const typeBefore = (defType: string): GlucoseType => {
  if (mealOf(defType)) return 'Glucose_MealBefore';
  if (defType === 'Bed') return 'Glucose_Bed';
  return defType === 'Wakeup' ? 'Glucose_WakeUp' : 'Glucose_Other';
};

/** The rules for the gap between two entries: up to the split what follows the earlier one, then what precedes the later. */
function parseSettingItem(earlier: ScheduleEntry, later: ScheduleEntry, start: number, split: number, end: number) {
  const [former, coming] = [mealOf(earlier.defType), mealOf(later.defType)];
  return {
    firstData: rule(former ? 'Glucose_MealAfter' : 'Glucose_Other', former, start, split),
    lastData: rule(typeBefore(later.defType), coming, split, end),
  };
}

/** Every minute of the day belongs to one rule, as soon as there is an entry. The entries come sorted by time. */
export const parseSettingRules = (settingItems: readonly ScheduleEntry[]): GlucoseRule[] =>
  settingItems.flatMap((earlier, index) => {
    const next = settingItems[index + 1];
    const later = next ?? settingItems[0] ?? earlier;
    const length = later.time - earlier.time + (next ? 0 : DAY_MINUTES);
    const split = (earlier.time + Math.ceil(length / 2)) % DAY_MINUTES;
    const { firstData, lastData } = parseSettingItem(earlier, later, earlier.time, split, later.time);
    return [firstData, lastData];
  });

/** The last `days` days up to today; 0 is today as well. */
export function getSearchDateAndString(days: number) {
  const endDate = dayjs().endOf('day');
  const startDate = dayjs()
    .startOf('day')
    .subtract(Math.max(days - 1, 0), 'day');
  const [startDateStr, endDateStr] = getSearchDateString(startDate, endDate);
  return { startDateStr, endDateStr, startDate: startDate.toDate(), endDate: endDate.toDate() };
}

export const getSearchDateString = (from?: DateTime, to?: DateTime): [from: string, to: string] => [
  dayjs(from).format(AppGlobal.formatDate),
  dayjs(to).format(AppGlobal.formatDate),
];

export type GlucoseRangeClass = 0 | 3 | 7 | 14 | 30;

/** As the clock on the wall tells it, where a day may have 23 or 25 hours. */
const clockTime = (time: number) => time - new Date(time).getTimezoneOffset() * 60_000;

/** How the span of a search, in Unix milliseconds, is drawn: class 0 by hours, 3 and 7 as a week, 14 and 30 as a month. */
export function getGlucoseSearchType(from: number, to: number): GlucoseRangeClass {
  const span = clockTime(to) - clockTime(from);
  if (span < DAY_MS) return 0;
  if (span < 3 * DAY_MS) return 3;
  if (span < 7 * DAY_MS) return 7;
  // Nine and ten whole days count as a month.
  if (span === 9 * DAY_MS - 1 || span === 10 * DAY_MS - 1) return 30;
  return span < 14 * DAY_MS ? 14 : 30;
}

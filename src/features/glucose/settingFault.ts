import { GLUCOSE_DISPLAY_ITEMS } from '../../core/glucoseConstants';
import type { TextKey } from '../../i18n/zh-TW';

const { DailySchedule } = GLUCOSE_DISPLAY_ITEMS;

/** A limit of 5.6 would count as 5. */
const readLimit = (text: string) => (Number.isInteger(Number(text)) ? Number.parseInt(text, 10) : NaN);

/** Why settings can't be saved, if so. */
export function settingFault(settings: Readonly<Partial<Record<string, string>>>): TextKey | null {
  if (new Set(DailySchedule.map((key) => settings[key])).size < DailySchedule.length) {
    return 'glucose.setting.error.duplicateTime';
  }
  const { LowGlucose = '', HighGlucose = '' } = settings;
  const [low, high] = [readLimit(LowGlucose), readLimit(HighGlucose)];
  if (LowGlucose === HighGlucose || low === high) return 'glucose.setting.error.duplicateBlood';
  if (Number.isNaN(low) || Number.isNaN(high)) return 'common.error.numFormat';
  return high < low ? 'glucose.setting.error.overHighBlood' : null;
}

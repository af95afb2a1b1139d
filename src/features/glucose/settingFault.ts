import { GLUCOSE_DISPLAY_ITEMS } from '../../core/glucoseConstants';
import type { TextKey } from '../../i18n/zh-TW';

const { DailySchedule } = GLUCOSE_DISPLAY_ITEMS;

/** Why settings can't be saved, if so. */
export function settingFault(settings: Readonly<Partial<Record<string, string>>>): TextKey | null {
  if (new Set(DailySchedule.map((key) => settings[key])).size < DailySchedule.length) {
    return 'glucose.setting.error.duplicateTime';
  }
  const { LowGlucose = '', HighGlucose = '' } = settings;
  const [low, high] = [Number.parseInt(LowGlucose, 10), Number.parseInt(HighGlucose, 10)];
  if (LowGlucose === HighGlucose || low === high) return 'glucose.setting.error.duplicateBlood';
  if (Number.isNaN(low) || Number.isNaN(high)) return 'common.error.numFormat';
  return high < low ? 'glucose.setting.error.overHighBlood' : null;
}

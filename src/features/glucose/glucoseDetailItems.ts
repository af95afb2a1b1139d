import { GLUCOSE_TYPES, type GlucoseType } from '../../core/glucoseConstants';
import { I18n } from '../../i18n/I18n';

/** When a value was measured. */
export interface GlucoseItem {
  key: GlucoseType;
  label: string;
}
const itemOf = (key: GlucoseType): GlucoseItem => ({ key, label: I18n.t(`glucose.detail.items.${key}`) });
export const ITEMS = GLUCOSE_TYPES.map(itemOf);
export const OTHER_ITEM = itemOf('Glucose_Other');

type Meal = 'Breakfast' | 'Lunch' | 'Dinner' | 'Snack';
/** The meal that it belongs to. */
export interface GlucoseMemo {
  key: Meal | 'None';
  label: string;
}
const memoOf = (key: Meal): GlucoseMemo => ({ key, label: I18n.t(`glucose.detail.memos.${key}`) });
export const BREAKFAST = memoOf('Breakfast');
export const NO_MEAL: GlucoseMemo = { key: 'None', label: '' };
export const MEMOS = [BREAKFAST, memoOf('Lunch'), memoOf('Dinner'), memoOf('Snack'), NO_MEAL];

import { appConfig } from '../../core/appConfig';
import type { GlucoseInput } from '../../core/database/healthDataQueries';
import type { GlucoseRule } from '../../core/glucose/glucoseSettingHelpers';
import { BREAKFAST, type GlucoseItem, type GlucoseMemo, ITEMS, MEMOS, NO_MEAL, OTHER_ITEM } from './glucoseDetailItems';
import type { EditorAction, GlucoseDetail, SavedGlucose } from './glucoseTypes';

interface Kind {
  item: GlucoseItem;
  valueMemo: GlucoseMemo;
}

/** What people fill in of one value. */
export interface RecordForm extends Kind {
  /** Milliseconds. */
  checkTime: number;
  /** As it is typed. */
  valueNum: string;
}

/** A value that people type in now. */
export const newDetail = (): GlucoseDetail => ({
  id: null,
  checkTime: Date.now(),
  valueNum: 0,
  itemId: null,
  valueMemo: null,
  ifromAPID: appConfig.APP_CODE,
  sourceName: 'TOLVY',
});

const UNKNOWN: Kind = { item: OTHER_ITEM, valueMemo: NO_MEAL };

const kindOf = (itemId: string | null, memo: string | null): Kind => {
  const item = ITEMS.find(({ key }) => key === itemId);
  return item ? { item, valueMemo: MEMOS.find(({ key }) => key === memo) ?? NO_MEAL } : UNKNOWN;
};

/** The person's own day says what a time stands for. */
const presetOf = (checkTime: number, rules: readonly GlucoseRule[]): Kind | undefined => {
  const time = new Date(checkTime);
  const rule = rules.find(({ checkRangeFun }) => checkRangeFun(time.getHours() * 60 + time.getMinutes()));
  return rule && kindOf(rule.item.key, rule.memo.key);
};

export function openForm(detail: GlucoseDetail, action: EditorAction, rules: readonly GlucoseRule[]): RecordForm {
  const { checkTime, valueNum, valueMemo, itemId } = detail;
  return action === 'add'
    ? { checkTime, valueNum: '', ...(presetOf(checkTime, rules) ?? UNKNOWN) }
    : { checkTime, valueNum: String(valueNum), ...kindOf(itemId, valueMemo) };
}

export const changeTime = (form: RecordForm, checkTime: number, rules: readonly GlucoseRule[]): RecordForm => ({
  ...form,
  ...presetOf(checkTime, rules),
  checkTime,
});

export const isMealItem = ({ key }: GlucoseItem) => key === 'Glucose_MealBefore' || key === 'Glucose_MealAfter';

export const changeItem = (form: RecordForm, item: GlucoseItem): RecordForm => {
  if (!isMealItem(item)) return { ...form, item, valueMemo: NO_MEAL };
  return { ...form, item, valueMemo: form.valueMemo.key === 'None' ? BREAKFAST : form.valueMemo };
};

/** What is stored of a form, null when its value is no whole number above 0. */
export function recordOf(form: RecordForm, { id, ifromAPID, sourceName }: GlucoseDetail) {
  const valueNum = /^\s*\d+\s*$/.test(form.valueNum) ? Number(form.valueNum) : 0;
  if (valueNum === 0) return null;
  const { checkTime, item, valueMemo } = form;
  const memo = valueMemo.key === 'None' ? null : valueMemo.key;
  const params: GlucoseInput = {
    ...(id && { id }),
    checkTime,
    itemId: item.key,
    valueNum,
    valueMemo: memo,
    sourceId: ifromAPID,
    sourceName,
  };
  const view: SavedGlucose = {
    id,
    checkTime,
    item,
    valueNum: form.valueNum,
    valueMemo: memo ?? '',
    ifromAPID,
    sourceName,
  };
  return { params, view };
}

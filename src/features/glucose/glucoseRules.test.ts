import { parseSettingRules } from '../../core/glucose/glucoseSettingHelpers';
import { ITEMS, MEMOS } from './glucoseDetailItems';
import { changeItem, changeTime, newDetail, openForm, recordOf } from './recordForm';
import { settingFault } from './settingFault';

const rules = parseSettingRules([
  { time: 360, defType: 'Wakeup' },
  { time: 420, defType: 'Breakfast' },
  { time: 720, defType: 'Lunch' },
  { time: 1080, defType: 'Dinner' },
  { time: 1320, defType: 'Bed' },
]);
const at = (time: string) => new Date(`2026-12-19T${time}`).getTime();
const kindOf = ({ item, valueMemo }: ReturnType<typeof openForm>) => `${item.key} ${valueMemo.key}`;
const stored = {
  id: 'a',
  checkTime: at('13:00'),
  valueNum: 152,
  itemId: 'Glucose_MealAfter',
  valueMemo: 'Lunch',
  ifromAPID: 'TOLVY-glucose',
  sourceName: 'Meter',
};

test.each([
  ['06:10', 'Glucose_Other None'],
  ['06:40', 'Glucose_MealBefore Breakfast'],
  ['07:15', 'Glucose_MealAfter Breakfast'],
  ['20:00', 'Glucose_Bed None'],
  ['23:30', 'Glucose_Other None'],
  ['03:00', 'Glucose_WakeUp None'],
])('a value of %s is preset as %s', (time, kind) => {
  expect(kindOf(openForm({ ...newDetail(), checkTime: at(time) }, 'add', rules))).toBe(kind);
  expect(kindOf(changeTime(openForm(stored, 'edit', rules), at(time), rules))).toBe(kind);
});

test('without a schedule a stored value keeps its kind, and a new or unknown one is of none', () => {
  expect(kindOf(changeTime(openForm(stored, 'edit', []), at('20:00'), []))).toBe('Glucose_MealAfter Lunch');
  expect(kindOf(openForm(newDetail(), 'add', []))).toBe('Glucose_Other None');
  expect(kindOf(openForm({ ...stored, itemId: 'Glucose_Fasting' }, 'edit', rules))).toBe('Glucose_Other None');
});

test('only meals have a meal', () => {
  const choose = (key: string, form: ReturnType<typeof openForm>) =>
    changeItem(form, ITEMS.find((item) => item.key === key) ?? ITEMS[0]!);
  const form = openForm(stored, 'edit', rules);
  expect(kindOf(choose('Glucose_MealBefore', form))).toBe('Glucose_MealBefore Lunch');
  const midnight = choose('Glucose_MidNight', form);
  expect(kindOf(midnight)).toBe('Glucose_MidNight None');
  expect(kindOf(choose('Glucose_MealBefore', midnight))).toBe('Glucose_MealBefore Breakfast');
});

test.each([
  ['120', 120],
  ['5.6', undefined],
  ['0', undefined],
  ['-5', undefined],
  ['', undefined],
  ['abc', undefined],
])('the value "%s" is stored as %s', (valueNum, expected) => {
  const form = { ...openForm(stored, 'edit', rules), valueNum };
  expect(recordOf(form, stored)?.params.valueNum).toBe(expected);
});

test('a record is changed where it has an id, and else added', () => {
  const none = MEMOS.find(({ key }) => key === 'None')!;
  expect(recordOf({ ...openForm(stored, 'edit', rules), valueMemo: none }, stored)?.params).toEqual({
    id: 'a',
    checkTime: stored.checkTime,
    itemId: 'Glucose_MealAfter',
    valueNum: 152,
    valueMemo: null,
    sourceId: 'TOLVY-glucose',
    sourceName: 'Meter',
  });
  expect(recordOf({ ...openForm(newDetail(), 'add', rules), valueNum: '90' }, newDetail())?.params).not.toHaveProperty(
    'id',
  );
});

const day = { Wakeup: '06:00', Bed: '22:00', Breakfast: '07:00', Lunch: '12:00', Dinner: '18:00' };
test.each([
  ['70', '180', null],
  ['70', '70', 'glucose.setting.error.duplicateBlood'],
  ['70', '070', 'glucose.setting.error.duplicateBlood'],
  ['', '', 'glucose.setting.error.duplicateBlood'],
  ['80', '', 'common.error.numFormat'],
  ['3.9', '10', 'common.error.numFormat'],
  ['150', '120', 'glucose.setting.error.overHighBlood'],
])('thresholds of "%s" and "%s" have the fault %s', (LowGlucose, HighGlucose, fault) => {
  expect(settingFault({ ...day, LowGlucose, HighGlucose })).toBe(fault);
  expect(settingFault({ ...day, LowGlucose, HighGlucose, Lunch: '07:00' })).toBe('glucose.setting.error.duplicateTime');
});

import { entryOf, openSetting, setImageTimes, setSelectMoood } from './entryForm';
import { createNewArray, toggleItem } from './itemGroups';
import { cutMemo } from './memoText';
import { isDisabled, lastDays, spanOf, turnRange } from './statisticRange';

const item = (id: string, category: string, itemGroup = '', selected = true) => ({
  id,
  itemCode: id,
  itemName: id,
  category,
  itemGroup,
  selected,
});
const items = createNewArray([
  item('happy', 'DiaryC-Mood'),
  item('fair', 'DiaryC-Mood'),
  item('sport', 'DiaryC-Habit'),
  item('water', 'DiaryC-Habit'),
  item('itch', 'DiaryC-Symptom', 'DiaryGS-Skin'),
  item('cough', 'DiaryC-Symptom', 'DiaryGS-Cold'),
  item('fever', 'DiaryC-Symptom', 'DiaryGS-Cold', false),
]);
const form = { selectDate: '2024/03/05', inputMemo: '', setting: items };
const times = <Value>(count: number, change: (value: Value) => Value, value: Value) =>
  Array.from({ length: count }).reduce<Value>(change, value);

test('an entry names its mood by its place, then habits and symptoms in their own order', () => {
  const itch = times(2, (setting) => setImageTimes(setting, { id: 'itch' }), items);
  const cough = setImageTimes(toggleItem(toggleItem(itch, { id: 'water' }), { id: 'sport' }), { id: 'cough' });
  const setting = setSelectMoood(setSelectMoood(cough, { id: 'happy' }), { id: 'fair' });
  expect(entryOf({ ...form, setting, inputMemo: ' a ' }, '7')).toEqual({
    id: '7',
    diaryDate: Date.parse('2024-03-05'),
    diaryMemo: ' a ',
    items: [
      { itemId: 'DiaryDef002', severity: null },
      { itemId: 'sport', severity: null },
      { itemId: 'water', severity: null },
      { itemId: 'cough', severity: 1 },
      { itemId: 'itch', severity: 2 },
    ],
  });
});

test('what is taken back or blank is no entry', () => {
  const again = times(2, (setting) => setSelectMoood(setting, { id: 'happy' }), items);
  const setting = times(4, (before) => setImageTimes(before, { id: 'cough' }), again);
  expect(entryOf({ ...form, setting, inputMemo: '  \n' }, null)).toBeNull();
  expect(entryOf({ ...form, inputMemo: 'a' }, null)).toMatchObject({ items: [], diaryMemo: 'a' });
});

test('an entry opens with what the person still tracks, in unfolded groups', () => {
  const recorded = ['fair', 'water', 'fever', 'itch', 'gone'].map((itemId) => ({ itemId, severity: 3 }));
  const setting = openSetting(items, { id: '1', diaryDate: 0, diaryMemo: null, items: recorded });
  expect(entryOf({ ...form, setting }, '1')?.items.map(({ itemId }) => itemId)).toEqual([
    'DiaryDef002',
    'water',
    'itch',
  ]);
  expect(setting[2].subItems.filter(({ show }) => show).map(({ subTitle }) => subTitle)).toEqual(['DiaryGS-Skin']);
});

test.each([
  ['forty Chinese characters', '好'.repeat(40), null],
  ['one more', '好'.repeat(41), '好'.repeat(40)],
  ['sixty letters', 'a'.repeat(60), null],
  ['one letter more', 'a'.repeat(61), 'a'.repeat(40)],
  ['an emoji at the cut', `${'好'.repeat(39)}😀好`, '好'.repeat(39)],
])('a memo of %s', (_name, memo, beginning) => expect(cutMemo(memo)).toBe(beginning));

describe('the days of the statistics', () => {
  const daysOf = (days: ReturnType<typeof lastDays>) => {
    const { startDate, endDate } = spanOf(days);
    return [startDate, endDate].map((date) => date.toLocaleString('sv')).join(' ~ ');
  };
  beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 11, 20, 10, 30) }));
  afterEach(() => jest.useRealTimers());

  test('count today, and step by their own length', () => {
    const fortnight = lastDays(1);
    expect([0, 1, 2].map((tab) => daysOf(lastDays(tab)).slice(0, 10))).toEqual([
      '2026-12-14',
      '2026-12-07',
      '2026-11-21',
    ]);
    expect(daysOf(fortnight)).toBe('2026-12-07 00:00:00 ~ 2026-12-20 23:59:59');
    const before = turnRange(fortnight, -1);
    expect(daysOf(before)).toBe('2026-11-23 00:00:00 ~ 2026-12-06 23:59:59');
    expect([fortnight, before].map(isDisabled)).toEqual([true, false]);
  });

  test('may reach into days to come once they are chosen freely', () => {
    const at = (day: number) => new Date(2026, 10, day).getTime();
    const november = { preDay: at(1), curDay: at(30), rangeIndex: 3, rangeValue: 30 };
    expect(isDisabled(november)).toBe(false);
    expect(daysOf(turnRange(november, 1))).toBe('2026-12-01 00:00:00 ~ 2026-12-30 23:59:59');
    expect(isDisabled(turnRange(november, 1))).toBe(true);
  });
});

/** @jest-environment ./scripts/zoneEnvironment.js */
import { playService, status } from '../../test/service';
import {
  dayOf,
  parseLocalDateTxtToUTCTime,
  parseLocalTimeToUTCTime,
  parseUTCTimeToLocalDateTxt,
  readStamp,
} from './dayStamp';
import { iconOf, imgArray } from './diaryIcons';
import * as service from './diaryService';
import { makeChartData, makeStatisticData } from './diaryStatistics';
import { createNewArray, createSetting } from './itemGroups';

declare const setTimeZone: (zone: string) => void;

const item = (id: string, category: string, itemGroup = '', itemCode = id) => ({
  id,
  itemCode,
  itemName: id,
  category,
  itemGroup,
  selected: true,
});

describe.each(['Asia/Taipei', 'America/New_York', 'Pacific/Kiritimati'])('in %s', (zone) => {
  beforeEach(() => setTimeZone(zone));

  test.each(['00:00', '00:10', '23:50'])('%s belongs to its own date', (clock) => {
    const time = new Date(`2024-03-05T${clock}:00`);
    const stamp = Date.parse('2024-03-05T00:00:00.000Z');
    expect([parseLocalTimeToUTCTime(time), parseLocalDateTxtToUTCTime('2024/03/05')]).toEqual([stamp, stamp]);
    expect(parseUTCTimeToLocalDateTxt(stamp)).toBe('2024/03/05');
  });

  test.each([
    1709596800000,
    '1709596800000',
    '2024-03-05T00:00:00.000Z',
    '2024-03-05',
    '2024-03-05T00:00:00',
    '2024/03/05',
    '2024-03-05 00:00:00.0',
  ])('%j is the same day', (given) => expect(parseUTCTimeToLocalDateTxt(readStamp(given)!)).toBe('2024/03/05'));

  test('the bars of the chart stand on the day that the service means, told as a stamp or as an instant', () => {
    const [stamp, instant] = makeChartData([
      { date: Date.parse('2024-03-05T00:00:00.000Z'), severity: 2 },
      { date: new Date('2024-03-05T15:00:00').getTime(), severity: null },
    ]);
    expect([stamp, instant]).toEqual([
      { x: new Date('2024-03-05T00:00:00'), y: 2 },
      { x: new Date('2024-03-05T00:00:00'), y: 0 },
    ]);
    expect(dayOf(stamp!.x)).toBe('2024/03/05');
  });
});

test('items stand in their groups, and what belongs to none is known by its id all the same', () => {
  const items = [
    item('Rash2', 'DiaryC-Symptom', 'DiaryGS-Skin'),
    item('Happy', 'DiaryC-Mood'),
    item('Snore', 'DiaryC-Symptom', 'DiaryGS-Night'),
    item('Cough', 'DiaryC-Symptom', 'DiaryGS-Cold'),
  ];
  const [mood, habit, symptom] = createNewArray(items);
  const idsOf = (group: { items: readonly { id: string }[] }) => group.items.map(({ id }) => id).join();
  expect([idsOf(mood), idsOf(habit), ...symptom.subItems.map(idsOf)]).toEqual(
    ['Happy', '', 'Cough', '', '', '', '', 'Rash2', '', ''], // prettier-ignore
  );
  expect(createSetting(items).setting.Snore).toMatchObject({ index: 2 });
  expect(createSetting([...items, item('x', 'DiaryC-Mood', '', 'Happy')]).statistic.Happy?.id).toBe('x');
});

test('every item has a picture, if need be that of its group', () => {
  expect(Object.values(imgArray).filter(Boolean)).toHaveLength(56);
  expect(iconOf(item('1', 'DiaryC-Symptom', 'DiaryGS-Skin', 'Sputum'))).toBe(imgArray.Sputum);
  expect(iconOf(item('1', 'DiaryC-Symptom', 'DiaryGS-Skin', 'Burn'))).toBe(imgArray.Itch);
  expect(iconOf(item('1', 'DiaryC-Habit', '', 'Reading'))).toBe(imgArray.RegularHours);
});

test('days without a memo are no memos', async () => {
  const diaryDate = '2024-03-05T00:00:00.000Z';
  const memos = [{ diaryDate }, { diaryDate, diaryMemo: '' }, { diaryDate: 1709596800000, diaryMemo: 'A' }];
  playService({ 'api/diary/getStatistics': { mood: [{ itemCode: 'Happy', dataCount: '3' }], memos } });
  const span = { startDate: new Date(0), endDate: new Date(1) };
  const [mood, habit, , memo] = makeStatisticData(await service.getStatistics(span));
  expect(mood.items).toMatchObject([{ name: 'Happy', num: 3 }]);
  expect(habit.items).toEqual([]);
  expect(memo.items).toMatchObject([{ diaryDate: 1709596800000, diaryMemo: 'A' }]);
});

test('an entry travels with the midnight of its date in UTC, and goes whatever its deletion answers', async () => {
  const { calls, answer } = playService({
    'api/diary/saveDiary': {},
    'api/diary/getDiaryByDate': null,
    'api/diary/deleteDiary/a%2Fb': () => new Response('OK'),
    'api/diary/saveDiaryPersonalItem': false,
    'api/diary/getDiaryPersonalItemId': status(500),
  });
  const entry = { id: null, diaryDate: parseLocalDateTxtToUTCTime('2024/03/05'), diaryMemo: ' a ', items: [] };
  expect(await service.makeNewDiary(entry)).toEqual({ success: false });
  expect(calls[0]?.body).toEqual({ ...entry, diaryDate: '2024-03-05T00:00:00.000Z' });
  expect(await service.getDiaryByDate({ oneDate: entry.diaryDate })).toBeNull();
  expect(calls[1]).toMatchObject({ path: 'api/diary/getDiaryByDate?oneDate=1709596800000', body: null });
  await service.deleteDiary('a/b');
  expect(await service.saveDiarySetting({ items: [] })).toBe(false);
  answer('api/diary/saveDiaryPersonalItem', ['DiaryDef001']);
  expect(await service.saveDiarySetting({ items: [] })).toBe(true);
  await expect(service.getDiaryRecentUse()).rejects.toThrow();
});

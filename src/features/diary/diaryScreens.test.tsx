import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState } from 'react-native';
import { configureStore } from '../../app/store/configureStore';
import { alerts } from '../../components/dialogs/showAlert';
import { ask, renderScreen } from '../../test/app';
import { type Call, playService, status } from '../../test/service';
import { dayOf, parseLocalDateTxtToUTCTime, shiftDay } from './dayStamp';
import {
  deleteDiaryAction,
  getDiaryRecordAction,
  getDiarySettingAction,
  makeNewDiaryAction,
  saveDiarySettingAction,
} from './diaryActions';
import type { DiaryFilter } from './diaryService';
import { Dairy } from './screens/Dairy';
import { DiaryAdd } from './screens/DiaryAdd';
import { DiaryAllData } from './screens/DiaryAllData';
import { DiarySearch } from './screens/DiarySearch';
import { DiarySelect } from './screens/DiarySelect';
import { DiarySetting } from './screens/DiarySetting';

const ITEMS = 'api/diary/queryDiaryItem';
const DAY = 'api/diary/getDiaryByDate';
const SAVE = 'api/diary/saveDiary';
const RECENT = 'api/diary/getDiaryPersonalItemId';
const PAGE = 'api/diary/getRecord';
const FAILED = '取得資料失敗';

const symptom = {
  id: 's1',
  itemCode: 'Cough',
  itemName: '咳嗽',
  category: 'DiaryC-Symptom',
  itemGroup: 'DiaryGS-Cold',
};
const itemList = (isExistData: boolean, selected = true) => ({
  dataList: [{ ...symptom, selected }],
  isExistData,
  diaryGroup: { 'DiaryGS-Cold': '感冒', 'DiaryC-Diary': '日記' },
});
const noon = new Date().setHours(12);
const today = dayOf(noon);
const entryOn = (day: string, diaryMemo: string) => ({
  id: diaryMemo,
  diaryDate: parseLocalDateTxtToUTCTime(day),
  diaryMemo,
  items: [],
});
const texts = () => alerts.get().map(({ content }) => content);

beforeEach(() => {
  alerts.set([]);
  // No midnight falls into a test by itself.
  jest.useFakeTimers({ now: noon, advanceTimers: true });
});

describe('the day', () => {
  test('shows the first entry of all', async () => {
    const service = playService({ [ITEMS]: itemList(false), [SAVE]: { success: true } });
    const { store } = renderScreen(Dairy);
    await screen.findByText('目前沒有任何日記');
    expect(service.count(DAY)).toBe(0);
    expect(screen.queryByLabelText('統計')).toBeNull();

    const yesterday = shiftDay(today, -1);
    const entry = entryOn(yesterday, 'First');
    service.answer(DAY, entry);
    await act(() => ask(store, makeNewDiaryAction({ ...entry, id: null })));
    await screen.findByText('First');
    screen.getByText(yesterday);
    screen.getByLabelText('統計');
  });

  test.each([
    ['was refused', { success: false }],
    ['was never answered', status(503)],
  ])('stays where it is when another entry %s, and says what there is by now', async (_how, answer) => {
    const service = playService({ [ITEMS]: itemList(true), [DAY]: null, [SAVE]: answer });
    const form = renderScreen(Dairy);
    await screen.findByText('當日沒有日記');
    form.cover();
    await act(() => ask(form.store, makeNewDiaryAction({ ...entryOn(shiftDay(today, -1), ''), id: null })));
    expect(service.count(DAY)).toBe(1);
    service.answer(DAY, entryOn(today, 'Written'));
    form.comeBack();
    await screen.findByText('Written');
    screen.getByText(today);
  });

  test('never offers a former entry, neither under another date nor after a change', async () => {
    const service = playService({
      [ITEMS]: itemList(true),
      [DAY]: entryOn(today, 'Today'),
      'api/diary/deleteDiary/1': null,
    });
    const { store } = renderScreen(Dairy);
    await screen.findByText('Today');
    service.answer(DAY, status(500));
    service.answer(ITEMS, status(500));
    await act(() => ask(store, deleteDiaryAction('1')));
    await screen.findByText(FAILED);
    expect(screen.queryByLabelText('編輯')).toBeNull();
    expect(texts()).toEqual([]);

    service.answer(DAY, entryOn(today, 'Anew'));
    service.answer(ITEMS, itemList(true));
    fireEvent.press(screen.getByText('再試一次'));
    await screen.findByText('Anew');
    const release = service.hold(DAY);
    fireEvent.press(screen.getByLabelText('上一頁'));
    expect(screen.queryByText('Anew')).toBeNull();
    service.answer(DAY, null);
    release();
  });

  const comeBack = (listen: jest.SpyInstance<unknown, Parameters<typeof AppState.addEventListener>>) => {
    for (const [, hear] of listen.mock.calls) {
      hear('background');
      hear('active');
    }
  };
  test.each([
    ['on a phone that was left open overnight', comeBack],
    ['at midnight', () => jest.advanceTimersByTime(60_000)],
  ])('reaches the new day %s', async (_name, wait) => {
    const listen = jest.spyOn(AppState, 'addEventListener');
    playService({ [ITEMS]: itemList(false) });
    renderScreen(Dairy);
    await screen.findByText('目前沒有任何日記');
    const next = () => screen.getByLabelText('下一頁');
    expect(next()).toBeDisabled();
    jest.setSystemTime(new Date().setHours(24, 0, 0, 0));
    act(() => wait(listen));
    expect(next()).toBeEnabled();
    fireEvent.press(next());
    screen.getByText(shiftDay(today, 1));
    expect(next()).toBeDisabled();
  });
});

const page = (number: number, ...memos: string[]) => ({
  content: memos.map((memo, at) => entryOn(shiftDay(today, -at), memo)),
  number,
  last: false,
});

test('rows of a former filter never follow those of the new one', async () => {
  const service = playService({ [PAGE]: page(0, 'One'), 'api/diary/deleteDiary/1': null });
  const { store } = renderScreen(DiaryAllData);
  await screen.findByText('One');
  const { diarySetting } = store.getState().diary;
  const ofAll = { diaryMemo: null, items: null };
  const release = service.hold(PAGE);
  service.answer(PAGE, page(1, 'Two'));
  act(() => void store.dispatch(getDiaryRecordAction(ofAll, 1, diarySetting)));
  await waitFor(() => expect(service.count(PAGE)).toBe(2));
  service.answer(PAGE, page(0, 'Found'));
  const filter = { diaryMemo: 'F', items: null };
  const answered = ask(store, getDiaryRecordAction(filter, 0, diarySetting));
  release();
  await act(() => answered);
  await screen.findByText('Found');
  for (const memo of ['One', 'Two']) expect(screen.queryByText(memo)).toBeNull();

  // A change begins the list anew, with the filter in force.
  service.answer(PAGE, status(500));
  await act(() => ask(store, deleteDiaryAction('1')));
  await screen.findByText(FAILED);
  expect(screen.queryByText('Found')).toBeNull();
  expect(service.calls.at(-1)).toMatchObject({ path: `${PAGE}?page=0&size=10`, body: filter });

  // So does one whose answer got lost.
  service.answer(PAGE, page(0, 'Left'));
  service.answer('api/diary/deleteDiary/1', status(503));
  await act(() => ask(store, deleteDiaryAction('1')));
  await screen.findByText('Left');
});

test.each([
  ['day', Dairy, DAY, entryOn(today, 'Known')],
  ['list', DiaryAllData, PAGE, page(0, 'Known')],
])('the %s stays on show when the service goes on failing after a change', async (_what, Shown, path, answer) => {
  const service = playService({ [ITEMS]: itemList(true), [path]: answer, [SAVE]: status(503) });
  const { store, cover, comeBack } = renderScreen(Shown);
  await screen.findByText('Known');
  cover();
  await act(() => ask(store, makeNewDiaryAction({ ...entryOn(today, ''), id: null })));
  for (const failing of [ITEMS, path]) service.answer(failing, status(500));
  comeBack();
  await screen.findByText(FAILED);
  await act(() => new Promise((resolve) => setTimeout(resolve, 50)));
  expect(texts()).toEqual([FAILED]);
  screen.getByText('Known', { includeHiddenElements: true });
});

test('the list keeps its filter while people look at something else', async () => {
  const service = playService({ [PAGE]: page(0, 'One') });
  const { store, leave, comeBack } = renderScreen(DiaryAllData);
  await screen.findByText('One');
  const filter = { diaryMemo: 'F', items: null };
  await act(() => ask(store, getDiaryRecordAction(filter, 0, store.getState().diary.diarySetting)));
  leave();
  comeBack();
  await screen.findByText('One');
  expect(service.calls.map(({ body }) => body)).toEqual([{ ...filter, diaryMemo: null }, filter, filter]);
});

test('a filter is not lost when a deletion ends meanwhile', async () => {
  const find = ({ body }: Call) => Response.json(page(0, (body as DiaryFilter).diaryMemo ? 'Found' : 'All'));
  const service = playService({ [ITEMS]: itemList(true), [PAGE]: find, 'api/diary/deleteDiary/1': null });
  const store = configureStore();
  await ask(store, getDiarySettingAction());
  const ListAndFilter = () => (
    <>
      <DiaryAllData />
      <DiarySelect />
    </>
  );
  renderScreen(ListAndFilter, { store });
  await screen.findByText('All');
  fireEvent.changeText(screen.getByLabelText('日記'), 'F');
  const release = service.hold(PAGE);
  fireEvent.press(screen.getByText('確定'));
  await act(() => ask(store, deleteDiaryAction('1')));
  release();
  await screen.findByText('Found');
});

test.each([
  ['is refused', { success: false }, '當日已有日記。如要補充內容，請點選該日記的鉛筆圖示。'],
  ['is not answered in time', status(503), '儲存失敗'],
])('a save that %s says so, also after people have left the form', async (_how, answer, text) => {
  const service = playService({ [ITEMS]: itemList(true), [RECENT]: [], [SAVE]: answer });
  const { unmount } = renderScreen(DiaryAdd, { params: { model: { date: Date.now() } } });
  fireEvent.press(await screen.findByText('感冒'));
  fireEvent.press(screen.getByText('咳嗽'));
  const release = service.hold(SAVE);
  fireEvent.press(screen.getByText('儲存'));
  await waitFor(() => expect(service.count(SAVE)).toBe(1));
  unmount();
  release();
  await waitFor(() => expect(texts()).toEqual([text]));
});

test('a list of symptoms that comes after a save knows of it, whenever it was asked for', async () => {
  const service = playService({ [ITEMS]: itemList(true, false), 'api/diary/saveDiaryPersonalItem': true });
  const store = configureStore();
  const release = service.hold(ITEMS);
  const late = ask(store, getDiarySettingAction());
  await waitFor(() => expect(service.count(ITEMS)).toBe(1));
  service.answer(ITEMS, itemList(true));
  await ask(store, saveDiarySettingAction({ items: [symptom.id] }));
  release();
  await late;
  expect(store.getState().diary.settingList[symptom.id]).toMatchObject({ selected: true });
});

test('at least one symptom has to stay', async () => {
  const service = playService({ [ITEMS]: itemList(true) });
  renderScreen(DiarySetting);
  fireEvent.press(await screen.findByText('咳嗽'));
  fireEvent.press(screen.getByText('儲存'));
  expect(texts()).toEqual(['至少選擇一個項目']);
  expect(service.calls).toHaveLength(1);
});

test.each([
  ['2026/11/01', '2026/11/30', 30],
  ['2026/11/30', '2026/11/30', 1],
  ['2026/11/01', '2026/12/01', '查詢日期區間不可超過30日'],
  ['2026/12/20', '2026/11/01', '起日不可大於迄日。'],
])('the statistics from %s to %s', (first, last, outcome) => {
  const [preDay = 0, curDay = 0] = [first, last].map((day) => new Date(day).getTime());
  const store = configureStore();
  renderScreen(DiarySearch, { store, params: { model: { preDay, curDay, rangeIndex: 1, rangeValue: 14 } } });
  fireEvent.press(screen.getByText('確定'));
  const isTaken = typeof outcome === 'number';
  expect(texts()).toEqual(isTaken ? [] : [outcome]);
  expect(store.getState().diary.dateRangeData).toEqual(isTaken ? [preDay, curDay, 3, outcome] : []);
});

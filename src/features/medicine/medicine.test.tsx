import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { readTime } from '../../core/http/readTime';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { cutName } from './drugName';
import { drugPhotos } from './drugPhotos';
import { historyDays } from './historyDays';
import { queryMedicine, queryMedicineHistory } from './medicineActions';
import { MedicineDictionaryDetail } from './screens/MedicineDictionaryDetail';
import { QueryMedicineRecord } from './screens/QueryMedicineRecord';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const SEARCH = 'api/medicineDictionary/queryMedicine';
const ITEM = 'api/medicineDictionary/queryMedicineItem';
const HISTORY = 'api/drug/history';

const pastRow = (id: number, datetime = '2026-03-05T10:00:00') => ({
  id: `L${id}`,
  cname: `Drug ${id}`,
  ename: '',
  datetime,
  file: null,
  type: null,
});
const page = (first: number, count: number, last: boolean) => ({
  content: Array.from({ length: count }, (_row, index) => pastRow(first + index)),
  last,
});
const drug = (name: string, files = '') => ({
  info: {
    allBlank: 'N',
    name,
    name_en: name.toUpperCase(),
    license_id: '',
    manufacturer: { count: 1, name1: 'Maker' },
  },
  outward: { allBlank: true },
  usage: null,
  fileId: files,
  typeList: 'png',
  imgCount: files ? 1 : 0,
});

test.each([
  ['', '', []],
  ['a', '', ['1.jpg']],
  ['a,b', 'jpg,png', ['1.jpg', '2.png']],
  ['a,b', 'png', ['1.png', '2.jpg']],
])('files "%s" of the kinds "%s" are the photos %s', (ids, kinds, names) => {
  const photos = drugPhotos(ids, kinds);
  expect(photos.map(({ label }) => label.replace('藥品照片', ''))).toEqual(names);
  expect(new Set(photos.map(({ uri }) => uri)).size).toBe(names.length);
});

test('names are cut where a row ends', () => {
  expect(cutName('一二三四五六七八九十一二三四五', 'cName')).toHaveLength(15);
  expect(cutName('一二三四五六七八九十一二三四五六', 'cName')).toBe('一二三四五六七八九十一二三四五...');
  expect(cutName('x'.repeat(61), 'eName')).toBe(`${'x'.repeat(60)}...`);
});

test('the history is put under local days in the order in which they come', () => {
  const rows = ['2026-03-05', '2026-03-04T23:30:00', '2026-03-05T08:00:00', 'once'].map((datetime, index) => ({
    licenseId: String(index),
    cName: '',
    eName: '',
    datetime: readTime(datetime),
    data: [],
    count: 0,
  }));
  const days = historyDays(rows, 'YYYY/MM/DD').map(({ title, data }) => [
    title,
    data.map(({ licenseId }) => licenseId),
  ]);
  expect(days).toEqual([
    ['2026/03/05', ['0', '2']],
    ['2026/03/04', ['1']],
    ['-', ['3']],
  ]);
});

test('a failed search leaves no drugs of the one before under its names', async () => {
  const service = playService({
    [SEARCH]: { list: [{ licenseId: 'L1', cName: 'Found', fileId: 'a', typeList: 'png' }] },
  });
  const store = configureStore();
  await ask(store, queryMedicine({ cName: 'one', eName: '' }));
  expect(store.getState().medicine.medicineList).toMatchObject([{ licenseId: 'L1', eName: '', count: 1 }]);

  service.answer(SEARCH, status(500));
  await ask(store, queryMedicine({ cName: 'two', eName: '' }));
  const { medicineList, isEmptyContent, answered } = store.getState().medicine;
  expect({ medicineList, isEmptyContent, answered }).toEqual({
    medicineList: [],
    isEmptyContent: true,
    answered: { cName: 'two', eName: '', hasFailed: true },
  });
});

test.each([[[]], [{}], [{ list: null }], [{ list: [null] }]])(
  '%j is a search that has found nothing',
  async (answer) => {
    playService({ [SEARCH]: answer });
    const store = configureStore();
    await ask(store, queryMedicine({ cName: 'one', eName: '' }));
    expect(store.getState().medicine).toMatchObject({ medicineList: [], answered: { hasFailed: false } });
  },
);

/** An answer that the test sends off when it wants to. */
const late = (data: unknown) => {
  let send = () => {};
  const sent = new Promise<Response>((resolve) => (send = () => resolve(Response.json(data))));
  return { reply: () => sent, arrive: () => act(async () => void (send(), await sent)) };
};

test('a late page of an earlier visit stays out of the new history', async () => {
  const old = late(page(16, 1, true));
  playService({ [`${HISTORY}?page=1&size=15`]: old.reply, [HISTORY]: page(1, 15, false) });
  const store = configureStore();
  store.dispatch(queryMedicineHistory(1, 15, []));
  await ask(store, queryMedicineHistory(0, 15, []));
  await old.arrive();
  expect(store.getState().medicine.medicineHistoryList?.content).toHaveLength(15);
});

test('a page that failed is asked for again, and the one after it never twice', async () => {
  const service = playService({ [`${HISTORY}?page=1&size=15`]: status(500), [HISTORY]: page(1, 15, false) });
  renderScreen(QueryMedicineRecord);
  const scrollToEnd = async (calls: number) => {
    fireEvent(await screen.findByText('Drug 1'), 'onEndReached');
    await waitFor(() => expect(service.count(HISTORY)).toBe(calls));
  };
  await screen.findByText('Drug 1');
  await scrollToEnd(2);
  service.answer(`${HISTORY}?page=1&size=15`, page(16, 1, true));
  await act(() => Promise.resolve());
  await scrollToEnd(3);
  await act(() => Promise.resolve());
  await scrollToEnd(3);
});

test('a page shows its own drug alone', async () => {
  const service = playService({ [ITEM]: drug('Former', 'photo') });
  const store = configureStore();
  const open = (orderCode: string) => renderScreen(MedicineDictionaryDetail, { store, params: { orderCode } });
  const former = open('A');
  await screen.findByText('Former');
  screen.getByRole('button', { name: '藥品照片' });
  former.unmount();

  const old = late(drug('Left'));
  service.answer(ITEM, old.reply);
  const left = open('B');
  expect(screen.queryByText('Former')).toBeNull();
  expect(screen.queryByRole('button', { name: '藥品照片' })).toBeNull();
  left.unmount();
  service.answer(ITEM, drug('Latest'));
  const latest = open('C');
  await screen.findByText('Latest');
  await old.arrive();
  screen.getByText('Latest');
  latest.unmount();

  service.answer(ITEM, status(500));
  open('D');
  await screen.findByText('取得資料失敗');
  expect(screen.queryByText('Latest')).toBeNull();
});

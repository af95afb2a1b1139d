/*
 * Runs the passbook's actions through a real store against a played service, and checks the
 * request paths, the resulting state and what two of the views show. A test sets the answers by
 * path, dispatches or renders, waits for the state or text, and then compares. Some tests hold an
 * answer back or replace it midway, to fix what happens when answers come late or fail.
 */
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { configureStore } from '../../app/store/configureStore';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import {
  doClearAllFilter,
  doPassSearchTypes,
  doQueryXmlSingleData,
  doUnChangeAndBack,
  getDiseaseList,
  getHealthBookInitPage,
  queryXmldetaildata,
  uploadHealthBookDataJson,
} from './healthBookActions';
import { getDiseaseCodeList, getHospitalList, uploadName } from './healthBookService';
import { passbookBody } from './passbookBody';
import { lastQuery } from './passbookQuery';
import { HealthBookSelector } from './screens/HealthBookSelector';
import { RecordView } from './shared/RecordView';

// Replaced by a component that renders nothing, so the views can be rendered without the native
// web view.
jest.mock('react-native-webview', () => ({ WebView: () => null }));

const COUNT = 'api/queryXmlSingleDataCount';
const TYPES = 'api/getFileNameBasicByType/MHB_TYPE';
const RECORDS = 'api/queryXmlSingleDataWithHTMLByApp';
const FILES = 'api/queryNHIApplyFile/me';
const DETAIL = 'api/queryXmlDetaildata2';

/**
 * The path of a query without conditions: start, end, types, institutions, diagnoses. A missing
 * date is 'd' and a missing choice is 'NA'.
 */
const nothing = 'd/d/NA/NA/NA';
/**
 * The number and the null are deliberate: the first case below expects them in the store as '7'
 * and ''.
 */
const found = { isFilter: false, dataList: [{ id: 7, mhbType: 'M001', hospitalName: null }] };
const conditions = {
  selectedSearchTypes: [],
  selectedHospitals: [],
  selectedDiseases: [],
  searchFilterStartDate: '',
  searchFilterEndDate: '',
};

// FILES ends in this uid, so it has to be set before a test asks for whole files.
AppGlobal.setUser({ uid: 'me' });

/**
 * Returns at once if nothing is loading, so it belongs after the dispatch of a query.
 */
const settled = (store: ReturnType<typeof configureStore>) =>
  waitFor(() => expect(store.getState().healthBook.isLoadingHomePage).toBe(false));

// Each row gives the answer to the count, the expected body and the requests that follow the
// records. Only a count of 0 leads on to the files; an unknown count is treated like one with
// records.
test.each([
  ['records', 1, { kind: 'records', rows: [{ id: '7', hospitalName: '' }] }, []],
  ['records, when nobody says how many there are', null, { kind: 'records' }, []],
  ['whole files, without any record', 0, { kind: 'files', rows: [{ id: '9' }] }, [`${FILES}/d/d/1/M`]],
])('the list shows %s', async (_case, count, body, more) => {
  const service = playService({
    [COUNT]: count,
    [TYPES]: [{ key: 'M001', name: 'Visit' }],
    [`${RECORDS}/${nothing}`]: count === 0 ? [] : found,
    [`${FILES}/d/d/1/M`]: { list: [{ id: 9, mhbType: 'M001', dataTime: '202304' }] },
  });
  const store = configureStore();
  store.dispatch(getHealthBookInitPage(lastQuery(store.getState().healthBook)));
  await settled(store);
  const { healthBook } = store.getState();
  expect(passbookBody(healthBook)).toMatchObject(body);
  expect(healthBook.fileNameMap).toEqual({ 1: '不限', M001: 'Visit' });
  // Skips the first two calls and fixes the rest in order: even with a count of 0 the records are
  // asked for first, then the files.
  expect(service.calls.map(({ path }) => path).slice(2)).toEqual([`${RECORDS}/${nothing}`, ...more]);
});

test('a filtered query drops the opening one, and keeps its commas and signs apart', async () => {
  // The comma between two types stays as it is, while signs within a value are escaped: 'A/B 50%'
  // becomes 'A%2FB%2050%25'. An unescaped slash would add a segment to the path.
  const filtered = `${RECORDS}/2024-03-05/d/M001,M005/A%2FB%2050%25/NA`;
  const service = playService({
    [COUNT]: 1,
    [TYPES]: null,
    [`${RECORDS}/${nothing}`]: found,
    [filtered]: { isFilter: true, dataList: null },
  });
  const store = configureStore();
  // Keeps the answer to the opening query back until release is called, so that the filtered one
  // overtakes it.
  const release = service.hold(`${RECORDS}/${nothing}`);
  store.dispatch(getHealthBookInitPage(lastQuery(store.getState().healthBook)));
  // The third call is the held one. Without this wait the filtered query might start before the
  // opening one had asked for its records.
  await waitFor(() => expect(service.calls).toHaveLength(3));
  store.dispatch(doQueryXmlSingleData('2024-03-05', 'd', 'M001,M005', 'A/B 50%', 'NA', 'D', '1', 'M', conditions));
  await settled(store);
  // Lets the overdue answer arrive and be handled. If it were not dropped, its record would
  // replace the filtered result checked below.
  await act(async () => void (release(), await Promise.resolve()));
  const { healthBook } = store.getState();
  expect(passbookBody(healthBook)).toEqual({ kind: 'filteredOut', isFiltered: true });
  // The payload has an empty start date, so this one comes from the first argument; the 'd' given
  // for the end is not kept as a date.
  expect(healthBook.searchFilterStartDate).toBe('2024-03-05');
  expect(healthBook.searchFilterEndDate).toBe('');
});

test('a diagnosis is searched as it was typed', () => {
  const service = playService();
  configureStore().dispatch(getDiseaseList('A/B 50%'));
  // Read straight after the dispatch without waiting, so the request has to go out synchronously.
  expect(service.calls[0]?.path).toBe('api/getDiseaseCodeListByApp/A%2FB%2050%25');
});

test.each([[[]], [{}], [{ dataList: null }]])(
  'a filter without institutions or diagnoses is answered by %j',
  async (answer) => {
    // The last segment is the text 'null', passed as the name below, not a missing value.
    playService({ 'api/getHospitalListByApp': answer, 'api/getDiseaseCodeListByApp/null': answer });
    const answers = await Promise.all([getHospitalList(), getDiseaseCodeList('null')]);
    expect(answers).toEqual([{ dataList: [] }, { dataList: [] }]);
  },
);

test('giving up the changes brings back the lists of the last query, not its dates', () => {
  playService();
  const store = configureStore();
  const chosen = [{ value: 'M001', label: 'Visit', checked: true }];
  // The query records the chosen types as the state to return to. The next two actions empty the
  // current choice, and the last one restores the lists, while the start date stays as the
  // clearing left it.
  store.dispatch(
    doQueryXmlSingleData('2024-03-05', 'd', 'M001', 'NA', 'NA', 'D', '1', 'M', {
      ...conditions,
      selectedSearchTypes: chosen,
    }),
  );
  store.dispatch(doPassSearchTypes([]));
  store.dispatch(doClearAllFilter(conditions));
  store.dispatch(doUnChangeAndBack());
  const { selectedSearchTypes, searchFilterStartDate } = store.getState().healthBook;
  expect({ selectedSearchTypes, searchFilterStartDate }).toEqual({
    selectedSearchTypes: chosen,
    searchFilterStartDate: '',
  });
});

test('a filter whose answer is under way cannot be cleared, as the list will go by it', async () => {
  const filtered = `${RECORDS}/2024-03-05/d/NA/NA/NA`;
  const service = playService({ [filtered]: found });
  // With the answer held, the first press on the clear button must change nothing; once the query
  // has settled, the same press empties the date.
  const release = service.hold(filtered);
  const store = configureStore();
  const payload = { ...conditions, searchFilterStartDate: '2024-03-05' };
  store.dispatch(doQueryXmlSingleData('2024-03-05', 'd', 'NA', 'NA', 'NA', 'D', '1', 'M', payload));
  renderScreen(HealthBookSelector, { store, params: { searchRange: 'D' } });
  fireEvent.press(screen.getByText('清除'));
  expect(store.getState().healthBook.searchFilterStartDate).toBe('2024-03-05');
  release();
  await settled(store);
  fireEvent.press(screen.getByText('清除'));
  expect(store.getState().healthBook.searchFilterStartDate).toBe('');
});

test('a file that is handed in bears the local time in the years of the Republic', () => {
  // Months count from 0 in Date, so 2 is March. The year is 2024 - 1911 = 113, which gives
  // 1130305, followed by the time 140709.
  expect(uploadName(new Date(2024, 2, 5, 14, 7, 9))).toBe('健康存摺醫療類_1130305140709_1.json');
});

test('a passbook is handed in as a file, and a refusal is a failure', async () => {
  // Even an empty answer counts as success; the result carries code 200 and the JSON that was
  // handed in.
  const service = playService({ 'api/uploadJsonByApp': null });
  const store = configureStore();
  expect(await ask(store, uploadHealthBookDataJson({ a: 1 }, 'Y'))).toMatchObject({
    type: 'POST_HEALTH_BOOK_UPLOAD_SUCCESS',
    payload: { code: 200, json: { a: 1 } },
  });
  expect(service.calls[0]?.path).toBe('api/uploadJsonByApp?rewrite=Y');
  // The name contains the current time, so only its pattern can be compared.
  expect((service.calls[0]?.body as FormData).get('file')).toMatchObject({
    name: expect.stringMatching(/^健康存摺醫療類_\d+_1.json$/) as string,
    type: 'application/json',
  });
  service.answer('api/uploadJsonByApp', status(500));
  expect((await ask(store, uploadHealthBookDataJson({}))).type).toBe('POST_HEALTH_BOOK_UPLOAD_FAILURE');
});

describe('a record', () => {
  // The two records point at each other: refM005 holds the mainId of the tests, and hosRec that of
  // the visit.
  const visit = { mainId: 'v', mhbType: 'M001', hospName: 'Clinic', dataDate1: '2026-12-18', refM005: 't' };
  const tests = { mainId: 't', mhbType: 'M005', hospName: 'Laboratory', dataDate1: '2026-12-19', hosRec: 'v' };
  const View = () => (
    <RecordView selectedMainId="v" mhbType="M001" fileNameMap={{ M001: 'Visit', M005: 'Tests' }} separator="-" />
  );
  // fireEvent climbs from the date to the nearest ancestor with an onIndexChanged handler, so the
  // text only has to lie inside the pager. Page 1 is the second page.
  const turnTo = (page: number) => fireEvent(screen.getByText('2026-12-18'), 'onIndexChanged', page);

  test('shows nothing of the one before until its own answer is there, nor after a failure', async () => {
    const service = playService({ [DETAIL]: { ...visit, hospName: 'Former' } });
    const store = configureStore();
    // Fills the store with another record first. The view's own request then fails, so the former
    // record is there to be shown by mistake.
    store.dispatch(queryXmldetaildata({ mainId: 'former', orderCodes: '', refFlag: 'Y', fromRef: false }));
    await waitFor(() => expect(store.getState().healthBook.mhbType).toBe('M001'));
    service.answer(DETAIL, status(500));
    renderScreen(View, { store });
    expect(screen.queryByText('Former')).toBeNull();
    await screen.findByText('取得資料失敗');
    expect(screen.queryByText('Former')).toBeNull();
  });

  test('leads to those that belong to it; after a failure the former one stays', async () => {
    const service = playService({ [DETAIL]: visit });
    renderScreen(View);
    await screen.findByText('Clinic');
    service.answer(DETAIL, status(500));
    turnTo(1);
    // Makes sure that the second request has gone out, as 'Clinic' would be on screen before it
    // anyway.
    await waitFor(() => expect(service.count(DETAIL)).toBe(2));
    await screen.findByText('診斷');
    expect(screen.getAllByText('Clinic').length).toBeGreaterThan(0);

    service.answer(DETAIL, tests);
    turnTo(1);
    expect((await screen.findAllByText('Laboratory')).length).toBeGreaterThan(0);
    // The id comes from refM005 of the visit, and fromRef marks a record reached from another one.
    expect(service.calls.at(-1)?.body).toEqual({ mainId: 't', orderCodes: '', refFlag: 'Y', fromRef: true });
    expect(screen.queryByText('Clinic')).toBeNull();
  });

  test('without content says so', async () => {
    playService({ [DETAIL]: [] });
    renderScreen(View);
    await screen.findByText('查無紀錄內容！');
    // The name comes from fileNameMap and so appears even though the answer holds no record.
    screen.getByText('Visit');
  });
});

import { AppGlobal } from '../../core/AppGlobal';
import { Database } from '../../core/database/Database';
import { configureStore } from '../../app/store/configureStore';
import { ask } from '../../test/app';
import { dropped, page, playService, status } from '../../test/service';
import { getLocalGlucoseSetting } from '../login/storedRecords';
import { saveGlucoseSetting } from '../login/settingsRecords';
import * as actions from './glucoseActions';
import { newDetail, openForm, recordOf } from './recordForm';

jest.mock('../../core/ports/sqlite');
jest.mock('expo-crypto', () => jest.requireActual<object>('node:crypto'));

const REMOVE = 'api/Glucose/remove/record';
const UPDATE = 'api/Glucose/updateSetting';
const SETTING = {
  settingItems: [{ time: 720, defType: 'Lunch' }],
  settingData: { Lunch: '12:00', LowGlucose: '70', HighGlucose: '180' },
  showItemIds: ['Glucose_Other'],
};

const save = (store: ReturnType<typeof configureStore>, valueNum: string, checkTime = Date.now(), id?: string) => {
  const detail = { ...newDetail(), checkTime, id: id ?? null };
  const record = recordOf({ ...openForm(detail, 'add', []), valueNum }, detail);
  if (!record) throw new Error('No value');
  return ask(store, actions.updateGlucoseRecord(record.params, record.view));
};
const stored = () => Database.selectQuery<{ uuid: string; value: number }>('SELECT uuid, value FROM BloodGlucose');

beforeEach(async () => {
  AppGlobal.userOnlineLogin({ uid: 'me' }, [], { tfaFlag: false });
  AppGlobal.setToken('token');
  await Database.executeQueries(['DELETE FROM BloodGlucose']);
  await saveGlucoseSetting(SETTING);
});

test('the diary opens with what the phone keeps, and lists its values by day', async () => {
  playService();
  const store = configureStore();
  const newYear = new Date(2027, 0, 1, 8).getTime();
  await save(store, '101', newYear - 86_400_000);
  await save(store, '102', newYear);
  await save(store, '103', newYear + 12 * 3_600_000);

  await ask(store, actions.doInitPage());
  await ask(store, actions.getGlucoseAllData());
  const { latestData, settingData, glucoseGroupData } = store.getState().glucose;
  expect([latestData?.valueNum, settingData.Lunch, AppGlobal.showGlucoseItemIds]).toEqual([
    103,
    '12:00',
    ['Glucose_Other'],
  ]);
  expect(glucoseGroupData.map(({ dateKey, data }) => [dateKey, data.map(({ valueNum }) => valueNum)])).toEqual([
    ['2027/01/01', [103, 102]],
    ['2026/12/31', [101]],
  ]);
});

test('a failed count of messages leaves the former one', async () => {
  const service = playService({ 'api/Glucose/getUnreadCount': 2 });
  const store = configureStore();
  await ask(store, actions.getUnreadCount());
  service.answer('api/Glucose/getUnreadCount', status(500));
  await ask(store, actions.getUnreadCount());
  expect(store.getState().glucose).toMatchObject({ count: 2, isLoading: false, errorMsg: '' });
});

test.each([
  ['nothing', null, true],
  ['404, as it never had the value', status(404), true],
  ['500', status(500), false],
  ['503', status(503), false],
  ['a page', page, false],
  ['no connection', dropped, false],
])('after a delete the service answers %s', async (_case, reply, isGone) => {
  playService({ [REMOVE]: reply });
  const store = configureStore();
  await save(store, '120');
  const [record] = await stored();
  const answer = await ask(store, actions.deleteGlucoseRecord(record?.uuid ?? ''));
  expect(answer.type).toBe(isGone ? 'DELETE_GLUCOSE_RECORD_SUCCESS' : 'DELETE_GLUCOSE_RECORD_FAILURE');
  expect(await stored()).toHaveLength(isGone ? 0 : 1);
});

test('a change of a value that the sync has replaced is a failure', async () => {
  playService();
  const store = configureStore();
  expect((await save(store, '120', Date.now(), 'gone')).type).toBe('UPDATE_GLUCOSE_RECORD_FAILURE');
});

test('new settings hold everywhere', async () => {
  playService({
    [UPDATE]: [
      { defGroup: 'DailySchedule', defType: 'Lunch', defValue: '13:00' },
      { defType: 'LowGlucose', defValue: 65 },
      { defGroup: 'ShowSchedule', defType: 'Bed', defValue: 'Y' },
    ],
  });
  const store = configureStore();
  await ask(store, actions.updateGlucoseSetting({}));
  expect(store.getState().glucose.settingData).toEqual({ Lunch: '13:00', LowGlucose: '65' });
  expect([AppGlobal.lowGlucose, AppGlobal.showGlucoseItemIds]).toEqual([65, ['Glucose_Bed']]);
  expect(await getLocalGlucoseSetting()).toMatchObject({ showItemIds: ['Glucose_Bed'], token: '' });
});

test.each([
  ['500', status(500)],
  ['503', status(503)],
  ['nothing', null],
  ['no settings', []],
  ['other data', { status: true }],
  ['a page', page],
  ['no connection', dropped],
])('settings stay as they are when the service answers with %s', async (_case, reply) => {
  playService({ [UPDATE]: reply });
  const store = configureStore();
  await ask(store, actions.doInitPage());
  await ask(store, actions.updateGlucoseSetting({ Lunch: '13:00' }));
  expect(store.getState().glucose).toMatchObject({ settingData: SETTING.settingData, isLoadingSetting: false });
  expect(AppGlobal.showGlucoseItemIds).toEqual(['Glucose_Other']);
  expect(await getLocalGlucoseSetting()).toMatchObject(SETTING);
});

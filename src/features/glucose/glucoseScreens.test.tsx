import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { TAB_ROLE } from '../../components/touch/tabRole';
import { configureStore } from '../../app/store/configureStore';
import { AppGlobal } from '../../core/AppGlobal';
import * as queries from '../../core/database/healthDataQueries';
import { renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { handOver } from '../charts/handedSummary';
import { rangeOf } from '../charts/viewer/rangeSteps';
import { TYPE_INDEX } from '../charts/vitalSigns';
import { saveGlucoseSetting } from '../login/settingsRecords';
import { deleteGlucoseRecord, goToGlucoseDetail } from './glucoseActions';
import { newDetail } from './recordForm';
import { GlucoseDetail } from './screens/GlucoseDetail';
import { GlucoseManager } from './screens/GlucoseManager';
import { GlucoseSetting } from './screens/GlucoseSetting';

// No midnight falls into these tests.
jest.useFakeTimers({ now: new Date().setHours(12), advanceTimers: true });

jest.mock('../../core/ports/sqlite');
jest.mock('expo-crypto', () => jest.requireActual<object>('node:crypto'));

const { fetchAllGlucose, insertOrUpdateGlucoseRecord } = queries;
const SETTING = 'api/Glucose/updateSetting';
const RECORD = { itemId: 'Glucose_Other', valueMemo: null, sourceId: 'TOLVY-app', sourceName: 'TOLVY' };

test('an editor begins with its value as it is now, whatever was changed or opened elsewhere', async () => {
  AppGlobal.userOnlineLogin({ uid: 'me' }, [], { tfaFlag: false });
  await insertOrUpdateGlucoseRecord({ ...RECORD, checkTime: 1_000_000, valueNum: 101 });
  await insertOrUpdateGlucoseRecord({ ...RECORD, checkTime: 2_000_000, valueNum: 102 });
  const [other, pressed] = await fetchAllGlucose();
  const params = { action: 'edit', detail: pressed };
  jest.spyOn(queries, 'fetchGlucoseById').mockRejectedValueOnce(new Error('The file is locked'));
  const { store, leave, comeBack } = renderScreen(GlucoseDetail, { params });
  fireEvent.press(await screen.findByRole('button', { name: '再試一次' }));
  const shown = async () => (await screen.findByLabelText('血糖')).props.value as string;
  expect(await shown()).toBe('101');
  leave();
  await insertOrUpdateGlucoseRecord({ ...pressed!, valueNum: 105 });
  store.dispatch(goToGlucoseDetail(other!, 'edit'));
  comeBack();
  expect(await shown()).toBe('105');

  fireEvent.changeText(screen.getByLabelText('血糖'), '111');
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  leave();
  comeBack();
  await screen.findByText('編輯成功');
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  expect(await shown()).toBe('111');
  expect((await fetchAllGlucose()).map(({ valueNum }) => valueNum)).toEqual([102, 111]);
});

test('while a value is being deleted a new one can be added, and the old one is not changed any more', async () => {
  const REMOVE = 'api/Glucose/remove/record';
  const service = playService({ [REMOVE]: null });
  const release = service.hold(REMOVE);
  const [pressed] = await fetchAllGlucose();
  const store = configureStore();
  store.dispatch(deleteGlucoseRecord(pressed!.id));
  const added = renderScreen(GlucoseDetail, { store, params: { action: 'add', detail: newDetail() } });
  screen.getByLabelText('血糖');
  added.unmount();
  renderScreen(GlucoseDetail, { store, params: { action: 'edit', detail: pressed } });
  release();
  await screen.findByText('查無資料！');
});

test('whoever leaves the settings while they are saved hears nothing but that it has failed', async () => {
  AppGlobal.setGlucoseDefine(['Glucose_Bed'], true);
  const service = playService({ [SETTING]: status(503) });
  const release = service.hold(SETTING);
  const store = configureStore();
  const day = { Wakeup: '06:00', Bed: '22:00', Breakfast: '07:00', Lunch: '12:00', Dinner: '18:00' };
  const settingData = { ...day, LowGlucose: '70', HighGlucose: '140' };
  store.dispatch({ type: 'GET_GLUCOSE_SUCCESS', payload: { settingData } });
  const { leave } = renderScreen(GlucoseSetting, { store });
  fireEvent.changeText(screen.getByDisplayValue('70'), '80');
  const back = () => fireEvent.press(screen.getByRole('button', { name: '返回' }));
  back();
  await screen.findByText(/資料尚未儲存/);
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  await waitFor(() => expect(service.count(SETTING)).toBe(1));
  back();
  expect(screen.queryByText(/資料尚未儲存/)).toBeNull();
  leave();
  release();
  await screen.findByText('儲存失敗');
});

test('who opens the card of an earlier day finds today behind its tab', async () => {
  await saveGlucoseSetting({ settingItems: [], settingData: {}, showItemIds: [] });
  const [today, yesterday] = [dayjs(), dayjs().subtract(1, 'day')];
  const dateRange2 = rangeOf('day', yesterday, TYPE_INDEX.glucose);
  const summary = handOver({ dateRange2, glucoseSearchKey: 0, glucoseSearchType: 0, dataSize: 1 });
  renderScreen(GlucoseManager, { params: { summary } });
  await screen.findByText(yesterday.format(AppGlobal.formatDate));
  fireEvent.press(screen.getByRole(TAB_ROLE, { name: '今日' }));
  await screen.findByText(today.format(AppGlobal.formatDate));
});

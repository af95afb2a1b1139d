import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { TAB_ROLE } from '../../components/touch/tabRole';
import { configureStore } from '../../app/store/configureStore';
import { AppGlobal } from '../../core/AppGlobal';
import { fetchAllGlucose, insertOrUpdateGlucoseRecord } from '../../core/database/healthDataQueries';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { handOver } from '../charts/handedSummary';
import { rangeOf } from '../charts/viewer/rangeSteps';
import { TYPE_INDEX } from '../charts/vitalSigns';
import { saveGlucoseSetting } from '../login/settingsRecords';
import { goToGlucoseDetail } from './glucoseActions';
import { GlucoseDetail } from './screens/GlucoseDetail';
import { GlucoseManager } from './screens/GlucoseManager';
import { GlucoseSetting } from './screens/GlucoseSetting';

jest.mock('../../core/ports/sqlite');
jest.mock('expo-crypto', () => jest.requireActual<object>('node:crypto'));

const SETTING = 'api/Glucose/updateSetting';
const RECORD = { itemId: 'Glucose_Other', valueMemo: null, sourceId: 'TOLVY-app', sourceName: 'TOLVY' };

test('an editor changes its own value, whatever was opened elsewhere, and begins with what was saved last', async () => {
  AppGlobal.userOnlineLogin({ uid: 'me' }, [], { tfaFlag: false });
  await insertOrUpdateGlucoseRecord({ ...RECORD, checkTime: 1_000_000, valueNum: 101 });
  await insertOrUpdateGlucoseRecord({ ...RECORD, checkTime: 2_000_000, valueNum: 102 });
  const [other, pressed] = await fetchAllGlucose();
  const store = configureStore();
  const open = () => renderScreen(GlucoseDetail, { store, params: { action: 'edit', detail: pressed } });
  const value = () => screen.getByLabelText('血糖');

  store.dispatch(goToGlucoseDetail(other!, 'edit'));
  const visit = open();
  expect(value().props.value).toBe('101');
  fireEvent.changeText(value(), '111');
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  visit.unmount();
  open();
  await screen.findByText('編輯成功');
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  expect(value().props.value).toBe('111');
  expect((await fetchAllGlucose()).map(({ valueNum }) => valueNum)).toEqual([102, 111]);
});

test('whoever leaves the settings while they are saved is not told that they are unsaved', async () => {
  AppGlobal.setGlucoseDefine(['Glucose_Bed'], true);
  const service = playService();
  const release = service.hold(SETTING);
  const store = configureStore();
  const day = { Wakeup: '06:00', Bed: '22:00', Breakfast: '07:00', Lunch: '12:00', Dinner: '18:00' };
  const settingData = { ...day, LowGlucose: '70', HighGlucose: '140' };
  store.dispatch({ type: 'GET_GLUCOSE_SUCCESS', payload: { settingData } });
  renderScreen(GlucoseSetting, { store });
  fireEvent.changeText(screen.getByDisplayValue('70'), '80');
  const back = () => fireEvent.press(screen.getByRole('button', { name: '返回' }));
  back();
  await screen.findByText(/資料尚未儲存/);
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  await waitFor(() => expect(service.count(SETTING)).toBe(1));
  back();
  expect(screen.queryByText(/資料尚未儲存/)).toBeNull();
  release();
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

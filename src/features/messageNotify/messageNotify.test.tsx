import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { ask, renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { getPushMsgNotifyItems } from './messageNotifyActions';
import { reminderItems } from './reminderItems';
import { MessageNotify } from './screens/MessageNotify';
import { MessageNotifyDetail } from './screens/MessageNotifyDetail';

const GET = 'api/pushMsgNotify/get';
const UPDATE = 'api/pushMsgNotify/update';
const reminder = (defType: string, num1Value: number | null = 3) =>
  ({ defType, defValue: 'Y', num1Value, version: 8 }) as const;

test('reminders stand in the order of the app, the last one of each kind it knows', () => {
  const rows = [reminder('VisitDate', 1), reminder('Newsletter'), reminder('TeethClean'), reminder('VisitDate', 90)];
  expect(reminderItems(rows).map(({ defType, num1Value }) => [defType, num1Value])).toEqual([
    ['TeethClean', 3],
    ['VisitDate', 90],
  ]);
});

test('what could not be saved stays as it was set, until the next visit shows what is stored', async () => {
  const service = playService({ [GET]: [reminder('TeethClean', null)], [UPDATE]: [] });
  const store = configureStore();
  const visit = renderScreen(MessageNotify, { store });
  const teeth = () => screen.findByRole('switch', { name: '洗牙通知' });
  fireEvent(await teeth(), 'valueChange', false);
  await screen.findByText('儲存失敗');
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  expect(service.calls.at(-1)?.body).toEqual([{ ...reminder('TeethClean', null), defValue: 'N' }]);
  expect((await teeth()).props.value).toBe(false);
  visit.unmount();

  const release = service.hold(GET);
  renderScreen(MessageNotify, { store });
  expect(screen.queryByRole('switch')).toBeNull();
  release();
  expect((await teeth()).props.value).toBe(true);
  service.answer(UPDATE, [reminder('TeethClean', null)]);
  fireEvent(await teeth(), 'valueChange', false);
  await act(async () => void (await new Promise(setImmediate)));
  expect((await teeth()).props.value).toBe(true);
  expect(service.count(GET)).toBe(3);
});

test('until a change has arrived nothing else can be changed, also by people who have left and come back', async () => {
  const service = playService({ [GET]: [reminder('TeethClean')], [UPDATE]: [reminder('TeethClean')] });
  const release = service.hold(UPDATE);
  const { store, unmount } = renderScreen(MessageNotify);
  const teeth = () => screen.findByRole('switch', { name: '洗牙通知' });
  fireEvent(await teeth(), 'valueChange', false);
  unmount();
  renderScreen(MessageNotify, { store });
  await waitFor(() => expect(store.getState().messageNotify.state).toBe('GET_PUSH_NOTIFY_SUCCESS'));
  expect(screen.queryByRole('switch')).toBeNull();
  release();
  await teeth();
  expect(service.count(GET)).toBe(3);
});

test('the settings of a reminder begin with what was saved last, also for people who are back before its answer', async () => {
  const before = reminder('VisitDate');
  const after = { ...before, defValue: 'N', version: 9 };
  const service = playService({ [GET]: [before], [UPDATE]: [after] });
  const params = { headerTitle: '看診通知', item: { ...before, itemTitle: '看診通知' }, tip: '' };
  const store = configureStore();
  await ask(store, getPushMsgNotifyItems());
  const { leave, comeBack } = renderScreen(MessageNotifyDetail, { store, params });
  const release = service.hold(UPDATE);
  const save = () => fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  fireEvent(screen.getByRole('switch'), 'valueChange', false);
  save();
  leave();
  comeBack();
  expect(screen.queryByRole('switch')).toBeNull();
  service.answer(GET, [after]);
  release();
  expect((await screen.findByRole('switch')).props.value).toBe(false);
  save();
  await waitFor(() => expect(service.count(UPDATE)).toBe(2));
  expect(service.calls.findLast(({ path }) => path === UPDATE)?.body).toEqual([after]);
});

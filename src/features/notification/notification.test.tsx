import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppState, Image } from 'react-native';
import { configureStore } from '../../app/store/configureStore';
import { images } from '../../images/images';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { emailFiles } from './emailFiles';
import { dayBounds, isReversed } from './filterTexts';
import { messageTimes, timeLine } from './messageTimes';
import {
  addOrDeleteFavorite,
  deletePushMessage,
  getArticle,
  getGlucosePushMessages,
  getPushMessages,
} from './notificationActions';
import { Notification } from './screens/Notification';
import { NotificationDetail, NotificationDetailByUser } from './screens/NotificationDetail';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const LIST = 'api/Notification/getAllPushMessages';
const GLUCOSE = 'api/Glucose/getPushMessages';
const READ = 'api/Notification/readPushMessage';
const DELETE = 'api/Notification/deletePushMessage';
const ONE = 'api/Notification/getPushMessage';
const ARTICLE = 'api/Notification/getArticle';

const message = (detailId: number, more = {}) => ({
  detailId,
  pushId: detailId + 100,
  pushTitle: `Message ${detailId}`,
  pushTime: new Date(2021, 2, 5, 14, 30).getTime(),
  isViewed: false,
  pushArticleId: '',
  pushActivityId: '',
  ...more,
});

test.each([
  ['', []],
  ['http://a.example/ozvin/Email/report.pdf', ['report.pdf']],
  ['https://a.example:8080/x/ozvin/Email/1.pdf|http://b_2.example/ozvin/Email/2 3.png', ['1.pdf', '2 3.png']],
  ['https://a-b.example/ozvin/Email/1.pdf|https://a.example/?x=/ozvin/Email/2.pdf|https://a.example/3.pdf', []],
])('the addresses "%s" are the files %j', (addresses, labels) => {
  const files = emailFiles(addresses);
  expect(files.map(({ label }) => label)).toEqual(labels);
  expect(files.every(({ uri }) => addresses.split('|').includes(uri))).toBe(true);
});

test.each([
  ['', '', false],
  ['2021/03/05', '', false],
  ['2021/03/05', '2021/03/05', false],
  ['2021/03/06', '2021/03/05', true],
])('the days from "%s" to "%s"', (startDate, endDate, expected) => {
  const filter = { pushTitle: '', startDate, endDate };
  expect(isReversed(filter)).toBe(expected);
  expect(dayBounds(filter)).toEqual({
    startTime: startDate ? new Date(`${startDate} 00:00:00.000`).getTime() : null,
    endTime: endDate ? new Date(`${endDate} 23:59:59.999`).getTime() : null,
  });
});

test('a time is local, and what is none shows as nothing', () => {
  expect(timeLine(messageTimes(message(1).pushTime))).toBe('2021/03/05 (五) 14:30');
  expect(timeLine(messageTimes(null)).trim()).toBe('');
});

test('of the two lists the one that was asked for last is kept, and nothing of the other', async () => {
  const service = playService({ [LIST]: [message(1)], [GLUCOSE]: [message(2)] });
  const store = configureStore();
  const titles = () => store.getState().notification.messages.map(({ pushTitle }) => pushTitle);
  const settle = () => act(async () => void (await new Promise(setImmediate)));

  const release = service.hold(LIST);
  store.dispatch(getPushMessages('', '', '', null, null));
  store.dispatch(getGlucosePushMessages(' ', '2021/03/05', '', 5, null));
  await settle();
  release();
  await settle();
  expect(titles()).toEqual(['Message 2']);
  expect(service.calls.map(({ body }) => body)).toEqual([
    { pushTitle: null, startDate: null, endDate: null },
    { pushTitle: ' ', startDate: 5, endDate: null },
  ]);
  expect(store.getState().notification).toMatchObject({ pushTitle: ' ', startDate: '2021/03/05', isLoading: false });

  service.answer(LIST, status(500));
  await ask(store, getPushMessages('', '', '', null, null));
  expect(titles()).toEqual([]);
  service.answer(LIST, null);
  expect(await ask(store, getPushMessages('', '', '', null, null))).toMatchObject({
    type: 'GET_PUSH_MESSAGES_SUCCESS',
  });
});

test('a favourite changes the article that is held', async () => {
  const service = playService({ [ARTICLE]: { title: 'Flu' }, 'api/Notification/addFavorite': null });
  const store = configureStore();
  await ask(store, getArticle('PushArticle', 0));
  await ask(store, addOrDeleteFavorite(true, 'PushArticle', 0));
  expect(service.calls.at(-1)?.body).toEqual({ pushArticleSrc: 'PushArticle', pushArticleId: 0 });
  expect(store.getState().notification).toMatchObject({ article: { title: 'Flu', favorite: true }, addFlag: true });
});

const press = (name: string) => fireEvent.press(screen.getAllByRole('button', { name }).at(-1) as never);
const row = (name: string) => screen.getByRole('checkbox', { name });

test('ticks outlive a late reload, and what is asked for hits them alone', async () => {
  const rows = [message(1), message(2, { isViewed: true }), message(3, { isViewed: true })];
  const service = playService({ [LIST]: rows, [READ]: null, [DELETE]: null });
  const { store } = renderScreen(Notification);
  await screen.findByText('Message 1');
  press('編輯');
  fireEvent.press(row('未讀 Message 1'));
  fireEvent.press(row('Message 3'));
  await act(async () => void (await ask(store, getPushMessages('', '', '', null, null))));

  press('標示為已讀');
  press('取消');
  expect(service.count(READ)).toBe(0);
  expect(row('Message 3')).toBeChecked();
  expect(row('Message 2')).not.toBeChecked();

  // Nothing that was deleted comes back, though the new list can't be had.
  service.answer(LIST, status(500));
  press('刪除');
  screen.getByText('確定要刪除勾選的推播訊息嗎？');
  press('確認');
  await screen.findByText('取得資料失敗');
  expect(service.calls.find(({ path }) => path === DELETE)?.body).toEqual({ ids: ['1', '3'] });
  expect(screen.queryByText('Message 2')).toBeNull();
});

test('with nothing ticked all rows are meant, and the question says so', async () => {
  const service = playService({ [LIST]: [message(1), message(2)], [READ]: null });
  renderScreen(Notification);
  await screen.findByText('Message 1');
  expect(screen.getAllByRole('link')).toHaveLength(2);
  press('編輯');
  press('標示為已讀');
  screen.getByText('確定要將列表中的全部推播訊息標示為已讀嗎？');
  service.answer(LIST, [message(1, { isViewed: true })]);
  press('確認');
  await waitFor(() => expect(screen.queryByText('Message 2')).toBeNull());
  expect(service.calls.find(({ path }) => path === READ)?.body).toEqual({ ids: ['1', '2'] });
  await screen.findByRole('link', { name: /^Message 1/ });
  expect(service.count(LIST)).toBe(2);
});

test('only what is on show can be changed: not the rows of a former filter, whose successors never come', async () => {
  const service = playService({ [LIST]: [message(1)] });
  const { store } = renderScreen(Notification);
  await screen.findByText('Message 1');
  const release = service.hold(LIST);
  service.answer(LIST, status(500));
  press('篩選');
  fireEvent.changeText(screen.getByLabelText('推播標題'), 'Flu');
  press('確定');
  expect(screen.queryByText('Message 1')).toBeNull();
  expect(screen.queryByRole('button', { name: '編輯' })).toBeNull();
  release();
  await screen.findByText('取得資料失敗');
  expect(store.getState().notification.messages).toEqual([]);
});

test.each([
  ['標示為已讀', READ, '讀取推播訊息失敗'],
  ['刪除', DELETE, '刪除推播訊息失敗'],
])('"%s" says when it fails, and leaves the ticks for another try', async (name, path, failure) => {
  const service = playService({ [LIST]: [message(1), message(2)], [path]: status(500) });
  renderScreen(Notification);
  await screen.findByText('Message 1');
  press('編輯');
  fireEvent.press(row('未讀 Message 2'));
  const release = service.hold(path);
  press(name);
  press('確認');
  // Whatever else were asked for now would never be sent.
  expect(screen.getByRole('button', { name: '刪除' })).toBeDisabled();
  release();
  await screen.findByText(failure);
  press('確認');
  expect(row('未讀 Message 2')).toBeChecked();
  expect(screen.getByRole('button', { name: '刪除' })).toBeEnabled();
  expect(service.count(LIST)).toBe(1);
});

test.each([500, 503])('a deletion that ends with %i says so to whoever has left the message', async (code) => {
  const service = playService({ [LIST]: [message(1)], [ONE]: message(1), [DELETE]: status(code) });
  const { store, unmount } = renderScreen(NotificationDetailByUser, { params: { pushId: 101 } });
  await screen.findByText('Message 1');
  const release = service.hold(DELETE);
  press('刪除');
  press('確認');
  unmount();
  renderScreen(Notification, { store });
  await screen.findByText('Message 1');
  release();
  await screen.findByText('刪除推播訊息失敗');
});

test('a message that was deleted on its own page leaves the list, though no new one can be had', async () => {
  const service = playService({ [LIST]: [message(1), message(2)], [DELETE]: null });
  const { store } = renderScreen(Notification);
  await screen.findByText('Message 1');
  press('編輯');
  service.answer(LIST, status(500));
  await act(async () => void (await ask(store, deletePushMessage([1]))));
  await screen.findByText('取得資料失敗');
  expect(screen.queryByText('Message 1')).toBeNull();
  expect(screen.queryByRole('button', { name: '刪除' })).toBeNull();
});

test('a message that is gone shows what the list knows of it, and from a banner that it could not be had', async () => {
  playService({ [ONE]: null });
  const detailInfo = { ...message(1), questionnaireRecordPair: [], eMailApendFile: '' };
  const fromList = renderScreen(NotificationDetail, { params: { detailInfo } });
  await screen.findByText('Message 1');
  fromList.unmount();
  renderScreen(NotificationDetailByUser, { params: { pushId: 101 } });
  await screen.findByText('取得資料失敗');
  expect(screen.getByRole('button', { name: '刪除' })).toBeDisabled();
});

test('whoever is back before their message is deleted can delete it no second time, and hears that it has gone', async () => {
  const service = playService({ [ONE]: message(1), [DELETE]: null });
  const detailInfo = { ...message(1), questionnaireRecordPair: [], eMailApendFile: '' };
  const { leave, comeBack } = renderScreen(NotificationDetail, { params: { detailInfo } });
  await screen.findByText('Message 1');
  const release = service.hold(DELETE);
  press('刪除');
  press('確認');
  leave();
  comeBack();
  await screen.findByText('Message 1');
  expect(screen.getByRole('button', { name: '刪除' })).toBeDisabled();
  release();
  await screen.findByText('删除成功');
});

test('a questionnaire loses its pencil once people come back from answering it', async () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  const asking = (state: unknown) =>
    message(1, { questionnaireRecordPair: [['Sleep', 'https://survey.example', state]], eMailApendFile: '' });
  const service = playService({ [ONE]: asking(false) });
  renderScreen(NotificationDetailByUser, { params: { pushId: 101 } });
  const picture = () => screen.getByRole('link', { name: 'Sleep' }).findByType(Image).props.source as unknown;
  await screen.findByText('Sleep');
  expect(picture()).toBe(images.btn_contect_edit);

  service.answer(ONE, asking('Y'));
  act(() => {
    for (const [, hear] of listen.mock.calls) for (const state of ['background', 'active'] as const) hear(state);
  });
  // What people read stays on show meanwhile.
  screen.getByText('Sleep');
  await waitFor(() => expect(picture()).toBe(images.btn_content_preview));
});

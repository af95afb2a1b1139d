import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '../../app/store/configureStore';
import { getPushMsgNotifyItems, updatePushMsgNotifyItem } from '../../features/messageNotify/messageNotifyActions';
import type { getPushMsgNotifyEpic, updatePushMsgNotifyEpic } from '../../features/messageNotify/messageNotifyEpics';
import { playService } from '../../test/service';
import { useQuestion, useRequest } from './useRequest';

const GET = 'api/pushMsgNotify/get';
const UPDATE = 'api/pushMsgNotify/update';
const settled = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 50))));

function play<Operation>(useOperation: () => Operation) {
  const service = playService({ [GET]: [], [UPDATE]: [{ defType: 'TeethClean', version: 8 }] });
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => <Provider store={store}>{children}</Provider>;
  return { service, store, ...renderHook(useOperation, { wrapper }) };
}

test('a change is sent once while it is under way, and its end is heard although people have left', async () => {
  const heard: unknown[] = [];
  const { service, result, unmount } = play(() =>
    useRequest<typeof updatePushMsgNotifyEpic>(({ type }, hasLeft) => heard.push([type, hasLeft])),
  );
  const release = service.hold(UPDATE);
  result.current(updatePushMsgNotifyItem([]));
  result.current(updatePushMsgNotifyItem([]));
  await settled();
  expect(service.count(UPDATE)).toBe(1);
  unmount();
  release();
  await settled();
  expect(heard).toEqual([['UPDATE_PUSH_NOTIFY_SUCCESS', true]]);
});

test('a logout ends what is under way, and whoever logs in next can send at once', async () => {
  const heard: string[] = [];
  const { service, store, result } = play(() =>
    useRequest<typeof updatePushMsgNotifyEpic>(({ type }) => heard.push(type)),
  );
  const release = service.hold(UPDATE);
  result.current(updatePushMsgNotifyItem([]));
  await settled();
  store.dispatch({ type: 'LOGOUT' });
  release();
  await settled();
  expect(heard).toEqual([]);
  result.current(updatePushMsgNotifyItem([]));
  await settled();
  expect(heard).toEqual(['UPDATE_PUSH_NOTIFY_SUCCESS']);
});

test('only the answer to the last question counts, and none once the screen has gone', async () => {
  const heard: unknown[] = [];
  const { service, result, unmount } = play(() =>
    useQuestion<typeof getPushMsgNotifyEpic>(({ request }) => heard.push(request)),
  );
  const release = service.hold(GET);
  const [first, second] = [getPushMsgNotifyItems(), getPushMsgNotifyItems()];
  result.current(first);
  result.current(second);
  release();
  await settled();
  expect(heard).toHaveLength(1);
  expect(heard[0]).toBe(second);

  result.current(first);
  result.current(null);
  await settled();
  expect(heard).toHaveLength(1);

  result.current(first);
  unmount();
  await settled();
  expect(heard).toHaveLength(1);
});

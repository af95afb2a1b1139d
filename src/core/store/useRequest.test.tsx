import { NavigationContext } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '../../app/store/configureStore';
import { getPushMsgNotifyItems, updatePushMsgNotifyItem } from '../../features/messageNotify/messageNotifyActions';
import type { getPushMsgNotifyEpic, updatePushMsgNotifyEpic } from '../../features/messageNotify/messageNotifyEpics';
import { playService } from '../../test/service';
import { useQuestion, useRequest } from './useRequest';

const GET = 'api/pushMsgNotify/get';
const UPDATE = 'api/pushMsgNotify/update';
const settled = () => act(async () => void (await new Promise((resolve) => setTimeout(resolve, 50))));

type Screen = ComponentProps<typeof NavigationContext.Provider>['value'];

function play<Operation>(useOperation: () => Operation) {
  const isFocused = jest.fn(() => true);
  const service = playService({ [GET]: [], [UPDATE]: [{ defType: 'TeethClean', version: 8 }] });
  const store = configureStore();
  const wrapper = ({ children }: PropsWithChildren) => (
    <NavigationContext.Provider value={{ isFocused } as Partial<Screen> as Screen}>
      <Provider store={store}>{children}</Provider>
    </NavigationContext.Provider>
  );
  return { service, store, isFocused, ...renderHook(useOperation, { wrapper }) };
}

test('a change is sent once while it is under way, and its end is heard wherever people are by then', async () => {
  const heard: unknown[] = [];
  const { service, result, isFocused, unmount } = play(() =>
    useRequest<typeof updatePushMsgNotifyEpic>(({ type }, hasLeft) => heard.push([type, hasLeft])),
  );
  const release = service.hold(UPDATE);
  result.current(updatePushMsgNotifyItem([]));
  result.current(updatePushMsgNotifyItem([]));
  await settled();
  expect(service.count(UPDATE)).toBe(1);
  release();
  await settled();
  result.current(updatePushMsgNotifyItem([]));
  // People have gone back, and the screen still slides away.
  isFocused.mockReturnValue(false);
  await settled();
  result.current(updatePushMsgNotifyItem([]));
  // They are back, but at the same screen begun anew.
  unmount();
  isFocused.mockReturnValue(true);
  await settled();
  expect(heard).toEqual([false, true, true].map((hasLeft) => ['UPDATE_PUSH_NOTIFY_SUCCESS', hasLeft]));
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

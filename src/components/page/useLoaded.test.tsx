import { act, renderHook } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { configureStore } from '../../app/store/configureStore';
import { requestEpic } from '../../core/store/requestEpic';
import { alerts } from '../dialogs/showAlert';
import { useLoaded } from './useLoaded';

const readThings = (request: { type: 'GET_GENE_ANALYSIS_REQUEST'; word: string }) =>
  Promise.resolve(request.word.length);
export const getThingsEpic = requestEpic('GET_GENE_ANALYSIS', readThings);

const settle = () => act(async () => undefined);

function open(word: string | null) {
  const store = configureStore();
  const sent: { type: string; word: string }[] = [];
  const { dispatch } = store;
  // The answers are played, in any order: no question reaches the epics.
  store.dispatch = ((action: (typeof sent)[number]) => sent.push(action)) as never;
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  const hook = renderHook(
    (asked: string | null) =>
      useLoaded<typeof getThingsEpic>(asked === null ? null : { type: 'GET_GENE_ANALYSIS_REQUEST', word: asked }),
    { wrapper, initialProps: word },
  );
  const answer = (at: number, given: object) =>
    act(() => void dispatch({ request: sent[at], type: 'GET_GENE_ANALYSIS_SUCCESS', payload: [], ...given } as never));
  return { hook, sent, answer, now: () => hook.result.current };
}

afterEach(() => alerts.set([]));

test('only the answer to the last question counts, and none shows under another question', async () => {
  const { hook, sent, answer, now } = open('a');
  await settle();
  expect(now()).toMatchObject({ data: undefined, isLoading: true, hasFailed: false });
  answer(0, { payload: 1 });
  expect(now()).toMatchObject({ data: 1, isLoading: false });

  hook.rerender('b');
  expect(now()).toMatchObject({ data: undefined, isLoading: true });
  hook.rerender('c');
  answer(2, { payload: 3 });
  answer(1, { payload: 2 });
  expect(now()).toMatchObject({ data: 3, isLoading: false });

  hook.rerender('d');
  hook.rerender(null);
  answer(3, { payload: 4 });
  expect(now()).toMatchObject({ data: undefined, isLoading: false });
  expect(sent.map(({ word }) => word)).toEqual(['a', 'b', 'c', 'd']);
});

test('a failure stands in place of missing data, and speaks once while former ones stay', async () => {
  const { sent, answer, now } = open('a');
  await settle();
  const fail = (at: number, more = {}) => answer(at, { type: 'GET_GENE_ANALYSIS_FAILURE', payload: null, ...more });
  fail(0);
  expect(now()).toMatchObject({ hasFailed: true, isLoading: false });
  expect(alerts.get()).toHaveLength(0);

  act(() => now().reload());
  expect(now()).toMatchObject({ hasFailed: false, isLoading: true });
  answer(1, { payload: 7 });
  act(() => now().reload());
  expect(now()).toMatchObject({ data: 7, isLoading: true });
  fail(2);
  expect(now()).toMatchObject({ data: 7, hasFailed: false, isLoading: false });
  expect(alerts.get()).toHaveLength(1);
  act(() => now().reload());
  fail(3, { isTimeout: true });
  expect(alerts.get()).toHaveLength(1);
  expect(sent).toHaveLength(4);
});

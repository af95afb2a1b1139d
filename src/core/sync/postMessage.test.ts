import { AppGlobal } from '../AppGlobal';
import { BASIC_MEASUREMENT } from '../appConstants';
import { attachFitnessService, type FitnessAccess } from '../ports/fitness';
import { endSession } from '../session';
import { setParamsFromStorage } from '../storage/storage';
import { getPostParams, postMessage, setGoogleAuthStatus } from './postMessage';
import { attachSyncWorker, type SyncMessage, syncWorker } from './syncWorker';

jest.mock('../deviceConstants', () => ({ ...jest.requireActual<object>('../deviceConstants'), PHONE_OS: 'android' }));

let access: FitnessAccess = { authorized: false };
const authorize = jest.fn((onAnswer: (answer: FitnessAccess) => void) => onAnswer(access));
attachFitnessService({ isAvailable: () => Promise.resolve(true), authorize, disconnect: () => undefined });

const delivered: SyncMessage[] = [];
attachSyncWorker((report) => ({
  deliver: (message) => {
    delivered.push(message);
    report(JSON.stringify({ sync: message.task === 'execute' }));
  },
}));

const execute = (onUnauthorised?: () => void, isBackgroundFetch?: boolean) =>
  postMessage(getPostParams('execute'), onUnauthorised, isBackgroundFetch);

beforeEach(() => {
  delivered.length = 0;
  AppGlobal.setUser({ uid: 'me', allowIot: true });
});

test('the fitness service is asked at the first sync and at wake-ups; in between the person is', async () => {
  const ask = jest.fn();
  const reports: string[] = [];
  syncWorker.listen((text) => reports.push(text));
  expect([await execute(ask), await execute(ask), await execute(ask, true)]).toEqual([false, false, false]);
  // Home may have announced a sync.
  expect(reports).toEqual(Array(3).fill('{"sync":false}'));
  expect([authorize.mock.calls.length, ask.mock.calls.length, delivered.length]).toEqual([2, 1, 0]);

  access = { authorized: true, doJob: true };
  expect([await execute(ask, true), await execute(ask)]).toEqual([true, true]);
  expect([authorize.mock.calls.length, ask.mock.calls.length, delivered.length]).toEqual([3, 1, 2]);

  // A logout or a consent taken back: whoever agrees next is synced, and not asked for it again.
  setGoogleAuthStatus(false);
  expect(await execute(ask)).toBe(true);
  expect([authorize.mock.calls.length, ask.mock.calls.length, delivered.length]).toEqual([4, 1, 3]);
});

test('where there is no fitness service nobody is asked, however often people come back', async () => {
  const ask = jest.fn();
  await jest.isolateModulesAsync(async () => {
    const [fresh, session] = await Promise.all([import('./postMessage'), import('../AppGlobal')]);
    session.AppGlobal.setUser({ uid: 'me', allowIot: true });
    for (let visit = 0; visit < 3; visit += 1) await fresh.postMessage(fresh.getPostParams('execute'), ask);
  });
  expect(ask).not.toHaveBeenCalled();
});

test.each([
  [{ height: 170, weight: '' }, { disabledAnalyzeStep: true }],
  [{ accountUID: 'somebody else', height: 170, weight: 60 }, { disabledAnalyzeStep: true }],
  [
    { height: 170, weight: 60 },
    { height: 170, weight: 60 },
  ],
])('with %j stored the worker gets %j', async (measurement, expected) => {
  AppGlobal.setAllowIot(false);
  await setParamsFromStorage(BASIC_MEASUREMENT, measurement);
  await execute();
  expect(delivered).toEqual([{ ...getPostParams('execute'), ...expected }]);
});

test('nobody is synced before they are in', async () => {
  AppGlobal.setLoginPending(true);
  expect(await execute(undefined, true)).toBe(false);
  AppGlobal.setLoginPending(false);
  expect(delivered).toEqual([]);
});

test('a logout is not followed by the sync that was being prepared', async () => {
  AppGlobal.setAllowIot(false);
  const reports: string[] = [];
  syncWorker.listen((text) => void reports.push(text));
  const prepared = execute();
  void postMessage(getPostParams('terminate'));
  endSession();
  expect(await prepared).toBe(false);
  expect(reports).toEqual(['{"sync":true}', '{"sync":false}']);
  expect(delivered.map(({ task }) => task)).toEqual(['terminate']);
});

test('whoever leaves while the phone asks for access leaves no sign of a sync that never comes', async () => {
  const reports: string[] = [];
  syncWorker.listen((text) => void reports.push(text));
  setGoogleAuthStatus(false);
  authorize.mockImplementationOnce((onAnswer) => {
    endSession();
    onAnswer({ authorized: true, doJob: true });
  });
  expect(await execute()).toBe(false);
  expect([reports, delivered]).toEqual([[], []]);
});

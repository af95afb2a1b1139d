import { vitalSignsBetween } from '../../../demo-service/vitalSigns/vitalSigns';
import { AppGlobal } from '../AppGlobal';
import { Database } from '../database/Database';
import { appService } from '../http/appService';
import { endSession } from '../session';
import './demoSyncWorker';
import { syncWorker } from './syncWorker';

jest.mock('../ports/sqlite');

const service = 'https://service.example/';
const get = jest.spyOn(appService, 'get');
const answer = async (_address: string, span: object = {}) => {
  const { from, to, offset } = span as { from: number; to: number; offset: number };
  return vitalSignsBetween({ uid: 'me', weight: 60 }, { from, to, offset, now: Date.now() / 1000 });
};

beforeEach(async () => {
  // On a day with readings up to now: there are some without.
  jest.useFakeTimers({ now: new Date(2026, 11, 24, 22), advanceTimers: true });
  jest.spyOn(console, 'log').mockImplementation();
  await Database.reset('me');
  get.mockReset().mockImplementation(answer);
});

const login = (uid: string) => AppGlobal.userOnlineLogin({ uid, url: service }, [], { tfaFlag: false });
const execute = (uid: string) => syncWorker.deliver({ task: 'execute', uid, url: service });
const nextEnd = () =>
  new Promise<void>((resolve) => syncWorker.listen((text) => text === '{"sync":false}' && resolve()));
const counts = async () => {
  const tables = ['HeartRateStatistic', 'BloodPressureStatistic', 'SleepStatistic', 'StepCountStatistic', 'Step'];
  const [row] = await Database.selectQuery(
    `SELECT ${tables.map((table) => `(SELECT count(*) FROM ${table}) AS ${table}`).join(', ')},
      (SELECT count(*) FROM HeartRate WHERE accountUid = 'me') AS HeartRate,
      (SELECT count(*) FROM Sleep WHERE accountUid = 'me') AS Sleep,
      (SELECT count(*) FROM BloodGlucose WHERE accountUid = 'me') AS BloodGlucose`,
  );
  return row;
};

test('a year comes once, and later only what is new', async () => {
  login('me');
  let end = nextEnd();
  execute('me');
  await end;
  const year = await counts();
  expect(Math.min(...Object.values(year ?? {}).map(Number))).toBeGreaterThan(300);
  // Statistics outlive the triggers of the samples that were written before them.
  expect(await Database.selectQuery('SELECT * FROM DeleteLog')).toEqual([]);

  get.mockClear();
  end = nextEnd();
  execute('me');
  await end;
  const days = get.mock.calls.map(([, span]) => Number(span?.to) - Number(span?.from));
  expect(Math.max(...days)).toBeLessThan(10);
  expect(await counts()).toEqual(year);
});

test('a glucose reading that somebody has deleted stays away', async () => {
  login('me');
  for (const sql of ['DELETE FROM BloodGlucose', 'SELECT 1']) {
    const end = nextEnd();
    execute('me');
    await end;
    await Database.executeQueries([sql]);
  }
  expect(await Database.selectQuery('SELECT * FROM BloodGlucose')).toEqual([]);
});

test.each([
  ['a logout', () => syncWorker.deliver({ task: 'terminate' })],
  ['a rejected token', endSession],
])('%s ends a sync at once', async (_name, stop) => {
  login('me');
  get.mockImplementation((address, span) => {
    if (get.mock.calls.length === 2) stop();
    return answer(address, span);
  });
  const end = nextEnd();
  execute('me');
  await end;
  await new Promise((resolve) => setTimeout(resolve, 50));
  expect(get).toHaveBeenCalledTimes(2);
  // The first piece alone.
  expect((await counts())?.SleepStatistic).toBeLessThanOrEqual(30);
});

test('who takes back the consent during a sync hands over nothing more', async () => {
  login('me');
  get.mockImplementation(async (address, span) => (get.mock.calls.length === 2 ? null : answer(address, span)));
  const end = nextEnd();
  execute('me');
  await end;
  expect(get).toHaveBeenCalledTimes(2);
});

test('nothing is fetched for somebody who has left before the message came', async () => {
  login('next');
  const end = nextEnd();
  execute('me');
  await end;
  expect(get).not.toHaveBeenCalled();
});

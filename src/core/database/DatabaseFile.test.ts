import * as phone from '../../test/phoneSqlite';

jest.mock('../ports/sqlite');

/** The app as it starts on a phone that holds these files. */
function start(files: Record<string, Uint8Array> = {}) {
  phone.endApp();
  phone.files.clear();
  for (const [name, content] of Object.entries(files)) phone.files.set(name, content);
  jest.resetModules();
  jest.doMock('../../test/phoneSqlite', () => phone);
  return {
    ...(require('./Database') as typeof import('./Database')),
    ...(require('./openingNotice') as typeof import('./openingNotice')),
    ...jest.requireActual<typeof import('../ports/keyValueStore')>('../ports/keyValueStore'),
  };
}

/** What the app leaves behind on the phone. */
function end() {
  phone.endApp();
  return Object.fromEntries(phone.files);
}

const GLUCOSE = `INSERT INTO BloodGlucose (uuid, startDate, endDate, value, unit, dataType, accountUid)
  VALUES ('a', 1, 1, 90, 'mg/dl', 'Glucose_Bed', 'me')`;
const FILES = { health: 'tolvy.db', settings: 'ExpoSQLiteStorage' };

async function used() {
  const { Database, keyValueStore } = start();
  await Database.renew('me');
  await Database.executeQuery(GLUCOSE);
  await keyValueStore.setItem('login', 'amy');
  return end();
}

afterEach(() => Object.assign(phone.state, { isFull: false, fault: '' }));

test('what people have stored is there again at the next start', async () => {
  const { Database, keyValueStore } = start(await used());
  expect(await Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
  expect(await Database.isNew()).toBe(false);
  expect(await keyValueStore.getItem('login')).toBe('amy');
});

const PAGE = 4096;
test.each([
  ['that is no database', () => new Uint8Array(2 * PAGE).fill(7)],
  ['with damaged pages', (file: Uint8Array) => file.map((byte, at) => (at < PAGE ? byte : 7))],
])('a file %s begins anew, once', async (_case, damage) => {
  const files = await used();
  for (const name of Object.values(FILES)) files[name] = damage(files[name] ?? new Uint8Array());
  const { Database, keyValueStore } = start(files);
  expect(await Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([]);
  // The service has to deliver all of it again.
  expect(await Database.isNew()).toBe(true);
  expect(await keyValueStore.getItem('login')).toBeNull();

  await Database.executeQuery(GLUCOSE);
  await keyValueStore.setItem('login', 'amy');
  const next = start(end());
  expect(await next.Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
  expect(await next.keyValueStore.getItem('login')).toBe('amy');
});

test('a fault that may pass costs nothing, and is over when it has passed', async () => {
  const files = await used();
  phone.state.fault = 'database is locked';
  const { Database, keyValueStore, openingNotice } = start(files);
  const failure = await Database.db.catch((error: unknown) => error);
  expect(openingNotice(failure)).toContain('重新啟動');
  await expect(Database.selectQuery('SELECT 1')).rejects.toThrow('DatabaseClosed');
  await expect(keyValueStore.getItem('login')).rejects.toThrow('DatabaseClosed');
  await expect(Database.setNew()).rejects.toThrow('DatabaseClosed');
  phone.state.fault = '';
  expect(await Database.isNew()).toBe(true);
  expect(await Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
  expect(await keyValueStore.getItem('login')).toBe('amy');
});

test('health data that were closed at a login stay so, since they may be of somebody else when they open', async () => {
  const files = await used();
  phone.state.fault = 'The database belongs to another tab';
  const { Database } = start(files);
  expect(await Database.isOwner('amy', false)).toBe(false);
  await expect(Database.settle(async () => void (await Database.isOwner('amy', true)))).rejects.toThrow(
    'DatabaseClosed',
  );
  phone.state.fault = '';
  await expect(Database.selectQuery('SELECT 1')).rejects.toThrow('DatabaseClosed');
  expect(await start(end()).Database.isOwner('amy', true)).toBe(false);
});

test('a full phone shows what it holds, and lets it go for somebody else, who then has no health data', async () => {
  const files = await used();
  phone.state.isFull = true;
  const { Database, keyValueStore, openingNotice } = start(files);
  expect(await Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
  expect(await keyValueStore.getItem('login')).toBe('amy');
  await Database.reset('me');
  expect(openingNotice(await Database.db.catch((error: unknown) => error))).toContain('儲存空間已滿');
  phone.state.isFull = false;
  // Whose they are could not be noted either, so nothing is kept before the next start.
  await expect(Database.executeQuery(GLUCOSE)).rejects.toThrow('DatabaseClosed');
  expect(await start(end()).Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([]);
});

test('a full phone shows also what an earlier version has kept, but only to its owner', async () => {
  const { Database } = start(await used());
  await Database.executeQueries(['DROP TABLE Owner', 'PRAGMA user_version = 1']);
  const files = end();
  phone.state.isFull = true;
  const next = start(files).Database;
  expect([await next.isOwner('amy', false), await next.isOwner('me', true)]).toEqual([false, true]);
  expect(await next.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
});

test('a phone that was full from the start keeps nobody from coming in', async () => {
  phone.state.isFull = true;
  const { Database, openingNotice } = start();
  await Database.reset('me');
  expect(openingNotice(await Database.db.catch((error: unknown) => error))).toContain('儲存空間已滿');
});

test('a login waits for no database that never answers', async () => {
  const silent = (['ensureDatabasePathExistsAsync', 'deleteDatabaseAsync'] as const).map((call) =>
    jest.spyOn(phone.default, call).mockReturnValue(new Promise(() => undefined)),
  );
  jest.useFakeTimers();
  const failure = expect(start().Database.reset('me')).rejects.toThrow('DatabaseClosed');
  await jest.advanceTimersByTimeAsync(60_000);
  await failure;
  jest.useRealTimers();
  silent.forEach((call) => call.mockRestore());
});

test.each([
  ['waits for the code of the database', 100],
  ['that the code of the database came too late for empties nothing, and the next one finds it', 130],
])('a login %s', async (_case, seconds) => {
  const files = await used();
  const fetchDatabaseCode = () =>
    new Promise((resolve) => setTimeout(() => resolve(jest.requireActual('expo-sqlite')), seconds * 1000));
  jest.doMock('../ports/databaseCode', () => ({ fetchDatabaseCode }));
  jest.useFakeTimers();
  const { Database, openingNotice } = start(files);
  const first = Database.isOwner('me', false).catch(openingNotice);
  await jest.advanceTimersByTimeAsync(140_000);
  jest.useRealTimers();
  jest.dontMock('../ports/databaseCode');
  expect(await first).toEqual(seconds < 120 ? true : expect.stringContaining('網路'));
  expect(await Database.isOwner('me', false)).toBe(true);
  expect(await Database.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
});

test('files tell the version of their schema, and those of an earlier one get what they lack', async () => {
  const version = (Database: ReturnType<typeof start>['Database']) => Database.selectQuery('PRAGMA user_version');
  const { Database } = start(await used());
  expect([await version(Database), await Database.isOwner('me', false)]).toEqual([[{ user_version: 2 }], true]);
  await Database.executeQueries(['DROP TABLE Owner', 'PRAGMA user_version = 1']);
  const next = start(end()).Database;
  expect(await version(next)).toEqual([{ user_version: 2 }]);
  // Whoever logged in last owns it, from then on by name.
  expect([await next.isOwner('me', false), await next.isOwner('me', true)]).toEqual([false, true]);
  expect(await next.isOwner('me', false)).toBe(true);
  expect(await next.selectQuery('SELECT uuid FROM BloodGlucose')).toEqual([{ uuid: 'a' }]);
  // Another schema is none of those that are counted.
  await next.executeQueries(['PRAGMA user_version = 0', 'DROP TABLE Step', 'CREATE TABLE Step (uuid)']);
  const last = start(end()).Database;
  expect(await version(last)).toEqual([{ user_version: 0 }]);
  await last.renew('me');
  expect(await version(last)).toEqual([{ user_version: 2 }]);
});

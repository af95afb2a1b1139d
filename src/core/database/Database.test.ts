import { Database } from './Database';

jest.mock('../ports/sqlite');

const HOUR = 1_750_003_200; // 16:00 UTC, a whole hour
const NIGHT = 1_749_945_600;
const source = `'TOLVY-app', 'me'`;

beforeEach(async () => {
  jest.spyOn(console, 'log').mockImplementation();
  jest.spyOn(console, 'error').mockImplementation();
  await Database.reset('me');
});

const addHeartRate = (uuid: string, startDate: number) =>
  Database.modifyQuery(
    `INSERT INTO HeartRate (uuid, startDate, endDate, value, unit, accountUid, executeFlag)
    VALUES (?, ?, ?, 70, 'bpm', 'me', 1)`,
    [[uuid, startDate, startDate]],
  );
const addGlucose = (uuid: string, accountUid: string) =>
  Database.modifyQuery(
    `INSERT INTO BloodGlucose (uuid, startDate, endDate, value, unit, dataType, accountUid)
    VALUES (?, 1, 1, 90, 'mg/dl', 'Glucose_Bed', ?)`,
    [[uuid, accountUid]],
  );
const column = async (sql: string) => (await Database.selectQuery(sql)).map((row) => Object.values(row)[0]);

test('the file begins with eleven tables and eight triggers', async () => {
  const kinds = await Database.selectQuery(
    `SELECT type, count(*) AS number FROM sqlite_master WHERE type IN ('table', 'trigger') GROUP BY type`,
  );
  expect(kinds).toEqual([
    { type: 'table', number: 11 },
    { type: 'trigger', number: 8 },
  ]);
});

test('what is deleted leaves no trace in the file, one value or a whole account', async () => {
  expect(await column('PRAGMA secure_delete')).toEqual([1]);
  await Database.modifyQuery(
    `INSERT INTO HeartRate (uuid, startDate, endDate, value, unit, accountUid)
    SELECT value, 1, 1, 70, 'bpm', ?2 FROM json_each(?1)`,
    [[JSON.stringify([...Array(500).keys()]), 'other']],
  );
  await Database.renew('me');
  expect([await column('PRAGMA freelist_count'), await column('PRAGMA secure_delete')]).toEqual([[0], [1]]);
});

describe('triggers', () => {
  test.each([
    ['maximum', 110, 120],
    ['maximum', 130, 130],
    ['minimum', 40, 40],
    ['minimum', 60, 50],
  ])('an hour of heart rate only widens: %s to %d', async (name, value, kept) => {
    await Database.executeQueries([
      `INSERT INTO HeartRateStatistic VALUES (${HOUR}, 50, 120)`,
      `UPDATE HeartRateStatistic SET ${name} = ${value}`,
    ]);
    expect(await column(`SELECT ${name} FROM HeartRateStatistic`)).toEqual([kept]);
  });

  test('a deleted sample takes its hour of statistics along and is noted once', async () => {
    const times = { before: HOUR - 1, first: HOUR, deleted: HOUR + 900, last: HOUR + 3599, after: HOUR + 3600 };
    for (const [uuid, time] of Object.entries(times)) await addHeartRate(uuid, time);
    await Database.executeQueries([
      `INSERT INTO HeartRateStatistic VALUES (${HOUR - 3600}, 50, 90), (${HOUR}, 50, 90), (${HOUR + 3600}, 50, 90)`,
      `DELETE FROM HeartRate WHERE uuid = 'deleted'`,
    ]);
    expect(await column('SELECT recordDateTime FROM HeartRateStatistic')).toEqual([HOUR - 3600, HOUR + 3600]);
    expect(await column('SELECT uuid FROM HeartRate WHERE executeFlag = 0')).toEqual(['first', 'last']);

    await addHeartRate('deleted', HOUR);
    await Database.executeQuery(`DELETE FROM HeartRate WHERE uuid = 'deleted'`);
    expect(await Database.selectQuery('SELECT * FROM DeleteLog')).toEqual([
      { uuid: 'deleted', tableName: 'HeartRate' },
    ]);
  });

  test('a new interval of sleep drops the statistics of its night until they are made anew', async () => {
    const statistic = `INSERT INTO SleepStatistic VALUES (${NIGHT}, '15', 1, 2, 3, 4, 5, 6, 'a', 0)`;
    const interval = (uuid: string) => `INSERT OR ABORT INTO Sleep
      (uuid, startDate, endDate, value, accountUid, recordDate, offsetFromUTC) VALUES ('${uuid}', 1, 2, '0', 'me', ${NIGHT}, '+08:00')`;
    await Database.executeQueries([statistic, interval('a'), interval('b')]);
    expect(await column('SELECT sleepDate FROM SleepStatistic')).toEqual([]);
    expect(await column('SELECT uuid FROM DeleteLog')).toEqual([String(NIGHT)]);
    await Database.executeQuery(statistic);
    expect(await column('SELECT uuid FROM DeleteLog')).toEqual([]);
  });

  test('a deleted sample of steps keeps what the bracelet counted', async () => {
    await Database.executeQueries([
      `INSERT INTO Step (uuid, startDate, endDate, value, unit, sourceId, accountUid)
        VALUES ('a', ${HOUR + 5}, ${HOUR + 9}, 7, 'count', ${source})`,
      `INSERT INTO StepCountStatistic VALUES (${HOUR}, 7, 1, '0', 0), (${HOUR}, 7, 1, '1', 0), (${HOUR}, 7, 1, '2', 0)`,
      'DELETE FROM Step',
    ]);
    expect(await column('SELECT source FROM StepCountStatistic')).toEqual(['0']);
    expect(await column('SELECT uuid FROM DeleteLog ORDER BY tableName')).toEqual(['a', String(HOUR)]);
  });
});

describe('transactions', () => {
  test('a failing row undoes the rows before it, and the caller learns why', async () => {
    const values = ['a', 'b', 'a'].map((uuid) => [uuid]);
    const insert = `INSERT INTO DeleteLog VALUES (?, 'Step')`;
    await expect(Database.modifyQuery(insert, values)).rejects.toThrow('UNIQUE constraint failed');
    // What was to be written is somebody's health.
    expect(console.error).toHaveBeenLastCalledWith(`error occur when execute sql: ${insert}, params: ["string"]`);
    await expect(Database.executeQueries([`INSERT INTO DeleteLog VALUES ('c', 'Step')`, 'nonsense'])).rejects.toThrow();
    expect(await column('SELECT uuid FROM DeleteLog')).toEqual([]);
    expect(await Database.modifyQuery(insert, values.slice(0, 2))).toEqual({ status: true, changes: 2 });
  });

  test('run in the order in which they were asked for', async () => {
    const answers = await Promise.all([
      addGlucose('a', 'me'),
      column('SELECT uuid FROM BloodGlucose'),
      Database.reset('me'),
      column('SELECT uuid FROM BloodGlucose'),
    ]);
    expect([answers[1], answers[3]]).toEqual([['a'], []]);
  });
});

describe('reset', () => {
  test('leaves only what people have typed, if anything, and works on a file that lacks tables', async () => {
    await addGlucose('typed', 'me');
    await addHeartRate('a', HOUR);
    await Database.executeQuery('DROP TABLE Sleep');
    await Database.renew('me');
    expect(await column('SELECT uuid FROM HeartRate')).toEqual([]);
    expect(await column(`SELECT count(*) FROM sqlite_master WHERE type = 'trigger'`)).toEqual([8]);
    expect([await column('SELECT uuid FROM BloodGlucose'), await Database.isNew()]).toEqual([['typed'], false]);
    await Database.reset('me');
    expect([await column('SELECT uuid FROM BloodGlucose'), await Database.isNew()]).toEqual([[], true]);
  });

  test('leaves a file as it is that nobody has used, unless its schema is an older one', async () => {
    const version = () => column('PRAGMA schema_version');
    const untouched = await version();
    await Database.reset('me');
    expect(await version()).toEqual(untouched);
    await Database.executeQueries(['DROP TABLE Step', 'CREATE TABLE Step (uuid)']);
    await Database.reset('me');
    expect(await column(`SELECT count(*) FROM pragma_table_info('Step')`)).toEqual([15]);
  });

  test('that fails leaves everything as it was, and says so', async () => {
    await addGlucose('a', 'me');
    // A view can't be dropped as a table.
    await Database.executeQueries(['DROP TABLE Sleep', 'CREATE VIEW Sleep AS SELECT 1']);
    await expect(Database.renew('me')).rejects.toThrow('use DROP VIEW');
    expect(await column('SELECT uuid FROM BloodGlucose')).toEqual(['a']);
    await Database.executeQuery('DROP VIEW Sleep');
  });
});

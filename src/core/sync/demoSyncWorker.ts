import dayjs from 'dayjs';
import * as v from 'valibot';
import { AppGlobal } from '../AppGlobal';
import { Database } from '../database/Database';
import { appService, refusePage } from '../http/appService';
import { parse } from '../parse';
import { currentSession } from '../session';
import { missingDays } from './missingDays';
import { attachSyncWorker, type SyncMessage } from './syncWorker';

const HOUR = 3600;
const DAY = 86_400;
const SOURCE = ['sourceId', 'sourceName'];

/** Columns of single measurements, which belong to an account, and of what is summed up from them. */
const SAMPLES = {
  HeartRate: ['uuid', 'startDate', 'endDate', 'value', 'unit', ...SOURCE],
  BloodPressure: ['uuid', 'startDate', 'endDate', 'diastolicValue', 'systolicValue', 'unit', ...SOURCE, 'result'],
  Sleep: ['uuid', 'startDate', 'endDate', 'value', ...SOURCE, 'recordDate', 'offsetFromUTC'],
  Step: ['uuid', 'startDate', 'endDate', 'value', 'unit', ...SOURCE],
  BloodGlucose: ['uuid', 'startDate', 'endDate', 'value', 'unit', 'sourceDataType', 'dataType', ...SOURCE],
};
const STATISTICS = {
  BloodPressureStatistic: ['recordDateTime', 'diastolicMin', 'diastolicMax', 'systolicMin', 'systolicMax'],
  SleepStatistic: [
    ...['sleepDate', 'lunarDay', 'inBedStartTime', 'inBedEndTime', 'inBedTotalTime'],
    ...['sleepTotalTime', 'awakeTotalTime', 'quality', 'sourceId'],
  ],
  StepCountStatistic: ['recordDateTime', 'count', 'calorie', 'source'],
  HeartRateStatistic: ['recordDateTime', 'minimum', 'maximum'],
};
type Table = keyof typeof SAMPLES | keyof typeof STATISTICS;

const rows = v.array(v.unknown());
const delivery = v.object({
  HeartRate: rows,
  BloodPressure: rows,
  Sleep: rows,
  Step: rows,
  BloodGlucose: v.array(v.looseObject({ startDate: v.number() })),
  BloodPressureStatistic: rows,
  SleepStatistic: rows,
  StepCountStatistic: rows,
  HeartRateStatistic: rows,
} satisfies Record<Table, v.GenericSchema<unknown, unknown[]>>);

/** Writes all rows with one statement: row by row, the way to the database's thread would take most of the time. */
const insertion = (table: string, columns: readonly string[], isOwned: boolean) => `
  INSERT INTO ${table} (${columns.join(', ')}${isOwned ? ', accountUid' : ''})
  SELECT ${columns.map((column) => `value ->> '${column}'`).join(', ')}${isOwned ? ', ?2' : ''}
  FROM json_each(?1) WHERE true ON CONFLICT DO NOTHING`;

const STEPS = [
  ...Object.entries(SAMPLES).map(([table, columns]) => ({ table, columns, isOwned: true })),
  ...Object.entries(STATISTICS).map(([table, columns]) => ({ table, columns, isOwned: false })),
].map(({ table, columns, isOwned }) => ({
  table: table as Table,
  isOwned,
  sql: insertion(table, columns, isOwned),
}));

/** Fetches what the tables lack. Ends as soon as `isWanted` says no. */
async function sync({ uid = '', url = '' }: SyncMessage, isWanted: () => boolean) {
  const offset = dayjs().utcOffset();
  const dayOf = (time: number) => Math.floor((time + offset * 60) / DAY);
  const [hours] = await Database.selectQuery<{ first: number | null; last: number | null }>(
    'SELECT min(recordDateTime) AS first, max(recordDateTime) AS last FROM HeartRateStatistic',
  );
  const known = hours?.first && hours.last ? { first: dayOf(hours.first), last: dayOf(hours.last) } : null;
  const isKnown = (time: number) =>
    Boolean(hours?.first && hours.last && hours.first <= time && time < hours.last + HOUR);

  for (const [from, to] of missingDays(dayOf(Date.now() / 1000), known)) {
    if (!isWanted()) return;
    const answer = await appService.get(`${url}demo/vitalSigns`, { from, to, offset });
    // Null: the person doesn't agree to it, or not any more.
    if (answer === null) return;
    const delivered = parse(delivery, refusePage(answer));
    // People delete glucose readings. What an earlier sync has brought must not come back.
    delivered.BloodGlucose = delivered.BloodGlucose.filter(({ startDate }) => !isKnown(startDate));
    if (!isWanted()) return;
    await Database.modifyQueries(
      STEPS.map(({ table, isOwned, sql }) => {
        const text = JSON.stringify(delivered[table]);
        return { sql, rows: [isOwned ? [text, uid] : [text]] };
      }),
    );
  }
}

/** Plays the sync worker with the demo service: a year of vital signs for whoever logs in, and later what is new. */
attachSyncWorker((report) => {
  let running: { session: number } | undefined;

  const execute = async (message: SyncMessage) => {
    const run = { session: currentSession() };
    running = run;
    const isWanted = () =>
      running === run && run.session === currentSession() && AppGlobal.isLoggedIn && AppGlobal.uid === message.uid;
    report('{"sync":true}');
    let end = '{"sync":false}';
    try {
      await sync(message, isWanted);
    } catch (error) {
      console.warn('[demoSyncWorker] error:', error);
      end = '{"sync":false,"hasFailed":true}';
    }
    if (running !== run) return;
    running = undefined;
    report(end);
    // Had the phone woken the app for this, it may sleep again.
    report('{"isBackgroundFetch":true}');
  };

  return {
    deliver(message) {
      if (message.task === 'execute') {
        if (running?.session !== currentSession()) void execute(message);
      } else {
        running = undefined;
        report('{"sync":false}');
      }
    },
  };
});

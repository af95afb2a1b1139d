import { untilLoaded } from '../untilLoaded';
import { fetchDatabaseCode } from './databaseCode';
import { untilReleased } from './databaseRelease';

export type SqlValue = string | number | null;

export interface PreparedStatement {
  /** Gives the number of rows that were written. */
  run(values: readonly SqlValue[]): Promise<number>;
  finalize(): Promise<void>;
}

export interface SqliteFile {
  /** Runs one or more statements that take no values. */
  execute(sql: string): Promise<void>;
  select<Row>(sql: string, values: readonly SqlValue[]): Promise<Row[]>;
  prepare(sql: string): Promise<PreparedStatement>;
  close(): Promise<void>;
}

async function inTime<Result>(name: string, seconds: number, answer: Promise<Result>) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`${name} did not answer within ${seconds} seconds`)), seconds * 1000);
  });
  try {
    return await Promise.race([answer, late]);
  } finally {
    clearTimeout(timer);
  }
}

let code: ReturnType<typeof fetchDatabaseCode> | undefined;
/** Slow networks may take their time. After that nobody waits for the code any more, but it serves whoever comes later. */
let codeTime = 120;

async function databaseCode() {
  code ??= untilLoaded(fetchDatabaseCode);
  try {
    return await inTime('The code of the database', codeTime, code);
  } catch (error) {
    codeTime = 0;
    throw error;
  }
}

/** A browser that can't load the worker behind the database never answers. */
const ANSWER_TIME = 30;

/** Opens a database file in the app's own storage, and creates it where there is none. */
export async function openSqlite(name: string): Promise<SqliteFile> {
  await untilReleased();
  const { openDatabaseAsync } = await databaseCode();
  const file = await inTime(name, ANSWER_TIME, openDatabaseAsync(name));

  const prepare = async (sql: string) => {
    const statement = await file.prepareAsync(sql);
    return {
      execute: <Row>(values: readonly SqlValue[]) => statement.executeAsync<Row>([...values]),
      // All that can fail here is the last run, once more; its own failure says what was wrong.
      finalize: () => statement.finalizeAsync().catch(() => undefined),
    };
  };

  return {
    execute: (sql) => file.execAsync(sql),
    select: async <Row>(sql: string, values: readonly SqlValue[]) => {
      const statement = await prepare(sql);
      try {
        return await (await statement.execute<Row>(values)).getAllAsync();
      } finally {
        await statement.finalize();
      }
    },
    prepare: async (sql) => {
      const { execute, finalize } = await prepare(sql);
      return { run: async (values) => (await execute(values)).changes, finalize };
    },
    close: () => file.closeAsync(),
  };
}

/** Deletes a database file that nobody has open here. */
export async function deleteSqlite(name: string) {
  await untilReleased();
  const { deleteDatabaseAsync } = await databaseCode();
  await inTime(name, ANSWER_TIME, deleteDatabaseAsync(name)).catch((error: unknown) => {
    // There is nothing to delete where not even the file could be made.
    if (!String(error).includes('not found')) throw error;
  });
}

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

type DatabaseCode = Awaited<ReturnType<typeof fetchDatabaseCode>>;

/** A browser that can't load the worker behind the database never answers. */
async function inTime<Result>(name: string, ask: (code: DatabaseCode) => Promise<Result>) {
  const code = await untilLoaded(fetchDatabaseCode);
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new Error(`${name} did not answer within 30 seconds`)), 30_000);
  });
  try {
    return await Promise.race([ask(code), late]);
  } finally {
    clearTimeout(timer);
  }
}

/** Opens a database file in the app's own storage, and creates it where there is none. */
export async function openSqlite(name: string): Promise<SqliteFile> {
  await untilReleased();
  const file = await inTime(name, ({ openDatabaseAsync }) => openDatabaseAsync(name));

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
  await inTime(name, ({ deleteDatabaseAsync }) => deleteDatabaseAsync(name)).catch((error: unknown) => {
    // There is nothing to delete where not even the file could be made.
    if (!String(error).includes('not found')) throw error;
  });
}

import type { PreparedStatement, SqliteFile, SqlValue } from '../ports/sqlite';
import { asClosed, DatabaseClosed, DatabaseFile, isCodeMissing } from './DatabaseFile';
import { BLOOD_GLUCOSE, SCHEMA, SCHEMA_VERSION, TABLES } from './schema';

type Row = readonly SqlValue[];

interface Done {
  status: true;
}

/** Runs work as a whole or not at all. Whatever goes wrong, the caller gets the first failure. */
async function inTransaction<Result>(file: SqliteFile, work: () => Promise<Result>): Promise<Result> {
  await file.execute('BEGIN');
  try {
    const result = await work();
    await file.execute('COMMIT');
    return result;
  } catch (error) {
    await file.execute('ROLLBACK').catch((failure: unknown) => {
      // Some failures, as of a full disk, have rolled back already.
      console.warn('[Database] rollback:', failure);
    });
    throw error;
  }
}

async function runRows(file: SqliteFile, sql: string, rows: readonly Row[]) {
  console.log(`execute modify sql count: ${rows.length}`);
  let changes = 0;
  let row: Row | undefined;
  let statement: PreparedStatement | undefined;
  try {
    statement = await file.prepare(sql);
    for (row of rows) changes += await statement.run(row);
  } catch (error) {
    // The values are somebody's health, and a log is open to others.
    const kinds = (row ?? rows[0])?.map((value) => typeof value);
    console.error(`error occur when execute sql: ${sql}, params: ${JSON.stringify(kinds)}`);
    throw error;
  } finally {
    await statement?.finalize();
  }
  return changes;
}

async function hasSchemaOfToday(file: SqliteFile) {
  const made = await file.select<{ sql: string }>('SELECT sql FROM sqlite_master WHERE sql IS NOT NULL', []);
  const statements = new Set(made.map(({ sql }) => sql));
  const isWhole = SCHEMA.every((statement) => statements.has(statement.replace(' IF NOT EXISTS', '')));
  return isWhole && statements.size === SCHEMA.length;
}

const versionOf = async (file: SqliteFile) =>
  (await file.select<{ user_version: number }>('PRAGMA user_version', []))[0]?.user_version;

/** Lets the next version of the app tell which schema it finds. */
async function noteVersion(file: SqliteFile) {
  if (await hasSchemaOfToday(file)) await file.execute(`PRAGMA user_version = ${SCHEMA_VERSION}`);
}

async function createSchema(file: SqliteFile) {
  for (const statement of SCHEMA) await file.execute(statement);
  await noteVersion(file);
}

/** What the service can deliver again. Glucose values are typed by people, and may lie here alone. */
const DELIVERED = TABLES.filter((table) => table !== 'BloodGlucose');

/** A mark in the header, which goes with the file. */
const markAsNew = (file: SqliteFile, isNew: boolean) => file.execute(`PRAGMA application_id = ${Number(isNew)}`);

/** Whether the file is as it was made: today's schema, and nobody's data. */
async function isUntouched(file: SqliteFile) {
  if (!(await hasSchemaOfToday(file))) return false;
  const hasRows = TABLES.map((table) => `EXISTS (SELECT 1 FROM ${table})`).join(' OR ');
  const [row] = await file.select<{ hasRows: number }>(`SELECT ${hasRows} AS hasRows`, []);
  return row?.hasRows === 0;
}

const nameOwner = (file: SqliteFile, uid: string) =>
  runRows(file, 'INSERT OR REPLACE INTO Owner (rowid, accountUid) VALUES (1, ?)', [[uid]]);

/** Makes room for somebody's data: tables and owner change as one. */
async function makeRoom(file: SqliteFile, tables: readonly string[], owner: string) {
  // On a new phone people would wait for nothing.
  if (await isUntouched(file)) return void (await nameOwner(file, owner));
  // To overwrite page after page takes many seconds in a private window. The file is cut to what is left instead.
  await file.execute('PRAGMA secure_delete = FAST');
  try {
    await inTransaction(file, async () => {
      for (const table of tables) await file.execute(`DROP TABLE IF EXISTS ${table}`);
      await createSchema(file);
      await nameOwner(file, owner);
    });
    await file.execute('VACUUM');
  } finally {
    await file.execute('PRAGMA secure_delete = ON');
  }
}

async function prepare(file: SqliteFile) {
  // What is deleted would otherwise stay in the file, for the next person to find.
  await file.execute('PRAGMA secure_delete = ON');
  if ((await versionOf(file)) === SCHEMA_VERSION) return;
  const [content] = await file.select('SELECT 1 FROM sqlite_master LIMIT 1', []);
  const made = inTransaction(file, async () => {
    await createSchema(file);
    if (!content) await markAsNew(file, true);
  });
  await made.catch((error: unknown) => {
    if (!content) throw error;
    // On a full phone the data can be read all the same.
    console.warn('[Database] version:', error);
  });
}

/** The vital signs kept on this device. Everything goes through here, one transaction after the other. */
class HealthDatabase {
  readonly #file = new DatabaseFile('tolvy.db', prepare);
  /** Noted here as well, where the file can't be opened just then. */
  #isNew = false;
  /** While it is under way, others wait. Once it has failed, they are refused until the next login. */
  #settled?: Promise<void>;
  readonly bloodGlucoseScript = BLOOD_GLUCOSE;

  constructor() {
    this.db.then(
      () => console.log('Database OPENED'),
      (error: unknown) => console.error('Open Database Error: ', error),
    );
  }

  /** Fails while the file can't be opened. The next one to ask has it tried again. */
  get db() {
    return this.#file.open();
  }

  /** Whoever asks for data waits until `work` has settled whose they are. If that fails, they stay closed. */
  settle(work: () => Promise<void>) {
    const settled = Promise.resolve(this.#settled)
      .catch(() => undefined)
      .then(work)
      .then(
        () => {
          if (this.#settled === settled) this.#settled = undefined;
        },
        (error: unknown) => {
          throw asClosed(error);
        },
      );
    settled.catch((error: unknown) => console.warn('[Database] settle:', error));
    this.#settled = settled;
    return settled;
  }

  #inTurn<Result>(work: (file: SqliteFile) => Promise<Result>): Promise<Result> {
    return this.#settled ? this.#settled.then(() => this.#file.inTurn(work)) : this.#file.inTurn(work);
  }

  #write<Result>(work: (file: SqliteFile) => Promise<Result>): Promise<Result> {
    return this.#inTurn((file) => inTransaction(file, () => work(file)));
  }

  selectQuery<Found = Record<string, SqlValue>>(sql: string, values: Row = []): Promise<Found[]> {
    return this.#inTurn(async (file) => {
      console.log('execute select sql');
      try {
        return await file.select<Found>(sql, values);
      } catch (error) {
        console.error(`error occur when select sql: ${sql}`);
        throw error;
      }
    });
  }

  /** Runs the statement once for each row of values, all of them or none. Tells how many rows of the table it changed. */
  modifyQuery(sql: string, rows: readonly Row[] = []) {
    return this.modifyQueries([{ sql, rows }]);
  }

  /** Does the same for several statements as one. */
  async modifyQueries(all: readonly { sql: string; rows: readonly Row[] }[]): Promise<Done & { changes: number }> {
    const wanted = all.filter(({ rows }) => rows.length);
    if (!wanted.length) return { status: true, changes: 0 };
    return this.#write(async (file) => {
      let changes = 0;
      for (const { sql, rows } of wanted) changes += await runRows(file, sql, rows);
      return { status: true, changes };
    });
  }

  executeQuery(sql: string): Promise<Done> {
    return this.#write(async (file) => {
      console.log('execute sql without parameters');
      try {
        await file.execute(sql);
      } catch (error) {
        console.error(`error occur when execute sql: ${sql}`);
        throw error;
      }
      return { status: true };
    });
  }

  async executeQueries(statements: readonly string[]): Promise<Done> {
    if (!statements.length) return { status: true };
    return this.#write(async (file) => {
      console.log('executeQueries sqls without parameters, sqls length:', statements.length);
      for (const [index, sql] of statements.entries()) {
        try {
          await file.execute(sql);
        } catch (error) {
          console.error(`error occur when executeQueries sql: ${sql}, index: ${index}`);
          throw error;
        }
      }
      return { status: true };
    });
  }

  /** Whether the file lacks what the service counts as delivered, and the service hasn't heard yet. */
  async isNew() {
    if (this.#isNew) return true;
    const [header] = await this.selectQuery<{ application_id: number }>('PRAGMA application_id');
    return header?.application_id === 1;
  }

  /** From now on it does. */
  setNew() {
    this.#isNew = true;
    return this.#file.inTurn((file) => markAsNew(file, true));
  }

  /**
   * Whether the data are those of whoever logs in. Where the file can't tell, they are those of the person who did so last.
   */
  async isOwner(uid: string, wasLast: boolean) {
    try {
      const [owner] = await this.#file.inTurn((file) =>
        file.select<{ accountUid: string }>('SELECT accountUid FROM Owner', []),
      );
      if (owner) return owner.accountUid === uid;
      // Earlier versions named none. A full phone has no room for it.
      if (wasLast) await this.#file.inTurn((file) => nameOwner(file, uid)).catch(() => undefined);
    } catch (error) {
      // Nor has it room for the table.
      if (String(error).includes('no such table')) return wasLast;
      // By the time it answers, another tab may have given it to somebody else. Only one that can't be opened may be emptied.
      if (wasLast || !(error instanceof DatabaseClosed) || isCodeMissing(error)) throw error;
    }
    return wasLast;
  }

  /** Makes room for what the service has been told to deliver again. */
  renew(owner: string) {
    return this.#inTurn(async (file) => {
      await makeRoom(file, DELIVERED, owner);
      await markAsNew(file, false);
      this.#isNew = false;
    });
  }

  /** Empties everything, so that its next owner sees no data of the one before. */
  async reset(owner: string): Promise<Done> {
    console.log('start reset database');
    try {
      await this.#file.inTurn(async (file) => {
        await markAsNew(file, true);
        await makeRoom(file, TABLES, owner);
      });
    } catch (error) {
      // A full phone has no room to empty the file, and one that can't be read can't be emptied. It can still go.
      await this.#file.discard(error);
    }
    console.log('all SQL config done');
    return { status: true };
  }

  /** Lets go of the file before the app starts anew. */
  close() {
    return this.#file.close();
  }
}

export const Database = new HealthDatabase();

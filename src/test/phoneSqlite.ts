import initSqlJs, { type Database, type Statement } from 'sql.js';

/** The files of a phone, by name, as they lie there while nobody has them open. */
export const files = new Map<string, Uint8Array>();

/** On a full phone files can be read, and deleted to make room. A fault fails whatever is asked. */
export const state = { isFull: false, fault: '' };

interface Connection {
  sqlite: Database;
  uses: number;
}
const connections = new Map<string, Connection>();

const close = (name: string, { sqlite }: Connection) => {
  connections.delete(name);
  try {
    files.set(name, sqlite.export());
    sqlite.close();
  } catch {
    // A damaged file stays as it is.
  }
};

/** The system ends the app. */
export const endApp = () => connections.forEach((connection, name) => close(name, connection));

/** Phones put the reason of a failure below the name of the call. */
const fail = (reason: unknown): never => {
  const text = (reason instanceof Error ? reason.message : String(reason)).replace(
    'attempt to write a readonly database',
    'database or disk is full',
  );
  throw new Error(`Call to function 'ExpoSQLite' has been rejected.\n→ Caused by: ${text}`);
};
const call = async <Result>(work: () => Result | Promise<Result>) => {
  try {
    if (state.fault) fail(state.fault);
    return await work();
  } catch (error) {
    return fail(error);
  }
};

class NativeDatabase {
  #name: string;
  connection!: Connection;
  constructor(path: string) {
    this.#name = path.slice(1);
  }
  initAsync = () =>
    call(async () => {
      const { Database } = await initSqlJs();
      const open = connections.get(this.#name) ?? { sqlite: new Database(files.get(this.#name)), uses: 0 };
      open.uses += 1;
      connections.set(this.#name, open);
      this.connection = open;
    });
  execAsync = (sql: string) =>
    call(() => {
      this.connection.sqlite.exec(`PRAGMA query_only = ${state.isFull}`);
      this.connection.sqlite.exec(sql);
    });
  prepareAsync = (statement: NativeStatement, sql: string) =>
    call(() => {
      statement.statement = this.connection.sqlite.prepare(sql);
    });
  closeAsync = () =>
    call(() => {
      this.connection.uses -= 1;
      if (!this.connection.uses) close(this.#name, this.connection);
    });
}

class NativeStatement {
  statement!: Statement;
  runAsync = ({ connection }: NativeDatabase, values: Record<string, string | number | null>) =>
    call(() => {
      this.statement.bind(Object.values(values));
      const firstRowValues = this.statement.step() ? this.statement.get() : [];
      return { changes: connection.sqlite.getRowsModified(), lastInsertRowId: 0, firstRowValues };
    });
  getAllAsync = () =>
    call(() => {
      const rows = [];
      while (this.statement.step()) rows.push(this.statement.get());
      return rows;
    });
  getColumnNamesAsync = () => call(() => this.statement.getColumnNames());
  finalizeAsync = () => call(() => void this.statement.free());
}

/** The toolkit's module for SQLite as phones have it: one connection to a file, however often it is opened. */
export default {
  defaultDatabaseDirectory: '',
  ensureDatabasePathExistsAsync: () => Promise.resolve(),
  deleteDatabaseAsync: (path: string) =>
    call(() => {
      const name = path.slice(1);
      if (connections.has(name)) fail(`Unable to delete database '${name}' that is currently open`);
      if (!files.delete(name)) fail(`Database '${name}' not found`);
      state.isFull = false;
    }),
  NativeDatabase,
  NativeStatement,
};

import initSqlJs from 'sql.js';
import type { SqliteFile } from '../sqlite';

/** SQLite in memory, for tests: a new, empty file each time. */
export async function openSqlite(_name: string): Promise<SqliteFile> {
  const { Database } = await initSqlJs();
  const file = new Database();
  return {
    execute: async (sql) => void file.exec(sql),
    select: async <Row>(sql: string, values: readonly (string | number | null)[]) => {
      const statement = file.prepare(sql, [...values]);
      const rows: Row[] = [];
      while (statement.step()) rows.push(statement.getAsObject() as Row);
      statement.free();
      return rows;
    },
    prepare: async (sql) => {
      const statement = file.prepare(sql);
      return {
        run: async (values) => {
          statement.run([...values]);
          return file.getRowsModified();
        },
        finalize: async () => void statement.free(),
      };
    },
  };
}

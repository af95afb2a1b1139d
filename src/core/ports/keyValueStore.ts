import { DatabaseFile } from '../database/DatabaseFile';

// The name and the table of the toolkit's own store, which lets go of no damaged file.
const file = new DatabaseFile('ExpoSQLiteStorage', (opened) =>
  opened.execute('CREATE TABLE IF NOT EXISTS storage (key TEXT PRIMARY KEY NOT NULL, value TEXT)'),
);

/** Small texts under keys, as they are. What must stay secret is encrypted before it comes here. */
export const keyValueStore = {
  getItem: (key: string): Promise<string | null> =>
    file.inTurn(async ({ select }) => {
      const [row] = await select<{ value: string }>('SELECT value FROM storage WHERE key = ?', [key]);
      return row?.value ?? null;
    }),
  setItem: (key: string, value: string): Promise<void> =>
    file.inTurn(async ({ prepare }) => {
      const insertion = await prepare('INSERT OR REPLACE INTO storage (key, value) VALUES (?, ?)');
      await insertion.run([key, value]).finally(() => insertion.finalize());
    }),
  /** Lets go of the file before the app starts anew. */
  close: () => file.close(),
};

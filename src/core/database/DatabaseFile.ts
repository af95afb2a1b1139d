import { deleteSqlite, openSqlite, type SqliteFile } from '../ports/sqlite';

/** Nothing mends these. All else may pass: a full phone, a lock, a file that can't be read yet. */
const DAMAGES = ['file is not a database', 'database disk image is malformed', 'malformed database schema'];
const isDamaged = (error: unknown) => DAMAGES.some((damage) => String(error).includes(damage));

/** The file can't be opened now. */
export class DatabaseClosed extends Error {
  constructor(cause: unknown) {
    super('DatabaseClosed', { cause });
  }
}

/** The file may be whole: only what reads it has not come over the network. */
export const isCodeMissing = ({ cause }: DatabaseClosed) => String(cause).includes('The code of the database');

export const asClosed = (error: unknown) => (error instanceof DatabaseClosed ? error : new DatabaseClosed(error));

/** An SQLite file of the app's own, for one piece of work after the other. Once it is damaged it begins anew. */
export class DatabaseFile {
  readonly #name: string;
  readonly #prepare: (file: SqliteFile) => Promise<void>;
  #file?: SqliteFile;
  #lastFailure?: DatabaseClosed;
  #discarded?: DatabaseClosed;
  #closed?: Promise<void>;
  #lastTurn: Promise<unknown> = Promise.resolve();

  constructor(name: string, prepare: (file: SqliteFile) => Promise<void>) {
    this.#name = name;
    this.#prepare = prepare;
  }

  open() {
    return this.inTurn((file) => Promise.resolve(file));
  }

  inTurn<Result>(work: (file: SqliteFile) => Promise<Result>): Promise<Result> {
    const formerFailure = this.#lastFailure;
    return this.#afterOthers(async () => {
      // Whoever asked before it failed to open needn't wait for another try.
      if (this.#lastFailure && this.#lastFailure !== formerFailure) throw this.#lastFailure;
      try {
        return await work(await this.#open());
      } catch (error) {
        if (!isDamaged(error)) throw error;
        await this.#delete(error);
        return work(await this.#open());
      }
    });
  }

  /** Deletes it with all that lies in it, where that can't be emptied. It stays closed until the app starts anew. */
  discard(reason: unknown) {
    return this.#afterOthers(async () => {
      try {
        await this.#delete(reason);
      } catch (error) {
        throw new DatabaseClosed(error);
      }
      this.#discarded = asClosed(reason);
    });
  }

  /** Lets go of it before the app starts anew. What is asked for later is left to the next run. */
  close() {
    this.#closed ??= this.#afterOthers(() => this.#letGo());
    this.#lastTurn = new Promise(() => undefined);
    return this.#closed;
  }

  #afterOthers<Result>(work: () => Promise<Result>): Promise<Result> {
    const turn = this.#lastTurn.then(work);
    this.#lastTurn = turn.catch(() => undefined);
    return turn;
  }

  async #open() {
    if (this.#discarded) throw this.#discarded;
    let file = this.#file;
    if (file) return file;
    try {
      file = await openSqlite(this.#name);
      await this.#prepare(file);
      this.#file = file;
      return file;
    } catch (error) {
      // One that stays open can't be deleted.
      await file?.close().catch((failure: unknown) => console.warn(`[DatabaseFile] ${this.#name}:`, failure));
      if (isDamaged(error)) throw error;
      this.#lastFailure = new DatabaseClosed(error);
      throw this.#lastFailure;
    }
  }

  async #letGo() {
    const file = this.#file;
    this.#file = undefined;
    await file?.close();
  }

  async #delete(reason: unknown) {
    console.warn(`[DatabaseFile] ${this.#name} begins anew:`, reason);
    await this.#letGo();
    await deleteSqlite(this.#name);
  }
}

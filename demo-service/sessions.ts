import { randomUUID } from 'node:crypto';
import type { Member } from './data/members';

const CALLS_PER_TOKEN = 20;

export interface Session {
  member: Member;
  /** The second factor was passed, or none is asked for. */
  isVerified: boolean;
  calls: number;
}

/**
 * Who is logged in, by token. A session gets a new token now and then. Its older ones stay good until the logout: calls
 * may be under way with them, and the app logs in by the one that it stored.
 */
export class Sessions {
  readonly #byToken = new Map<string, Session>();

  open(member: Member, isVerified: boolean) {
    return this.#addToken({ member, isVerified, calls: 0 });
  }

  find = (token: string | undefined) => (token ? this.#byToken.get(token) : undefined);

  /** Counts a call; every twentieth one is answered with a new token. */
  renew(session: Session) {
    session.calls += 1;
    return session.calls % CALLS_PER_TOKEN ? undefined : this.#addToken(session);
  }

  close(session: Session) {
    for (const [token, candidate] of this.#byToken) if (candidate === session) this.#byToken.delete(token);
  }

  #addToken(session: Session) {
    const token = randomUUID();
    this.#byToken.set(token, session);
    return token;
  }
}

import { perMember } from '../service';

/** The health statement that everybody has to sign before they report a temperature. */
export const STATEMENT = { id: 7, title: 'COVID-19健康聲明書' };

interface Declarations {
  /** The version of the statement that was signed last. */
  signedVersion: number | null;
  /** What was declared each time, and each temperature. */
  statements: object[];
  temperatures: object[];
}

export const declarationsOf = perMember(({ accountId }): Declarations => ({
  signedVersion: accountId === 'demo' ? STATEMENT.id : null,
  statements: [],
  temperatures: [],
}));

import type { Action as ReduxAction } from 'redux';
import type { ActionType } from './actionTypes';

/** What passes through the store. Never log one whole: logins carry passwords. */
export interface Action extends ReduxAction<ActionType> {
  /** The input of a request, the answer of the service, or the error. */
  payload?: unknown;
  /** Parameters of a request or a screen. */
  params?: unknown;
  /** Marks a failure that the network banner has already reported; slices then set no error text. */
  isTimeout?: boolean;
  /** The request that this action answers. */
  request?: Action;
  [field: string]: unknown;
}

type StemOf<Type> = Type extends `${infer Stem}_REQUEST` ? Stem : never;
/** The names that come as a triple: request, success and failure. */
export type RequestStem = {
  [Stem in StemOf<ActionType>]: `${Stem}_SUCCESS` | `${Stem}_FAILURE` extends ActionType ? Stem : never;
}[StemOf<ActionType>];

/** How a request ends, for the reducer of a slice. */
export type Answer<Stem extends RequestStem, Value> =
  | { type: `${Stem}_SUCCESS`; payload: Value; request: Action }
  | { type: `${Stem}_FAILURE`; payload: unknown; isTimeout?: boolean; request: Action };

export const isFailure = (answer: Action) => answer.type.endsWith('_FAILURE');

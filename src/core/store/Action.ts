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

/** How a call under other names than a plain triple is told from the rest. */
export interface Names {
  request: ActionType;
  success: ActionType;
  failure: ActionType;
}

type NamesOf<Given extends RequestStem | Names> = Given extends RequestStem
  ? { request: `${Given}_REQUEST`; success: `${Given}_SUCCESS`; failure: `${Given}_FAILURE` }
  : Given;

export type RequestTypeOf<Given extends RequestStem | Names> = NamesOf<Given>['request'];

/** How a request ends, for the reducer of a slice and for the screen that waits. */
export type Answer<Given extends RequestStem | Names, Value, Request = Action> =
  | { type: NamesOf<Given>['success']; payload: Value; request: Request }
  | { type: NamesOf<Given>['failure']; payload: unknown; isTimeout?: boolean; request: Request };

/** What an action creator gives, as an epic receives it. */
export type Sent<Creator extends (...input: never[]) => object> = ReturnType<Creator>;

/** All that the action creators of a module give. */
export type ActionsOf<Module> = {
  [Name in keyof Module]: Module[Name] extends (...input: never[]) => infer Made ? Made : never;
}[keyof Module];

type Failure<Given extends { type: string }> = Given & { type: Extract<Given['type'], `${string}_FAILURE`> };

export const isFailure = <Given extends { type: string }>(answer: Given): answer is Failure<Given> =>
  answer.type.endsWith('_FAILURE');

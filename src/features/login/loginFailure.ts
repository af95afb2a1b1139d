import { DatabaseClosed } from '../../core/database/DatabaseFile';
import { HttpError } from '../../core/http/HttpError';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';

export const isRefused = (error: unknown) => error instanceof HttpError && error.status === 401;

/** A login that breaks off midway counts as a service that can't be reached, unless the token was refused. */
export const loginFailure =
  (type: ActionType) =>
  (error: unknown): Action => ({
    type,
    payload:
      isRefused(error) || error instanceof DatabaseClosed ? error : new HttpError('NetworkTimeout', { cause: error }),
  });

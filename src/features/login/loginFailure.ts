import { HttpError } from '../../core/http/HttpError';
import type { Action } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';

/** A login that breaks off midway counts as a service that can't be reached, unless the token was refused. */
export const loginFailure =
  (type: ActionType) =>
  (error: unknown): Action => ({
    type,
    payload:
      error instanceof HttpError && error.status === 401 ? error : new HttpError('NetworkTimeout', { cause: error }),
  });

import { HttpError } from '../../core/http/HttpError';
import type { Action } from '../../core/store/Action';

/** A login that breaks off midway counts as a service that can't be reached, unless the token was refused. */
export const loginFailure = (error: unknown): Action => ({
  type: 'CHECK_PRIVACY_IS_APPROVE_FAILURE',
  payload:
    error instanceof HttpError && error.status === 401 ? error : new HttpError('NetworkTimeout', { cause: error }),
});

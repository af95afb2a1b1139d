interface Details extends ErrorOptions {
  status?: number;
  statusText?: string;
}

/**
 * How a call to the service failed: the status as text, "timeout", "NetworkTimeout" for a service that is down,
 * "NetworkDisconnect" for one that can't be reached, or words about a page that came in place of an answer.
 */
export class HttpError extends Error {
  readonly type = 'http';
  readonly status?: number;
  readonly statusText?: string;
  /** Marks an answer of the service for those who only look at the fields. */
  readonly res = this;
  /** The session in which the call was made. */
  session?: number;

  constructor(message: string, { status, statusText, ...options }: Details = {}) {
    super(message, options);
    this.status = status;
    this.statusText = statusText;
  }
}

/** The service has no such thing, or no longer. */
export const isMissing = (error: unknown) => error instanceof HttpError && error.status === 404;

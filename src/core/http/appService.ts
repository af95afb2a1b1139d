import { I18n } from '../../i18n/I18n';
import { appConfig } from '../appConfig';
import { AppGlobal } from '../AppGlobal';
import { currentSession } from '../session';
import { HttpError } from './HttpError';

export const TIMEOUT = 30_000;

export type Query = Record<string, string | number | boolean>;
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const headersOf = (isJson: boolean, token = AppGlobal.token): Record<string, string> => ({
  'Accept-Language': I18n.t('locale'),
  TOLVY_Mobile: 'a',
  ver: appConfig.version,
  ...(token && { 'x-auth-token': token }),
  ...(isJson && { Accept: 'application/json', 'Content-Type': 'application/json' }),
});

export const withQuery = (address: string, query?: Query) =>
  query
    ? `${address}?${new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]))}`
    : address;

/**
 * Fails when the answer takes too long, and gives the request up. One that has begun to come by then may take its time:
 * `begin` tells so, and `leaving` gives it up at any time.
 */
export async function within<Answer>(
  time: number,
  ask: (signal: AbortSignal, begin: () => void) => Promise<Answer>,
  leaving?: AbortSignal,
): Promise<Answer> {
  const call = new AbortController();
  leaving?.addEventListener('abort', () => call.abort());
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(new HttpError('timeout'));
      call.abort();
    }, time);
  });
  const begin = () => clearTimeout(timer);
  return Promise.race([ask(call.signal, begin), late]).finally(begin);
}

/** The parsed answer, null for an empty one, and the answer itself when it is no JSON. */
async function readBody(response: Response): Promise<unknown> {
  const text = await response.text();
  if (!text || response.headers.get('content-length') === '0') return null;
  try {
    return JSON.parse(text);
  } catch {
    // The error would quote the answer, which may be somebody's health.
    const { status, url } = response;
    console.warn('[appService]responseHandler parse json error, response:', status, url.split('?')[0]);
    return response;
  }
}

/** Data has no functions; phones answer with a class of their own, so `instanceof Response` tells nothing. */
const isPage = (answer: unknown) => typeof (answer as Response | null | undefined)?.text === 'function';

/** The service said nothing where it should have. */
export class EmptyAnswer extends Error {
  constructor() {
    super('The answer is empty');
  }
}

/** Hands on the data of an answer. A page in its place comes from something between the phone and the service. */
export function refusePage<Answer>(answer: Answer): Exclude<Answer, Response> {
  if (isPage(answer)) throw new HttpError('The service answered with a page');
  return answer as Exclude<Answer, Response>;
}

interface Request {
  method: Method;
  body?: BodyInit;
  isJson?: boolean;
  time?: number;
  /** The token of a session that has ended, which no answer renews; a running one sends its own. */
  token?: string;
}

async function request(address: string, { method, body, isJson = false, time = TIMEOUT, token }: Request) {
  const session = currentSession();
  try {
    const headers = headersOf(isJson, token);
    // Health data are for the person who is logged in now, so no cache may keep them.
    const options = { method, headers, credentials: 'include', cache: 'no-store', body } as const;
    const response = await within(time, (signal) => fetch(address, { ...options, signal }));
    if (response.status === 503) throw new HttpError('NetworkTimeout');
    if (!response.ok) {
      const { status, statusText } = response;
      throw new HttpError(String(status), { status, statusText });
    }
    if (session === currentSession()) {
      AppGlobal.connectedNetwork();
      const renewed = response.headers.get('x-auth-token');
      if (renewed && token === undefined) AppGlobal.setToken(renewed);
    }
    const answer = await readBody(response);
    // Whoever waits for it would go on to fill the session, and store things, for a person who has left.
    if (session !== currentSession()) throw new HttpError('The session has ended');
    return answer;
  } catch (cause) {
    // Engines have many words for a connection that fails, be it before the answer or in the midst of it.
    const error = cause instanceof HttpError ? cause : new HttpError('NetworkDisconnect', { cause });
    error.session = session;
    console.warn('[appService]responseErrorHandler:', method, address.split('?')[0], error.message);
    throw error;
  }
}

/** Sends a body as JSON, or as it is when it is a form. */
const send =
  (method: Method) =>
  (address: string, body?: unknown, serialise = true, time?: number, token?: string) =>
    serialise && body !== undefined
      ? request(address, { method, body: JSON.stringify(body), isJson: true, time, token })
      : request(address, { method, body: body as BodyInit | undefined, time, token });

const fetchFrom = (method: Method) => (address: string, query?: Query, time?: number) =>
  request(withQuery(address, query), { method, time });

/** The one client of the service. Addresses are whole; an answer resolves, every failure is an `HttpError`. */
export const appService = {
  get: fetchFrom('GET'),
  post: send('POST'),
  put: send('PUT'),
  del: fetchFrom('DELETE'),
};

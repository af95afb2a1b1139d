import { I18n } from '../../i18n/I18n';
import { AppGlobal } from '../AppGlobal';
import { currentSession } from '../session';
import { appHeaders } from './appendHeaders';
import { HttpError } from './HttpError';

export const TIMEOUT = 30_000;
/** How long a form may take to the service, and an answer from its beginning to its end. Phones tell nothing on the way. */
export const TRANSFER_TIME = 120_000;

export type Query = Record<string, string | number | boolean>;
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const headersOf = (isJson: boolean, token = AppGlobal.token): Record<string, string> => ({
  ...appHeaders(),
  'Accept-Language': I18n.t('locale'),
  ...(token && { 'x-auth-token': token }),
  ...(isJson && { Accept: 'application/json', 'Content-Type': 'application/json' }),
});

export const withQuery = (address: string, query?: Query) =>
  query
    ? `${address}?${new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]))}`
    : address;

/** Fails when an answer, or the next piece of one, takes too long, and gives up its request. */
export function within<Answer>(time: number, answer: Promise<Answer>, call: AbortController): Promise<Answer> {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => {
      reject(new HttpError('timeout'));
      call.abort();
    }, time);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
}

/** Data begin so. Phones hand over what has come of an answer that broke off as if it were whole. */
const DATA = /^[[{"]/;

/** The parsed answer, null for an empty one, a text as it is, and the answer itself when it is a page. */
async function readBody(response: Response): Promise<unknown> {
  const text = (await response.text()).trim();
  if (!text || response.headers.get('content-length') === '0') return null;
  try {
    return JSON.parse(text);
  } catch {
    // The error would quote the answer, which may be somebody's health.
    if (DATA.test(text)) throw new HttpError('NetworkDisconnect');
    if (!text.startsWith('<')) return text;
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
    const call = new AbortController();
    const response = await within(time, fetch(address, { ...options, signal: call.signal }), call);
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
    const answer = await within(TRANSFER_TIME, readBody(response), call);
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

/** Sends a body as JSON, or as it is when it is a form. Even without a body the service has to know which it is. */
const send =
  (method: Method) =>
  (address: string, body?: unknown, serialise = true, time?: number, token?: string) =>
    request(address, {
      method,
      body: serialise ? JSON.stringify(body) : (body as BodyInit),
      isJson: serialise,
      time,
      token,
    });

const fetchFrom = (method: Method) => (address: string, query?: Query, time?: number) =>
  request(withQuery(address, query), { method, time });

/** The one client of the service. Addresses are whole; an answer resolves, every failure is an `HttpError`. */
export const appService = {
  get: fetchFrom('GET'),
  post: send('POST'),
  put: send('PUT'),
  del: fetchFrom('DELETE'),
};

import { I18n } from '../../i18n/I18n';
import { appConfig } from '../appConfig';
import { AppGlobal } from '../AppGlobal';
import { currentSession } from '../session';
import { HttpError } from './HttpError';

export const TIMEOUT = 30_000;

type Query = Record<string, string | number | boolean>;
type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

const headersOf = (isJson: boolean) =>
  AppGlobal.appendToken(
    {
      'Accept-Language': I18n.t('locale'),
      TOLVY_Mobile: 'a',
      ver: appConfig.version,
      ...(isJson && { Accept: 'application/json', 'Content-Type': 'application/json' }),
    },
    'x-auth-token',
  );

const withQuery = (address: string, query?: Query) =>
  query
    ? `${address}?${new URLSearchParams(Object.entries(query).map(([key, value]) => [key, String(value)]))}`
    : address;

/** Fails when the answer takes too long. The request itself goes on, and nobody hears of its answer. */
const within = async <Answer>(time: number, answer: Promise<Answer>): Promise<Answer> => {
  let timer: ReturnType<typeof setTimeout> | undefined;
  const late = new Promise<never>((_resolve, reject) => {
    timer = setTimeout(() => reject(new HttpError('timeout')), time);
  });
  return Promise.race([answer, late]).finally(() => clearTimeout(timer));
};

/** The parsed answer, null for an empty one, and the answer itself when it is no JSON. */
async function readBody(response: Response): Promise<unknown> {
  const text = await response.text();
  if (!text || response.headers.get('content-length') === '0') return null;
  try {
    return JSON.parse(text);
  } catch (error) {
    console.warn('[appService]responseHandler parse json error:', error, 'response:', response.status, response.url);
    return response;
  }
}

async function request(method: Method, address: string, body?: BodyInit, time = TIMEOUT, isJson = false) {
  const session = currentSession();
  try {
    const sent = fetch(address, { method, headers: headersOf(isJson), credentials: 'include', body }).catch(
      (error: unknown) => {
        throw new HttpError('NetworkDisconnect', { cause: error });
      },
    );
    const response = await within(time, sent);
    if (response.status === 503) throw new HttpError('NetworkTimeout');
    if (!response.ok) {
      const { status, statusText } = response;
      throw new HttpError(String(status), { status, statusText });
    }
    if (session === currentSession()) {
      AppGlobal.connectedNetwork();
      const token = response.headers.get('x-auth-token');
      if (token) AppGlobal.setToken(token);
    }
    return await readBody(response);
  } catch (cause) {
    const error = cause instanceof HttpError ? cause : new HttpError(String(cause), { cause });
    error.session = session;
    console.warn('[appService]responseErrorHandler:', method, address.split('?')[0], error.message);
    throw error;
  }
}

const send =
  (method: Method) =>
  (address: string, body?: unknown, serialise = true, time?: number) =>
    serialise
      ? request(method, address, body === undefined ? undefined : JSON.stringify(body), time, body !== undefined)
      : request(method, address, body as BodyInit, time);

const fetchFrom = (method: Method) => (address: string, query?: Query, time?: number) =>
  request(method, withQuery(address, query), undefined, time);

/** The one client of the service. Addresses are whole; an answer resolves, every failure is an `HttpError`. */
export const appService = {
  get: fetchFrom('GET'),
  post: send('POST'),
  put: send('PUT'),
  del: fetchFrom('DELETE'),
};

/*
 * Runs the client of the service and the file download against a stubbed `fetch`, so each test
 * decides what comes back, when, or whether anything does. The tests then look at the outcome, at
 * the headers and abort signal that `fetch` was given, and at the token in `AppGlobal`. That token
 * and the session are shared by the whole file, so each test starts by setting the token anew.
 * Tests of time limits run on fake timers and hand back the real ones at the end.
 */
import { AppGlobal } from '../AppGlobal';
import { endSession } from '../session';
import { appendHeaders } from './appendHeaders';
import { appService, refusePage } from './appService';
import { fetchFile } from './fetchFile';
import { HttpError } from './HttpError';

/**
 * A body can be read only once, so a test with several calls needs a new answer for each.
 */
const answer = (body: string, init?: ResponseInit) => Promise.resolve(new Response(body, init));
const fetched = jest.spyOn(globalThis, 'fetch');
/** What an answer says after its head. */
const withText = (text: () => Promise<string>) => Promise.resolve(Object.assign(new Response(), { text }));
/**
 * The head arrives in good order and only reading the body fails.
 */
const cutOff = () => withText(() => Promise.reject(new TypeError('network connection lost')));
/**
 * Never settles, so nothing but a time limit can end the wait.
 */
const forEver = new Promise<never>(() => undefined);
const isGivenUp = () => fetched.mock.lastCall?.[1]?.signal?.aborted;
/**
 * `Headers` puts names in lower case, which is why the expectations are written so.
 */
const sentHeaders = () => new Headers(fetched.mock.calls.at(-1)?.[1]?.headers);

beforeEach(() => {
  jest.spyOn(console, 'warn').mockImplementation();
  AppGlobal.setToken('old');
});

// An empty body must give null, yet a parsed `false` must survive. "OK" is no JSON and does not
// begin like data, so it comes back as trimmed text.
test.each([
  ['data', '{"a":1}', { a: 1 }],
  ['an empty body', '', null],
  ['false', 'false', false],
  ['a plain text', 'OK\n', 'OK'],
])('%s resolves as it is', async (_name, body, value) => {
  fetched.mockReturnValue(answer(body));
  await expect(appService.get('http://localhost/x')).resolves.toEqual(value);
});

test('a page resolves as the answer itself, and no log quotes it', async () => {
  fetched.mockReturnValue(answer(' <!doctype html>林家慧 120/80'));
  await expect(appService.get('http://localhost/x')).resolves.toBeInstanceOf(Response);
  expect(String(jest.mocked(console.warn).mock.lastCall)).not.toContain('林');
});

test('a page is no data, whatever class the answers of this engine have', () => {
  expect(() => refusePage(new Response())).toThrow('page');
  // A function called `text` marks a page, whereas a text field in ordinary data does not.
  expect(() => refusePage({ status: 200, text: () => Promise.resolve('<html>') })).toThrow('page');
  expect(refusePage({ text: 'hello' })).toEqual({ text: 'hello' });
});

// A 503 loses its status on the way, while a 401 keeps it. The data cut short begin with a
// bracket, so they count as a broken connection and not as plain text.
test.each([
  ['a refused token', () => answer('', { status: 401 }), { message: '401', status: 401 }],
  ['a service that is down', () => answer('', { status: 503 }), { message: 'NetworkTimeout', status: undefined }],
  ['no connection', () => Promise.reject(new TypeError('Load failed')), { message: 'NetworkDisconnect' }],
  ['a connection lost halfway', cutOff, { message: 'NetworkDisconnect' }],
  ['data that end early', () => answer('[{"name":"林家'), { message: 'NetworkDisconnect' }],
])('%s is a failure', async (_name, fail, expected) => {
  fetched.mockImplementation(fail);
  // Turns the rejection into a value; a call that wrongly succeeds then fails the check of the
  // class.
  const failure: unknown = await appService.post('http://localhost/x').catch((error: unknown) => error);
  expect(failure).toBeInstanceOf(HttpError);
  expect(failure).toMatchObject({ type: 'http', ...expected });
});

// The body has a limit of its own that starts once the head is there. Here the head comes at once,
// so the second case ends after 120 seconds in all.
test.each([
  ['does not answer', () => forEver, 30_000],
  ['falls silent halfway', () => withText(() => forEver), 120_000],
])('a service that %s is a failure in the end, and no call waits on', async (_name, fail, time) => {
  jest.useFakeTimers();
  fetched.mockImplementation(fail);
  // The expectation is attached before the clock moves, so that the rejection never goes
  // unhandled.
  const failure = expect(appService.get('http://localhost/x')).rejects.toMatchObject({ message: 'timeout' });
  await jest.advanceTimersByTimeAsync(time - 1);
  expect(isGivenUp()).toBe(false);
  await jest.advanceTimersByTimeAsync(1);
  await failure;
  expect(isGivenUp()).toBe(true);
  jest.useRealTimers();
});

test('only a good answer of the running session renews the token', async () => {
  const withToken = (token: string, status = 200) => answer('1', { status, headers: { 'x-auth-token': token } });
  fetched.mockReturnValueOnce(withToken('new'));
  await appService.get('http://localhost/x');
  expect(AppGlobal.token).toBe('new');

  // A failed status throws before the token in the headers is looked at.
  fetched.mockReturnValueOnce(withToken('bad', 500));
  await appService.get('http://localhost/x').catch(() => undefined);
  expect(AppGlobal.token).toBe('new');

  fetched.mockReturnValueOnce(withToken('late'));
  // The call notes its session before it first waits, so ending the session on the next line makes
  // the answer a late one.
  const late = appService.get('http://localhost/x');
  endSession();
  await expect(late).rejects.toThrow('The session has ended');
  expect(AppGlobal.token).toBe('');

  fetched.mockReturnValueOnce(withToken('of the farewell'));
  // The session is still the same here; it is the token passed along that keeps the answer from
  // setting a new one.
  await appService.post('http://localhost/doLogout', undefined, true, undefined, 'new');
  expect(AppGlobal.token).toBe('');
});

test('headers say what is sent, and carry a token only when there is one', async () => {
  fetched.mockImplementation(() => answer('1'));
  await appService.post('http://localhost/x', { a: 1 });
  const ofData = {
    accept: 'application/json',
    'accept-language': 'zh-TW',
    // Nothing else keeps phones from keeping the answer.
    'cache-control': 'no-store',
    'content-type': 'application/json',
    tolvy_mobile: 'a',
    ver: '1.74',
    'x-auth-token': 'old',
  };
  expect(Object.fromEntries(sentHeaders())).toEqual(ofData);
  // There is no body, yet the headers still announce JSON.
  await appService.put('http://localhost/x');
  expect(Object.fromEntries(sentHeaders())).toEqual(ofData);
  AppGlobal.setToken('');
  // A form goes out without the JSON headers, which leaves `fetch` to set the content type with
  // its boundary.
  await appService.post('http://localhost/x', new FormData(), false);
  expect(sentHeaders().has('x-auth-token')).toBe(false);
  expect(sentHeaders().has('accept')).toBe(false);
});

test('the token goes along to the service alone', () => {
  AppGlobal.setUrl('https://health.example/api/');
  const own = appendHeaders({ uri: 'https://health.example/photo.jpg' });
  // This host begins with the name of the service's own, so comparing only the start of the
  // address would not tell them apart. The photo above lies outside /api/ and gets the token all
  // the same.
  const foreign = appendHeaders({ uri: 'https://health.example.evil/photo.jpg' });
  expect(own.headers['x-auth-token']).toBe('old');
  expect(foreign.headers).not.toHaveProperty('x-auth-token');
});

test('no cache keeps the files of a person for the next one', async () => {
  fetched.mockImplementation(() => answer('%PDF'));
  expect(await fetchFile('http://localhost/report.pdf')).toEqual(new TextEncoder().encode('%PDF'));
  expect(fetched.mock.lastCall?.[1]).toMatchObject({ cache: 'no-store', headers: { 'Cache-Control': 'no-store' } });
});

test('a file may take its time as long as it keeps coming', async () => {
  jest.useFakeTimers();
  const pieces = [1, 2, 3].map((value) => ({ done: false, value: Uint8Array.of(value) }));
  // Each piece takes 29 seconds, just under the limit of 30. Once the three are gone the promise
  // stays open, as with a sender that falls silent.
  const read = () => new Promise((resolve) => pieces.length > 0 && setTimeout(resolve, 29_000, pieces.shift()));
  fetched.mockResolvedValue({ ok: true, body: { getReader: () => ({ read }) } } as Response);
  const failure = expect(fetchFile('http://localhost/scan.png')).rejects.toThrow('timeout');
  await jest.advanceTimersByTimeAsync(3 * 29_000);
  // After 87 seconds all pieces have come and the request still runs, so the limit applies to each
  // wait and not to the whole file.
  expect([pieces.length, isGivenUp()]).toEqual([0, false]);
  await jest.advanceTimersByTimeAsync(30_000);
  await failure;
  expect(isGivenUp()).toBe(true);
  jest.useRealTimers();
});

test('a file that nobody waits for is given up', async () => {
  const leaving = new AbortController();
  // The stub settles only through its signal and rejects with the abort event itself, whose `type`
  // is what the last line looks for.
  fetched.mockImplementation(
    (_address, init) => new Promise((_resolve, reject) => init?.signal?.addEventListener('abort', reject)),
  );
  const file = fetchFile('http://localhost/scan.png', leaving.signal);
  leaving.abort();
  await expect(file).rejects.toMatchObject({ type: 'abort' });
});

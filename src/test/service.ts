import { AppGlobal } from '../core/AppGlobal';

/** What a call was sent with. */
export interface Call {
  method: string;
  path: string;
  body: unknown;
  token: string | null;
}

type Reply = (call: Call) => Promise<Response> | Response;

// Answers that are no data.
export const ok: Reply = () => new Response('OK');
export const status =
  (code: number): Reply =>
  () =>
    new Response('', { status: code });
export const page: Reply = () => new Response('<!doctype html><title>Log in to this network</title>');
export const dropped: Reply = () => Promise.reject(new TypeError('Network request failed'));

const readBody = (body: unknown) => (typeof body === 'string' ? (JSON.parse(body) as unknown) : (body ?? null));
const respond = (reply: unknown, call: Call) => {
  if (typeof reply === 'function') return (reply as Reply)(call);
  return reply === null ? new Response('') : Response.json(reply);
};

/**
 * Plays the service for a test: what it answers, by path with or without the query. Data are sent as JSON, null as an
 * empty answer; `ok` is a plain text, and `status`, `page` and `dropped` are faults. A path that isn't there is answered with 404.
 */
export function playService(replies: Record<string, unknown> = {}) {
  const calls: Call[] = [];
  const held = new Map<string, Promise<void>>();

  jest.spyOn(globalThis, 'fetch').mockImplementation(async (address, init) => {
    const path = (address as string).replace(AppGlobal.url, '');
    const [bare = ''] = path.split('?');
    const token = new Headers(init?.headers).get('x-auth-token');
    const call = { method: init?.method ?? 'GET', path, body: readBody(init?.body), token };
    calls.push(call);
    const key = [path, bare].find((candidate) => candidate in replies);
    const reply = key === undefined ? status(404) : replies[key];
    await held.get(bare);
    return respond(reply, call);
  });

  return {
    calls,
    /** How often a path was called. */
    count: (path: string) => calls.filter((call) => call.path.split('?')[0] === path).length,
    /** What a path answers from now on. */
    answer: (path: string, reply: unknown) => {
      replies[path] = reply;
    },
    /** Lets calls of a path wait, with the answer of now, until the test releases them. */
    hold: (path: string) => {
      let release: () => void = () => undefined;
      held.set(path, new Promise((resolve) => (release = resolve)));
      return () => {
        held.delete(path);
        release();
      };
    },
  };
}

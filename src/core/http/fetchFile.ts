import { appendHeaders } from './appendHeaders';
import { TIMEOUT, within } from './appService';
import { HttpError } from './HttpError';

/**
 * Fetches a file of the service. It belongs to the person who is logged in now, so no cache may keep it. A large one may
 * take its time, as long as it keeps coming.
 */
export async function fetchFile(uri: string, leaving?: AbortSignal) {
  const call = new AbortController();
  leaving?.addEventListener('abort', () => call.abort());
  const { headers } = appendHeaders({ uri });
  const asked = fetch(uri, { headers, cache: 'no-store', signal: call.signal });
  const { ok, status, statusText, body } = await within(TIMEOUT, asked, call);
  if (!ok || !body) throw new HttpError(String(status), { status, statusText });

  const pieces: Uint8Array[] = [];
  const reader = body.getReader();
  for (;;) {
    const { done, value } = await within(TIMEOUT, reader.read(), call);
    if (done) break;
    pieces.push(value);
  }
  const content = new Uint8Array(pieces.reduce((size, { length }) => size + length, 0));
  let at = 0;
  for (const piece of pieces) {
    content.set(piece, at);
    at += piece.length;
  }
  return content;
}

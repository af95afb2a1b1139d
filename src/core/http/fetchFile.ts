import { appendHeaders } from './appendHeaders';

/** Asks for a file of the service. It belongs to the person who is logged in now, so no cache may keep it. */
export const fetchFile = (uri: string, signal?: AbortSignal) =>
  fetch(uri, { headers: appendHeaders({ uri }).headers, cache: 'no-store', signal });

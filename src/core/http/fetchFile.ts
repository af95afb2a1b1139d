import { appendHeaders } from './appendHeaders';
import { TIMEOUT, within } from './appService';

/**
 * Asks for a file of the service. It belongs to the person who is logged in now, so no cache may keep it. A large one may
 * take its time once it has begun to come.
 */
export const fetchFile = (uri: string, leaving?: AbortSignal) =>
  within(
    TIMEOUT,
    (signal) => fetch(uri, { headers: appendHeaders({ uri }).headers, cache: 'no-store', signal }),
    leaving,
  );

import { appConfig } from '../appConfig';
import { AppGlobal } from '../AppGlobal';
import { UNCACHED } from '../ports/httpTraces';
import { originOf } from './originOf';

/** What goes along with every call, picture and download. */
export const appHeaders = (): Record<string, string> => ({ TOLVY_Mobile: 'a', ver: appConfig.version, ...UNCACHED });

/** The token is for the service alone; pictures and files may lie elsewhere. */
const isOwnService = (address: string) =>
  [AppGlobal.url, appConfig.url].some((url) => originOf(url) !== null && originOf(url) === originOf(address));

/** Gives a picture source or a download the app's headers; those in `extra` win. */
export function appendHeaders<Source extends { uri?: string; url?: string }>(
  source: Source,
  extra: Record<string, string> = {},
): Source & { headers: Record<string, string> } {
  const headers = appHeaders();
  if (isOwnService(source.uri ?? source.url ?? '')) AppGlobal.appendToken(headers, 'x-auth-token');
  return Object.assign(source, { headers: { ...headers, ...extra } });
}

import { Networking } from 'react-native';

declare module 'react-native' {
  // Missing in the package's typings.
  const Networking: { clearCookies: (whenDone: (hadSome: boolean) => void) => void };
}

/** Goes along with each request: phones keep the answers of all others for whoever comes next. */
export const UNCACHED: Record<string, string> = { 'Cache-Control': 'no-store' };

/** All who log in on a phone share its cookies. */
export const clearCookies = () => Networking.clearCookies(() => undefined);

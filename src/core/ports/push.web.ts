import type { PushNotice } from './PushNotice';

/**
 * Browsers receive no push messages. An event of the page named "push" stands in for one, so that the demo and the tests
 * can play them.
 */
export const PushNotification = {
  requestPermissions: () => Promise.resolve(),
  doRegister: (_onToken: (token: string) => void) => () => undefined,
  popInitialNotification: (_onNotice: (notice: PushNotice) => void) => undefined,
  doNotification(onNotice: (notice: PushNotice) => void) {
    const receive = (event: Event) => onNotice((event as CustomEvent<PushNotice>).detail);
    window.addEventListener('push', receive);
    return () => window.removeEventListener('push', receive);
  },
  setBadgesCount: (_count: number) => undefined,
  decreaseBadgesCount: () => undefined,
};

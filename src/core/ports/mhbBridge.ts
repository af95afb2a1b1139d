import { Platform } from 'react-native';

const FAILURE = 'onMHBScreenFailured';
/** What the kit of the insurance reports when its service can't be reached. */
const UNAVAILABLE = '094';

type Handler = (code: string) => void;
const handlers = new Set<Handler>();
const fail = (code: string) => handlers.forEach((handler) => handler(code));

// Browsers have no kit; in their console this plays a failure:
// dispatchEvent(new CustomEvent('onMHBScreenFailured', { detail: '202' }))
if (Platform.OS === 'web') window.addEventListener(FAILURE, (event) => fail((event as CustomEvent<string>).detail));

/**
 * The insurance's own screen, on which people download their health passbook. Its kit is not part of the app: until one
 * is attached here, opening the screen fails.
 */
export const MhbBridge = {
  showMHBPage: () => fail(UNAVAILABLE),
  getEventEmitter: () => ({
    addListener(_event: typeof FAILURE, handler: Handler) {
      handlers.add(handler);
      return { remove: () => void handlers.delete(handler) };
    },
  }),
};

// eslint-disable-next-line no-restricted-imports -- systemBack, the shared twin, is built on this
import { BackHandler } from 'react-native';

let subscription: { remove: () => void } | undefined;

/** Sends the phone's back button to `handle` before anybody who listened earlier. False lets it through to them. */
export function takeBackButton(handle: () => boolean) {
  subscription?.remove();
  subscription = BackHandler.addEventListener('hardwareBackPress', handle);
}

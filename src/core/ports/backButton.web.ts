const isGuard = (state: unknown) => typeof state === 'object' && state !== null && 'isBackGuard' in state;

// Back can't be caught in a browser, only noticed: one entry more in the history takes the press.
const putGuard = () => {
  if (!isGuard(history.state)) history.pushState({ isBackGuard: true }, '');
};

let listener: (() => void) | undefined;

/** Sends the browser's back button to `handle`. False lets it leave the app. */
export function takeBackButton(handle: () => boolean) {
  if (listener) window.removeEventListener('popstate', listener);
  listener = () => {
    if (isGuard(history.state)) return;
    if (handle()) putGuard();
    else history.back();
  };
  window.addEventListener('popstate', listener);
  putGuard();
}

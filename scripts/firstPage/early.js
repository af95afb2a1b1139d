{
  const root = document.getElementById('root');
  const notice = document.getElementById('notice');
  const waiting = new AbortController();
  const whileWaiting = { capture: true, signal: waiting.signal };
  /** Most slow networks bring the app within this time. */
  const PATIENCE = 15_000;

  const isKnown = () => {
    try {
      return ['loginInfo/1001', 'texts/languages'].some((key) => key in localStorage);
    } catch {
      // Some browsers keep nothing.
      return false;
    }
  };
  const keepPress = ({ target }) => {
    const button = target.closest('button');
    if (!button) return;
    globalThis.isPressedEarly = true;
    button.style.opacity = 0.5;
  };

  const tell = () => (notice.hidden = false);
  const hearFault = ({ target }) => (target === window || target.localName === 'script') && tell();

  const places = () => [...root.querySelectorAll('[tabindex="0"], button')];
  let place;
  const keepPlace = ({ target }) => (place = places().indexOf(target));

  const isFramed = self !== top;
  // Whoever has logged in here, or speaks another language, waits for the app itself.
  if (isFramed || isKnown()) {
    root.replaceChildren();
  } else {
    globalThis.isPressedEarly = false;
    root.addEventListener('click', keepPress, whileWaiting);
    root.addEventListener('focusin', keepPlace, whileWaiting);
  }
  if (!isFramed) {
    const timer = setTimeout(tell, PATIENCE);
    addEventListener('error', hearFault, whileWaiting);
    notice.addEventListener('click', ({ target }) => target.closest('button') && location.reload());
    // The app takes the place of all this, and the keyboard stays where it was.
    new MutationObserver((_changes, observer) => {
      observer.disconnect();
      clearTimeout(timer);
      waiting.abort();
      notice.remove();
      places()[place]?.focus();
    }).observe(root, { childList: true });
  }
}

/** What a page says to the app around it. */
type Message = 'ready' | 'shown' | 'failed' | 'tap' | 'drag' | 'escape';

declare const ReactNativeWebView: { postMessage: (text: string) => void } | undefined;

/** A browser shows the page in a frame, where pinching and the viewport's scales have no effect. */
export const isFramed = typeof ReactNativeWebView === 'undefined';

function tell(message: Message) {
  if (typeof ReactNativeWebView === 'undefined') parent.postMessage(message, '*');
  else ReactNativeWebView.postMessage(message);
}

const bytesOf = (data: string | ArrayBuffer) =>
  typeof data === 'string' ? Uint8Array.from(atob(data), (char) => char.charCodeAt(0)) : new Uint8Array(data);

/** Asks for the file, shows it and says whether that went well. */
export function startPage(show: (bytes: Uint8Array<ArrayBuffer>) => Promise<void>) {
  const receive = async ({ data }: MessageEvent<string | ArrayBuffer>) => {
    try {
      await show(bytesOf(data));
      tell('shown');
    } catch (error) {
      console.warn(error);
      tell('failed');
    }
  };
  addEventListener('message', (event: MessageEvent<string | ArrayBuffer>) => void receive(event), { once: true });
  tell('ready');
}

let start: { x: number; y: number } | null = null;
let hasMoved = false;
addEventListener('pointerdown', ({ x, y }) => {
  start = { x, y };
  hasMoved = false;
});
addEventListener('pointermove', ({ x, y }) => {
  if (start && (x !== start.x || y !== start.y)) hasMoved = true;
});
const release = (isDrag: boolean) => {
  if (start) tell(isDrag ? 'drag' : 'tap');
  start = null;
};
addEventListener('pointerup', () => release(hasMoved));
// The browser scrolls or zooms.
addEventListener('pointercancel', () => release(true));
addEventListener('keydown', ({ key }) => {
  if (key === 'Escape') tell('escape');
});

interface Scales {
  start: number;
  min: number;
  max: number;
}

/** Zooms a framed page by the plus and minus keys, and by the wheel with the control key, as touchpads send a pinch. */
export function zoomInFrame({ start: first, min, max }: Scales, apply: (scale: number) => void) {
  let scale = first;
  const zoom = (factor: number) => {
    scale = Math.min(max, Math.max(min, scale * factor));
    apply(scale);
  };
  addEventListener('keydown', ({ key, ctrlKey, metaKey }) => {
    if (ctrlKey || metaKey) return;
    if (key === '+' || key === '=') zoom(1.25);
    if (key === '-') zoom(0.8);
  });
  addEventListener(
    'wheel',
    (event) => {
      if (!event.ctrlKey) return;
      event.preventDefault();
      zoom(Math.exp(-event.deltaY / 200));
    },
    { passive: false },
  );
  apply(scale);
}

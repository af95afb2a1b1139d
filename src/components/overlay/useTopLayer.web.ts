import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import type { View } from 'react-native';
import type { LayerState } from './Overlay';

const PRESSABLE = 'button, a[href], [tabindex="0"]';
const FOCUSABLE = `${PRESSABLE}, input, textarea, select, iframe`;

const findAll = (layer: HTMLElement, selector: string) =>
  [...layer.querySelectorAll<HTMLElement>(selector)].filter(
    (element) => element.tabIndex >= 0 && !element.matches(':disabled') && element.checkVisibility(),
  );

/** Keeps Tab in a ring, where it would go on to the browser's own buttons. */
function stepAround(layer: HTMLElement, event: KeyboardEvent) {
  const stops = findAll(layer, FOCUSABLE);
  const [last, next] = event.shiftKey ? [stops[0], stops.at(-1)] : [stops.at(-1), stops[0]];
  const focused = document.activeElement;
  if (layer.contains(focused) && focused !== layer && focused !== last) return;
  event.preventDefault();
  next?.focus();
}

/**
 * Only the topmost layer can be reached by mouse, keyboard and screen reader. A new overlay gets the focus; a layer that
 * comes to the top again gets it back where it was.
 */
export function useTopLayer(layer: RefObject<View | null>, { isOverlay, isTop, onClose }: LayerState) {
  const formerFocus = useRef<Element | null>(null);
  const latestOnClose = useRef(onClose);
  useEffect(() => {
    latestOnClose.current = onClose;
  });

  useLayoutEffect(() => {
    const element = layer.current as unknown as HTMLElement;
    const focused = element.contains(document.activeElement) ? document.activeElement : null;
    if (!isTop) formerFocus.current = focused;
    element.inert = !isTop;
    if (!isTop || focused) return;
    if (formerFocus.current?.isConnected) {
      (formerFocus.current as HTMLElement).focus();
    } else if (isOverlay) {
      element.tabIndex = -1;
      (findAll(element, PRESSABLE)[0] ?? element).focus();
    }
  }, [layer, isOverlay, isTop]);

  useEffect(() => {
    if (!isOverlay || !isTop) return;
    const element = layer.current as unknown as HTMLElement;
    // Text inputs keep their keys to themselves once these have reached them.
    const press = (event: KeyboardEvent) => {
      if (event.key === 'Tab') stepAround(element, event);
      // Escape also ends the input of Chinese characters.
      if (event.key === 'Escape' && !event.isComposing) latestOnClose.current?.();
    };
    document.addEventListener('keydown', press, true);
    return () => document.removeEventListener('keydown', press, true);
  }, [layer, isOverlay, isTop]);
}

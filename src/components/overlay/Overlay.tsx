import { type ReactNode, useId, useLayoutEffect } from 'react';
import { createSharedValue } from '../sharedValue';
import { EXIT, isMotionWanted } from './useEntrance';

/** From the lowest to the highest. In one layer the latest lies on top. */
const LAYERS = { update: 0, question: 1, window: 2, alert: 3 };

interface Props {
  /** "window" is for dialogs and sheets. */
  layer?: keyof typeof LAYERS;
  /** Runs at Escape and at the phone's or browser's back. Without it both do nothing. */
  onClose?: () => void;
  /** Leaves back to the screen below. */
  letsBackThrough?: boolean;
  /** Goes the way it came. For content that draws its properties alone: it outlives its owner for that moment. */
  slidesOut?: boolean;
  children: ReactNode;
}

export interface OverlayEntry extends Props {
  id: string;
  /** Nobody can reach it any more. */
  isLeaving?: boolean;
}

/** What the host tells each layer, the app itself included. */
export interface LayerState {
  isOverlay: boolean;
  isTop: boolean;
  onClose?: () => void;
}

export const overlays = createSharedValue<readonly OverlayEntry[]>([]);

const levelOf = ({ layer = 'window' }: OverlayEntry) => LAYERS[layer];

function put(entry: OverlayEntry) {
  const all = overlays.get();
  overlays.set(
    all.some(({ id }) => id === entry.id)
      ? all.map((other) => (other.id === entry.id ? entry : other))
      : [...all, entry].sort((one, other) => levelOf(one) - levelOf(other)),
  );
}

const remove = (id: string) => overlays.set(overlays.get().filter((entry) => entry.id !== id));

function leave(id: string) {
  const entry = overlays.get().find((other) => other.id === id);
  if (!entry?.slidesOut || !isMotionWanted()) return remove(id);
  put({ ...entry, isLeaving: true });
  setTimeout(() => remove(id), EXIT);
}

/**
 * Draws its children over the whole app, wherever it is mounted itself, and takes the focus until it goes. The children
 * bring their own backdrop. They stand outside the navigator, so its hooks don't work in them.
 */
export function Overlay(props: Props) {
  const id = useId();
  useLayoutEffect(() => put({ ...props, id }));
  useLayoutEffect(() => () => leave(id), [id]);
  return null;
}

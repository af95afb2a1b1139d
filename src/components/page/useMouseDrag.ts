import type { RefObject } from 'react';
import type { ScrollView } from 'react-native';

/** Phones drag by themselves. */
export const useMouseDrag = (
  _scroll: RefObject<ScrollView | null>,
  _onRelease: (offset: number, distance: number) => void,
): object => ({});

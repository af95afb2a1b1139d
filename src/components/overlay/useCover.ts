import type { RefObject } from 'react';
import type { View } from 'react-native';

/** On phones the layer itself takes the touches, and there is no focus to keep out. */
export const useCover = (_layer: RefObject<View | null>) => {};

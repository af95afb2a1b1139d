import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

export const PICTURE_WIDTH = 375;
export const PICTURE_HEIGHT = 476;

/** Where something lies in a picture, from its upper left corner. */
export const at = (left: number, top: number, width: number, height?: number) =>
  ({ position: 'absolute', left, top, width, height }) as const;

interface Props {
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What a guide shows of a screen. It only looks like one: nothing in it is read out or takes a touch. */
export const GuidePicture = ({ style, children }: Props) => (
  <View aria-hidden importantForAccessibility="no-hide-descendants" style={[styles.picture, style]}>
    {children}
  </View>
);

const styles = StyleSheet.create({
  picture: { width: PICTURE_WIDTH, height: PICTURE_HEIGHT, overflow: 'hidden', pointerEvents: 'none' },
});

import { type ReactNode, useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useCover } from '../overlay/useCover';

interface Props {
  /** Covers a part of the screen, such as a card. */
  isPart?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * A layer over what stands beside it. Nothing that it covers can be pressed or reached with the keyboard. On phones a
 * clear view would have nothing to stop a finger with if it could collapse.
 */
export function Cover({ isPart = false, style, children }: Props) {
  const layer = useRef<View>(null);
  useCover(layer, isPart);
  return (
    <View ref={layer} collapsable={false} accessibilityViewIsModal={!isPart} style={[styles.layer, style]}>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

import type { ReactNode } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { DEVICE_H } from '../../core/deviceConstants';
import { Overlay } from '../overlay/Overlay';
import { useEntrance } from '../overlay/useEntrance';

interface Props {
  /** What a screen reader calls the page. */
  name: string;
  onClose: () => void;
  children: ReactNode;
}

/** Slides a whole page over the app. */
export const SlidingPage = ({ onClose, ...page }: Props) => (
  <Overlay slidesOut onClose={onClose}>
    <Page {...page} />
  </Overlay>
);

function Page({ name, children }: Omit<Props, 'onClose'>) {
  const translateY = useEntrance(300).interpolate({ inputRange: [0, 1], outputRange: [DEVICE_H, 0] });
  return (
    <Animated.View role="dialog" aria-modal aria-label={name} style={[styles.page, { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });

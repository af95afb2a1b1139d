import { type ReactNode, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useSystemBack } from '../../core/ports/systemBack';
import { useIsFresh } from '../../core/useIsFresh';
import { Alerts } from '../dialogs/Alerts';
import { overlays } from './Overlay';
import { useReaderReturn } from './readerFocus';
import { keepsCoveredPresses } from './useCover';
import { Leaving, useFade } from './useEntrance';
import { useTopLayer } from './useTopLayer';

/** Stands once at the root. What `Overlay` and `showAlert` show lies over its children, and only the topmost is alive. */
export const OverlayHost = ({ children }: { children: ReactNode }) => (
  <>
    <Layers>{children}</Layers>
    <Alerts />
  </>
);

// Nothing that holds an `Overlay` may be drawn anew whenever the overlays change.
function Layers({ children }: { children: ReactNode }) {
  const entries = overlays.useValue();
  const top = entries.findLast(({ isLeaving }) => !isLeaving);
  const isFresh = useIsFresh(top?.id);
  return (
    <View {...keepsCoveredPresses} style={styles.host}>
      <Layer isTop={!top}>{children}</Layer>
      {entries.map(({ id, onClose, letsBackThrough, isLeaving = false, children: content }) => (
        <Layer key={id} isOverlay isTop={id === top?.id} onClose={onClose} letsBackThrough={letsBackThrough}>
          <Content isLeaving={isLeaving}>{content}</Content>
        </Layer>
      ))}
      {/* Takes the second of two quick taps: it would answer what has just come, or press what lay below. */}
      {isFresh && <View collapsable={false} testID="fresh" style={StyleSheet.absoluteFill} />}
    </View>
  );
}

const Content = ({ isLeaving, children }: { isLeaving: boolean; children: ReactNode }) => (
  <Animated.View style={[styles.host, { opacity: useFade(isLeaving) }]}>
    <Leaving value={isLeaving}>{children}</Leaving>
  </Animated.View>
);

interface LayerProps {
  isOverlay?: boolean;
  isTop: boolean;
  onClose?: () => void;
  letsBackThrough?: boolean;
  children: ReactNode;
}

function Layer({ isOverlay = false, isTop, onClose, letsBackThrough = false, children }: LayerProps) {
  const layer = useRef<View>(null);
  useTopLayer(layer, { isOverlay, isTop, onClose });
  useReaderReturn(isTop);
  useSystemBack(() => onClose?.(), isOverlay && isTop && !letsBackThrough, 'overlay');
  return (
    <View
      ref={layer}
      // Phones would build its native view anew, with all that lies in it, whenever a dialog comes or goes.
      collapsable={false}
      aria-hidden={!isTop || undefined}
      pointerEvents={isTop ? undefined : 'none'}
      accessibilityViewIsModal={isOverlay && isTop}
      style={isOverlay ? StyleSheet.absoluteFill : styles.host}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });

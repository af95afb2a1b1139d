import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSystemBack } from '../../core/ports/systemBack';
import { useIsFresh } from '../../core/useIsFresh';
import { Alerts } from '../dialogs/Alerts';
import { overlays } from './Overlay';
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
  const isFresh = useIsFresh(entries.at(-1)?.id);
  return (
    <View style={styles.host}>
      <Layer isTop={entries.length === 0}>{children}</Layer>
      {entries.map(({ id, onClose, letsBackThrough, children: content }, index) => (
        <Layer
          key={id}
          isOverlay
          isTop={index === entries.length - 1}
          onClose={onClose}
          letsBackThrough={letsBackThrough}
        >
          {content}
        </Layer>
      ))}
      {/* Takes the second of two quick taps: it would answer what has just come, or press what lay below. */}
      {isFresh && <View style={StyleSheet.absoluteFill} />}
    </View>
  );
}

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
  useSystemBack(() => onClose?.(), isOverlay && isTop && !letsBackThrough, 'overlay');
  return (
    <View
      ref={layer}
      aria-hidden={!isTop || undefined}
      accessibilityViewIsModal={isOverlay && isTop}
      style={isOverlay ? StyleSheet.absoluteFill : styles.host}
    >
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ host: { flex: 1 } });

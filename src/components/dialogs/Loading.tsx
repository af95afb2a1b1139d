import { useRef } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from './Spinner';
import { useCover } from '../overlay/useCover';

interface Props {
  show?: boolean;
  /** Limits the layer to an area, such as a card. */
  style?: StyleProp<ViewStyle>;
}

/** A clear layer with a spinner. Nothing that it covers can be pressed. */
export const Loading = ({ show = false, style }: Props) => (show ? <Cover style={style} /> : null);

function Cover({ style }: Pick<Props, 'style'>) {
  const layer = useRef<View>(null);
  useCover(layer);
  return (
    <View ref={layer} accessibilityViewIsModal={!style} style={[styles.layer, style]}>
      <Spinner />
    </View>
  );
}

const styles = StyleSheet.create({
  layer: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
});

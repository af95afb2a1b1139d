import { StyleSheet, View } from 'react-native';
import type { TouchLayerProps } from './TouchLayerProps';

/** Hears one finger all over a chart. It has no children: on phones, places would count from the shape that was hit. */
export const TouchLayer = ({ onStart, onMove, onEnd }: TouchLayerProps) => (
  <View
    style={StyleSheet.absoluteFill}
    onStartShouldSetResponder={() => true}
    onResponderGrant={({ nativeEvent }) => onStart(nativeEvent.locationX)}
    onResponderMove={({ nativeEvent }) => onMove(nativeEvent.locationX)}
    onResponderRelease={onEnd}
    onResponderTerminate={onEnd}
  />
);

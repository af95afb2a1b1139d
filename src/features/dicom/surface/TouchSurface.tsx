import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Point } from '../geometry';
import type { TouchSurfaceProps } from './TouchSurfaceProps';

/** Hears every touch on the image area. It has no children: on phones, places count from the view that was hit. */
export function TouchSurface({ name, onStart, onMove, onPinch, onEnd }: TouchSurfaceProps) {
  const start = useRef({ place: { x: 0, y: 0 }, page: { x: 0, y: 0 } });
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={name}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent: { locationX, locationY, pageX, pageY } }) => {
        start.current = { place: { x: locationX, y: locationY }, page: { x: pageX, y: pageY } };
        onStart();
      }}
      onResponderMove={({ nativeEvent: { touches, changedTouches } }) => {
        const [first, second] = touches;
        if (!first) return;
        const { x, y }: Point = start.current.page;
        if (changedTouches.length <= 1) onMove(first.pageX - x, first.pageY - y);
        else if (second) onPinch(Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY));
      }}
      onResponderRelease={() => onEnd(start.current.place)}
      style={StyleSheet.absoluteFill}
    />
  );
}

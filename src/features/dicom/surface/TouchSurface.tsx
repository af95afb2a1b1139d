import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { follow, noLead, type Point } from '../geometry';
import type { TouchSurfaceProps } from './TouchSurfaceProps';

/** Hears every touch on the image area. It has no children: on phones, places count from the view that was hit. */
export function TouchSurface({ name, onStart, onMove, onPinch, onEnd }: TouchSurfaceProps) {
  const start = useRef<Point>({ x: 0, y: 0 });
  const lead = useRef(noLead);
  return (
    <View
      accessible
      accessibilityRole="image"
      accessibilityLabel={name}
      onStartShouldSetResponder={() => true}
      onMoveShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={({ nativeEvent: { identifier, locationX, locationY, pageX, pageY } }) => {
        start.current = { x: locationX, y: locationY };
        lead.current = follow(noLead, identifier, { x: pageX, y: pageY });
        onStart();
      }}
      onResponderMove={({ nativeEvent: { touches, changedTouches } }) => {
        const [first, second] = touches;
        if (!first) return;
        if (changedTouches.length <= 1) {
          lead.current = follow(lead.current, first.identifier, { x: first.pageX, y: first.pageY });
          onMove(lead.current.way.x, lead.current.way.y);
        } else if (second) {
          lead.current = { ...lead.current, finger: null };
          onPinch(Math.hypot(first.pageX - second.pageX, first.pageY - second.pageY));
        }
      }}
      onResponderRelease={() => onEnd(start.current)}
      style={StyleSheet.absoluteFill}
    />
  );
}

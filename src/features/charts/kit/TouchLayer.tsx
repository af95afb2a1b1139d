import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useLatest } from '../../../core/useLatest';
import type { TouchLayerProps } from './TouchLayerProps';

/** The first to go this far keeps the finger: sideways the chart, up and down the page. */
const [SIDEWAYS, ALONG_PAGE] = [5, 8];

/** Hears one finger all over a chart. Once it has gone sideways, the page can't take it away any more. */
export const TouchLayer = (props: TouchLayerProps) => {
  const latest = useLatest(props);
  const [drag] = useState(() => {
    const pan = Gesture.Pan()
      .runOnJS(true)
      .maxPointers(1)
      .activeOffsetX([-SIDEWAYS, SIDEWAYS])
      // Also a finger that rests on a bar, which is no drag yet.
      .onTouchesDown(({ allTouches: [finger] }) => finger && latest.current.onStart(finger.x))
      .onTouchesMove(({ allTouches: [finger] }) => finger && latest.current.onMove(finger.x))
      .onFinalize(() => latest.current.onEnd());
    return props.isFixed ? pan : pan.failOffsetY([-ALONG_PAGE, ALONG_PAGE]);
  });
  return (
    <GestureDetector gesture={drag}>
      <View style={StyleSheet.absoluteFill} />
    </GestureDetector>
  );
};

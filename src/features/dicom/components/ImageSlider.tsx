import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { color } from '../../../components/theme';
import { adjustable } from '../../../components/touch/adjustable';
import { useArrowKeys } from '../../../components/touch/useArrowKeys';
import { TouchLayer } from '../../charts/kit/TouchLayer';
import { clamp } from '../geometry';

interface Props {
  /** What a screen reader calls it. */
  name: string;
  /** From 1. */
  value: number;
  count: number;
  /** Runs at every step while the finger slides. */
  onChange: (value: number) => void;
  /** Runs when it lifts, and at each step by keys. */
  onComplete: (value: number) => void;
}

const KNOB = 24;

/** Leads to any image of a series. */
export function ImageSlider({ name, value, count, onChange, onComplete }: Props) {
  const [width, setWidth] = useState(0);
  const room = width - KNOB;
  const left = (room * (value - 1)) / (count - 1);

  const reached = useRef(value);
  const slide = (x: number) => {
    reached.current = clamp(Math.round(((x - KNOB / 2) / room) * (count - 1)) + 1, 1, count);
    if (reached.current !== value) onChange(reached.current);
  };
  const step = (by: number) => () => {
    const next = clamp(value + by, 1, count);
    if (next === value) return;
    onComplete(next);
  };
  return (
    <View
      {...adjustable({ name, value, min: 1, max: count, text: `${value} / ${count}`, onStep: (by) => step(by)() })}
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.slider}
      {...useArrowKeys({
        ArrowLeft: step(-1),
        ArrowRight: step(1),
        ArrowDown: step(-1),
        ArrowUp: step(1),
        PageDown: step(-10),
        PageUp: step(10),
        Home: step(-count),
        End: step(count),
      })}
    >
      <View style={styles.track} />
      <View style={[styles.track, styles.done, { width: left + KNOB / 2 }]} />
      <View style={[styles.knob, { left }]} />
      <TouchLayer isFixed onStart={slide} onMove={slide} onEnd={() => onComplete(reached.current)} />
    </View>
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center' },
  track: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: 4,
    borderRadius: 2,
    backgroundColor: 'rgba(255,255,255,0.28)',
  },
  done: { right: undefined, backgroundColor: color.white },
  knob: { position: 'absolute', width: KNOB, height: KNOB, borderRadius: KNOB / 2, backgroundColor: color.white },
});

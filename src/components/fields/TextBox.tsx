import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, radius } from '../theme';
import { TextLine } from './fieldLines';

interface Props extends Omit<ComponentProps<typeof TextLine>, 'type' | 'lines' | 'leastLines' | 'multiline' | 'style'> {
  /** How many lines the box has room for while it is empty. */
  lines: number;
  isFaulty?: boolean;
}

const MOST_LINES = 8;

/** A framed field for a longer text, which grows with it. */
export const TextBox = ({ lines, isFaulty = false, ...input }: Props) => (
  <View style={[boxStyles.box, isFaulty && boxStyles.faulty]}>
    <TextLine
      {...input}
      {...{ 'aria-invalid': isFaulty }}
      type="text"
      multiline
      leastLines={lines}
      lines={MOST_LINES}
    />
  </View>
);

export const boxStyles = StyleSheet.create({
  box: {
    paddingHorizontal: 12,
    borderWidth: 1,
    borderRadius: radius.box,
    borderColor: color.line,
    backgroundColor: color.white,
  },
  // The margin makes up for the thicker line, so that nothing moves.
  faulty: { margin: -1, borderWidth: 2, borderColor: color.redText },
});

import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, hairline } from '../theme';
import type { FieldValue } from './faultOf';
import type { RowLines } from './linesOf';
import type { FormState } from './useForm';

/** Nine Chinese characters, which leaves a phone number its room on the narrowest phone. */
export const NAME_WIDTH = 153;

/** What all rows of a form share. */
export interface FormPage {
  form: FormState<Record<string, FieldValue>>;
  onChange: (id: string, value: string) => void;
  /** Keeps the view of a field, to scroll to it. */
  hold: (id: string, view: View | null) => void;
  starColor?: string;
}

/** The white ground of what takes the full width. */
export const Block = ({ lines, children }: { lines: RowLines; children: ReactNode }) => (
  <View style={[styles.ground, lines.isTop && styles.top, lines.isBottom && styles.bottom]}>
    <View style={[styles.inner, lines.hasLine && styles.bottom]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  ground: { paddingLeft: 16, borderColor: color.line, backgroundColor: color.white },
  inner: { paddingRight: 16, borderColor: color.line },
  top: { borderTopWidth: hairline },
  bottom: { borderBottomWidth: hairline },
});

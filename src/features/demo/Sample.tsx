import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { color, space, text } from '../../components/theme';

interface Props {
  title: string;
  /** For fields and rows, which bring their own margins. */
  isWide?: boolean;
  children: ReactNode;
}

/** One cell of the showcase: a widget's name over the widget in its states. */
export const Sample = ({ title, isWide = false, children }: Props) => (
  <View role="region" aria-label={title} style={styles.cell}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    <View style={isWide ? styles.wide : styles.content}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  cell: { borderWidth: 1, borderColor: color.line, backgroundColor: color.white },
  title: { ...text.title, margin: space.l, marginBottom: space.m, color: color.ink },
  content: { alignItems: 'center', gap: space.m, paddingHorizontal: space.l, paddingBottom: space.l },
  wide: { paddingBottom: space.l },
});

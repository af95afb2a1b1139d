import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';

interface Figure {
  label: string;
  /** Numbers, with their units as `Unit`. */
  value: ReactNode;
  color: string;
  icon?: ImageSourcePropType;
}

interface Props {
  figures: readonly Figure[];
  /** With long labels, for which the signs make room on small phones. */
  isWordy?: boolean;
}

/** The figures of a card side by side, with lines between them. */
export const Figures = ({ figures, isWordy = false }: Props) => (
  <View style={styles.figures}>
    {figures.map(({ label, value, color: valueColor, icon }, index) => (
      <View key={label} style={[styles.column, index > 0 && styles.divided]}>
        {icon !== undefined && (
          <Image source={icon} style={[styles.icon, isWordy && IS_SMALLER_DEVICE && styles.smallIcon]} />
        )}
        <View style={styles.texts}>
          <Text style={styles.label}>{label}</Text>
          <Text style={[styles.value, { color: valueColor }]}>{value}</Text>
        </View>
      </View>
    ))}
  </View>
);

export const Unit = ({ children }: { children: string }) => <Text style={styles.unit}> {children}</Text>;

const styles = StyleSheet.create({
  figures: { flex: 1, flexDirection: 'row', alignItems: 'center' },
  column: { flex: 1, height: 45, flexDirection: 'row', alignItems: 'center' },
  divided: { borderLeftWidth: 1, borderLeftColor: color.line },
  icon: { width: 40, height: 39, marginLeft: IS_SMALLER_DEVICE ? 16 : 28 },
  smallIcon: { width: 32, height: 31 },
  texts: { flex: 1, alignItems: 'center', paddingHorizontal: IS_SMALLER_DEVICE ? 2 : 4 },
  label: { ...text.caption, color: color.inkSoft, textAlign: 'center' },
  value: { ...text.figure, fontVariant: ['tabular-nums'], textAlign: 'center' },
  unit: { ...text.small, color: color.note, fontWeight: 'normal' },
});

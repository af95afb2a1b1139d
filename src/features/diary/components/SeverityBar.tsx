import { StyleSheet, View } from 'react-native';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';

const LEVELS = [1, 2, 3] as const;
const COLORS = ['', color.accent, '#FF9500', '#E34951'];

/** How a severity is called; a symptom without one has no name. */
export const severityName = (severity: number) => I18n.find(`common.serious.${severity}`, '');

interface Props {
  severity: number;
  width?: number;
}

/** Three segments, as many of them filled as the symptom is severe. */
export const SeverityBar = ({ severity, width = 36 }: Props) => (
  <View
    accessible={severity > 0}
    role={severity > 0 ? 'img' : undefined}
    aria-label={severityName(severity) || undefined}
    style={[styles.bar, { width }]}
  >
    {LEVELS.map((level) => (
      <View key={level} style={[styles.segment, level <= severity && { backgroundColor: COLORS[severity] }]} />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { height: 4, flexDirection: 'row', gap: 2, overflow: 'hidden', borderRadius: 2 },
  segment: { flex: 1, backgroundColor: color.switchOff },
});

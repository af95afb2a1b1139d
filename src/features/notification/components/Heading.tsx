import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { messageTimes, timeLine } from '../messageTimes';

interface Props {
  title: string;
  time: number | null;
  /** What is empty keeps its line. */
  lines?: readonly string[];
}

/** What stands over a message or an article while its text scrolls. */
export const Heading = ({ title, time, lines = [] }: Props) => (
  <View style={styles.heading}>
    <Text accessibilityRole="header" style={styles.title}>
      {title}
    </Text>
    {[timeLine(messageTimes(time)), ...lines].map((line, index) => (
      <Text key={index} style={styles.line}>
        {line}
      </Text>
    ))}
  </View>
);

const styles = StyleSheet.create({
  heading: {
    paddingHorizontal: 16,
    paddingTop: 16,
    paddingBottom: 12,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  title: { ...text.heading, marginBottom: 4, color: color.ink },
  line: { ...text.caption, minHeight: 18, color: color.inkMuted, fontVariant: ['tabular-nums'] },
});

import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';

interface Props {
  /** The day of the checkup and what it was. */
  checkup: string;
  hospital: string;
}

/** Says to which checkup the page belongs. */
export const ReportHead = ({ checkup, hospital }: Props) => (
  <View style={styles.head}>
    <Text style={styles.checkup}>{checkup}</Text>
    <Text style={styles.hospital}>{hospital}</Text>
  </View>
);

const styles = StyleSheet.create({
  head: { minHeight: 78, padding: 16 },
  checkup: { ...text.caption, color: color.inkMuted },
  hospital: { ...text.heading, color: color.ink },
});

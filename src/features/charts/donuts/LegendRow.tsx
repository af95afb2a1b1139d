import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';

interface Props {
  dot: string;
  name: string;
  share: string;
  isMuted?: boolean;
}

/** A class of readings: its colour, its name and its share. */
export const LegendRow = ({ dot, name, share, isMuted = false }: Props) => (
  <>
    <View style={[styles.dot, { backgroundColor: dot }]} />
    <Text numberOfLines={1} style={styles.name}>
      {name}
    </Text>
    <Text style={[styles.share, isMuted && styles.muted]}>{share}</Text>
  </>
);

const styles = StyleSheet.create({
  dot: { width: 10, height: 10, marginRight: 10, borderRadius: 5 },
  name: { ...text.sub, flex: 1, color: color.ink },
  share: { ...text.sub, fontVariant: ['tabular-nums'], color: color.ink },
  muted: { color: color.inkMuted },
});

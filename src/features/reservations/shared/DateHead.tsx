import type { ReactNode } from 'react';
import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { dayText } from '../../../components/weekday';

export const BAND_HEIGHT = 40;

interface Props {
  date?: string | number | null;
  /** Stands in the place of the day, on a paler ground. */
  name?: string;
  /** A line of a card in place of a band across the page. */
  isOnCard?: boolean;
  /** What can be done, at the right: `HeadSign`, or a picker whose area looks like `signArea`. */
  children?: ReactNode;
}

/** The day and its weekday, by which reservations are listed. */
export const DateHead = ({ date = null, name, isOnCard = false, children }: Props) => (
  <View style={isOnCard ? styles.line : [sharedStyles.th, styles.band, name !== undefined && styles.named]}>
    <Text numberOfLines={1} style={[styles.date, isOnCard ? styles.lineDate : [sharedStyles.thTxt, styles.bandDate]]}>
      {name ?? dayText(date)}
    </Text>
    <View style={[styles.signs, isOnCard ? styles.lineSigns : styles.bandSigns]}>{children}</View>
  </View>
);

interface SignProps {
  /** What a screen reader calls it. */
  name: string;
  icon: ImageSourcePropType;
  onPress: () => void;
}

export const HeadSign = ({ name, icon, onPress }: SignProps) => (
  <TouchableOpacity accessibilityRole="button" accessibilityLabel={name} onPress={onPress} style={signArea}>
    <Image source={icon} style={sharedStyles.iconArror} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  band: { height: BAND_HEIGHT },
  named: { backgroundColor: '#F9F9F9' },
  line: { height: 24, flexDirection: 'row', alignItems: 'center' },
  date: { flex: 1 },
  bandDate: { marginVertical: 0 },
  lineDate: { ...text.caption, color: color.inkMuted },
  signs: { flexDirection: 'row' },
  // Their signs end 16 before the edge.
  bandSigns: { marginRight: 4 },
  lineSigns: { marginRight: -12 },
  sign: { width: 48, height: 40, alignItems: 'center', justifyContent: 'center' },
});

export const signArea = styles.sign;

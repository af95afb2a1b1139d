import { memo } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, lift, radius, text } from '../../../components/theme';
import { MHB_TYPES } from '../shared/mhbTypes';

const HEIGHT = 97;
const GAP = 12;
/** From the top of one card to that of the next. */
export const CARD_STEP = HEIGHT + GAP;

interface Props {
  id: string;
  mhbType: string;
  year: string;
  /** The day, or the month of a whole file. */
  date: string;
  name?: string;
  /** What stands below the name; three lines in all leave one for each. */
  lines: readonly string[];
  /** Every second card is tinted. */
  isTinted: boolean;
  onOpen?: (id: string, mhbType: string) => void;
}

/** A record or a file in the list of the passbook. */
export const PassbookCard = memo(function PassbookCard({
  id,
  mhbType,
  year,
  date,
  name,
  lines,
  isTinted,
  onOpen,
}: Props) {
  const numberOfLines = lines.length > 1 ? 1 : 2;
  return (
    <TouchableOpacity
      accessibilityRole={onOpen ? 'link' : undefined}
      activeOpacity={0.6}
      disabled={!onOpen}
      onPress={() => onOpen?.(id, mhbType)}
      style={[styles.card, isTinted && styles.tinted]}
    >
      <View style={styles.dates}>
        <Image source={MHB_TYPES[mhbType]?.icon} style={styles.icon} />
        <Text style={styles.year}>{year}</Text>
        <Text style={styles.date}>{date}</Text>
      </View>
      <View style={styles.texts}>
        <Text numberOfLines={numberOfLines} style={styles.name}>
          {name}
        </Text>
        {lines.map((line, index) => (
          <Text key={index} numberOfLines={numberOfLines} style={styles.line}>
            {line}
          </Text>
        ))}
      </View>
    </TouchableOpacity>
  );
});

const styles = StyleSheet.create({
  card: {
    ...lift,
    height: HEIGHT,
    marginBottom: GAP,
    paddingHorizontal: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderRadius: radius.card,
    backgroundColor: color.white,
  },
  tinted: { backgroundColor: '#EEF6F8' },
  dates: { width: 56, alignItems: 'center' },
  icon: { width: 33, height: 33, marginBottom: 2 },
  year: { ...text.small, color: color.inkMuted },
  date: { fontSize: 15, lineHeight: 20, fontWeight: 'bold', color: color.ink, fontVariant: ['tabular-nums'] },
  texts: { flex: 1 },
  name: { ...text.title, color: color.ink },
  line: { ...text.sub, color: color.inkSoft },
});

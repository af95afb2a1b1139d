import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, radius, text } from '../../../components/theme';
import { TAB_ROLE } from '../../../components/touch/tabRole';
import { CELL_WIDTH } from './ItemGrid';
import { SeverityBar } from './SeverityBar';

interface Props {
  source?: ImageSourcePropType;
  /** The name of the item. */
  content: string;
  /** How often it was recorded. */
  num?: number;
  /** How severe a symptom was. */
  severity?: number;
}

const Content = ({ source, content, num, severity, lines }: Props & { lines: number }) => (
  <>
    <Image source={source} style={styles.icon} />
    {num !== undefined && <Text style={styles.count}>{num}</Text>}
    <Text numberOfLines={lines} style={styles.name}>
      {content}
    </Text>
    {severity !== undefined && (
      <View style={styles.severity}>
        <SeverityBar severity={severity} />
      </View>
    )}
  </>
);

/** An item to look at. */
export const ImageBadge = (props: Props) => (
  <View style={styles.cell}>
    <Content {...props} lines={2} />
  </View>
);

interface FrameProps extends Props {
  isFocus: boolean;
  onPress: () => void;
}

/** An item on a card that can be chosen among others. */
export const ImageBadgeFrame = ({ isFocus, onPress, ...item }: FrameProps) => (
  <TouchableOpacity
    accessibilityRole={TAB_ROLE}
    aria-selected={isFocus}
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.card, isFocus && styles.chosen]}
  >
    <Content {...item} lines={1} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  cell: { width: CELL_WIDTH, alignItems: 'center' },
  icon: { width: 44, height: 44, marginBottom: 4 },
  count: { ...text.title, color: color.ink },
  name: { ...text.caption, color: color.inkSoft, textAlign: 'center' },
  severity: { marginTop: 6 },
  card: {
    width: 76,
    height: 104,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: hairline,
    borderColor: color.line,
    borderRadius: radius.card,
    backgroundColor: color.white,
  },
  // The ring is drawn inwards, so that nothing moves.
  chosen: { borderWidth: 2, borderColor: color.primary, backgroundColor: color.tint },
});

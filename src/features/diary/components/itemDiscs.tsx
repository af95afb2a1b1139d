import type { ReactNode } from 'react';
import {
  Image,
  type ImageSourcePropType,
  StyleSheet,
  TouchableOpacity,
  type TouchableOpacityProps,
  View,
} from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { images } from '../../../images/images';
import { CELL_WIDTH } from './ItemGrid';
import { SeverityBar, severityName } from './SeverityBar';

interface ItemProps {
  source?: ImageSourcePropType;
  /** The name of the item. */
  content: string;
  onPress: () => void;
}

interface DiscProps extends ItemProps, Omit<TouchableOpacityProps, keyof ItemProps> {
  isFocus: boolean;
  /** Lies on the disc. */
  sign?: ReactNode;
}

/** An item to press. Chosen, it has a blue ring. */
const Disc = ({ source, content, isFocus, sign, children, ...touchable }: DiscProps) => (
  <TouchableOpacity activeOpacity={0.6} {...touchable} style={styles.cell}>
    <View style={[styles.disc, isFocus && styles.chosen]}>
      <Image source={source} style={styles.icon} />
      {sign}
    </View>
    <Text numberOfLines={2} style={[styles.name, isFocus && styles.chosenName]}>
      {content}
    </Text>
    {children}
  </TouchableOpacity>
);

interface CircleProps extends ItemProps {
  isFocus: boolean;
  /** Only one of its neighbours can be chosen. */
  isSingle?: boolean;
}

/** An item that is chosen or not. */
export const ImageCircle = ({ isFocus, isSingle = false, ...item }: CircleProps) => (
  <Disc
    {...item}
    accessibilityRole={isSingle ? 'radio' : 'checkbox'}
    aria-checked={isFocus}
    isFocus={isFocus}
    sign={
      isFocus && (
        <View style={styles.tick}>
          <Image source={images.ic_check_blue} tintColor={color.white} style={styles.tickIcon} />
        </View>
      )
    }
  />
);

interface TimesProps extends ItemProps {
  /** The severity from 1 to 3, or 0 without the symptom. */
  times: number;
}

/** A symptom, more severe with each press. */
export const ImageTimesBar = ({ times, ...item }: TimesProps) => (
  <Disc
    {...item}
    accessibilityRole="button"
    accessibilityLabel={[item.content, severityName(times)].filter(Boolean).join(' ')}
    isFocus={times > 0}
  >
    <SeverityBar severity={times} />
  </Disc>
);

const styles = StyleSheet.create({
  // The ring of the keyboard's focus lies along the inner edge: it gets room without moving anything.
  cell: { width: CELL_WIDTH, alignItems: 'center', gap: 6, paddingVertical: 4, marginVertical: -4 },
  disc: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: hairline,
    borderColor: color.line,
    borderRadius: 28,
    backgroundColor: color.white,
  },
  chosen: { borderWidth: 2, borderColor: color.primary, backgroundColor: color.tint },
  icon: { width: 38, height: 38 },
  name: { ...text.caption, color: color.inkSoft, textAlign: 'center' },
  chosenName: { color: color.ink },
  tick: {
    position: 'absolute',
    top: -6,
    right: -6,
    width: 20,
    height: 20,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2,
    borderColor: color.white,
    borderRadius: 10,
    backgroundColor: color.primary,
  },
  tickIcon: { width: 14, height: 14 },
});

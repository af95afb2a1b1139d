import { Image, StyleSheet, View } from 'react-native';
import { images } from '../../images/images';
import { Text } from '../text/Text';
import { color, hairline, text } from '../theme';
import { TolvyTouchableOpacity } from './TolvyTouchableOpacity';

interface Props {
  name: string;
  /** First and last row of a group, which have whole lines around them. */
  isTop?: boolean;
  isBottom?: boolean;
  isShowRightArrow?: boolean;
  onPress: () => void;
}

/** A row of a menu. */
export const CellButton = ({ name, isTop = false, isBottom = false, isShowRightArrow = true, onPress }: Props) => (
  <TolvyTouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.row, isTop && styles.top, isBottom && styles.bottom]}
  >
    <View style={[styles.inner, !isBottom && styles.separator]}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
      {isShowRightArrow && <Image source={images.kb_arrow_next} style={styles.arrow} />}
    </View>
  </TolvyTouchableOpacity>
);

const styles = StyleSheet.create({
  row: { minHeight: 44, maxHeight: 88, paddingLeft: 16, backgroundColor: color.white, borderColor: color.line },
  top: { borderTopWidth: hairline },
  bottom: { borderBottomWidth: hairline },
  inner: { flex: 1, minHeight: 44, paddingRight: 16, flexDirection: 'row', alignItems: 'center' },
  separator: { borderBottomWidth: hairline, borderBottomColor: color.line },
  name: { ...text.body, flex: 1, color: color.ink },
  arrow: { width: 8, height: 13 },
});

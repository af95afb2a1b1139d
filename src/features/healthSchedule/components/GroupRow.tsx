import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvySwitch } from '../../../components/touch/TolvySwitch';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { images } from '../../../images/images';
import { isAnyShown, type KindItem } from '../calendarKinds';

interface Props {
  title: string;
  items: readonly KindItem[];
  /** Switches the whole group. */
  onSwitch: (isOn: boolean) => void;
  onOpen: () => void;
}

/** Names the kinds that are on, unless all or none of them are. */
function setSubItems(items: readonly KindItem[]) {
  const chosen = items.filter(({ show }) => show);
  return chosen.length < items.length ? chosen.map(({ title }) => title).join('＋') : '';
}

/** One group of the filter: its switch, and the way to its kinds. */
export function GroupRow({ title, items, onSwitch, onOpen }: Props) {
  const chosen = setSubItems(items);
  return (
    <View style={styles.row}>
      <View style={styles.rim}>
        <TolvySwitch name={title} value={isAnyShown(items)} onValueChange={onSwitch} />
      </View>
      <TolvyTouchableOpacity accessibilityRole="button" activeOpacity={0.6} onPress={onOpen} style={styles.group}>
        <View style={styles.texts}>
          <Text style={styles.title}>{title}</Text>
          {chosen !== '' && <Text style={styles.chosen}>{chosen}</Text>}
        </View>
        <Image source={images.ic_tablecell_arrow_right} tintColor={color.white} style={styles.arrow} />
      </TolvyTouchableOpacity>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    minHeight: 72,
    flexDirection: 'row',
    paddingLeft: 16,
    borderBottomWidth: hairline,
    borderBottomColor: 'rgba(255,255,255,0.24)',
  },
  rim: { alignSelf: 'center', borderWidth: 1.5, borderColor: 'rgba(255,255,255,0.7)', borderRadius: 17 },
  group: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 16, paddingVertical: 8, paddingHorizontal: 16 },
  texts: { flex: 1 },
  title: { ...text.body, color: color.white },
  chosen: { ...text.sub, color: color.white },
  arrow: { width: 8, height: 13 },
});

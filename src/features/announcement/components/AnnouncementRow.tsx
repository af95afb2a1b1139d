import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { RowLine } from '../../../components/page/RowLine';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { spoken } from '../../../i18n/spokenNames';
import { images } from '../../../images/images';

type Id = string | number;

interface Props {
  id: Id;
  title: string;
  /** What stands before the title: a dot, or whether it was read. */
  sign?: 'dot' | 'read' | 'unread';
  isNew?: boolean;
  date?: string;
  /** On the gradient of a search. */
  isWhite?: boolean;
  /** No line below it, since what follows has its own, or nothing does. */
  isLast?: boolean;
  onOpen: (id: Id) => void;
}

/** An announcement in any list. */
export const AnnouncementRow = memo(({ id, title, sign, isNew, date, isWhite, isLast, onOpen }: Props) => (
  <TolvyTouchableOpacity
    accessibilityRole="link"
    accessibilityLabel={[sign === 'unread' && spoken('notRead'), title, isNew && 'NEW', date].filter(Boolean).join(' ')}
    activeOpacity={0.6}
    onPress={() => onOpen(id)}
    style={[styles.row, isWhite && styles.onColour]}
  >
    {sign === 'dot' && <View style={styles.dot} />}
    {(sign === 'read' || sign === 'unread') && (
      <View style={[styles.mark, { backgroundColor: sign === 'unread' ? color.accent : color.off }]} />
    )}
    <View style={styles.words}>
      <Text numberOfLines={1} style={[styles.title, sign === 'unread' && styles.unread, isWhite && styles.white]}>
        {title}
      </Text>
      {isNew && <Image source={images.ic_tablecell_new} resizeMode="contain" style={styles.new} />}
    </View>
    {date !== undefined && <Text style={styles.date}>{date}</Text>}
    {!isLast && <RowLine isWhite={isWhite} />}
  </TolvyTouchableOpacity>
));

const styles = StyleSheet.create({
  row: { height: 48, paddingHorizontal: 16, flexDirection: 'row', alignItems: 'center', backgroundColor: color.white },
  onColour: { backgroundColor: 'transparent' },
  dot: { width: 6, height: 6, marginRight: 10, borderRadius: 3, backgroundColor: color.accent },
  mark: { width: 3, height: 24, marginRight: 12, borderRadius: 1.5 },
  words: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { ...text.body, flexShrink: 1, color: color.ink },
  unread: { fontWeight: 'bold' },
  white: { color: color.white },
  new: { width: 30, height: 15 },
  date: { ...text.caption, marginLeft: 12, fontVariant: ['tabular-nums'], color: color.inkMuted },
});

import { memo } from 'react';
import { Image, StyleSheet, TouchableHighlight, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { images } from '../../../images/images';
import { passbookDetailStyles as shared } from './passbookDetailStyles';
import type { RecordRow } from './recordRows';

interface Props {
  row: RecordRow;
  /** Some rows of the table lead to a drug, so all of them keep room for its arrow. */
  hasArrows: boolean;
  onOpen?: (orderCode: string) => void;
}

const looks = {
  title: { line: sharedStyles.th3, text: sharedStyles.thTxt3 },
  narrowTitle: { line: sharedStyles.th3, text: sharedStyles.thTxt },
  group: { line: sharedStyles.th, text: sharedStyles.thTxt },
  row: { line: shared.row_container, text: shared.row_list_value_txt },
  narrowRow: { line: shared.row_container, text: shared.small_value_txt },
};

/** One line below the card of a record: a title, the title of a group, or values. */
export const RecordLine = memo(function RecordLine({ row, hasArrows, onOpen }: Props) {
  const { look, cells, isGreen, orderCode } = row;
  const { line, text } = looks[look];
  const isNarrow = look === 'narrowTitle' || look === 'narrowRow';
  const isLink = orderCode !== undefined && onOpen !== undefined;
  const content = (
    <View
      accessible={look === 'group'}
      accessibilityRole={look === 'group' ? 'header' : undefined}
      style={[line, styles.line, isNarrow && styles.narrow, isLink && styles.link]}
    >
      {cells.map((cell, index) => (
        <View key={index} style={{ flex: cell.weight }}>
          <Text
            style={[
              text,
              styles.text,
              { textAlign: cell.align },
              cell.note ? styles.aboveNote : null,
              look === 'narrowTitle' && cell.weight === 1 && styles.narrowest,
              isGreen && shared.medicine,
            ]}
          >
            {cell.text}
          </Text>
          {cell.note ? <Text style={[shared.row_list_value_txt3, styles.note]}>{cell.note}</Text> : null}
        </View>
      ))}
      {hasArrows && <Image source={images.kb_arrow_next} style={[styles.arrow, !orderCode && styles.hidden]} />}
    </View>
  );
  if (!isLink) return content;
  return (
    <TouchableHighlight
      accessibilityRole="link"
      activeOpacity={1}
      underlayColor={color.pressedRow}
      onPress={() => onOpen(orderCode)}
      style={styles.linkGround}
    >
      {content}
    </TouchableHighlight>
  );
});

const styles = StyleSheet.create({
  // Every line ends with one hairline, so none doubles where bands meet.
  line: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 16, borderTopWidth: 0 },
  // Five columns side by side; the title of a narrow one may reach into the gaps.
  narrow: { gap: 4, paddingHorizontal: 12 },
  narrowest: { marginHorizontal: -5 },
  text: { marginHorizontal: 0 },
  aboveNote: { marginTop: 9, marginBottom: 0 },
  note: { marginBottom: 9 },
  link: { backgroundColor: 'transparent' },
  linkGround: { backgroundColor: color.white },
  arrow: { width: 8, height: 13, marginLeft: 3 },
  hidden: { opacity: 0 },
});

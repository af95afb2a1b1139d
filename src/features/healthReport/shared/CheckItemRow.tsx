import { memo } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { showAlert } from '../../../components/dialogs/showAlert';
import { CutText } from '../../../components/text/CutText';
import { isTooWide } from '../../../components/text/countChar';
import { SAID_BESIDE } from '../../../components/text/saidBeside';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { Opener } from '../../../components/touch/Opener';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ReportItem } from '../healthReportService';
import { hasChart } from './valueChart';

export interface RowLooks {
  /** The most lines of an item's name and of its reference value. */
  nameLines?: number;
  standardLines?: number;
  /** Draws a line under the last row of a group, too. */
  hasEveryLine?: boolean;
}

interface Props extends RowLooks {
  item: ReportItem;
  isLast: boolean;
  onOpenChart: (itemId: string) => void;
}

/** One result with its reference value. What is abnormal stands out and may bring advice. */
export const CheckItemRow = memo(function CheckItemRow({
  item,
  isLast,
  onOpenChart,
  nameLines = 8,
  standardLines = 5,
  hasEveryLine = false,
}: Props) {
  const { itemName, unit, std_value_desc: standard, outlier_id: isOutlier, sug_desc: advice } = item;
  const value = item.item_value_txt || item.item_value_err;
  const isWord = item.item_type !== 'NUMBER';
  const isCut = isTooWide(value);
  const isOpening = hasChart(item);
  return (
    <View style={styles.ground}>
      <View style={styles.row}>
        {isOpening && (
          <TolvyTouchableOpacity
            accessibilityRole="button"
            accessibilityLabel={itemName}
            activeOpacity={0.6}
            onPress={() => onOpenChart(item.checkItemId)}
            style={StyleSheet.absoluteFill}
          />
        )}
        <View {...(isOpening && SAID_BESIDE)} style={[styles.name, styles.untouched]}>
          <Text numberOfLines={nameLines} style={styles.nameText}>
            {itemName}
          </Text>
        </View>
        <View style={[styles.value, !isCut && styles.untouched]}>
          <CutText
            value={value}
            unit={unit}
            title={I18n.t('healthReport.examineValue')}
            isAbnormal={isOutlier}
            style={[styles.figure, isOutlier && styles.outlier, isOutlier && !isWord && styles.bold]}
            unitStyle={styles.unit}
          />
          {standard !== '' && (
            <Text numberOfLines={standardLines} style={styles.standard}>
              {unit ? `${standard} ${unit}` : standard}
            </Text>
          )}
        </View>
        {/* Figures keep the places of bulb and arrow free, so that they stand below each other. */}
        {isOutlier && advice !== '' ? (
          <Opener
            accessibilityRole="button"
            accessibilityLabel={`${I18n.t('healthReport.suggest')} ${itemName}`}
            onPress={() => showAlert({ title: I18n.t('healthReport.suggest'), content: advice })}
            style={styles.bulb}
          >
            <Image source={images.btn_suggest} style={styles.bulbIcon} />
          </Opener>
        ) : (
          !isWord && <View style={styles.noBulb} />
        )}
        {!isWord && (
          <View style={[styles.arrow, styles.untouched]}>
            {isOpening && <Image source={images.ic_tablecell_arrow_right} style={styles.arrowIcon} />}
          </View>
        )}
      </View>
      {(!isLast || hasEveryLine) && <View style={styles.line} />}
    </View>
  );
});

const styles = StyleSheet.create({
  ground: { backgroundColor: color.white },
  row: {
    minHeight: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingVertical: 8,
    paddingHorizontal: 16,
  },
  line: { marginLeft: 16, borderBottomWidth: hairline, borderBottomColor: color.line },
  // The touches belong to what lies below.
  untouched: { pointerEvents: 'none' },
  name: { width: '40%' },
  nameText: { ...text.body, color: color.ink },
  value: { flex: 1, marginLeft: 8 },
  figure: { ...text.body, color: color.ink, textAlign: 'right', fontVariant: ['tabular-nums'] },
  outlier: { color: color.redText },
  bold: { fontWeight: 'bold' },
  unit: { fontSize: 13, fontWeight: 'normal', color: color.inkMuted },
  standard: { ...text.caption, color: color.inkMuted, textAlign: 'right' },
  // As large as a finger needs; the picture alone takes room.
  bulb: { width: 44, height: 44, marginLeft: -4, marginRight: -12, alignItems: 'center', justifyContent: 'center' },
  bulbIcon: { width: 20, height: 20 },
  noBulb: { width: 28 },
  arrow: { width: 8, marginLeft: 10 },
  arrowIcon: { width: 8, height: 13 },
});

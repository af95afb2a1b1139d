import { useCallback, useMemo, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { tellFailure } from '../../../components/dialogs/showAlert';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline } from '../../../components/theme';
import { isFailure } from '../../../core/store/Action';
import { useQuestion } from '../../../core/store/useRequest';
import { I18n } from '../../../i18n/I18n';
import { getItemValues } from '../healthReportActions';
import type { getItemValueListEpic } from '../healthReportEpics';
import type { ReportItem } from '../healthReportService';
import { CheckItemRow, type RowLooks } from './CheckItemRow';
import { LineChartModal } from './LineChartModal';
import { chartOf, type ValueChart } from './valueChart';

interface Props extends RowLooks {
  items: readonly ReportItem[];
  /** Of the report, as its values give it. */
  checkDate: string;
  /** The chart takes its title from the first value. */
  isNamedByValue?: boolean;
}

interface Row {
  item: ReportItem;
  /** Opens a new group, whose name stands over it. */
  isFirst: boolean;
  isLast: boolean;
}

const rowsOf = (items: readonly ReportItem[]) =>
  items.map((item, index): Row => {
    const { groupCode } = item;
    return {
      item,
      isFirst: groupCode !== (items[index - 1]?.groupCode ?? ''),
      isLast: groupCode !== items[index + 1]?.groupCode,
    };
  });

/** The results of a checkup in their groups, with what is advised and how the values have changed over the years. */
export function CheckItemList({ items, checkDate, isNamedByValue, ...looks }: Props) {
  const rows = useMemo(() => rowsOf(items), [items]);
  const [chart, setChart] = useState<ValueChart | null>(null);
  const request = useQuestion<typeof getItemValueListEpic>((answer) => {
    if (!isFailure(answer)) setChart((shown) => chartOf(answer.payload, { items, checkDate, isNamedByValue }) ?? shown);
    else tellFailure(answer);
  });
  const open = useCallback((itemId: string) => request(getItemValues(itemId)), [request]);
  const close = () => {
    // Values that come later don't open it again.
    request(null);
    setChart(null);
  };

  return (
    <View style={styles.content}>
      <View style={[sharedStyles.th3, styles.titles]}>
        <Text style={sharedStyles.thTxt3}>{I18n.t('healthReport.examineProject')}</Text>
        <Text style={[sharedStyles.thTxt3, styles.valueTitle]}>{I18n.t('healthReport.examineValueAndStandard')}</Text>
      </View>
      <FlatList
        data={rows}
        keyExtractor={(_row, index) => String(index)}
        initialNumToRender={12}
        maxToRenderPerBatch={8}
        windowSize={9}
        renderItem={({ item: row }) => (
          <>
            {row.isFirst && (
              <View style={sharedStyles.th}>
                <Text accessibilityRole="header" numberOfLines={1} style={sharedStyles.thTxt}>
                  {row.item.groupName}
                </Text>
              </View>
            )}
            <CheckItemRow {...looks} item={row.item} isLast={row.isLast} onOpenChart={open} />
          </>
        )}
        ListFooterComponent={<View style={styles.end} />}
      />
      {chart && <LineChartModal isVisible {...chart} callBack={open} onClose={close} />}
    </View>
  );
}

const styles = StyleSheet.create({
  content: { flex: 1 },
  titles: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    // The band of the first group brings the line.
    borderBottomWidth: 0,
    backgroundColor: color.ground,
  },
  // Ends where the figures do.
  valueTitle: { flexShrink: 1, marginRight: 62, textAlign: 'right' },
  end: { marginBottom: 32, borderBottomWidth: hairline, borderBottomColor: color.line },
});

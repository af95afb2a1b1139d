import { StyleSheet, View } from 'react-native';
import { CutText } from '../../../components/text/CutText';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import type { CheckValue } from '../keyReportRecords';
import { standardOf } from '../reportRules';

interface Props {
  value: CheckValue;
  isLoose: boolean;
}

/** A value of a checkup with its range. */
export function CheckValueRow({ value, isLoose }: Props) {
  const standard = standardOf(value);
  const isOutlier = value.outlierId;
  return (
    <View style={styles.row}>
      <Text style={styles.name}>{value.itemName}</Text>
      <View style={styles.right}>
        <CutText
          value={value.itemValueText}
          title={I18n.t('healthReport.examineValue')}
          isAbnormal={isOutlier}
          style={[styles.value, isOutlier && styles.outlier]}
        />
        {standard !== '' && (
          <Text numberOfLines={isLoose ? undefined : 2} style={styles.standard}>
            {standard}
          </Text>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    paddingVertical: 10,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
    backgroundColor: color.white,
  },
  name: { ...text.body, flex: 1, color: color.ink },
  right: { maxWidth: '60%', alignItems: 'flex-end' },
  value: { ...text.body, color: color.ink, textAlign: 'right' },
  outlier: { color: color.alert, fontWeight: 'bold' },
  standard: { ...text.caption, color: color.inkMuted, textAlign: 'right' },
});

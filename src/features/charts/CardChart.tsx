import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spinner } from '../../components/dialogs/Spinner';
import { Text } from '../../components/text/Text';
import { color, text } from '../../components/theme';
import { useAppContext, useMissingText } from '../../core/AppContext';
import { ChartH, ChartW } from '../../core/appConstants';
import { useIsSlow } from '../../core/useIsSlow';
import { SignChart } from './viewer/SignChart';
import { useReadings } from './viewer/useReadings';
import type { CardChartProps } from './viewerProps';

/** A small picture of the newest data of a vital sign. It reads once, and leaves touches to the card around it. */
export function CardChart({ typeIndex, onChangeRange }: CardChartProps) {
  const { readings, known, loading, open } = useReadings(typeIndex, null, onChangeRange);
  useEffect(() => void open(typeIndex), [open, typeIndex]);
  const reading = readings[typeIndex];
  const isSlow = useIsSlow(loading[typeIndex] ?? false);
  const hasNone = loading[typeIndex] === false && !known[typeIndex];
  const isComing = useAppContext().getSyncStatus() && hasNone;
  const missing = useMissingText('healthRecord.noData');
  return (
    <View pointerEvents="none" style={styles.card}>
      {reading && known[typeIndex] && <SignChart reading={reading} isSmall />}
      {!reading && (isSlow || isComing) && <Spinner color={color.white} />}
      {hasNone && <Text style={styles.noData}>{missing}</Text>}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { width: ChartW, height: ChartH, gap: 12, alignItems: 'center', justifyContent: 'center' },
  noData: { ...text.body, color: color.white },
});

import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, hairline } from '../../../components/theme';
import { Gap } from '../../charts/kit/Gap';

interface Props {
  lineColor: string;
  children: ReactNode;
}

/** Charts below each other, with gaps between them. They take no touches. */
export const ChartGroup = ({ lineColor, children }: Props) => (
  <View style={[styles.group, { borderColor: lineColor }]}>
    {Children.toArray(children).map((chart, index) => (
      <View key={isValidElement(chart) ? chart.key : index}>
        {index > 0 && <Gap lineColor={lineColor} />}
        <View style={styles.chart}>{chart}</View>
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { pointerEvents: 'none', borderTopWidth: hairline, borderBottomWidth: hairline },
  // The middle of a title stands 29 below the line above it.
  chart: { paddingTop: 8, backgroundColor: color.white },
});

import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, hairline } from '../../../components/theme';

/** Charts below each other, with bands between them. They take no touches. */
export const ChartGroup = ({ children }: { children: ReactNode }) => (
  <View style={styles.group}>
    {Children.toArray(children).map((chart, index) => (
      <View key={isValidElement(chart) ? chart.key : index} style={index > 0 && styles.next}>
        {chart}
      </View>
    ))}
  </View>
);

const styles = StyleSheet.create({
  group: { pointerEvents: 'none', borderTopWidth: hairline, borderBottomWidth: hairline, borderColor: color.bandLine },
  next: { borderTopWidth: 35.5, borderTopColor: color.ground },
});

import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { color, lift, radius } from '../../../components/theme';
import { ChartViewer } from '../../charts/ChartViewer';

interface Props extends Omit<ComponentProps<typeof ChartViewer>, 'containerStyle'> {
  /** Of the chart with the room for its card. */
  height: number;
  cardTop: number;
  cardHeight: number;
  /** What stands on the card. */
  children: ReactNode;
}

/** The chart of a vital sign, and over its lower edge a card with the figures. */
export const ChartWithCard = ({ height, cardTop, cardHeight, children, ...viewer }: Props) => (
  <View>
    <ChartViewer {...viewer} containerStyle={{ height }} />
    <View style={[styles.card, { top: cardTop, height: cardHeight }]}>{children}</View>
  </View>
);

const styles = StyleSheet.create({
  card: {
    ...lift,
    position: 'absolute',
    left: 16,
    right: 16,
    borderRadius: radius.card,
    backgroundColor: color.white,
  },
});

import type { ComponentProps, ReactNode } from 'react';
import { ScrollView } from 'react-native';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { ChartWithCard } from './ChartWithCard';

interface Props extends Omit<ComponentProps<typeof ChartWithCard>, 'height' | 'cardTop' | 'cardHeight' | 'children'> {
  /** What stands on the card. */
  figures: ReactNode;
  /** Room for a larger card than that with a row of figures. */
  height?: number;
  cardTop?: number;
  cardHeight?: number;
  /** What follows below. */
  children: ReactNode;
}

/** A vital sign: its chart, a card with the figures, and what follows. */
export const DetailPage = ({ figures, height = 550, cardTop = 416, cardHeight = 102, children, ...viewer }: Props) => (
  <ScreenPage>
    <ScrollView>
      <ChartWithCard {...viewer} height={height} cardTop={cardTop} cardHeight={cardHeight}>
        {figures}
      </ChartWithCard>
      {children}
      <ListEnd />
    </ScrollView>
  </ScreenPage>
);

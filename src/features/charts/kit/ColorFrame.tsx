import type { ReactNode } from 'react';
import { Path } from 'react-native-svg';
import { Drawing } from './Drawing';
import { type Tick, XLabels, YLabels } from './Labels';
import { gridPath } from './paths';
import { type Plot, sharp } from './plot';

/** Lines and labels on the colour of a vital sign. */
export const onColor = { label: '#FFFFFF', axis: 'rgba(255,255,255,0.7)', grid: 'rgba(255,255,255,0.3)' } as const;

interface Props {
  plot: Plot;
  ticksX: readonly Tick[];
  /** From the axis upwards. */
  ticksY: readonly Tick[];
  isSmall: boolean;
  /** Moves the labels below the chart to the right. */
  labelShift?: number;
  /** Marks between the axis and its labels. */
  tickLength?: number;
  children: ReactNode;
}

/** A chart on colour: the grid, its marks over it, then the axes and what stands beside them. */
export function ColorFrame({ plot, ticksX, ticksY, isSmall, labelShift, tickLength = 0, children }: Props) {
  const { left, right, bottom } = plot;
  // What begins left of a card's picture runs on to the edge of the card.
  const edge = isSmall ? Math.min(0, left) : 0;
  const places = ticksX.map(({ at }) => at);
  return (
    <Drawing
      width={plot.width - edge}
      height={plot.height}
      viewBox={`${edge} 0 ${plot.width - edge} ${plot.height}`}
      style={{ marginLeft: edge }}
    >
      <Path
        d={gridPath(
          plot,
          places,
          ticksY.slice(1).map(({ at }) => at),
        )}
        stroke={onColor.grid}
        strokeDasharray="3 3"
      />
      {children}
      <Path
        d={gridPath(plot, [right], [bottom]) + places.map((x) => `M${sharp(x)} ${bottom}v${tickLength}`).join('')}
        stroke={onColor.axis}
      />
      <XLabels plot={plot} ticks={ticksX} color={onColor.label} shift={labelShift} drop={tickLength} />
      <YLabels plot={plot} ticks={ticksY} color={onColor.label} />
    </Drawing>
  );
}

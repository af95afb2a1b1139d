import type { ReactNode } from 'react';
import { Path, Text } from 'react-native-svg';
import { color, hairline } from '../../../components/theme';
import { Drawing } from './Drawing';
import { chartFont, type Tick, XLabels, YLabels } from './Labels';
import { gridPath } from './paths';
import type { Plot } from './plot';

interface Axis {
  ticks: readonly Tick[];
  color?: string;
}

interface Props {
  plot: Plot;
  title: string;
  titleSize?: number;
  ticksX: readonly Tick[];
  labelShift?: number;
  left?: Axis;
  right: Axis;
  /** Lines of time; values always have whole ones. */
  isDashed?: boolean;
  children: ReactNode;
}

const TITLE = { x: 16, y: 28, size: 20 };

/** A chart on white: its title, a pale grid, its marks over it, and values on one side or both. */
export const WhiteFrame = ({
  plot,
  title,
  titleSize = TITLE.size,
  ticksX,
  labelShift,
  left,
  right,
  isDashed,
  children,
}: Props) => (
  <Drawing width={plot.width} height={plot.height}>
    <Text
      x={TITLE.x}
      y={TITLE.y}
      fill={color.ink}
      fontFamily={chartFont.fontFamily}
      fontSize={titleSize}
      fontWeight="bold"
    >
      {title}
    </Text>
    <Path
      d={gridPath(
        plot,
        ticksX.map(({ at }) => at),
        [],
        hairline,
      )}
      stroke={color.line}
      strokeWidth={hairline}
      strokeDasharray={isDashed ? '3 3' : undefined}
    />
    <Path
      d={gridPath(
        plot,
        [],
        right.ticks.map(({ at }) => at),
        hairline,
      )}
      stroke={color.line}
      strokeWidth={hairline}
    />
    {children}
    <XLabels plot={plot} ticks={ticksX} color={color.inkMuted} shift={labelShift} />
    {left && <YLabels isLeft plot={plot} ticks={left.ticks} color={left.color ?? color.inkMuted} />}
    <YLabels plot={plot} ticks={right.ticks} color={right.color ?? color.inkMuted} />
  </Drawing>
);

import { memo } from 'react';
import { Path, Rect, Svg } from 'react-native-svg';
import { XLabels, YLabels } from '../kit/Labels';
import { gridPath } from '../kit/paths';
import { sharp, within } from '../kit/plot';
import type { Bar, BarView } from './barDesign';
import { tickLabelX, ticksX } from './timeAxis';

/** Lines and labels on the colour of a vital sign. */
export const onColor = {
  label: '#FFFFFF',
  axis: 'rgba(255,255,255,0.7)',
  grid: 'rgba(255,255,255,0.3)',
} as const;

/** Only lines and bands run on beyond a card's picture. */
const withoutOutsiders = (view: BarView): BarView => ({
  ...view,
  series: view.series.map((points) => points.filter(({ x }) => view.plot.x(x) >= 0)),
});

/** The picture without what a finger adds. It is drawn once for each window. */
export const BarPlot = memo(({ view, selected }: { view: BarView; selected: Bar | null }) => {
  const { sign, design, isSmall, range, plot, top, bands, line } = view;
  const { left, right, bottom } = plot;
  const ticks = ticksX(design.rangeType, range, isSmall).map((date) => ({
    at: plot.x(date),
    label: (sign.tickLabelX ?? tickLabelX)(design.rangeType, date, isSmall),
  }));
  const values = sign.tickValuesY(top, design.rangeType).map((value) => ({
    at: plot.y(value),
    label: (sign.tickLabelY ?? String)(value),
  }));
  // What begins left of a card's picture runs on to the edge of the card.
  const edge = isSmall ? Math.min(0, left) : 0;

  return (
    <Svg
      width={plot.width - edge}
      height={plot.height}
      viewBox={`${edge} 0 ${plot.width - edge} ${plot.height}`}
      style={{ marginLeft: edge }}
    >
      {bands.map(({ low, high, fill }) => {
        const [from, to] = [within(plot, plot.y(high)), within(plot, plot.y(low))];
        return <Rect key={fill} x={left} y={from} width={right - left} height={to - from} fill={fill} />;
      })}
      <Path
        d={gridPath(
          plot,
          ticks.map(({ at }) => at),
          values.slice(1).map(({ at }) => at),
        )}
        stroke={onColor.grid}
        strokeDasharray="3 3"
      />
      {line !== undefined && line <= top && <Path d={gridPath(plot, [], [plot.y(line)])} stroke={onColor.axis} />}
      {sign.drawBars(isSmall ? withoutOutsiders(view) : view, selected)}
      <Path d={gridPath(plot, [right], [bottom])} stroke={onColor.axis} />
      {design.tickLength && (
        <Path
          d={ticks.map(({ at }) => `M${sharp(at)} ${bottom}v${design.tickLength}`).join('')}
          stroke={onColor.axis}
        />
      )}
      <XLabels plot={plot} ticks={ticks} color={onColor.label} shift={design.labelShift} drop={design.tickLength} />
      <YLabels plot={plot} ticks={values} color={onColor.label} />
    </Svg>
  );
});

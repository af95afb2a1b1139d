import { memo } from 'react';
import { Path } from 'react-native-svg';
import { Band } from '../kit/Band';
import { ColorFrame, onColor } from '../kit/ColorFrame';
import { gridPath } from '../kit/paths';
import type { Bar, BarView } from './barDesign';
import { tickLabelX, ticksX } from './timeAxis';

/** Only lines and bands run on beyond a card's picture. */
const withoutOutsiders = (view: BarView): BarView => ({
  ...view,
  series: view.series.map((points) => points.filter(({ x }) => view.plot.x(x) >= 0)),
});

/** The picture without what a finger adds. It is drawn once for each window. */
export const BarPlot = memo(({ view, selected }: { view: BarView; selected: Bar | null }) => {
  const { sign, design, isSmall, range, plot, top, bands, line } = view;
  const { rangeType } = design;
  return (
    <ColorFrame
      plot={plot}
      isSmall={isSmall}
      ticksX={ticksX(rangeType, range, isSmall).map((date) => ({
        at: plot.x(date),
        label: (sign.tickLabelX ?? tickLabelX)(rangeType, date, isSmall),
      }))}
      ticksY={sign.tickValuesY(top, rangeType).map((value) => ({
        at: plot.y(value),
        label: (sign.tickLabelY ?? String)(value),
      }))}
      labelShift={design.labelShift}
      tickLength={design.tickLength}
    >
      {bands.map((band) => (
        <Band key={band.fill} plot={plot} {...band} />
      ))}
      {line !== undefined && line <= top && <Path d={gridPath(plot, [], [plot.y(line)])} stroke={onColor.axis} />}
      {sign.drawBars(isSmall && plot.left < 0 ? withoutOutsiders(view) : view, selected)}
    </ColorFrame>
  );
});

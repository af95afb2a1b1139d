import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppGlobal } from '../../../core/AppGlobal';
import { ChartW } from '../../../core/appConstants';
import { DEVICE_W } from '../../../core/deviceConstants';
import { describeChart } from '../describeChart';
import type { PointSupplier, RangeChartProps } from '../chartTypes';
import { chartKeys } from '../kit/chartKeys';
import { plotOf } from '../kit/plot';
import { chartSize, sizeOf } from '../kit/size';
import { TouchLayer } from '../kit/TouchLayer';
import { useKept } from '../kit/useKept';
import type { Bar, BarDesign, BarView, Norm, SignDesign } from './barDesign';
import { BarPlot } from './BarPlot';
import { PopUp } from './PopUp';
import { getCurrentBar, isLongPress, movedWindow, neighbourOf } from './selection';
import { dateLines, shownRange } from './timeAxis';

interface Props extends Omit<RangeChartProps, 'getData'> {
  sign: SignDesign;
  design: BarDesign;
  suppliers: readonly PointSupplier[];
  isSmall?: boolean;
  bands?: readonly Norm[];
  /** A goal or a mean. */
  line?: number;
}

/** Bars over a day, week, month or year. A long press reads one off, and a drag leads on from bar to bar. */
export function BarRangeChart(props: Props) {
  const { sign, design, suppliers, currentDomain, entireDomainX, onChangeDomainX, isSmall = false } = props;
  const { bands = [], line } = props;
  const [moved, setMoved] = useState({ from: currentDomain, to: currentDomain });
  const window = moved.from === currentDomain ? moved.to : currentDomain;

  const view = useKept([window, isSmall, line, ...bands.flatMap(({ low, high }) => [low, high])], (): BarView => {
    const series = suppliers.map((getData) => getData(window.x));
    const top = sign.getDomain(series, design.rangeType);
    const margins = isSmall ? (design.cardMargins ?? design.margins) : design.margins;
    const plot = plotOf(sizeOf(isSmall, design.rangeType === 'day', margins), window.x, [0, top]);
    const range = shownRange(design.rangeType, window.x);
    const counted = series.map((points) => points.filter(({ x }) => range[0] <= x && x <= range[1]));
    const figures = counted.some(({ length }) => length) ? sign.describe(counted, design.rangeType) : [];
    const name = describeChart(sign.typeIndex, range, figures);
    return { sign, design, isSmall, name, window: window.x, range, plot, top, series, bands, line };
  });

  // A new view has no selection.
  const [selection, setSelection] = useState<{ view: BarView; bar: Bar } | null>(null);
  const selectData = selection?.view === view ? selection.bar : null;
  const changeSelectData = (bar: Bar | null) => {
    if (bar?.[0] !== selectData?.[0]) setSelection(bar && { view, bar });
  };

  const [left, right] = design.margins;
  const bars = {
    ...view,
    barSpace: Math.ceil(((isSmall ? ChartW : DEVICE_W) - left - right) / design.slots / 2),
    isLastPicked: sign.isLastPicked,
  };
  const touchStart = useRef<{ x: number; time: number; window: typeof window } | null>(null);

  const onStart = (x: number) => {
    touchStart.current = { x, time: Date.now(), window };
    if (getCurrentBar(bars, x)?.[0] !== selectData?.[0]) changeSelectData(null);
  };
  const onMove = (x: number) => {
    const start = touchStart.current;
    if (!start) return;
    if (selectData || isLongPress(start, x, Date.now(), design.barWidth))
      changeSelectData(getCurrentBar(bars, x) ?? selectData);
    else if (AppGlobal.isAllowMoveChart) {
      const [first, last] = start.window.x;
      const perUnit = (last.getTime() - first.getTime()) / (view.plot.right - view.plot.left);
      setMoved({ from: currentDomain, to: { x: movedWindow(start.window.x, entireDomainX, (start.x - x) * perUnit) } });
    }
  };
  const onEnd = () => {
    if (touchStart.current && touchStart.current.window !== window) onChangeDomainX?.(window);
    touchStart.current = null;
  };

  const picture = <BarPlot view={view} selected={design.isRecolored ? selectData : null} />;
  if (isSmall) {
    return (
      <View accessible accessibilityRole="image" aria-label={view.name} pointerEvents="none" style={styles.card}>
        {picture}
      </View>
    );
  }
  return (
    <View style={styles.chart}>
      <View
        accessible
        accessibilityRole="image"
        aria-label={view.name}
        {...chartKeys({
          onStep: (step) => changeSelectData(neighbourOf(selectData, step, bars)),
          onClose: () => changeSelectData(null),
        })}
      >
        {picture}
        <TouchLayer onStart={onStart} onMove={onMove} onEnd={onEnd} />
      </View>
      <View aria-live="polite" pointerEvents="none" style={StyleSheet.absoluteFill}>
        {selectData && (
          <PopUp
            left={view.plot.x(selectData[0].x)}
            width={design.popUp[0]}
            lineHeight={design.popUp[1]}
            dates={(sign.dateLines ?? dateLines)(design.rangeType, selectData[0].x)}
          >
            {sign.renderValues(selectData, design.rangeType)}
          </PopUp>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...chartSize.card, userSelect: 'none' },
  chart: { ...chartSize.full, userSelect: 'none' },
});

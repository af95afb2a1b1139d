/*
 * Compares the hourly steps of a day with those of the day before on one plot. A single query
 * brings both days in one list, which is cut apart by time; the earlier points are then moved
 * forward by a day. After that the gaps between hours are filled, and each day is drawn as a curve
 * with a shaded area, or as a dot. Both axes have the same top, so equal heights mean equal steps.
 */
import { range } from 'd3-array';
import dayjs from 'dayjs';
import { Path, Text } from 'react-native-svg';
import { DEVICE_W } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { ChartPoint, DateRange } from '../chartTypes';
import { ClipToPlot } from '../kit/ClipToPlot';
import { chartFont } from '../kit/Labels';
import { curvePaths, dotPath, marksOf } from '../kit/paths';
import type { Plot } from '../kit/plot';
import { stepTop } from '../kit/scales';
import { pointsIn, StepFrame, stepFigure } from './StepFrame';
import { queryActivityDataByRange } from './stepQueries';
import { type Request, useRangeData } from './useRangeData';
import type { StepChartProps } from './stepTypes';

const TODAY = '#0066FF';
const DAY_BEFORE = '#888888';
const LEGEND_Y = 52;
const HOUR = 3_600_000;

/**
 * Without hasDayBefore the list could not be relied on to hold the earlier day, which dayBefore
 * looks for in it.
 */
const read = (request: Request) => queryActivityDataByRange(request, { hasDayBefore: true });

/** Hours without steps have no row. Up to the last one that has, they lie on the axis. */
export function withRest(points: readonly ChartPoint[]) {
  const [first, last] = [points[0], points.at(-1)];
  // No points or just one go back as they are. A single one must stay single, because Day draws it
  // as a dot.
  if (!first || !last || first === last) return points;
  // Keyed by milliseconds, since two Date objects for the same moment are different keys to a Map.
  const steps = new Map(points.map(({ x, y }) => [x.getTime(), y]));
  // A first point at 07:00 gives 7, so the filled row begins at midnight. Counting back from that
  // point keeps the row in step with the data: points must lie whole hours apart, or their steps
  // are not found in the map and the hour becomes 0.
  const hoursBefore = Math.floor((first.x.getTime() - dayjs(first.x).startOf('day').valueOf()) / HOUR);
  // The extra millisecond keeps the last point, as range leaves out its end.
  const hours = range(first.x.getTime() - hoursBefore * HOUR, last.x.getTime() + 1, HOUR);
  return hours.map((time) => ({ x: new Date(time), y: steps.get(time) ?? 0 }));
}

/** The day before, and its points moved by a day to lie over those of the given one. */
function dayBefore([start, end]: DateRange, steps: readonly ChartPoint[] | undefined) {
  // Moves by a calendar day rather than 24 hours, so the clock time stays the same when the clocks
  // change.
  const before: DateRange = [dayjs(start).subtract(1, 'day').toDate(), dayjs(end).subtract(1, 'day').toDate()];
  // The points are chosen by their real times first and moved afterwards; the other way round they
  // would miss the earlier range.
  return pointsIn(before, steps).map(({ x, y }) => ({ x: dayjs(x).add(1, 'day').toDate(), y }));
}

interface DayProps {
  plot: Plot;
  points: readonly ChartPoint[];
  color: string;
}

function Day({ plot, points, color }: DayProps) {
  // A line through one point has no length, so a dot of radius 3 shows it.
  if (points.length === 1) return <Path d={dotPath(marksOf(plot, points), 3)} fill={color} />;
  const { line, area } = curvePaths(plot, points);
  return (
    <ClipToPlot plot={plot}>
      <Path d={area} fill={color} fillOpacity={0.3} />
      <Path d={line} fill="none" stroke={color} strokeWidth={2} strokeLinecap="round" />
    </ClipToPlot>
  );
}

/** The steps of a day by the hour, over those of the day before. */
export function DayCompareChart(props: StepChartProps) {
  const { range: day, data } = useRangeData(props, read);
  const [today, before] = [pointsIn(day, data?.steps), dayBefore(day, data?.steps)];
  // Taken over both days, so the higher one fits too. The 0 covers two days without points.
  const top = stepTop(Math.max(0, ...[...today, ...before].map(({ y }) => y)), true);
  const names = { before: I18n.t('healthRecord.activity.preDay'), today: I18n.t('healthRecord.activity.today') };
  return (
    <StepFrame
      title={I18n.t('healthRecord.activity.preDayCompare')}
      rangeType="day"
      range={day}
      window={day}
      top={70}
      left={{ top, color: DAY_BEFORE }}
      right={{ top, color: TODAY }}
      shifted="day"
      figures={[
        ...stepFigure('day', today).map((steps) => `${names.today} ${steps}`),
        ...stepFigure('day', before).map((steps) => `${names.before} ${steps}`),
      ]}
    >
      {(plot) => (
        <>
          <Text x={18} y={LEGEND_Y} fill={DAY_BEFORE} {...chartFont}>
            {names.before}
          </Text>
          <Text x={DEVICE_W - 40} y={LEGEND_Y} fill={TODAY} {...chartFont}>
            {names.today}
          </Text>
          {today.length > 0 && <Day plot={plot} points={withRest(today)} color={TODAY} />}
          {before.length > 0 && <Day plot={plot} points={withRest(before)} color={DAY_BEFORE} />}
        </>
      )}
    </StepFrame>
  );
}

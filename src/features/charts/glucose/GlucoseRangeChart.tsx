import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { G, Path } from 'react-native-svg';
import { weekdayText } from '../../../components/weekday';
import { GLUCOSE_COLORS, GLUCOSE_TYPES } from '../../../core/glucoseConstants';
import { I18n } from '../../../i18n/I18n';
import type { DateRange, GlucoseChartProps } from '../chartTypes';
import { describeChart } from '../describeChart';
import { Band } from '../kit/Band';
import { ColorFrame } from '../kit/ColorFrame';
import { dotPath, gridPath, linePath, marksOf } from '../kit/paths';
import { plotOf } from '../kit/plot';
import { topOf } from '../kit/scales';
import { chartSize, sizeOf } from '../kit/size';
import { DAY_LABEL_SHIFT, dayLabel, hourLabel, sundaysIn, timesIn } from '../range/timeAxis';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';

const HOUR = 3_600_000;
const AREA = 'rgba(255,255,255,0.15)';
const HIGH = '#E21B1B';
const LOW = '#569DFF';
/** Where the first midnight of several days stands. */
const FIRST_DAY = 24;
const RIGHT = 40;

/** The end of the scale, which the readings have to reach, and the high threshold if it is one. */
export const getCurrentDomain = (maxData: number, low: number, high: number) =>
  topOf(Math.max(maxData, high > low ? high : 0), 240, 40);

/** The days of a window, which begins an hour or a day before them. */
export function shownDays(days: number, [start, end]: DateRange): DateRange {
  const from =
    days === 0 ? new Date(start.getTime() + HOUR) : timesIn([new Date(start.getTime() + 1), end], 1, 'day')[0];
  return [from ?? start, new Date(end.getTime() - 1000)];
}

/** The times below the chart of a number of days, 0 for a single one. */
export function tickValuesX(days: number, range: DateRange, isSmall: boolean) {
  if (days === 0) return timesIn(range, isSmall ? 6 : 3, 'hour');
  if (days === 30) return sundaysIn(range);
  return timesIn(range, days === 14 ? 2 : 1, 'day');
}

const tickLabelX = (days: number, date: Date, isSmall: boolean) => {
  if (days === 0) return hourLabel(date, isSmall);
  return days < 14 ? weekdayText(date) : dayLabel(date);
};

/** The margins of several days: the window's first day stays outside, whatever its length. */
function marginsOf({ width }: { width: number }, [start, end]: DateRange, [first]: DateRange) {
  const perTime = (width - RIGHT - FIRST_DAY) / (end.getTime() - first.getTime());
  return [FIRST_DAY - (first.getTime() - start.getTime()) * perTime, RIGHT] as const;
}

interface Props extends GlucoseChartProps {
  days: 0 | 3 | 7 | 14 | 30;
}

/** Readings over a day or several days, a line for each type, between the two thresholds. */
export const GlucoseRangeChart = memo((props: Props) => {
  const { days, data, currentDomain, isSmall = false, maxData = 240 } = props;
  const { bloodGlucoseAreaLow: low = 0, bloodGlucoseAreaHigh: high = 0 } = props;
  const isDay = days === 0;
  const range = shownDays(days, currentDomain.x);
  const margins = isDay
    ? ([isSmall ? 10 : 5, isSmall ? 35 : RIGHT] as const)
    : marginsOf(isSmall ? chartSize.card : chartSize.full, currentDomain.x, range);
  const top = getCurrentDomain(maxData, low, high);
  const plot = plotOf(sizeOf(isSmall, isDay, margins), currentDomain.x, [0, top]);
  const steps = isSmall ? 4 : 8;

  const values = GLUCOSE_TYPES.flatMap((type) => data[type]?.map(({ y }) => y) ?? []);
  const figures = [
    `${I18n.t('healthRecord.bloodGlucose.high')} ${Math.max(...values)}`,
    `${I18n.t('healthRecord.bloodGlucose.low')} ${Math.min(...values)} ${I18n.t('healthRecord.bloodGlucose.unit')}`,
  ];
  return (
    <View
      accessible
      accessibilityRole="image"
      aria-label={describeChart(TYPE_INDEX.glucose, range, values.length ? figures : [])}
      pointerEvents="none"
      style={[styles.chart, isSmall ? chartSize.card : chartSize.full]}
    >
      <ColorFrame
        plot={plot}
        isSmall={isSmall}
        ticksX={tickValuesX(days, range, isSmall).map((date) => ({
          at: plot.x(date),
          label: tickLabelX(days, date, isSmall),
        }))}
        ticksY={Array.from({ length: steps + 1 }, (_, step) => (step * top) / steps).map((value) => ({
          at: plot.y(value),
          label: String(value),
        }))}
        labelShift={days < 14 ? 0 : DAY_LABEL_SHIFT}
      >
        <Band plot={plot} low={low} high={high} fill={AREA} />
        <Path d={gridPath(plot, [], [plot.y(high)])} stroke={HIGH} strokeWidth={1.5} />
        <Path d={gridPath(plot, [], [plot.y(low)])} stroke={LOW} strokeWidth={1.5} />
        {GLUCOSE_TYPES.map((type, index) => {
          const marks = marksOf(plot, data[type] ?? []);
          const color = GLUCOSE_COLORS[index];
          return (
            marks.length > 0 && (
              <G key={type}>
                {marks.length > 1 && <Path d={linePath(marks)} fill="none" stroke={color} strokeWidth={2} />}
                <Path d={dotPath(marks, isDay ? 4 : 3)} fill={color} stroke="#FFFFFF" strokeWidth={1.5} />
              </G>
            )
          );
        })}
      </ColorFrame>
    </View>
  );
});

export const BloodGlucoseDayChart = (props: GlucoseChartProps) => <GlucoseRangeChart {...props} days={0} />;

export const BloodGlucoseWeekChart = ({
  sevenFormatChart = true,
  ...props
}: GlucoseChartProps & { sevenFormatChart?: boolean }) => (
  <GlucoseRangeChart {...props} days={sevenFormatChart ? 7 : 3} />
);

export const BloodGlucoseMonthChart = ({
  thirtyFormatChart = true,
  ...props
}: GlucoseChartProps & { thirtyFormatChart?: boolean }) => (
  <GlucoseRangeChart {...props} days={thirtyFormatChart ? 30 : 14} />
);

const styles = StyleSheet.create({
  chart: { userSelect: 'none', backgroundColor: BACKGROUND_COLOR[TYPE_INDEX.glucose] },
});

/*
 * Draws the quality of sleep, in percent, as bars over a week, a month or a year. A single sign
 * design holds scale, labels, bars, pop-up value and spoken summary, and a factory joins it to the
 * slots and measures of a range to make a component. The week and the year draw white bars; the
 * month first finds which month its window is about and then sorts the nights by colour.
 */
import { Path } from 'react-native-svg';
import { weekdayText } from '../../../components/weekday';
import { I18n } from '../../../i18n/I18n';
import type { ChartPoint, DateRange, SleepChartProps } from '../chartTypes';
import { valueBars } from '../kit/paths';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import type { BarDesign, SignDesign } from './barDesign';
import { BarRangeChart } from './BarRangeChart';
import { PopUpValue } from './PopUp';
import { monthDate, tickLabelX } from './timeAxis';

const SAME_WEEKDAY = '#FF9500';
const PALE = 'rgba(255,255,255,0.3)';

/** The month that a window is about: the one it holds whole, else the one with more days in it. */
export function highlightMonth([start, end]: Readonly<DateRange>) {
  const [first, last] = [start.getMonth(), end.getMonth()];
  // The added 12 carries the difference over New Year: from 30 November to 10 January it is (0 -
  // 10 + 12) % 12 = 2, so the month held whole is 11, December.
  if ((last - first + 12) % 12 === 2) return (first + 1) % 12;
  // Counts a month as 30 days. From 20 May to 30 June, 10 is set against 29 and June wins; a tie
  // goes to the later month.
  return 30 - start.getDate() > end.getDate() - 1 ? first : last;
}

/** While a date is selected, all nights of its weekday stand out; else those of the month. */
export function getBarColor({ x }: ChartPoint, month: number, selectedDate?: Date) {
  if (selectedDate) return x.getDay() === selectedDate.getDay() ? SAME_WEEKDAY : '#FFFFFF';
  return x.getMonth() === month ? '#FFFFFF' : PALE;
}

const sleep: SignDesign = {
  typeIndex: TYPE_INDEX.sleep,
  getDomain: () => 100,
  tickValuesY: (_top, rangeType) => (rangeType === 'year' ? [0, 25, 50, 75, 100] : [0, 20, 40, 60, 80, 100]),
  tickLabelY: (value) => `${value}%`,
  tickLabelX: (rangeType, date) => {
    if (rangeType === 'year') return tickLabelX(rangeType, date);
    return rangeType === 'week' ? `${weekdayText(date)}\r\n\r\n${monthDate(date)}` : monthDate(date);
  },
  drawBars: ({ plot, design, window, series: [points = []] }, selected) => {
    const width = design.barWidth * 2;
    if (design.rangeType !== 'month') return <Path d={valueBars(plot, points, width)} fill="#FFFFFF" />;
    const month = highlightMonth(window);
    // One path for each colour, since a path has one fill. The three are exactly what getBarColor
    // can return, so no night is lost or drawn twice; a further colour there needs an entry here.
    return [PALE, '#FFFFFF', SAME_WEEKDAY].map((color) => {
      const nights = points.filter((point) => getBarColor(point, month, selected?.[0].x) === color);
      return nights.length > 0 && <Path key={color} d={valueBars(plot, nights, width)} fill={color} />;
    });
  },
  renderValues: ([{ y }]) => (
    <PopUpValue title={I18n.t('healthRecord.sleeping.averageQuality')} color={BACKGROUND_COLOR[TYPE_INDEX.sleep]}>
      {y} %
    </PopUpValue>
  ),
  describe: ([points = []]) => {
    const mean = points.reduce((sum, { y }) => sum + y, 0) / points.length;
    return [`${I18n.t('healthRecord.sleeping.averageQuality')} ${Math.round(mean)}%`];
  },
};

/**
 * Runs once per range as the module loads, so a component keeps its identity between renders and
 * is not mounted anew.
 */
const chart =
  (design: BarDesign) =>
  ({ getData, averageLineData = 0, ...props }: SleepChartProps) => (
    <BarRangeChart {...props} sign={sleep} design={design} suppliers={[getData]} line={averageLineData} />
  );

export const SleepWeekBarChart = chart({
  ...{ rangeType: 'week', slots: 7, barWidth: 5, popUp: [160, 200] },
  margins: [-20, 50],
});
/** Six weeks, of which one month stands out. */
export const SleepMonthBarChart = chart({
  ...{
    rangeType: 'month',
    slots: 42,
    barWidth: 2,
    popUp: [185, 200],
    labelShift: 10,
    tickLength: 10,
    isRecolored: true,
  },
  margins: [0, 50],
});
export const SleepYearBarChart = chart({
  ...{ rangeType: 'year', slots: 12, barWidth: 5, popUp: [150, 198] },
  margins: [-10, 50],
});

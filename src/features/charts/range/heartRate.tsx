import { ticks } from 'd3-array';
import { Path } from 'react-native-svg';
import { Text } from '../../../components/text/Text';
import { I18n } from '../../../i18n/I18n';
import type { HeartRateChartProps } from '../chartTypes';
import { rangeBars } from '../kit/paths';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import type { BarDesign, Series, SignDesign } from './barDesign';
import { BarRangeChart } from './BarRangeChart';
import { PopUpValue, popUpStyles } from './PopUp';
import { DAY_LABEL_SHIFT, dateLines } from './timeAxis';

const color = BACKGROUND_COLOR[TYPE_INDEX.heartRate];

/** The scale reaches 200, or leaves a third of room above the highest value. */
export function getDomain([points = []]: Series) {
  const top = Math.max(0, ...points.flatMap(({ y, y0 }) => [y, y0 ?? 0]));
  return top < 195 ? 200 : top + top / 3;
}

/** About five round values. */
export const tickValuesY = (top: number) => ticks(0, top, 5);

const heartRate: SignDesign = {
  typeIndex: TYPE_INDEX.heartRate,
  getDomain,
  tickValuesY,
  drawBars: ({ plot, design, series: [points = []] }) => (
    <Path d={rangeBars(plot, points, design.barWidth * 2)} fill="#FFFFFF" />
  ),
  dateLines: (rangeType, date) => {
    const [first, second] = dateLines(rangeType, date);
    return [first, rangeType === 'month' ? second + I18n.t('healthRecord.date.year') : second];
  },
  renderValues: ([{ y, y0 }]) => (
    <>
      <PopUpValue isCentred title={I18n.t('healthRecord.heartRhythm.higher')} color={color}>
        {y0}
      </PopUpValue>
      <PopUpValue isCentred title={I18n.t('healthRecord.heartRhythm.lower')} color={color}>
        {y}
      </PopUpValue>
      <Text style={popUpStyles.unit}>{I18n.t('healthRecord.heartRhythm.unit')}</Text>
    </>
  ),
  describe: ([points = []]) => [
    `${I18n.t('healthRecord.heartRhythm.higher')} ${Math.max(...points.map(({ y, y0 = y }) => y0))}`,
    `${I18n.t('healthRecord.heartRhythm.lower')} ${Math.min(...points.map(({ y }) => y))} ${I18n.t('healthRecord.heartRhythm.unit')}`,
  ],
};

const chart =
  (design: BarDesign) =>
  ({ getData, averageAreaLow: low = 0, averageAreaHigh: high = 0, ...props }: HeartRateChartProps) => (
    <BarRangeChart
      {...props}
      sign={heartRate}
      design={design}
      suppliers={[getData]}
      bands={[{ low, high, fill: 'rgba(255,255,255,0.15)' }]}
    />
  );

export const HeartRateDayBarChart = chart({
  ...{ rangeType: 'day', slots: 24, barWidth: 3, popUp: [235, 198] },
  ...{ margins: [5, 40], cardMargins: [10, 35] },
});
export const HeartRateWeekBarChart = chart({
  ...{ rangeType: 'week', slots: 7, barWidth: 3, popUp: [190, 198] },
  ...{ margins: [-15, 40], cardMargins: [-20, 35] },
});
export const HeartRateMonthBarChart = chart({
  ...{ rangeType: 'month', slots: 31, barWidth: 3, popUp: [215, 198], labelShift: DAY_LABEL_SHIFT },
  ...{ margins: [10, 40], cardMargins: [10, 35] },
});
export const HeartRateYearBarChart = chart({
  ...{ rangeType: 'year', slots: 12, barWidth: 3, popUp: [190, 200] },
  ...{ margins: [-10, 40], cardMargins: [-10, 35] },
});

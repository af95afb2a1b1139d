import { Text } from '../../../components/text/Text';
import { I18n } from '../../../i18n/I18n';
import type { BloodPressureChartProps, ChartPoint } from '../chartTypes';
import { spanText } from '../describeChart';
import type { Plot } from '../kit/plot';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { ArrowRangeBar } from './ArrowRangeBar';
import type { BarDesign, SignDesign } from './barDesign';
import { BarRangeChart } from './BarRangeChart';
import { getDomain, tickValuesY } from './heartRate';
import { PopUpValue, popUpStyles } from './PopUp';
import { DAY_LABEL_SHIFT } from './timeAxis';

const color = BACKGROUND_COLOR[TYPE_INDEX.bloodPressure];
const VALUES = ['systolic', 'diastolic'] as const;

const arrows = (plot: Plot, points: readonly ChartPoint[]) =>
  points.map(({ x, y, y0 = y }) => ({ x: plot.x(x), high: plot.y(y0), low: plot.y(y) }));

const bloodPressure: SignDesign = {
  typeIndex: TYPE_INDEX.bloodPressure,
  // By the systolic values alone.
  getDomain,
  tickValuesY,
  isLastPicked: true,
  drawBars: ({ plot, design, series: [systolic = [], diastolic = []] }) => {
    const looks = { width: design.barWidth + 3, opacity: design.rangeType === 'day' ? 0.3 : 0.5 };
    return (
      <>
        <ArrowRangeBar heart="high" bars={arrows(plot, systolic)} {...looks} />
        <ArrowRangeBar heart="low" bars={arrows(plot, diastolic)} {...looks} />
      </>
    );
  },
  renderValues: (bar) => (
    <>
      {VALUES.map((name, index) => {
        const point = bar[index];
        return (
          <PopUpValue key={name} title={I18n.t(`healthRecord.bloodPressure.${name}`)} color={color}>
            {point ? `${point.y}-${point.y0}` : '-'}
          </PopUpValue>
        );
      })}
      <Text style={popUpStyles.unit}>{I18n.t('healthRecord.bloodPressure.unit')}</Text>
    </>
  ),
  describe: (series) =>
    VALUES.flatMap((name, index) => {
      const values = series[index]?.flatMap(({ y, y0 = y }) => [y, y0]) ?? [];
      const unit = I18n.t('healthRecord.bloodPressure.unit');
      return values.length ? [`${I18n.t(`healthRecord.bloodPressure.${name}`)} ${spanText(values)} ${unit}`] : [];
    }),
};

const chart = (design: BarDesign) =>
  function BloodPressureChart({
    getData,
    getData2,
    averageAreaSystolicLow = 0,
    averageAreaSystolicHigh = 0,
    averageAreaDiastolicLow = 0,
    averageAreaDiastolicHigh = 0,
    ...props
  }: BloodPressureChartProps) {
    return (
      <BarRangeChart
        {...props}
        sign={bloodPressure}
        design={design}
        suppliers={[getData, getData2]}
        bands={[
          { low: averageAreaSystolicLow, high: averageAreaSystolicHigh, fill: 'rgba(208,2,27,0.3)' },
          { low: averageAreaDiastolicLow, high: averageAreaDiastolicHigh, fill: 'rgba(255,255,255,0.2)' },
        ]}
      />
    );
  };

export const BloodPressureDayBarChart = chart({
  ...{ rangeType: 'day', slots: 24, barWidth: 3, popUp: [290, 198] },
  ...{ margins: [5, 40], cardMargins: [10, 35] },
});
export const BloodPressureWeekBarChart = chart({
  ...{ rangeType: 'week', slots: 7, barWidth: 3, popUp: [270, 198] },
  ...{ margins: [-15, 40], cardMargins: [-20, 35] },
});
export const BloodPressureMonthBarChart = chart({
  ...{ rangeType: 'month', slots: 31, barWidth: 3, popUp: [280, 198], labelShift: DAY_LABEL_SHIFT },
  ...{ margins: [10, 40], cardMargins: [10, 35] },
});
export const BloodPressureYearBarChart = chart({
  ...{ rangeType: 'year', slots: 12, barWidth: 3, popUp: [260, 198] },
  ...{ margins: [-10, 40], cardMargins: [-10, 35] },
});

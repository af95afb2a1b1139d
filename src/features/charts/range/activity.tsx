import { Path } from 'react-native-svg';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { ActivityChartProps } from '../chartTypes';
import { valueBars } from '../kit/paths';
import { quarters, stepTop } from '../kit/scales';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import type { BarDesign, SignDesign } from './barDesign';
import { BarRangeChart } from './BarRangeChart';
import { popUpStyles } from './PopUp';
import { DAY_LABEL_SHIFT } from './timeAxis';

const TEN_THOUSAND = 10_000;

/** "16,000", or from a hundred thousand on "10.4萬". */
export const tickLabelY = (value: number) =>
  value < 10 * TEN_THOUSAND
    ? String(value).replace(/\B(?=(\d{3})+$)/g, ',')
    : `${value / TEN_THOUSAND}${I18n.t('healthRecord.tenThousand')}`;

const stepText = (steps: number) => `${steps} ${I18n.t('healthRecord.activity.stepUnit')}`;

const activity: SignDesign = {
  typeIndex: TYPE_INDEX.activity,
  getDomain: ([points = []], rangeType) => stepTop(Math.max(0, ...points.map(({ y }) => y)), rangeType === 'day'),
  tickValuesY: quarters,
  tickLabelY,
  drawBars: ({ plot, design, series: [points = []] }) => (
    <Path d={valueBars(plot, points, design.barWidth * 2)} fill="#FFFFFF" />
  ),
  renderValues: ([{ y }], rangeType) => (
    <View>
      {rangeType === 'year' && <Text style={popUpStyles.title}>{I18n.t('healthRecord.activity.averageDay')}</Text>}
      <Text style={styles.unit}>
        <Text style={styles.steps}>{y}</Text> {I18n.t('healthRecord.activity.stepUnit')}
      </Text>
    </View>
  ),
  describe: ([points = []], rangeType) => {
    const steps = points.reduce((sum, { y }) => sum + y, 0);
    return rangeType === 'day'
      ? [stepText(steps)]
      : [`${I18n.t('healthRecord.activity.averageDay')} ${stepText(Math.round(steps / points.length))}`];
  },
};

/** The right margin; narrow screens have smaller labels. */
const wide = (margin: number) => (IS_SMALLER_DEVICE ? margin - 10 : margin);

const chart =
  (design: BarDesign) =>
  ({ getData, averageLineData = 0, ...props }: ActivityChartProps) => (
    <BarRangeChart
      {...props}
      sign={activity}
      design={design}
      suppliers={[getData]}
      // The goal is one for a whole day.
      line={design.rangeType === 'day' ? undefined : averageLineData}
    />
  );

export const ActivityDayBarChart = chart({
  ...{ rangeType: 'day', slots: 24, barWidth: 3, popUp: [220, 200] },
  ...{ margins: [5, wide(55)], cardMargins: [10, 45] },
});
export const ActivityWeekBarChart = chart({
  ...{ rangeType: 'week', slots: 7, barWidth: 5, popUp: [190, 200] },
  ...{ margins: [-15, wide(60)], cardMargins: [-15, 50] },
});
export const ActivityMonthBarChart = chart({
  ...{ rangeType: 'month', slots: 31, barWidth: 3, popUp: [205, 200], labelShift: DAY_LABEL_SHIFT },
  ...{ margins: [10, wide(60)], cardMargins: [10, 55] },
});
export const ActivityYearBarChart = chart({
  ...{ rangeType: 'year', slots: 12, barWidth: 5, popUp: [180, 200] },
  ...{ margins: [-10, wide(60)], cardMargins: [-10, 60] },
});

const styles = StyleSheet.create({
  unit: { fontSize: 13, lineHeight: 24, color: color.inkMuted },
  steps: {
    fontSize: 20,
    fontWeight: 'bold',
    fontVariant: ['tabular-nums'],
    color: BACKGROUND_COLOR[TYPE_INDEX.activity],
  },
});

import { AppGlobal } from '../../../core/AppGlobal';
import { chartRegistry } from '../chartRegistry';
import type { ChartPoint, ChartWindow, DateRange } from '../chartTypes';
import { glucoseChartOf, rangeCharts } from '../rangeCharts';
import { TYPE_INDEX } from '../vitalSigns';
import { normAreas, stepGoal } from './norms';
import type { Reading } from './readings';

const dateOf = (seconds: number) => (seconds ? new Date(seconds * 1000) : null);
const supplierOf =
  (points: readonly ChartPoint[]) =>
  ([from, to]: DateRange) =>
    points.filter(({ x }) => from <= x && x <= to);

interface Props {
  reading: Reading;
  isSmall?: boolean;
  onChangeDomainX?: (window: ChartWindow) => void;
}

/** Draws what was read with the chart for its vital sign and range. */
export function SignChart({ reading, isSmall = false, onChangeDomainX }: Props) {
  const { typeIndex, range, currentDomain, entireDomainX, records, records2, night } = reading;
  if ('dateRange2' in range) {
    const { name, mode } = glucoseChartOf(range.glucoseSearchType);
    const Chart = chartRegistry[name];
    return (
      <Chart
        {...mode}
        data={reading.records3}
        currentDomain={currentDomain}
        entireDomainX={entireDomainX}
        isSmall={isSmall}
        bloodGlucoseAreaHigh={AppGlobal.heighGlucose}
        bloodGlucoseAreaLow={AppGlobal.lowGlucose}
        maxData={reading.figures.maxYGlucose}
      />
    );
  }

  if (night) {
    const { lastDate, thisDate, bands, summary } = night;
    const props = { lastDate, thisDate, getData: () => bands };
    if (isSmall) return <chartRegistry.SleepDayHorizontalChart {...props} />;
    const getSummaryData = () => ({
      ...summary,
      wakeTime: summary.interruptionSleepTime,
      bedStartTime: dateOf(summary.bedStartTime) ?? lastDate,
      bedEndTime: dateOf(summary.bedEndTime) ?? thisDate,
    });
    return <chartRegistry.SleepDayBarChart {...props} getSummaryData={getSummaryData} />;
  }

  const { rangeType } = range;
  const axis = { currentDomain, entireDomainX, onChangeDomainX, getData: supplierOf(records) };
  if (typeIndex === TYPE_INDEX.bloodPressure) {
    const Chart = chartRegistry[rangeCharts.bloodPressure[rangeType]];
    return <Chart {...axis} {...normAreas().bloodPressure} getData2={supplierOf(records2)} isSmall={isSmall} />;
  }
  if (typeIndex === TYPE_INDEX.activity) {
    const Chart = chartRegistry[rangeCharts.activity[rangeType]];
    return <Chart {...axis} averageLineData={stepGoal()} isSmall={isSmall} />;
  }
  if (typeIndex === TYPE_INDEX.sleep) {
    const Chart = chartRegistry[rangeCharts.sleep[rangeType === 'day' ? 'week' : rangeType]];
    return <Chart {...axis} averageLineData={reading.figures.averageSleepQuality} />;
  }
  const Chart = chartRegistry[rangeCharts.heartRate[rangeType]];
  return <Chart {...axis} {...normAreas().heartRate} isSmall={isSmall} />;
}

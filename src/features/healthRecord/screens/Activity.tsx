import { color } from '../../../components/theme';
import type { RangeType } from '../../../core/appConstants';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { BLANK } from '../../../i18n/localeUtils';
import type { TextKey } from '../../../i18n/zh-TW';
import { images } from '../../../images/images';
import { chartRegistry } from '../../charts/chartRegistry';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../../charts/vitalSigns';
import { NO_VALUE } from '../dayRecords';
import { ChartGroup } from '../shared/ChartGroup';
import { DetailPage } from '../shared/DetailPage';
import { Figures } from '../shared/Figures';
import { useVitalSign } from '../shared/useVitalSign';

const { DayCompareChart, HeartStepChart, CaloriesStepChart, BloodPressureStepChart, SleepStepChart } = chartRegistry;
const COLOR = BACKGROUND_COLOR[TYPE_INDEX.activity];

const AVERAGE = {
  steps: 'healthRecord.activity.averageStep',
  calories: 'healthRecord.activity.averageCalories',
} as const;
/** What the figures of a range are called. */
const LABELS: Record<RangeType, { steps: TextKey; calories: TextKey }> = {
  day: { steps: 'healthRecord.activity.stepCount', calories: 'healthRecord.activity.calories' },
  week: AVERAGE,
  month: AVERAGE,
  year: { ...AVERAGE, steps: 'healthRecord.activity.averageMonthStep' },
};

/** The steps of a range, and beside them what else was measured. */
export function Activity() {
  const { shown, viewer } = useVitalSign();
  const { rangeType, dateRange } = shown;
  const isDay = rangeType === 'day';
  const charts = isDay
    ? [DayCompareChart, HeartStepChart]
    : [HeartStepChart, CaloriesStepChart, BloodPressureStepChart, SleepStepChart];

  const figure = (label: TextKey, unit: TextKey) =>
    `${I18n.t(label)}${IS_SMALLER_DEVICE ? '\n' : BLANK}(${I18n.t(unit)})`;
  return (
    <DetailPage
      {...viewer}
      typeIndex={TYPE_INDEX.activity}
      figures={
        <Figures
          isWordy
          figures={[
            {
              label: figure(LABELS[rangeType].steps, 'healthRecord.activity.stepUnit'),
              value: (isDay ? shown.stepCount : shown.averageStep) || NO_VALUE,
              color: COLOR,
              icon: images.ic_steps,
            },
            {
              label: figure(LABELS[rangeType].calories, 'healthRecord.activity.calUnit'),
              value: (isDay ? shown.calories : shown.averageCalories) || NO_VALUE,
              color: COLOR,
              icon: images.ic_calories,
            },
          ]}
        />
      }
    >
      <ChartGroup lineColor={color.line}>
        {charts.map((Chart, index) => (
          <Chart key={index} rangeType={rangeType} dateRange={dateRange} />
        ))}
      </ChartGroup>
    </DetailPage>
  );
}

/*
 * Draws the sleep quality in percent as a line over the step bars of the same range. useRangeData
 * calls read with what it had before, and read falls back on those nights when their query fails.
 * The plot counts in steps, so the nights are scaled from percent to the top of the step axis,
 * while the left axis keeps its own labels.
 */
import { I18n } from '../../../i18n/I18n';
import type { ChartPoint } from '../chartTypes';
import { spanText } from '../describeChart';
import { stepTop } from '../kit/scales';
import { ValueLine } from '../kit/ValueLine';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { barWindow } from './stepAxis';
import { pointsIn, scaled, StepBars, stepFigure, StepFrame } from './StepFrame';
import { queryActivityDataByRange, querySleepRateByRange } from './stepQueries';
import { type Request, useRangeData } from './useRangeData';
import type { StepChartProps } from './stepTypes';

const COLOR = BACKGROUND_COLOR[TYPE_INDEX.sleep];
/**
 * The top of the left axis and the divisor for the line: with a step top of 20000, a quality of 80
 * is drawn at 80 * 200 = 16000.
 */
const PERCENT = 100;

interface Data {
  nights: readonly ChartPoint[];
  steps: readonly ChartPoint[];
}

/**
 * An empty list of nights is an answer too and replaces the former one; only undefined, which a
 * failed query gives, keeps it.
 */
async function read(request: Request<Data>): Promise<Data> {
  // Only the steps are reported, with an empty records2 beside them, since querySleepRateByRange
  // makes no report.
  const [nights, { steps }] = await Promise.all([
    querySleepRateByRange(request),
    queryActivityDataByRange(request, { describe: (records) => ({ records, records2: [] }) }),
  ]);
  // Nights that can't be read leave those known before; they show where they lie in the range.
  return { nights: nights ?? request.former?.nights ?? [], steps };
}

/** The quality of the nights over the steps of the same days or months. */
export function SleepStepChart(props: StepChartProps) {
  const { rangeType, range, data } = useRangeData(props, read);
  // The nights may stem from an earlier range, so this filter is what keeps them from being drawn
  // outside the window.
  const [nights, steps] = [pointsIn(range, data?.nights), pointsIn(range, data?.steps)];
  const top = stepTop(Math.max(0, ...steps.map(({ y }) => y)), false);
  return (
    <StepFrame
      title={I18n.t('healthRecord.activity.sleepStep')}
      rangeType={rangeType}
      range={range}
      window={barWindow(rangeType, range)}
      left={{ top: PERCENT, color: COLOR }}
      right={{ top }}
      shifted="month"
      figures={[
        ...(nights.length
          ? [`${I18n.t('healthRecord.sleeping.sleepQuality')} ${spanText(nights.map(({ y }) => y))}%`]
          : []),
        ...stepFigure(rangeType, steps),
      ]}
    >
      {(plot) => (
        <>
          <StepBars plot={plot} rangeType={rangeType} steps={steps} />
          <ValueLine
            plot={plot}
            points={scaled(nights, top / PERCENT)}
            color={COLOR}
            width={2}
            hasDots={rangeType === 'week'}
          />
        </>
      )}
    </StepFrame>
  );
}

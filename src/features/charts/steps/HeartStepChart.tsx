/*
 * Draws the heart rate as a line over grey step bars, with one axis for each. The data come
 * through useRangeData, which runs read and returns a range together with the data read for it, so
 * that axes and points belong to the same range. The plot itself counts in steps, and the rates
 * are stretched by top / rateTop to fit it: with tops of 200 and 20000, a rate of 66 is drawn at
 * 6600.
 */
import { I18n } from '../../../i18n/I18n';
import { spanText } from '../describeChart';
import { stepTop, topOf } from '../kit/scales';
import { ValueLine } from '../kit/ValueLine';
import { barWindow } from './stepAxis';
import { pointsIn, scaled, StepBars, stepFigure, StepFrame } from './StepFrame';
import { queryActivityDataByRange, queryHeartRateDataByRange } from './stepQueries';
import { type Request, useRangeData } from './useRangeData';
import type { StepChartProps } from './stepTypes';

const COLOR = '#D87093';

/**
 * Stands outside the component because useRangeData has it among the dependencies of its effect; a
 * function made anew in each render would start a new read each time.
 */
async function read(request: Request) {
  // A failed fetch rejects neither of them: attempt turns it into null and the series comes out
  // empty, so the other one is still drawn.
  const [heartRates, { steps }] = await Promise.all([
    queryHeartRateDataByRange(request),
    queryActivityDataByRange(request),
  ]);
  return { heartRates, steps };
}

/** Heart rate over the steps of the same hours, days or months. */
export function HeartStepChart(props: StepChartProps) {
  const { rangeType, range, data } = useRangeData(props, read);
  const [heartRates, steps] = [pointsIn(range, data?.heartRates), pointsIn(range, data?.steps)];
  const rates = heartRates.map(({ y }) => y);
  const rateTop = rates.length ? topOf(Math.max(...rates), 160, 40) : 200;
  // The 0 in front matters without steps, as Math.max of nothing is -Infinity.
  const top = stepTop(Math.max(0, ...steps.map(({ y }) => y)), rangeType === 'day');
  return (
    <StepFrame
      title={I18n.t('healthRecord.activity.heartRateStep')}
      rangeType={rangeType}
      range={range}
      window={barWindow(rangeType, range)}
      left={{ top: rateTop, color: COLOR }}
      right={{ top }}
      shifted="day"
      figures={[
        ...(rates.length ? [`${spanText(rates.map(Math.round))} ${I18n.t('healthRecord.heartRhythm.unit')}`] : []),
        ...stepFigure(rangeType, steps),
      ]}
    >
      {(plot) => (
        <>
          <StepBars plot={plot} rangeType={rangeType} steps={steps} />
          <ValueLine
            plot={plot}
            points={scaled(heartRates, top / rateTop)}
            color={COLOR}
            width={2}
            hasDots={rangeType === 'week'}
          />
        </>
      )}
    </StepFrame>
  );
}

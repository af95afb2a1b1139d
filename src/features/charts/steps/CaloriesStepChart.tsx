/*
 * Draws calories as a line over the bars of the steps, both taken from a single query. The plot is
 * measured in steps, so the line is multiplied by the ratio of the two tops, while the left axis
 * and the spoken figure keep to calories. With tops of 1600 and 8000, for example, 400 calories
 * would be drawn at the height of 2000 steps.
 */
import { I18n } from '../../../i18n/I18n';
import { spanText } from '../describeChart';
import { stepTop, topOf } from '../kit/scales';
import { ValueLine } from '../kit/ValueLine';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { barWindow } from './stepAxis';
import { pointsIn, scaled, StepBars, stepFigure, StepFrame } from './StepFrame';
import { queryActivityDataByRange } from './stepQueries';
import { type Request, useRangeData } from './useRangeData';
import type { StepChartProps } from './stepTypes';

const COLOR = BACKGROUND_COLOR[TYPE_INDEX.activity];

const read = (request: Request) =>
  queryActivityDataByRange(request, { describe: (records, records2) => ({ records, records2 }) });

/** Calories over the steps of the same days or months. */
export function CaloriesStepChart(props: StepChartProps) {
  const { rangeType, range, data } = useRangeData(props, read);
  // Until there are data, pointsIn gets undefined for both series.
  const [calories, steps] = [pointsIn(range, data?.calories), pointsIn(range, data?.steps)];
  const burnt = calories.map(({ y }) => y);
  // The 0 stands in when there are no calories, as Math.max of nothing is −Infinity. The result
  // divides the top of the steps further down, so it must not be 0.
  const burntTop = topOf(Math.max(0, ...burnt), 1600, 400);
  const top = stepTop(Math.max(0, ...steps.map(({ y }) => y)), false);
  return (
    <StepFrame
      title={I18n.t('healthRecord.activity.caloriesStep')}
      rangeType={rangeType}
      range={range}
      window={barWindow(rangeType, range)}
      left={{ top: burntTop, color: COLOR }}
      right={{ top }}
      shifted="month"
      figures={[
        ...(burnt.length ? [`${spanText(burnt)} ${I18n.t('healthRecord.activity.calUnit')}`] : []),
        ...stepFigure(rangeType, steps),
      ]}
    >
      {(plot) => (
        <>
          <StepBars plot={plot} rangeType={rangeType} steps={steps} />
          <ValueLine
            plot={plot}
            points={scaled(calories, top / burntTop)}
            color={COLOR}
            width={2}
            hasDots={rangeType === 'week'}
          />
        </>
      )}
    </StepFrame>
  );
}

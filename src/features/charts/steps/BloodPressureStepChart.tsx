/*
 * Draws systolic and diastolic pressure as bars over the bars of the steps. The plot is measured
 * in steps, so the pressures are multiplied by the ratio of the two tops before drawing: with tops
 * of 160 and 8000, a pressure of 120 would stand at the height of 6000 steps. The spoken figures
 * use the pressures as they were read.
 */
import { Path } from 'react-native-svg';
import { I18n } from '../../../i18n/I18n';
import { spanText } from '../describeChart';
import { rangeBars } from '../kit/paths';
import { stepTop, topOf } from '../kit/scales';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../vitalSigns';
import { barWindow, getBarWidth } from './stepAxis';
import { pointsIn, scaled, StepBars, stepFigure, StepFrame } from './StepFrame';
import { queryActivityDataByRange, queryBloodPressureDataByRange } from './stepQueries';
import { type Request, useRangeData } from './useRangeData';
import type { StepChartProps } from './stepTypes';

const COLOR = BACKGROUND_COLOR[TYPE_INDEX.bloodPressure];
/**
 * The order matters: the index of a kind picks its list in the pressures, its label and its key.
 */
const KINDS = ['systolic', 'diastolic'] as const;

/**
 * Both queries start at once, and if one fails the whole read fails, so pressures never arrive
 * without their steps.
 */
async function read(request: Request) {
  const [pressures, { steps }] = await Promise.all([
    queryBloodPressureDataByRange(request),
    queryActivityDataByRange(request, { describe: (stepRecords) => ({ stepRecords }) }),
  ]);
  return { pressures, steps };
}

/** Blood pressure over the steps of the same days or months. */
export function BloodPressureStepChart(props: StepChartProps) {
  const { rangeType, range, data } = useRangeData(props, read);
  const steps = pointsIn(range, data?.steps);
  const pressures = KINDS.map((_kind, index) => pointsIn(range, data?.pressures[index]));
  // Where a point has a second value y0, the top goes by that, otherwise by y. The 0 keeps
  // Math.max from giving −Infinity while there are no points.
  const pressureTop = topOf(Math.max(0, ...pressures.flat().map(({ y, y0 = y }) => y0)), 160, 40);
  const top = stepTop(Math.max(0, ...steps.map(({ y }) => y)), false);
  return (
    <StepFrame
      title={I18n.t('healthRecord.activity.bloodPressureStep')}
      rangeType={rangeType}
      range={range}
      window={barWindow(rangeType, range)}
      left={{ top: pressureTop, color: COLOR }}
      right={{ top }}
      shifted="month"
      figures={[
        ...KINDS.flatMap((kind, index) => {
          // Both ends of a range count towards the spoken span. A point without y0 gives y twice,
          // which changes neither the lowest nor the highest value.
          const values = pressures[index]?.flatMap(({ y, y0 = y }) => [y, y0]) ?? [];
          const unit = I18n.t('healthRecord.bloodPressure.unit');
          return values.length ? [`${I18n.t(`healthRecord.bloodPressure.${kind}`)} ${spanText(values)} ${unit}`] : [];
        }),
        ...stepFigure(rangeType, steps),
      ]}
    >
      {(plot) => (
        <>
          <StepBars plot={plot} rangeType={rangeType} steps={steps} />
          {pressures.map((points, index) => (
            <Path
              key={KINDS[index]}
              d={rangeBars(plot, scaled(points, top / pressureTop), getBarWidth(rangeType) - 1)}
              fill={COLOR}
            />
          ))}
        </>
      )}
    </StepFrame>
  );
}

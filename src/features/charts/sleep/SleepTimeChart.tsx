/*
 * Turns the hours asleep into ticks, a mean and a spoken span, and leaves the drawing to
 * NightsFrame. The last tick is also the end of the domain, so a change to the ticks changes the
 * height of the whole scale.
 */
import { range } from 'd3-array';
import { Text } from 'react-native-svg';
import { color } from '../../../components/theme';
import { DEVICE_W } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { SleepTimeChartProps } from '../chartTypes';
import { spanText } from '../describeChart';
import { chartFont } from '../kit/Labels';
import { NightsFrame } from './NightsFrame';

/** Even hours from 0 to the longest night, at least to 10. */
export function hourTicks(hours: readonly number[]) {
  // Rounds up to an even number: 11.2 gives 12, 13 gives 14. The 10 also covers an empty list.
  const top = 2 * Math.ceil(Math.max(10, ...hours) / 2);
  // Wider steps keep the labels few. Above 120 there are six ticks: a top of 130 gives a step of
  // 26, from 0 to 130.
  const step = top <= 24 ? 2 : top <= 48 ? 4 : top <= 120 ? 12 : Math.ceil(top / 5);
  // The + 1 is needed because range leaves out its end: a top of 12 would otherwise stop at 10.
  return range(0, (top > 120 ? 5 * step : top) + 1, step);
}

/** How long somebody slept, night by night, beside the mean. A single day has no such chart. */
export function SleepTimeChart({ rangeType = 'day', dateRange, data = [] }: SleepTimeChartProps) {
  if (rangeType === 'day') return null;
  const hours = data.map(({ y }) => y);
  const ticks = hourTicks(hours);
  const unit = I18n.t('healthRecord.sleeping.unitH');
  return (
    <NightsFrame
      title={I18n.t('healthRecord.sleeping.sleepTime')}
      height={235}
      top={60}
      rangeType={rangeType}
      dateRange={dateRange}
      domain={[0, ticks.at(-1) ?? 0]}
      ticks={ticks.map((value) => ({ value, label: String(value) }))}
      points={data}
      line={hours.length ? hours.reduce((sum, hour) => sum + hour, 0) / hours.length : undefined}
      figures={hours.length ? [`${spanText(hours.map((hour) => Math.round(hour * 10) / 10))} ${unit}`] : []}
    >
      <Text x={DEVICE_W - 45} y={41} fill={color.inkMuted} {...chartFont}>
        {unit}
      </Text>
    </NightsFrame>
  );
}

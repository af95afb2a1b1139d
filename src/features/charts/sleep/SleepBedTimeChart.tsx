import dayjs from 'dayjs';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import type { BedTimeChartProps } from '../chartTypes';
import { createYTickFormat, getTickAndDomain, getTickAndSleep, tranS } from './clockValues';
import { NightsFrame } from './NightsFrame';

const timeText = (time: Date) => dayjs(time).format(AppGlobal.formatTime);

/** When somebody went to bed, night by night, beside the time aimed at. A single day has no such chart. */
export function SleepBedTimeChart({ rangeType = 'day', dateRange, data = [], definedSleepTime }: BedTimeChartProps) {
  if (rangeType === 'day') return null;
  const points = data.map(({ x, y }) => ({ x, y: tranS(y) }));
  const { domain, ticks } = getTickAndDomain(points.map(({ y }) => y));
  // The earliest bedtime is the highest one.
  const [earliest, latest] = [Math.max, Math.min].map(
    (pick) => data[points.findIndex(({ y }) => y === pick(...points.map((point) => point.y)))],
  );
  return (
    <NightsFrame
      title={I18n.t('healthRecord.sleeping.chart1Title')}
      height={232}
      top={54}
      rangeType={rangeType}
      dateRange={dateRange}
      domain={domain}
      ticks={ticks.map((value) => ({ value, label: createYTickFormat(value) }))}
      points={points}
      line={getTickAndSleep(definedSleepTime)}
      figures={earliest && latest ? [`${timeText(earliest.y)}-${timeText(latest.y)}`] : []}
    />
  );
}

import { useCallback } from 'react';
import { color } from '../../../components/theme';
import { AppGlobal } from '../../../core/AppGlobal';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { chartRegistry } from '../../charts/chartRegistry';
import type { CompleteSummary } from '../../charts/completeSummary';
import { SleepQualityVsTimeChart } from '../../charts/sleep/SleepQualityVsTimeChart';
import { BACKGROUND_COLOR, TYPE_INDEX } from '../../charts/vitalSigns';
import { NO_VALUE } from '../dayRecords';
import { readNights } from '../nightSeries';
import { ChartGroup } from '../shared/ChartGroup';
import { DetailPage } from '../shared/DetailPage';
import { Figures, Unit } from '../shared/Figures';
import { useRead } from '../shared/useRead';
import { useVitalSign } from '../shared/useVitalSign';

const { SleepBedTimeChart, SleepTimeChart, SleepMoonChart } = chartRegistry;
const COLOR = BACKGROUND_COLOR[TYPE_INDEX.sleep];

/** "1 h 15 m"; null is unknown. */
const duration = (minutes: number | null) => (
  <>
    {minutes !== null && minutes >= 60 && (
      <>
        {Math.floor(minutes / 60)}
        <Unit>{`${I18n.t('healthRecord.date.hours')} `}</Unit>
      </>
    )}
    {minutes === null ? NO_VALUE : minutes % 60}
    <Unit>{I18n.t('healthRecord.date.minutes')}</Unit>
  </>
);

/** A night beside the one before it, or the means of a range. */
const figuresOf = (shown: CompleteSummary) =>
  shown.rangeType === 'day'
    ? [
        { label: shown.diffSleepText, value: duration(shown.diffSleepTime), color: COLOR },
        { label: shown.diffGetUpText, value: duration(shown.diffGetUpTime), color: COLOR },
        { label: shown.diffBedTotalText, value: duration(shown.diffBedTotalTime), color: COLOR },
      ]
    : [
        {
          label: I18n.t('healthRecord.sleeping.averageSleepQuality'),
          value: (
            <>
              {shown.averageSleepQuality}
              <Unit>%</Unit>
            </>
          ),
          color: COLOR,
          icon: images.ic_quality,
        },
        {
          label: I18n.t('healthRecord.sleeping.averageSleepTime'),
          value: duration(shown.averageSleepTime || null),
          color: COLOR,
          icon: images.ic_time,
        },
      ];

/** The nights of a range: quality, bedtimes, hours of sleep, and the moon. */
export function Sleep() {
  const { shown, viewer } = useVitalSign();
  const { rangeType, dateRange } = shown;
  const isDay = rangeType === 'day';
  const read = useCallback(
    async () => (rangeType === 'day' ? undefined : readNights(rangeType, dateRange)),
    [rangeType, dateRange],
  );
  const { value: nights } = useRead(read, { keepsFormer: true });

  return (
    <DetailPage {...viewer} typeIndex={TYPE_INDEX.sleep} figures={<Figures isWordy figures={figuresOf(shown)} />}>
      <ChartGroup lineColor={color.bandLine}>
        {!isDay && (
          <SleepBedTimeChart
            rangeType={rangeType}
            dateRange={dateRange}
            data={nights?.bedTimes}
            definedSleepTime={AppGlobal.userStandard?.sleepTime}
          />
        )}
        {!isDay && <SleepTimeChart rangeType={rangeType} dateRange={dateRange} data={nights?.hours} />}
        {!isDay && (
          <SleepQualityVsTimeChart
            rangeType={rangeType}
            dateRange={dateRange}
            barData={nights?.qualities}
            lineDate={nights?.hours}
          />
        )}
        <SleepMoonChart />
      </ChartGroup>
    </DetailPage>
  );
}

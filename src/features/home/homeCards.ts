import dayjs from 'dayjs';
import { AppGlobal } from '../../core/AppGlobal';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import { images } from '../../images/images';
import { getHeaderDate } from '../charts/cardDate';
import type { CompleteSummary } from '../charts/completeSummary';
import { spanText } from '../charts/describeChart';
import type { RangeSummary } from '../charts/rangeSummary';
import { TYPE_INDEX, type TypeIndex } from '../charts/vitalSigns';

/** The cards of the home screen, by `TYPE_INDEX`. */
export const CARD_ITEMS = [
  { screenName: 'HeartRate', title: 'healthRecord.heartRhythm.title', icon: images.ic_heartrate, size: [36, 32] },
  {
    screenName: 'BloodPressure',
    title: 'healthRecord.bloodPressure.title',
    icon: images.ic_bloodpressure,
    size: [36, 32],
  },
  { screenName: 'Activity', title: 'healthRecord.activity.title', icon: images.ic_activity, size: [27, 34] },
  { screenName: 'Sleep', title: 'healthRecord.sleeping.title', icon: images.ic_sleep, size: [33, 33] },
  { screenName: 'GlucoseManager', title: 'healthRecord.bloodGlucose.title', icon: images.ic_glucose, size: [27, 34] },
] as const;

export interface CardRow {
  label: string;
  /** Stands in place of the label, which is then only spoken. */
  icon?: typeof images.ic_systolic;
  value: string;
  unit: string;
}

const NO_VALUE = '- -';
const shown = (value: number) => (value === 0 ? NO_VALUE : String(Math.round(value)));
const span = (low: number, high: number) => (low === 0 && high === 0 ? NO_VALUE : spanText([low, high]));
const row = (label: TextKey, value: string, unit: TextKey): CardRow => ({
  label: I18n.t(label),
  value,
  unit: I18n.t(unit),
});

/** "7時 44" and "分". */
function durationRow(label: string, minutes: number | null, nothing = NO_VALUE): CardRow {
  const hours = Math.floor((minutes ?? 0) / 60);
  const rest = minutes ? String(minutes % 60) : nothing;
  return {
    label,
    value: hours ? `${hours}${I18n.t('healthRecord.date.hours')} ${rest}` : rest,
    unit: I18n.t('healthRecord.date.minutes'),
  };
}

/** The range of the figures, or the night that the last one is compared with. */
export function getCardSubHeader(typeIndex: TypeIndex, figures: CompleteSummary) {
  const { rangeType, sleepPreDate } = figures;
  if (typeIndex !== TYPE_INDEX.sleep || rangeType !== 'day') return getHeaderDate(typeIndex, figures);
  const before = sleepPreDate && dayjs(sleepPreDate).format(AppGlobal.formatDate);
  return before ? `${I18n.t('healthRecord.sleeping.comparePreSleep')}（${before})` : '';
}

/** What a card says of its vital sign. */
export function cardRows(typeIndex: TypeIndex, figures: CompleteSummary): CardRow[] {
  const isDay = figures.rangeType === 'day';
  switch (typeIndex) {
    case TYPE_INDEX.heartRate:
      return [
        row('healthRecord.heartRhythm.high', shown(figures.hrMax), 'healthRecord.heartRhythm.unit'),
        row('healthRecord.heartRhythm.low', shown(figures.hrMin), 'healthRecord.heartRhythm.unit'),
      ];
    case TYPE_INDEX.bloodPressure: {
      const { sysMin, sysMax, diasMin, diasMax } = figures;
      const unit = 'healthRecord.bloodPressure.unit';
      return [
        { ...row('healthRecord.bloodPressure.systolic', span(sysMin, sysMax), unit), icon: images.ic_systolic },
        { ...row('healthRecord.bloodPressure.diastolic', span(diasMin, diasMax), unit), icon: images.ic_diastolic },
      ];
    }
    case TYPE_INDEX.activity: {
      const { stepCount, calories, averageStep, averageCalories } = figures;
      const [steps, kcal] = ['healthRecord.activity.stepUnit', 'healthRecord.activity.calUnit'] as const;
      if (isDay) {
        return [
          { label: `${I18n.t('home.activity.target')}:`, value: String(figures.activityTargetNumber), unit: '' },
          row('healthRecord.activity.stepCount', shown(stepCount), steps),
          row('healthRecord.activity.calories', shown(calories), kcal),
        ];
      }
      const mean = figures.rangeType === 'year' ? 'averageMonthStep' : 'averageStep';
      return [
        row(`healthRecord.activity.${mean}`, shown(averageStep), steps),
        row('healthRecord.activity.averageCalories', shown(averageCalories), kcal),
      ];
    }
    case TYPE_INDEX.sleep: {
      if (isDay) {
        return [
          durationRow(figures.diffSleepText, figures.diffSleepTime, '0'),
          durationRow(figures.diffGetUpText, figures.diffGetUpTime, '0'),
          durationRow(figures.diffBedTotalText, figures.diffBedTotalTime, '0'),
        ];
      }
      const quality = shown(figures.averageSleepQuality);
      return [
        { label: I18n.t('healthRecord.sleeping.averageSleepQuality'), value: quality, unit: '%' },
        durationRow(I18n.t('healthRecord.sleeping.averageSleepTime'), figures.averageSleepTime),
      ];
    }
    case TYPE_INDEX.glucose: {
      const { glucoseHigh, glucoseLow } = figures.glucoseResult;
      return [
        row('healthRecord.bloodGlucose.high', String(glucoseHigh), 'healthRecord.bloodGlucose.unit'),
        row('healthRecord.bloodGlucose.low', String(glucoseLow), 'healthRecord.bloodGlucose.unit'),
      ];
    }
  }
}

/** What is read in the background has its range under names of its own. The card shows it with its own figures. */
export function ownRange(summary: RangeSummary): RangeSummary {
  const { rangeType, dateRange2, glucoseDateRange, glucoseSize, bpRangeType, bpDateRange, bpSize } = summary;
  if (rangeType || dateRange2) return summary;
  if (glucoseDateRange) return { ...summary, dateRange2: glucoseDateRange, dataSize: glucoseSize };
  if (!bpRangeType) return summary;
  const { sysData: records, diasData: records2 } = summary;
  return { ...summary, rangeType: bpRangeType, dateRange: bpDateRange, dataSize: bpSize, records, records2 };
}

import { weekdayText } from '../../../components/weekday';
import { calGlucoseDomainByStartDateAndEndDate } from '../chartSeriesHelpers';
import { dayLabel } from '../range/timeAxis';
import { getCurrentDomain, shownDays, tickValuesX } from './GlucoseRangeChart';

test.each([
  // The highest reading, the low and the high threshold.
  [0, 70, 180, 240],
  [240, 70, 180, 240],
  [241, 70, 180, 280],
  [281, 70, 180, 320],
  [200, 70, 250, 280],
  [300, 70, 320, 320],
  [330, 70, 320, 360],
  [200, 260, 250, 240],
])('readings up to %d with thresholds %d and %d need a scale up to %d', (maxData, low, high, top) => {
  expect(getCurrentDomain(maxData, low, high)).toBe(top);
});

test.each([
  [3, '2026-01-30', '2026-02-01', '週五 週六 週日'],
  [14, '2026-01-30', '2026-02-12', '30日 1日 3日 5日 7日 9日 11日'],
  [30, '2026-01-30', '2026-02-28', '1日 8日 15日 22日'],
])('%d days from %s to %s', (days, from, to, labels) => {
  const [start, end] = [new Date(`${from}T00:00`), new Date(`${to}T23:59:59.999`)];
  const window = calGlucoseDomainByStartDateAndEndDate(days, start, end);
  const ticks = tickValuesX(days, shownDays(days, window), false);
  expect(ticks.map(days < 14 ? weekdayText : dayLabel).join(' ')).toBe(labels);
});

/** The charts of a day, week, month and year, for each vital sign. A card shows a night whatever its range. */
export const rangeCharts = {
  heartRate: {
    day: 'HeartRateDayBarChart',
    week: 'HeartRateWeekBarChart',
    month: 'HeartRateMonthBarChart',
    year: 'HeartRateYearBarChart',
  },
  bloodPressure: {
    day: 'BloodPressureDayBarChart',
    week: 'BloodPressureWeekBarChart',
    month: 'BloodPressureMonthBarChart',
    year: 'BloodPressureYearBarChart',
  },
  activity: {
    day: 'ActivityDayBarChart',
    week: 'ActivityWeekBarChart',
    month: 'ActivityMonthBarChart',
    year: 'ActivityYearBarChart',
  },
  sleep: { week: 'SleepWeekBarChart', month: 'SleepMonthBarChart', year: 'SleepYearBarChart' },
  night: { full: 'SleepDayBarChart', card: 'SleepDayHorizontalChart' },
} as const;

const glucoseCharts = {
  0: { name: 'BloodGlucoseDayChart', mode: {} },
  3: { name: 'BloodGlucoseWeekChart', mode: { sevenFormatChart: false } },
  7: { name: 'BloodGlucoseWeekChart', mode: { sevenFormatChart: true } },
  14: { name: 'BloodGlucoseMonthChart', mode: { thirtyFormatChart: false } },
  30: { name: 'BloodGlucoseMonthChart', mode: { thirtyFormatChart: true } },
} as const;

/** The chart for a number of days, 0 for a single one, and the properties that go with it. */
export const glucoseChartOf = (searchType: number) =>
  glucoseCharts[searchType in glucoseCharts ? (searchType as keyof typeof glucoseCharts) : 30];

/*
 * Checks two promises of vitalSignsOf: rows that were given once are given again later in the day,
 * and the statistics of a day can be worked out from its samples. Nothing is compared with fixed
 * numbers, so the made-up values may change as long as the tables agree with each other.
 */
import { vitalSignsOf } from './vitalSigns';

const DAY = 86_400;
const HOUR = 3600;
const TODAY = 20_800;
/**
 * Far enough after the day that nothing of it is cut off, whatever the offset.
 */
const LATER = (TODAY + 9) * DAY;
const person = { uid: '01c5e1a7-4b62', weight: 55 };

const sum = (numbers: number[]) => numbers.reduce((total, number) => total + number, 0);
const hourOf = (time: number) => time - (time % HOUR);

test('what was measured stays the same while the day goes on', () => {
  const whole = vitalSignsOf(person, TODAY, 480, LATER);
  // Hours from midnight UTC. At 480 minutes ahead, -7 is 01:00 local time and 15 is 23:00; the
  // 1234 seconds put `now` inside an hour that isn't over.
  for (const hour of [-7, 1, 5, 13, 15]) {
    const now = TODAY * DAY + hour * HOUR + 1234;
    const known = vitalSignsOf(person, TODAY, 480, now);
    // The earlier rows have to be found unchanged among those of the whole day, which may hold
    // more.
    expect(whole).toEqual(
      Object.fromEntries(Object.entries(known).map(([table, rows]) => [table, expect.arrayContaining<unknown>(rows)])),
    );
    const ends = [...known.HeartRate, ...known.BloodPressure, ...known.Sleep, ...known.Step].map(
      ({ endDate }) => endDate,
    );
    expect(Math.max(0, ...ends)).toBeLessThanOrEqual(now);
  }
});

// Half-hour zones too: statistics go by hours of UTC everywhere.
test.each([480, -300, 330])('the sums of a year agree with its samples, %d minutes from UTC', (offset) => {
  const days = Array.from({ length: 365 }, (_value, index) => vitalSignsOf(person, TODAY - index, offset, LATER));
  const keys = days.flatMap((day) => [
    ...[...day.HeartRate, ...day.BloodPressure, ...day.Sleep, ...day.Step].map(({ uuid }) => uuid),
    ...day.HeartRateStatistic.map(({ recordDateTime }) => recordDateTime),
  ]);
  // A uuid or an hour that two neighbouring days both claimed would make the set smaller.
  expect(new Set(keys).size).toBe(keys.length);

  for (const day of days) {
    const hours = [...new Set(day.HeartRate.map(({ startDate }) => hourOf(startDate)))];
    expect(day.HeartRateStatistic).toEqual(
      hours.map((recordDateTime) => {
        const samples = day.HeartRate.filter(({ startDate }) => hourOf(startDate) === recordDateTime);
        const values = samples.map(({ value }) => value);
        return { recordDateTime, minimum: Math.min(...values), maximum: Math.max(...values) };
      }),
    );
    // Source 2 is the phone. Its samples start five minutes into the hour, which hourOf takes off
    // again.
    const byPhone = day.StepCountStatistic.filter(({ source }) => source === '2');
    expect(byPhone.map(({ recordDateTime, count }) => [recordDateTime, count])).toEqual(
      day.Step.map(({ startDate, value }) => [hourOf(startDate), value]),
    );

    // Value 0 is the time in bed, 1 sleep and 2 lying awake.
    const minutes = (stage: string) =>
      sum(day.Sleep.filter(({ value }) => value === stage).map(({ startDate, endDate }) => endDate - startDate)) / 60;
    for (const night of day.SleepStatistic) {
      const { inBedTotalTime, sleepTotalTime, awakeTotalTime } = night;
      expect([inBedTotalTime, sleepTotalTime, awakeTotalTime]).toEqual([minutes('0'), minutes('1'), minutes('2')]);
      // A night lies between 18:00 before its date and 18:00 on it.
      const [bed, rise] = [night.inBedStartTime, night.inBedEndTime].map(
        (time) => time + offset * 60 - night.sleepDate,
      );
      expect(bed).toBeGreaterThan(-6 * HOUR);
      expect(rise).toBeLessThan(18 * HOUR);
    }
  }
});

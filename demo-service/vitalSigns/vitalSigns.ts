/*
 * Makes up the readings of a person's day from seeded chance, so a day can be asked for again
 * without being stored. rowsOf lays out the 24 hours and the nights at both ends, then the table
 * functions fill in their rows; steps come first because heart rates rise with them. vitalSignsOf
 * cuts the result at the last full hour, and vitalSignsBetween joins several days table by table.
 * Times are seconds since 1970. Each topic has its own chance, so a new draw in one leaves the
 * others as they were.
 */
import { chance, hash } from './random';
import { DAY, habitsOf, HOUR, isBandWorn, isWeekend, type Person } from './habits';
import { lunarDay, nightOf } from './night';

const BAND = { sourceId: 'TOLVY-band', sourceName: 'TOLVY Band' };
const PHONE = { sourceId: 'phone-steps', sourceName: 'Phone' };
const MONITOR = { sourceId: 'TOLVY-pressure', sourceName: 'OZVIN_KIOSK' };
const METER = { sourceId: 'TOLVY-glucose', sourceName: 'TOLVY Glucose' };
/** What people type into the app. */
const APP = { sourceId: 'TOLVY-app', sourceName: 'TOLVY' };
/** How the hourly steps name their source. */
const FROM_BAND = '0';
const FROM_PHONE = '2';

/** The share of a day's steps that falls on each hour. */
const WORKDAY = [0, 0, 0, 0, 0, 0, 2, 8, 12, 4, 4, 5, 11, 5, 4, 4, 5, 7, 12, 8, 5, 3, 1, 0];
/**
 * This row and the one for workdays are read by local hour and add up to 100, which is why stepsOf
 * divides by 100.
 */
const FREE_DAY = [0, 0, 0, 0, 0, 0, 0, 2, 5, 8, 11, 11, 8, 7, 9, 10, 9, 7, 5, 4, 2, 1, 1, 0];

/** When glucose is measured: the hour, the type, the meal, on how many days, and the usual value with its width. */
const GLUCOSE = [
  [3, 'Glucose_MidNight', '', 0.1, 98, 16],
  [7, 'Glucose_WakeUp', '', 0.85, 95, 14],
  [8, 'Glucose_MealBefore', 'Breakfast', 0.3, 92, 12],
  [9, 'Glucose_MealAfter', 'Breakfast', 0.55, 145, 34],
  [11, 'Glucose_MealBefore', 'Lunch', 0.45, 91, 14],
  [13, 'Glucose_MealAfter', 'Lunch', 0.6, 150, 36],
  [15, 'Glucose_Other', 'Snack', 0.08, 128, 20],
  [16, 'Glucose_ExerciseBefore', '', 0.3, 117, 12],
  [17, 'Glucose_ExerciseAfter', '', 0.35, 76, 18],
  [18, 'Glucose_MealBefore', 'Dinner', 0.5, 96, 14],
  [20, 'Glucose_MealAfter', 'Dinner', 0.6, 156, 40],
  [22, 'Glucose_Bed', '', 0.7, 121, 18],
] as const;

interface Hour {
  /** Its first second, on a whole hour of UTC. */
  start: number;
  /** The local hour of the day. */
  number: number;
}

interface Day {
  person: Person;
  /** Days since 1970, by the person's calendar. */
  number: number;
  hours: Hour[];
  isBandWorn: boolean;
  isAsleep: (time: number) => boolean;
}

/**
 * Built from person, table and time alone, so a row keeps its id whenever it is made again. Two
 * rows of one table that start in the same second would get the same id; callers have to keep them
 * apart by time or by the table's text.
 */
const uuid = ({ person }: Day, table: string, time: number) => {
  const [account, kind] = [person.uid, table].map((text) => hash(text).toString(16).padStart(8, '0'));
  return `${account}-${kind?.slice(0, 4)}-4${kind?.slice(4, 7)}-8000-${time.toString(16).padStart(12, '0')}`;
};

function stepsOf(day: Day) {
  const { between, about, happens } = chance(day.person.uid, 'steps', day.number);
  const isFree = isWeekend(day.number);
  const isHike = isFree && happens(0.2);
  // With 8000 usual steps and 500 by chance, a workday has 8500, a free day 6800 and a hike
  // 17,850, before the hours vary.
  const total = (habitsOf(day.person).steps + about(2500)) * (isHike ? 2.1 : isFree ? 0.8 : 1);
  const run = happens(0.3) ? between(3000, 6000) : 0;
  const shares = isFree ? FREE_DAY : WORKDAY;
  return day.hours.map(({ start, number }) => {
    // Of 8000 steps on a workday, the hour from 8:00 has 12 percent, 960, which chance makes 576
    // to 1344.
    const walked = (total * (shares[number] ?? 0) * between(0.6, 1.4)) / 100;
    // The middle of the hour decides whether the person is asleep in it. A run is added whole to
    // the hour from 19:00.
    const steps = day.isAsleep(start + HOUR / 2) ? 0 : Math.round(walked + (number === 19 ? run : 0));
    // The phone stays on the desk at times, and never counts more than the band.
    const phoneSteps = happens(0.15) ? 0 : Math.round(steps * between(0.55, 0.95));
    // With the band in its drawer the phone still counts.
    return { start, band: day.isBandWorn ? steps : 0, phone: phoneSteps, steps };
  });
}
type Steps = ReturnType<typeof stepsOf>;

function stepTables(day: Day, steps: Steps) {
  // Rounds to two decimals: 1000 steps at 55 kilograms give 3410 / 100, so 34.1.
  const statistic = (recordDateTime: number, count: number, source: string) => ({
    recordDateTime,
    count,
    calorie: Math.round(count * day.person.weight * 0.062) / 100,
    source,
  });
  // Hours without phone steps are left out here once for both tables, so that a sample and its
  // hourly count always come together.
  const byPhone = steps.filter(({ phone }) => phone);
  return {
    Step: byPhone.map(({ start, phone }) => ({
      uuid: uuid(day, 'Step', start),
      startDate: start + 300,
      endDate: start + 3300,
      value: phone,
      unit: 'count',
      ...PHONE,
    })),
    StepCountStatistic: [
      ...steps.filter(({ band }) => band).map(({ start, band }) => statistic(start, band, FROM_BAND)),
      ...byPhone.map(({ start, phone }) => statistic(start, phone, FROM_PHONE)),
    ],
  };
}

function heartRateTables(day: Day, steps: Steps) {
  const { about, between, happens } = chance(day.person.uid, 'heart', day.number);
  const { restingRate } = habitsOf(day.person);
  // `number` is the local hour and `walked` the steps of that hour.
  const rateAt = (time: number, number: number, walked: number) => {
    // Lowest at 3:00, when the cosine is 1 and the rate lies 7 below the resting rate, give or
    // take the chance.
    if (day.isAsleep(time)) return restingRate - 4 - 3 * Math.cos(((number - 3) / 12) * Math.PI) + about(7);
    // Adds nothing at 9:00, 5 at 15:00, and takes 5 away at 3:00 from someone who is up.
    const rhythm = 5 * Math.sin(((number - 9) / 12) * Math.PI);
    const excitement = happens(0.004) && walked < 1000 ? between(35, 60) : 0;
    // 3000 steps in an hour add about 40 beats; from 5625 steps on the share stays at 75.
    return restingRate + 11 + rhythm + Math.min(walked / 75, 75) * between(0.7, 1.1) + excitement + about(14);
  };
  const samples = day.hours.flatMap(({ start, number }, index) => {
    // The band is charged now and then.
    if (!day.isBandWorn || happens(0.02)) return [];
    // One sample falls in each third of the hour. As the extra is below 1200 seconds, the times
    // rise and no two are the same, which the uuids need.
    return [0, 20, 40].map((minute) => {
      const time = start + minute * 60 + Math.floor(between(0, 1200));
      return { hour: start, time, value: Math.round(rateAt(time, number, steps[index]?.steps ?? 0)) };
    });
  });
  // A set keeps the order in which hours were added, so the statistics run by time, and hours
  // without samples have no row.
  const hours = [...new Set(samples.map(({ hour }) => hour))];
  return {
    HeartRate: samples.map(({ time, value }) => ({
      uuid: uuid(day, 'HeartRate', time),
      startDate: time,
      endDate: time,
      value,
      unit: 'bpm',
      ...BAND,
    })),
    HeartRateStatistic: hours.map((recordDateTime) => {
      const values = samples.filter(({ hour }) => hour === recordDateTime).map(({ value }) => value);
      return { recordDateTime, minimum: Math.min(...values), maximum: Math.max(...values) };
    }),
  };
}

/** The class that goes with a reading; the worse of the two values counts. */
export function pressureClass(systolic: number, diastolic: number) {
  // Goes from the highest limits down, so the first match is the worse class: 150 over 70 is
  // First. Low values come last, so 130 over 55 is Previous and not Lower.
  if (systolic >= 180 || diastolic >= 110) return 'Third';
  if (systolic >= 160 || diastolic >= 100) return 'Second';
  if (systolic >= 140 || diastolic >= 90) return 'First';
  if (systolic >= 120 || diastolic >= 80) return 'Previous';
  return systolic < 90 || diastolic < 60 ? 'Lower' : 'Normal';
}

function bloodPressureTables(day: Day) {
  const { about, between, happens } = chance(day.person.uid, 'pressure', day.number);
  const habits = habitsOf(day.person);
  // Higher in winter, as it is with most people.
  const season = 4 * Math.cos(((day.number - 15) / 365.25) * 2 * Math.PI);
  // At most one reading in the morning and one in the evening. Other hours draw nothing.
  const measured = day.hours.filter(({ number }) => (number === 8 ? happens(0.95) : number === 21 && happens(0.85)));
  const readings = measured.map(({ start, number }) => {
    // On a bad day the upper value takes the whole strain and the lower one half of it, so 30 adds
    // 30 and 15.
    const strain = happens(0.07) ? between(12, 45) : 0;
    const systolicValue = Math.round(habits.systolic + season + (number === 8 ? 4 : -3) + strain + about(26));
    const diastolicValue = Math.round(habits.diastolic + season / 2 + strain / 2 + about(18));
    return { start, time: start + Math.floor(between(0, HOUR)), systolicValue, diastolicValue };
  });
  // An hour holds one reading at most, so lowest and highest are the same in its statistic.
  return {
    BloodPressure: readings.map(({ time, systolicValue, diastolicValue }) => ({
      uuid: uuid(day, 'BloodPressure', time),
      startDate: time,
      endDate: time,
      diastolicValue,
      systolicValue,
      unit: 'mmHg',
      ...MONITOR,
      result: pressureClass(systolicValue, diastolicValue),
    })),
    BloodPressureStatistic: readings.map(({ start, systolicValue, diastolicValue }) => ({
      recordDateTime: start,
      diastolicMin: diastolicValue,
      diastolicMax: diastolicValue,
      systolicMin: systolicValue,
      systolicMax: systolicValue,
    })),
  };
}

function glucoseTable(day: Day) {
  const { about, between, happens } = chance(day.person.uid, 'glucose', day.number);
  return GLUCOSE.flatMap(([number, dataType, sourceDataType, share, usual, width]) => {
    // The draws are made before a row can be dropped. Each entry uses up the same number of them,
    // so another share for one entry doesn't change the values of the later ones.
    const [isMeasured, isTyped] = [happens(share), happens(0.2)];
    const time = Math.floor(between(0, HOUR));
    const value = Math.round(usual + about(width));
    const hour = day.hours.find((each) => each.number === number);
    if (!isMeasured || !hour) return [];
    const startDate = hour.start + time;
    return [
      {
        uuid: uuid(day, 'BloodGlucose', startDate),
        startDate,
        endDate: startDate,
        value,
        unit: 'mg/dl',
        sourceDataType,
        dataType,
        ...(isTyped ? APP : METER),
      },
    ];
  });
}

const offsetText = (minutes: number) => {
  // The sign is kept apart, since rounding down a negative number would give the wrong hour: -210
  // becomes 3 and 30, then -03:30.
  const [hours, rest] = [Math.floor(Math.abs(minutes) / 60), Math.abs(minutes) % 60];
  return `${minutes < 0 ? '-' : '+'}${String(hours).padStart(2, '0')}:${String(rest).padStart(2, '0')}`;
};

function sleepTables(day: Day, { start, end, stages }: ReturnType<typeof nightOf>, offset: number) {
  // No band, no night: both tables are empty, but stay present for those who read them.
  if (!day.isBandWorn) return { Sleep: [], SleepStatistic: [] };
  const sleepDate = day.number * DAY;
  // `kind` goes into the uuid alone. The row for the bed and the first stage start in the same
  // second and would otherwise share an id.
  const row = (kind: string, from: number, to: number, value: string) => ({
    uuid: uuid(day, `Sleep ${kind}`, from),
    startDate: from,
    endDate: to,
    value,
    ...BAND,
    recordDate: sleepDate,
    offsetFromUTC: offsetText(offset),
  });
  const inBedTotalTime = (end - start) / 60;
  const awakeTotalTime = stages.reduce((sum, stage) => sum + (stage.isAwake ? stage.end - stage.start : 0), 0) / 60;
  // What isn't awake is sleep, so the two add up to the time in bed. For the quality below, 480
  // minutes in bed with 30 awake give 100 * 420 / 480, rounded to 88; 400 minutes with 30 awake
  // are measured against 440 and give 77.
  const sleepTotalTime = inBedTotalTime - awakeTotalTime;
  return {
    Sleep: [
      row('in bed', start, end, '0'),
      ...stages.map((stage) => row('stage', stage.start, stage.end, stage.isAwake ? '2' : '1')),
    ],
    SleepStatistic: [
      {
        sleepDate,
        lunarDay: lunarDay(day.number),
        inBedStartTime: start,
        inBedEndTime: end,
        inBedTotalTime,
        sleepTotalTime,
        awakeTotalTime,
        // Lying awake counts twice, and a short night is no good one, however soundly one slept.
        quality: Math.round((100 * (sleepTotalTime - awakeTotalTime)) / Math.max(inBedTotalTime, 440)),
        sourceId: BAND.sourceId,
      },
    ],
  };
}

/** All rows of a day, whether it has come to its end or not. */
function rowsOf(person: Person, number: number, offset: number) {
  // Local midnight in UTC: with an offset of 480 it is 16:00 on the day before.
  const midnight = number * DAY - offset * 60;
  const night = nightOf(person, number, midnight);
  // The coming night can begin before midnight, so the evening of this day needs it as well.
  const nextNight = nightOf(person, number + 1, midnight + DAY);
  // In a half-hour zone midnight isn't on a whole hour of UTC. With an offset of 330 it is 18:30,
  // so the hours start at 19:00, which is 00:30 local time and still has number 0. The next day
  // starts 24 hours on, so neighbouring days share no hour.
  const firstHour = Math.ceil(midnight / HOUR) * HOUR;
  const day: Day = {
    person,
    number,
    hours: Array.from({ length: 24 }, (_value, index) => {
      const start = firstHour + index * HOUR;
      return { start, number: Math.floor((start - midnight) / HOUR) };
    }),
    isBandWorn: isBandWorn(person, number),
    // Counts the whole night as asleep, its waking stages too.
    isAsleep: (time) => time < night.end || time >= nextNight.start,
  };
  const steps = stepsOf(day);
  return {
    ...heartRateTables(day, steps),
    ...bloodPressureTables(day),
    BloodGlucose: glucoseTable(day),
    ...sleepTables(day, night, offset),
    ...stepTables(day, steps),
  };
}

/**
 * What a wristband, a phone, a blood-pressure monitor and a glucose meter have measured on one day, by table of the app's local database.
 * The same person and day give the same rows, but only whole hours and nights that are over by `now`. `offset` is the
 * minutes by which local time is ahead of UTC.
 */
export function vitalSignsOf(person: Person, day: number, offset: number, now: number) {
  // The day is drawn to its end first and cut afterwards. A later `now` can therefore add rows but
  // not alter those that were given before.
  const rows = rowsOf(person, day, offset);
  // At 10:20 this is 10:00, so an hour shows up when it is complete.
  const end = Math.floor(now / HOUR) * HOUR;
  // Also true without a night, when both sleep tables are empty anyway. A night comes whole or not
  // at all.
  const isNightOver = rows.SleepStatistic.every(({ inBedEndTime }) => inBedEndTime <= end);
  // The start is enough to go by: step samples end within their hour, and the other samples end as
  // they start.
  const isSampled = ({ startDate }: { startDate: number }) => startDate < end;
  const isCounted = ({ recordDateTime }: { recordDateTime: number }) => recordDateTime < end;
  return {
    HeartRate: rows.HeartRate.filter(isSampled),
    HeartRateStatistic: rows.HeartRateStatistic.filter(isCounted),
    BloodPressure: rows.BloodPressure.filter(isSampled),
    BloodPressureStatistic: rows.BloodPressureStatistic.filter(isCounted),
    BloodGlucose: rows.BloodGlucose.filter(isSampled),
    Sleep: isNightOver ? rows.Sleep : [],
    SleepStatistic: isNightOver ? rows.SleepStatistic : [],
    Step: rows.Step.filter(isSampled),
    StepCountStatistic: rows.StepCountStatistic.filter(isCounted),
  };
}

/**
 * A table that is added to vitalSignsOf has to be named here too. The cast in vitalSignsBetween
 * would hide that it is absent.
 */
const TABLES = [
  'HeartRate',
  'HeartRateStatistic',
  'BloodPressure',
  'BloodPressureStatistic',
  'BloodGlucose',
  'Sleep',
  'SleepStatistic',
  'Step',
  'StepCountStatistic',
] as const;

/**
 * `from` and `to` are days since 1970, `offset` is in minutes and `now` in seconds.
 */
interface Span {
  from: number;
  to: number;
  offset: number;
  now: number;
}

/** The rows of several days, the last one included. */
export function vitalSignsBetween(person: Person, { from, to, offset, now }: Span) {
  // When `to` lies before `from` there are no days, and each table comes out empty.
  const days = Array.from({ length: to - from + 1 }, (_value, index) =>
    vitalSignsOf(person, from + index, offset, now),
  );
  // Rows differ from table to table, so they pass as unknown here and get their types back from
  // the cast.
  const tables = TABLES.map((table) => [table, days.flatMap((day): unknown[] => day[table])]);
  return Object.fromEntries(tables) as ReturnType<typeof vitalSignsOf>;
}

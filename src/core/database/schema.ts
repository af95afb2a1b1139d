/** What every sample tells about where it came from. */
const SOURCE_COLUMNS = `sourceId varchar(255),
  sourceName varchar(30),
  deviceHardware varchar(50),
  deviceSoftware varchar(50),
  deviceManufacturer varchar(50),
  deviceName varchar(50),
  metadata varchar(255),
  serverFlag boolean default(0),
  accountUid varchar(36) NOT NULL,
  executeFlag boolean default(0)`;

/** The first second of the UTC hour that a time lies in. */
const hourOf = (time: string) => `(${time} - ${time} % 3600)`;

/**
 * Notes a deletion for the sync worker, once. "INSERT OR IGNORE" would not do: in a trigger, the conflict clause of the
 * statement that fires it counts instead.
 */
const logDeletion = (key: string, tableName: string) => `INSERT INTO DeleteLog (uuid, tableName)
    SELECT CAST(${key} AS TEXT), '${tableName}'
    WHERE NOT EXISTS (SELECT 1 FROM DeleteLog WHERE uuid = CAST(${key} AS TEXT) AND tableName = '${tableName}');`;

/**
 * The pair of key and table is unique, so a key is noted once per table. `uuid` holds more than
 * sample ids: the triggers below also write the key of a statistic into it as text, such as '7200'
 * for the hour that begins there, and a reader has to look at `tableName` to know which kind it
 * has.
 */
const DELETE_LOG = `CREATE TABLE IF NOT EXISTS DeleteLog (
  uuid varchar(36) NOT NULL,
  tableName varchar(15) NOT NULL,
  CONSTRAINT PK_STEPSTATISTIC PRIMARY KEY (uuid, tableName)
)`;

/**
 * On update, a maximum can only rise and a minimum only fall: with 120 stored, writing 110 fires
 * `HRS_MaxUpdate`, which puts 120 back, and that second write no longer meets the WHEN condition.
 * An hour's range can therefore shrink only after its row is gone, which `HR_Delete` sees to.
 * Deleting a sample of 7260 removes the statistic of hour 7200 and sets `executeFlag` back to 0 on
 * the samples left in that hour.
 */
const HEART_RATE = [
  `CREATE TABLE IF NOT EXISTS HeartRate (
  uuid varchar(36) PRIMARY KEY NOT NULL,
  startDate integer NOT NULL,
  endDate integer NOT NULL,
  value decimal NOT NULL,
  unit varchar(10) NOT NULL,
  ${SOURCE_COLUMNS}
)`,
  `CREATE TABLE IF NOT EXISTS HeartRateStatistic (
  recordDateTime integer PRIMARY KEY NOT NULL,
  minimum decimal NOT NULL,
  maximum decimal NOT NULL
)`,
  `CREATE TRIGGER IF NOT EXISTS HRS_MaxUpdate AFTER UPDATE OF maximum ON HeartRateStatistic
WHEN OLD.maximum > NEW.maximum
BEGIN
  UPDATE HeartRateStatistic SET maximum = OLD.maximum WHERE recordDateTime = NEW.recordDateTime;
END`,
  `CREATE TRIGGER IF NOT EXISTS HRS_MinUpdate AFTER UPDATE OF minimum ON HeartRateStatistic
WHEN OLD.minimum < NEW.minimum
BEGIN
  UPDATE HeartRateStatistic SET minimum = OLD.minimum WHERE recordDateTime = NEW.recordDateTime;
END`,
  `CREATE TRIGGER IF NOT EXISTS HR_Delete AFTER DELETE ON HeartRate
BEGIN
  UPDATE HeartRate SET executeFlag = 0 WHERE ${hourOf('startDate')} = ${hourOf('OLD.startDate')};
  DELETE FROM HeartRateStatistic WHERE recordDateTime = ${hourOf('OLD.startDate')};
  ${logDeletion('OLD.uuid', 'HeartRate')}
END`,
];

/**
 * Either value may be null, as may the bounds in the statistic. No trigger guards those bounds on
 * update, in contrast to heart rate, so an update stores just what it is given. A deletion drops
 * the statistic of the whole hour but logs the sample alone.
 */
const BLOOD_PRESSURE = [
  `CREATE TABLE IF NOT EXISTS BloodPressure (
  uuid varchar(36) PRIMARY KEY NOT NULL,
  startDate integer NOT NULL,
  endDate integer NOT NULL,
  diastolicValue tinyint,
  systolicValue smallint,
  unit varchar(20) NOT NULL,
  ${SOURCE_COLUMNS},
  result varchar(10)
)`,
  `CREATE TABLE IF NOT EXISTS BloodPressureStatistic (
  recordDateTime integer PRIMARY KEY NOT NULL,
  diastolicMin decimal,
  diastolicMax decimal,
  systolicMin decimal,
  systolicMax decimal
)`,
  `CREATE TRIGGER IF NOT EXISTS BP_Delete AFTER DELETE ON BloodPressure
BEGIN
  UPDATE BloodPressure SET executeFlag = 0 WHERE ${hourOf('startDate')} = ${hourOf('OLD.startDate')};
  DELETE FROM BloodPressureStatistic WHERE recordDateTime = ${hourOf('OLD.startDate')};
  ${logDeletion('OLD.uuid', 'BloodPressure')}
END`,
];

/**
 * Samples belong together by `recordDate`, not by hour, and an insert discards the statistic as a
 * deletion does. Write the samples first, then the statistic: a later sample would remove it
 * again. Two samples for date 86400 leave one note ('86400', 'SleepStatistic'), even if there was
 * no statistic yet, and inserting the new statistic takes that note out. Only rows with value '0'
 * get their `executeFlag` reset.
 */
const SLEEP = [
  `CREATE TABLE IF NOT EXISTS Sleep (
  uuid varchar(36) PRIMARY KEY NOT NULL,
  startDate integer NOT NULL,
  endDate integer NOT NULL,
  value char(1) NOT NULL,
  ${SOURCE_COLUMNS},
  recordDate integer NOT NULL,
  offsetFromUTC char(6) NOT NULL
)`,
  `CREATE TABLE IF NOT EXISTS SleepStatistic (
  sleepDate integer PRIMARY KEY NOT NULL,
  lunarDay char(2) NOT NULL,
  inBedStartTime integer NOT NULL,
  inBedEndTime integer NOT NULL,
  inBedTotalTime integer NOT NULL,
  sleepTotalTime integer,
  awakeTotalTime integer,
  quality integer,
  sourceId varchar(255),
  serverFlag boolean default(0)
)`,
  `CREATE TRIGGER IF NOT EXISTS SLEEP_Insert AFTER INSERT ON Sleep
BEGIN
  UPDATE Sleep SET executeFlag = 0 WHERE recordDate = NEW.recordDate AND value = '0';
  DELETE FROM SleepStatistic WHERE sleepDate = NEW.recordDate;
  ${logDeletion('NEW.recordDate', 'SleepStatistic')}
END`,
  `CREATE TRIGGER IF NOT EXISTS SLEEP_Delete AFTER DELETE ON Sleep
BEGIN
  UPDATE Sleep SET executeFlag = 0 WHERE recordDate = OLD.recordDate AND value = '0';
  DELETE FROM SleepStatistic WHERE sleepDate = OLD.recordDate;
  ${logDeletion('OLD.uuid', 'Sleep')}
  ${logDeletion('OLD.recordDate', 'SleepStatistic')}
END`,
  `CREATE TRIGGER IF NOT EXISTS SLEEPSTATISTIC_Insert AFTER INSERT ON SleepStatistic
BEGIN
  DELETE FROM DeleteLog WHERE uuid = CAST(NEW.sleepDate AS TEXT) AND tableName = 'SleepStatistic';
END`,
];

/**
 * One hour can have a row for each `source`, and a deletion spares the one with source '0'.
 * Deleting a step sample of 7260 logs its uuid and also '7200' for StepCountStatistic; that second
 * note names the hour without a source, and is written whether or not a row was there.
 */
const STEP = [
  `CREATE TABLE IF NOT EXISTS Step (
  uuid varchar(36) PRIMARY KEY NOT NULL,
  startDate integer NOT NULL,
  endDate integer NOT NULL,
  value integer NOT NULL,
  unit varchar(20) NOT NULL,
  ${SOURCE_COLUMNS}
)`,
  `CREATE TABLE IF NOT EXISTS StepCountStatistic (
  recordDateTime integer NOT NULL,
  count integer NOT NULL,
  calorie decimal(10,2) NOT NULL,
  source char(1) NOT NULL,
  serverFlag boolean default(0),
  CONSTRAINT PK_STEPSTATISTIC PRIMARY KEY (recordDateTime, source)
)`,
  `CREATE TRIGGER IF NOT EXISTS STEP_Delete AFTER DELETE ON Step
BEGIN
  UPDATE Step SET executeFlag = 0 WHERE ${hourOf('startDate')} = ${hourOf('OLD.startDate')};
  DELETE FROM StepCountStatistic WHERE recordDateTime = ${hourOf('OLD.startDate')} AND source <> '0';
  ${logDeletion('OLD.uuid', 'Step')}
  ${logDeletion(hourOf('OLD.startDate'), 'StepCountStatistic')}
END`,
];

/**
 * No statistic and no trigger belong to this table, so a deletion here leaves no note in DeleteLog
 * by itself. SQLite keeps a fraction such as 5.5 in spite of the integer column. A column added
 * here does not reach a table that exists already, because IF NOT EXISTS then skips the whole
 * statement.
 */
export const BLOOD_GLUCOSE = `CREATE TABLE IF NOT EXISTS BloodGlucose (
  uuid varchar(36) PRIMARY KEY NOT NULL,
  startDate integer NOT NULL,
  endDate integer NOT NULL,
  value integer NOT NULL,
  unit varchar(20) NOT NULL,
  sourceDataType varchar(20),
  dataType varchar(40) NOT NULL,
  ${SOURCE_COLUMNS}
)`;

/** Whose data the tables hold, in one row. */
const OWNER = 'CREATE TABLE IF NOT EXISTS Owner (accountUid varchar(36) NOT NULL)';

/** Everything in the file, which the sync worker reads and writes too. Tables come before what refers to them. */
export const SCHEMA = [OWNER, DELETE_LOG, ...HEART_RATE, ...BLOOD_PRESSURE, ...SLEEP, ...STEP, BLOOD_GLUCOSE];

/** Goes up with each change of the schema. Files that were made before it was counted say 0. */
export const SCHEMA_VERSION = 2;

/**
 * These are the tables of `SCHEMA` without Owner. The list is kept by hand, so a new table has to
 * be added here as well. Deleting from HeartRate, BloodPressure, Sleep or Step writes to DeleteLog
 * through the triggers.
 */
export const TABLES = [
  'DeleteLog',
  'BloodPressure',
  'BloodPressureStatistic',
  'HeartRate',
  'HeartRateStatistic',
  'Sleep',
  'SleepStatistic',
  'Step',
  'StepCountStatistic',
  'BloodGlucose',
] as const;

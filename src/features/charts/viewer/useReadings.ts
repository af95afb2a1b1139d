import { useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { useLatest } from '../../../core/useLatest';
import { checkIsOverYear, yearAgo } from '../chartSeriesHelpers';
import type { OnChangeRange, RangeSummary } from '../rangeSummary';
import { type TypeIndex, TYPE_INDEX } from '../vitalSigns';
import { type AskedRange, type Reading, signs, summaryOf, viewOf } from './readings';

type BySign<Value> = Partial<Record<TypeIndex, Value>>;

const NAMES = ['HeartRate', 'BloodPressure', 'Activity', 'Sleep', 'Glucose'] as const;
const IS_OVER_YEAR = [
  'hrIsOverYear',
  'bpIsOverYear',
  'activityIsOverYear',
  'sleepIsOverYear',
  'glucoseIsOverYear',
] as const satisfies readonly (keyof RangeSummary)[];

/**
 * Reads ranges of the vital signs from the local database, keeps the last one of each, and reports it. A sign that is
 * asked again forgets the former question, whenever its answer comes.
 */
export function useReadings(shown: TypeIndex, given: Reading | null, onChangeRange?: OnChangeRange) {
  const [readings, setReadings] = useState<BySign<Reading>>(given ? { [given.typeIndex]: given } : {});
  /** The signs that have data, in this range or another. */
  const [known, setKnown] = useState<BySign<boolean>>(given?.hasRows ? { [given.typeIndex]: true } : {});
  const [loading, setLoading] = useState<BySign<boolean>>({});
  const latest = useLatest({ shown, readings, known, onChangeRange });
  const questions = useRef<BySign<number>>({});
  const ages = useRef<BySign<boolean>>({});
  const [yearAgoDate] = useState(yearAgo);

  useEffect(() => {
    const asked = questions.current;
    return () => {
      for (const sign of Object.values(TYPE_INDEX)) asked[sign] = (asked[sign] ?? 0) + 1;
    };
  }, []);

  const ageOf = useCallback((sign: TypeIndex) => {
    const isOverYear = ages.current[sign] ?? false;
    return { [IS_OVER_YEAR[sign]]: isOverYear, isOverYear };
  }, []);

  /** Begins a question; the answer counts while it is the latest one. */
  const begin = useCallback((sign: TypeIndex) => {
    const number = (questions.current[sign] ?? 0) + 1;
    questions.current[sign] = number;
    setLoading((signsLoading) => ({ ...signsLoading, [sign]: true }));
    return () => questions.current[sign] === number;
  }, []);
  const end = useCallback((sign: TypeIndex) => setLoading((signsLoading) => ({ ...signsLoading, [sign]: false })), []);

  const load = useCallback(
    async (sign: TypeIndex, range: AskedRange) => {
      const isWanted = begin(sign);
      let reading: Reading;
      try {
        reading = await signs[sign].read(range);
      } catch (error) {
        console.error(`db query${NAMES[sign]}DataByRange error: `, error);
        reading = signs[sign].empty(range);
      }
      if (!isWanted()) return;
      const { shown: now, known: knownNow, onChangeRange: report } = latest.current;
      const hasData = Boolean(knownNow[sign]) || reading.hasRows;
      setReadings((former) => ({ ...former, [sign]: reading }));
      if (hasData) setKnown((former) => ({ ...former, [sign]: true }));
      end(sign);
      report?.({ ...summaryOf(reading, hasData ? 1 : 0, sign === now), ...ageOf(sign) }, sign);
    },
    [ageOf, begin, end, latest],
  );

  /** Reads the newest data, or the given range where there are any. Where there never were any the report is null. */
  const open = useCallback(
    async (sign: TypeIndex, range?: AskedRange) => {
      const isWanted = begin(sign);
      try {
        const newest = await signs[sign].findNewest();
        if (!isWanted()) return;
        if (newest) {
          ages.current[sign] = checkIsOverYear(newest.date, yearAgoDate);
          latest.current.known = { ...latest.current.known, [sign]: true };
          setKnown((former) => ({ ...former, [sign]: true }));
          await load(sign, range ?? newest.range);
          return;
        }
        // With the last value gone, the range on show is an empty one.
        const { shown: now, readings: before, onChangeRange: report } = latest.current;
        const former = before[sign];
        const empty = former && signs[sign].empty(former.range);
        ages.current[sign] = false;
        setKnown((signsKnown) => ({ ...signsKnown, [sign]: false }));
        setReadings((all) => ({ ...all, [sign]: empty }));
        report?.(empty ? { ...summaryOf(empty, 0, sign === now), ...ageOf(sign) } : null, sign);
      } catch (error) {
        console.error(`db query${NAMES[sign]}DataDefault error: `, error);
      }
      if (isWanted()) end(sign);
    },
    [ageOf, begin, end, latest, load, yearAgoDate],
  );

  /** Reports once more what is there already. */
  const repeat = useCallback(
    (reading: Reading) => {
      const { typeIndex } = reading;
      const dataSize = latest.current.known[typeIndex] ? 1 : 0;
      latest.current.onChangeRange?.({ typeIndex, ...viewOf(reading, dataSize), ...ageOf(typeIndex) }, typeIndex, true);
    },
    [ageOf, latest],
  );

  return useMemo(
    () => ({ readings, known, loading, load, open, repeat }),
    [readings, known, loading, load, open, repeat],
  );
}

import dayjs from 'dayjs';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import type { RangeType } from '../../../core/appConstants';
import type { DateRange } from '../chartTypes';
import { TYPE_INDEX, type TypeIndex } from '../vitalSigns';
import type { StepChartProps, StepReport } from './stepTypes';

/** What a chart asks the database for. */
export interface Request<Data = unknown> {
  rangeType: RangeType;
  range: DateRange;
  /** What was read before. */
  former: Data | null;
  /** Tells the screen of one answer, and whether this vital sign has ever had data here. */
  report: (typeIndex: TypeIndex, hasData: boolean, describe: (isKnown: boolean) => StepReport) => void;
}

interface View<Data> {
  rangeType: RangeType;
  range: DateRange;
  /** Nothing before the first answer. */
  data: Data | null;
}

/** Longer than that, an old picture doesn't stand under a new range. */
const PATIENCE = 300;

/**
 * Reads anew with each range that a chart is given. The old picture stays until the new one is complete, so that nothing
 * blinks. An answer to an older range changes and reports nothing.
 */
export function useRangeData<Data>(props: StepChartProps, read: (request: Request<Data>) => Promise<Data>): View<Data> {
  const [today] = useState((): DateRange => [dayjs().startOf('day').toDate(), dayjs().endOf('day').toDate()]);
  const { typeIndex = TYPE_INDEX.heartRate, rangeType = 'day', dateRange = today } = props;
  const [view, setView] = useState<View<Data>>({ rangeType, range: dateRange, data: null });
  const former = useRef<Data | null>(null);
  const known = useRef(new Set<TypeIndex>());
  const tell = useEffectEvent((report: StepReport, sign: TypeIndex) => props.onChangeRange?.(report, sign));

  useEffect(() => {
    let isWanted = true;
    const show = (data: Data | null) => setView({ rangeType, range: dateRange, data });
    const late = setTimeout(() => show(null), PATIENCE);
    const report: Request['report'] = (sign, hasData, describe) => {
      if (!isWanted) return;
      if (hasData) known.current.add(sign);
      tell(describe(known.current.has(sign)), sign);
    };
    void read({ rangeType, range: dateRange, former: former.current, report }).then((data) => {
      if (!isWanted) return;
      clearTimeout(late);
      former.current = data;
      show(data);
    });
    return () => {
      isWanted = false;
      clearTimeout(late);
    };
  }, [read, typeIndex, rangeType, dateRange]);

  return view;
}

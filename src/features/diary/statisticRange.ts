import dayjs from 'dayjs';

/** The days of the statistics. They travel as local times, since screens and store know no dates. */
export interface DaySpan {
  /** Within the first and the last day. */
  preDay: number;
  curDay: number;
  /** The chosen tab. */
  rangeIndex: number;
  /** How many days there are. */
  rangeValue: number;
}

const TABS = [7, 14, 30];
/** Stands behind the tabs. */
export const OWN_RANGE = TABS.length;

/** The days of a tab, up to today. */
export const lastDays = (rangeIndex: number): DaySpan => {
  const rangeValue = TABS[rangeIndex] ?? 0;
  const curDay = dayjs();
  return {
    preDay: curDay.subtract(rangeValue - 1, 'day').valueOf(),
    curDay: curDay.valueOf(),
    rangeIndex,
    rangeValue,
  };
};

/** As many days before (-1) or after them (1). */
export const turnRange = (range: DaySpan, turn: -1 | 1): DaySpan => {
  const shift = (day: number) =>
    dayjs(day)
      .add(turn * range.rangeValue, 'day')
      .valueOf();
  return { ...range, preDay: shift(range.preDay), curDay: shift(range.curDay) };
};

/** Whether the following days have yet to come. */
export const isDisabled = (range: DaySpan) => turnRange(range, 1).preDay > Date.now();

export const spanOf = ({ preDay, curDay }: DaySpan) => ({
  startDate: dayjs(preDay).startOf('day').toDate(),
  endDate: dayjs(curDay).endOf('day').toDate(),
});

import type { ChartPoint } from '../charts/chartTypes';
import { startOfGivenDay } from './dayStamp';
import type { Severities, Statistics } from './diaryService';

export interface ItemCount {
  /** The code of the item. */
  name: string;
  num: number;
  show: boolean;
}
export interface DayMemo {
  diaryDate: number;
  diaryMemo: string;
  /** The text is unfolded. */
  show: boolean;
}
interface Section<Title, Item> {
  title: Title;
  items: readonly Item[];
}
export type DiaryStatistic = readonly [
  Section<'DiaryC-Mood', ItemCount>,
  Section<'DiaryC-Habit', ItemCount>,
  Section<'DiaryC-Symptom', ItemCount>,
  Section<'DiaryC-Memo', DayMemo>,
];

const countsOf = (counts: Statistics['mood']): ItemCount[] =>
  counts.map(({ itemCode, dataCount }) => ({ name: itemCode, num: dataCount, show: false }));

/** What was recorded in a span, section by section. */
export const makeStatisticData = ({ mood, habit, symptom, memos }: Statistics): DiaryStatistic => [
  { title: 'DiaryC-Mood', items: countsOf(mood) },
  { title: 'DiaryC-Habit', items: countsOf(habit) },
  { title: 'DiaryC-Symptom', items: countsOf(symptom) },
  {
    title: 'DiaryC-Memo',
    items: memos.flatMap(({ diaryDate, diaryMemo }) => (diaryMemo ? { diaryDate, diaryMemo, show: false } : [])),
  },
];

export const makeChartData = (severities: Severities): ChartPoint[] =>
  severities.map(({ date, severity }) => ({ x: startOfGivenDay(date), y: Math.trunc(severity ?? 0) }));

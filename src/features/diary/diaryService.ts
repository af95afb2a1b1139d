import * as v from 'valibot';
import {
  flag,
  flagOrNull,
  givenList,
  givenNumber,
  listOf,
  number,
  orNothing,
  text,
  textOrNull,
  wholeList,
} from '../../core/http/fields';
import { del, get, path, post } from '../../core/http/service';
import { readStamp } from './dayStamp';

const item = v.object({
  id: text,
  /** Names its picture. */
  itemCode: text,
  itemName: text,
  /** "DiaryC-Mood", "DiaryC-Habit" or "DiaryC-Symptom". */
  category: text,
  /** Of a symptom, such as "DiaryGS-Head". */
  itemGroup: text,
  /** The person wants to see it. */
  selected: flag,
});
export type DiaryItem = v.InferOutput<typeof item>;

const itemList = v.object({
  dataList: v.nullish(wholeList(item), () => []),
  /** There is at least one entry. */
  isExistData: flag,
  /** Titles of the categories and groups, by their codes. */
  diaryGroup: v.nullish(v.record(v.string(), text), () => ({})),
});

const stamp = v.pipe(v.unknown(), v.transform(readStamp), v.number());
const entry = v.object({
  id: text,
  diaryDate: stamp,
  diaryMemo: textOrNull,
  /** Symptoms have a severity from 1 to 3. */
  items: v.nullish(wholeList(v.object({ itemId: text, severity: number })), () => []),
});
export type DiaryEntry = v.InferOutput<typeof entry>;

const recordPage = v.object({ content: givenList(entry), number: givenNumber, last: flag });
export type DiaryPage = v.InferOutput<typeof recordPage>;

const counts = listOf(v.object({ itemCode: text, dataCount: givenNumber }));
const statistics = orNothing(
  v.object({
    mood: counts,
    habit: counts,
    symptom: counts,
    memos: listOf(v.object({ diaryDate: stamp, diaryMemo: text })),
  }),
);
export type Statistics = v.InferOutput<typeof statistics>;

const severities = givenList(v.object({ date: stamp, severity: number }));
export type Severities = v.InferOutput<typeof severities>;

export const getDiarySetting = () => get(path`api/diary/queryDiaryItem`, itemList);

export interface OneDay {
  /** Its stamp. */
  oneDate: number;
}
/** Null for a day without an entry. */
export const getDiaryByDate = ({ oneDate }: OneDay) =>
  post(path`api/diary/getDiaryByDate`, undefined, v.nullable(entry), { oneDate });

export type SavedEntry = Omit<DiaryEntry, 'id'> & {
  /** Null for a new one. */
  id: string | null;
};
/** Is refused when the day holds another entry. */
export const makeNewDiary = ({ diaryDate, ...given }: SavedEntry) =>
  post(path`api/diary/saveDiary`, { ...given, diaryDate: new Date(diaryDate) }, v.object({ success: flag }));

/** Whatever the service answers, the entry is gone. */
export const deleteDiary = (id: string) => del(path`api/diary/deleteDiary/${id}`);

export const getDiaryRecentUse = () => get(path`api/diary/getDiaryPersonalItemId`, givenList(text));

export const saveDiarySetting = (itemSet: { items: readonly string[] }) =>
  post(path`api/diary/saveDiaryPersonalItem`, itemSet, flagOrNull);

/** From the first instant of a day to the last one of another, here. */
export interface DateSpan {
  startDate: Date;
  endDate: Date;
}
export const getStatistics = (span: DateSpan) => post(path`api/diary/getStatistics`, span, statistics);
export const getStatisticChart = (question: DateSpan & { itemId: string }) =>
  post(path`api/diary/getItemDataForChart`, question, severities);

export interface DiaryFilter {
  diaryMemo: string | null;
  items: readonly { itemId: string }[] | null;
}
export const getDiaryRecord = (filter: DiaryFilter, page: number) =>
  post(path`api/diary/getRecord`, filter, recordPage, { page, size: 10 });

import type { DiaryEntry } from './diaryService';
import type { DaySpan } from './statisticRange';
import type { RecordFilter } from './useDiaryRecords';

export { Dairy as Diary } from './screens/Dairy';
export { DiaryAdd } from './screens/DiaryAdd';
export { DiaryAllData } from './screens/DiaryAllData';
export { DiaryEdit } from './screens/DiaryEdit';
export { DiarySearch } from './screens/DiarySearch';
export { DiarySelect } from './screens/DiarySelect';
export { DiarySetting } from './screens/DiarySetting';
export { DiaryStatistic } from './screens/DiaryStatistic';

declare module '../../navigation/params' {
  interface RouteParams {
    /** Any time of the local day to write about. */
    DiaryAdd: { model: { date: number } };
    /** With the filter in force. */
    DiaryAllData: { filter?: RecordFilter } | undefined;
    DiarySearch: { model: DaySpan };
    DiaryEdit: { model: { detail: DiaryEntry } };
  }
}

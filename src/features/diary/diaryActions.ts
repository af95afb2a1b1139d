import type { DateSpan, DiaryFilter, OneDay, SavedEntry } from './diaryService';
import type { DiarySetting } from './itemGroups';

/** The items, and which of them the person wants to see. */
export const getDiarySettingAction = () => ({ type: 'GET_DIARY_SETTING_REQUEST' }) as const;
export const getDiaryByDateAction = (params: OneDay) => ({ type: 'GET_DIARY_BY_DATE_REQUEST', params }) as const;
export const makeNewDiaryAction = (params: SavedEntry) => ({ type: 'MAKE_NEW_DIARY_REQUEST', params }) as const;
export const deleteDiaryAction = (mainId: string) => ({ type: 'DELETE_DIARY_REQUEST', mainId }) as const;
export const getDiaryRecentUseAction = () => ({ type: 'GET_DIARY_RECENT_USE_REQUEST' }) as const;
export const saveDiarySettingAction = (trueData: { items: readonly string[] }) =>
  ({ type: 'SAVE_DIARY_SETTING_REQUEST', trueData }) as const;
export const getStatisticAction = (dateRange: DateSpan) =>
  ({ type: 'GET_DIARY_STATISTIC_REQUEST', dateRange }) as const;
export const getStatisticChartAction = (params: DateSpan & { itemId: string }) =>
  ({ type: 'GET_DIARY_STATISTIC_CHART_REQUEST', params }) as const;
/** Takes the page, counted from 0, and the groups with the marks of the filter. */
export const getDiaryRecordAction = (params: DiaryFilter, cycle: number, setting: DiarySetting) =>
  ({ type: 'GET_DIARY_RECORD_REQUEST', params, cycle, setting }) as const;
/** Hands a span, told by two local times, back to the statistics. */
export const returnDateRangeAction = (preDay: number, curDay: number, rangeIndex: number, rangeValue: number) =>
  ({ type: 'DIARY_RETURN_DATE_RANGE', preDay, curDay, rangeIndex, rangeValue }) as const;

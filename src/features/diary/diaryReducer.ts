import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { ChartPoint } from '../charts/chartTypes';
import type * as actions from './diaryActions';
import type * as epics from './diaryEpics';
import { imgArray } from './diaryIcons';
import type { DiaryEntry, DiaryFilter, DiaryItem, DiaryPage } from './diaryService';
import { type DiaryStatistic, makeChartData, makeStatisticData } from './diaryStatistics';
import { createNewArray, createSetting, type DiarySetting, type ItemMap, mapItems } from './itemGroups';

export interface DiaryState {
  /** The last action that was handled. */
  state: ActionType | null;
  /** Of the last failure that the network banner has not reported. Nothing clears it. */
  errorMsg: string;
  isLoading: boolean;
  /** There is at least one entry. */
  isExistData: boolean;
  /** All items by id, and by code. */
  settingList: ItemMap;
  settingStatistic: ItemMap | null;
  /** The items as forms begin with them. */
  diarySetting: DiarySetting;
  /** Titles by code; null until the items have come. */
  diaryGroup: Readonly<Record<string, string>> | null;
  imgArray: typeof imgArray;
  /** The entry of the day that was asked for last; null when that day has none, and an empty list at first. */
  diaryByDate: DiaryEntry | null | readonly [];
  /** Whether the items to see were saved. */
  isSuccess: boolean;
  saveDiaryMsg: { success: boolean } | null;
  diaryRecord: DiaryPage | readonly [];
  /** The filter of the last page that was asked for, and the items as it marks them. */
  diarySelectParam: DiaryFilter | null;
  diarySelectSetting: DiarySetting | readonly [];
  diaryRecentUse: readonly string[];
  diaryStatistic: DiaryStatistic | null;
  chartData: readonly ChartPoint[];
  /** A span handed back to the statistics: its first and its last day, the chosen tab, and how many days it has. */
  dateRangeData: readonly number[];
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly diary: DiaryState;
  }
}

const initial: DiaryState = {
  state: null,
  errorMsg: '',
  isLoading: false,
  isExistData: false,
  settingList: {},
  settingStatistic: null,
  diarySetting: [
    { title: 'DiaryC-Mood', items: [], show: false },
    { title: 'DiaryC-Habit', items: [], show: false },
    { title: 'DiaryC-Symptom', subItems: [] },
  ],
  diaryGroup: null,
  imgArray: {},
  diaryByDate: [],
  isSuccess: false,
  saveDiaryMsg: null,
  diaryRecord: [],
  diarySelectParam: null,
  diarySelectSetting: [],
  diaryRecentUse: [],
  diaryStatistic: null,
  chartData: [],
  dateRangeData: [],
};

/** The items as they were chosen, until they are read again. */
const chosen = ({ settingList, diarySetting }: DiaryState, ids: readonly string[]) => {
  const choose = <Item extends DiaryItem>(item: Item) => ({ ...item, selected: ids.includes(item.id) });
  return {
    settingList: Object.fromEntries(Object.entries(settingList).map(([id, item]) => [id, choose(item)])),
    diarySetting: mapItems(diarySetting, choose),
  };
};

export function diaryReducer(
  diary: DiaryState = initial,
  action: ActionsOf<typeof actions> | AnswersOf<typeof epics>,
): DiaryState {
  const asked = { ...diary, state: action.type, isLoading: true };
  const answered = { ...diary, state: action.type, isLoading: false };
  const failed = (key: TextKey, { isTimeout }: { isTimeout?: boolean }) =>
    isTimeout ? answered : { ...answered, errorMsg: I18n.t(key) };

  switch (action.type) {
    case 'GET_DIARY_SETTING_REQUEST':
    case 'GET_DIARY_BY_DATE_REQUEST':
    case 'MAKE_NEW_DIARY_REQUEST':
    case 'DELETE_DIARY_REQUEST':
    case 'GET_DIARY_RECENT_USE_REQUEST':
    case 'SAVE_DIARY_SETTING_REQUEST':
    case 'GET_DIARY_STATISTIC_REQUEST':
    case 'GET_DIARY_STATISTIC_CHART_REQUEST':
      return asked;
    case 'GET_DIARY_RECORD_REQUEST':
      return { ...asked, diarySelectParam: action.params, diarySelectSetting: action.setting };

    case 'GET_DIARY_SETTING_SUCCESS': {
      const { dataList, isExistData, diaryGroup } = action.payload;
      const { setting, statistic } = createSetting(dataList);
      return {
        ...answered,
        isExistData,
        settingList: setting,
        settingStatistic: statistic,
        diarySetting: createNewArray(dataList),
        diaryGroup,
        imgArray,
      };
    }
    case 'GET_DIARY_BY_DATE_SUCCESS':
      return { ...answered, diaryByDate: action.payload };
    case 'MAKE_NEW_DIARY_SUCCESS':
      return { ...answered, saveDiaryMsg: action.payload };
    case 'DELETE_DIARY_SUCCESS':
      return answered;
    case 'GET_DIARY_RECENT_USE_SUCCESS':
      return { ...answered, diaryRecentUse: action.payload };
    case 'SAVE_DIARY_SETTING_SUCCESS':
      return {
        ...answered,
        ...(action.payload && chosen(diary, action.request.trueData.items)),
        isSuccess: action.payload,
      };
    case 'GET_DIARY_STATISTIC_SUCCESS':
      return { ...answered, diaryStatistic: makeStatisticData(action.payload) };
    case 'GET_DIARY_STATISTIC_CHART_SUCCESS':
      return { ...answered, chartData: makeChartData(action.payload) };
    case 'GET_DIARY_RECORD_SUCCESS':
      return { ...answered, diaryRecord: action.payload };
    case 'DIARY_RETURN_DATE_RANGE': {
      const { type: state, preDay, curDay, rangeIndex, rangeValue } = action;
      return { ...diary, state, dateRangeData: [preDay, curDay, rangeIndex, rangeValue] };
    }

    case 'GET_DIARY_SETTING_FAILURE':
    case 'GET_DIARY_BY_DATE_FAILURE':
    case 'GET_DIARY_RECENT_USE_FAILURE':
    case 'GET_DIARY_STATISTIC_FAILURE':
    case 'GET_DIARY_STATISTIC_CHART_FAILURE':
    case 'GET_DIARY_RECORD_FAILURE':
      return failed('common.error_getData', action);
    case 'MAKE_NEW_DIARY_FAILURE':
    case 'SAVE_DIARY_SETTING_FAILURE':
      return failed('common.error_save', action);
    case 'DELETE_DIARY_FAILURE':
      return failed('common.error_delete', action);
    default:
      return diary;
  }
}

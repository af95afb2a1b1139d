import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import { type FileNameMap, getFileNameMap } from '../healthBook/healthBookReducer';
import type { BasicItem } from '../healthBook/healthBookService';
import type { ActivityContent } from '../reservations/activityReservation';
import type { HealthReservation } from '../reservations/healthReservation';
import type { VisitReservation } from '../reservations/visitReservation';
import type { KindItem, Kinds } from './calendarKinds';
import type * as actions from './healthScheduleActions';
import type * as epics from './healthScheduleEpics';
import type { CalendarItem, DataList, DataYears } from './healthScheduleService';

export interface HealthScheduleState extends Kinds {
  /** The last action that was handled. */
  state: ActionType | null;
  errorMsg: string;
  isLoading: boolean;
  /** The years, the latest first, and at the same places their dates. */
  cardItem: readonly { title: string }[];
  dataYear: readonly (readonly string[])[];
  /** The dates that were answered last, and at the same places what lies on them. */
  dataItems: readonly { date: string }[];
  dataList: readonly { array: readonly CalendarItem[] }[];
  activityData: ActivityContent | null;
  serviceData: VisitReservation | null;
  healthData: HealthReservation | null;
  fileNameMap: FileNameMap;
  /** Which groups were on when the filter was last confirmed. */
  healthCheck: boolean;
  healthBook: boolean;
  resvItem: boolean;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly healthSchedule: HealthScheduleState;
  }
}

const initial: HealthScheduleState = {
  state: null,
  errorMsg: '',
  isLoading: false,
  bookType: [],
  checkType: [],
  resvType: [],
  dataYear: [],
  cardItem: [],
  dataList: [],
  dataItems: [],
  activityData: null,
  serviceData: null,
  healthData: null,
  fileNameMap: {},
  healthCheck: true,
  healthBook: true,
  resvItem: true,
};

const kind = (title: string): KindItem => ({ title, show: true });
const setBookType = (rows: readonly BasicItem[]) => rows.map(({ key, name }) => ({ ...kind(name), key }));

type Cards = HealthScheduleState['cardItem'];
const setCardItem = (years: DataYears): Cards =>
  Object.keys(years)
    .sort()
    .reverse()
    .map((title) => ({ title }));
const setDataYear = (years: DataYears, cards: Cards) => cards.map(({ title }) => [...(years[title] ?? [])].sort());

type Dates = HealthScheduleState['dataItems'];
const setDataItem = (list: DataList): Dates =>
  Object.keys(list)
    .sort()
    .map((date) => ({ date }));
const setDataList = (list: DataList, dates: Dates) => dates.map(({ date }) => ({ array: list[date] ?? [] }));

export function healthScheduleReducer(
  state: HealthScheduleState = initial,
  action: ActionsOf<typeof actions> | AnswersOf<typeof epics>,
): HealthScheduleState {
  const next = { ...state, state: action.type };
  switch (action.type) {
    case 'SCHEDULE_GET_REPORT_TYPE_REQUEST':
    case 'SCHEDULE_GET_DATA_YEARS_REQUEST':
    case 'SCHEDULE_GET_DATA_LIST_REQUEST':
    case 'SCHEDULE_GET_ACTIVITY_REQUEST':
    case 'SCHEDULE_GET_SERVICE_REQUEST':
    case 'SCHEDULE_GET_HEALTH_REQUEST':
      return { ...next, errorMsg: '', isLoading: true };
    case 'SCHEDULE_GET_REPORT_TYPE_SUCCESS':
      return {
        ...next,
        bookType: setBookType(action.payload),
        checkType: [kind(I18n.t('bookingIndex.title')), kind(I18n.t('healthReport.title'))],
        resvType: [kind(I18n.t('bookingService.title')), kind(I18n.t('menu.label.BookingActivityNavigator'))],
        fileNameMap: getFileNameMap(action.payload),
        isLoading: false,
      };
    case 'SCHEDULE_RESET_REPORT_TYPE': {
      const { bookData: bookType, checkData: checkType, resvData: resvType } = action;
      const { healthCheck, healthBook, resvItem } = action;
      return { ...next, bookType, checkType, resvType, healthCheck, healthBook, resvItem };
    }
    case 'SCHEDULE_GET_DATA_YEARS_SUCCESS': {
      const cardItem = setCardItem(action.payload);
      return { ...next, cardItem, dataYear: setDataYear(action.payload, cardItem), isLoading: false };
    }
    case 'SCHEDULE_GET_DATA_LIST_SUCCESS': {
      const dataItems = setDataItem(action.payload);
      return { ...next, dataItems, dataList: setDataList(action.payload, dataItems), isLoading: false };
    }
    case 'SCHEDULE_GET_ACTIVITY_SUCCESS':
      return { ...next, activityData: action.payload, isLoading: false };
    case 'SCHEDULE_GET_SERVICE_SUCCESS':
      return { ...next, serviceData: action.payload, isLoading: false };
    case 'SCHEDULE_GET_HEALTH_SUCCESS':
      return { ...next, healthData: action.payload, isLoading: false };
    case 'SCHEDULE_GET_REPORT_TYPE_FAILURE':
    case 'SCHEDULE_GET_DATA_YEARS_FAILURE':
    case 'SCHEDULE_GET_DATA_LIST_FAILURE':
    case 'SCHEDULE_GET_ACTIVITY_FAILURE':
    case 'SCHEDULE_GET_SERVICE_FAILURE':
    case 'SCHEDULE_GET_HEALTH_FAILURE':
      return {
        ...next,
        isLoading: false,
        errorMsg: action.isTimeout ? state.errorMsg : I18n.t('common.error_getData'),
      };
    default:
      return state;
  }
}

import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type { RootState } from '../../core/store/RootState';
import { isUnderWay } from '../../core/store/underWay';
import type { VisitReservation } from '../reservations/visitReservation';
import type * as actions from './bookingServiceActions';
import type * as epics from './bookingServiceEpics';
import type {
  EarlierVisit,
  LastContactInfo,
  RoomSetting,
  VisitDayQuota,
  VisitMenu,
  VisitTimeSlot,
} from './visitService';

export interface BookingServiceState {
  /** The last action that was handled. */
  state: ActionType | null;
  error: unknown;
  /** Why a visit could not be booked. */
  errorMsg: string;

  // What people have chosen to book: the key of a subject, the names of room and subject, a slot
  factory: string | number;
  groupName: string;
  subName: string;
  data: VisitTimeSlot | '';

  room: VisitMenu | '';
  groupMenu: readonly { key: string | number; label: string }[];
  subMenu: VisitMenu['subMenu'];

  // Of the chosen subject
  roomResvInfo: readonly EarlierVisit[];
  reserveEvents: readonly VisitDayQuota[];
  roomSetting: Partial<RoomSetting> | null;
  registerReservationResult: readonly VisitTimeSlot[];
  lastContactInfo: Partial<LastContactInfo>;

  /** The visits, and what they can be sorted by: their subjects and years, in the order in which they come. */
  bookingServiceData: readonly VisitReservation[];
  showOption: readonly { room: string; show: true }[];
  cardItems: readonly { title: string }[];
  bookingDataByYear: Readonly<Record<string, readonly VisitReservation[]>>;

  newCaseIsLoading: boolean;
  calendarIsLoading: boolean;
  bookingServiceIsLoading: boolean;
  bookingDataIsLoading: boolean;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly bookingService: BookingServiceState;
  }
}

/** The visits are read, or one is being cancelled, also by a screen that was left. */
export const isWaitingForVisits = (state: RootState) =>
  state.bookingService.bookingServiceIsLoading || isUnderWay(state, ['CANCEL_BKSERVICE_REQUEST']);

type BookingServiceAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const noVisits = { bookingServiceData: [], showOption: [], cardItems: [], bookingDataByYear: {} };

const initial: BookingServiceState = {
  state: null,
  error: null,
  errorMsg: '',
  factory: '',
  groupName: '',
  subName: '',
  data: '',
  room: '',
  groupMenu: [],
  subMenu: {},
  roomResvInfo: [],
  reserveEvents: [],
  roomSetting: {},
  registerReservationResult: [],
  lastContactInfo: {},
  ...noVisits,
  newCaseIsLoading: false,
  calendarIsLoading: false,
  bookingServiceIsLoading: false,
  bookingDataIsLoading: false,
};

const sortVisits = (bookingServiceData: readonly VisitReservation[]) => {
  const byYear = new Map<string, VisitReservation[]>();
  for (const visit of bookingServiceData) {
    const year = visit.visitDate.slice(0, 4);
    const visits = byYear.get(year);
    if (visits) visits.push(visit);
    else byYear.set(year, [visit]);
  }
  const subjects = new Set(bookingServiceData.map(({ typeName }) => typeName));
  return {
    bookingServiceData,
    showOption: [...subjects].map((room) => ({ room, show: true as const })),
    cardItems: [...byYear.keys()].map((title) => ({ title })),
    bookingDataByYear: Object.fromEntries(byYear),
  };
};

/** The banner of the network has told of a time-out. */
const failed = ({ payload, isTimeout }: { payload?: unknown; isTimeout?: boolean }) =>
  isTimeout ? {} : { error: payload };

export function bookingServiceReducer(
  former: BookingServiceState = initial,
  action: BookingServiceAction,
): BookingServiceState {
  const state = { ...former, state: action.type };
  const begun = { ...state, error: null, errorMsg: '' };
  switch (action.type) {
    case 'BKSERVICE_FACTORY': {
      const { factory, groupName, subName } = action;
      return { ...state, factory, groupName, subName };
    }
    case 'BKSERVICE_DETAIL':
      return { ...state, data: action.data };

    case 'GET_ROOM_DATA_REQUEST':
      return { ...begun, newCaseIsLoading: true };
    case 'GET_ROOM_DATA_SUCCESS': {
      const { groupMenu, subMenu } = action.payload;
      const rooms = groupMenu.map(({ key, name }) => ({ key, label: name }));
      return { ...state, newCaseIsLoading: false, room: action.payload, groupMenu: rooms, subMenu };
    }
    case 'GET_ROOM_DATA_FAILURE':
      return { ...state, newCaseIsLoading: false, ...failed(action) };

    case 'GET_BKSERVICE_DATA_REQUEST':
    case 'CANCEL_BKSERVICE_REQUEST':
      return { ...begun, bookingServiceIsLoading: true };
    case 'GET_BKSERVICE_DATA_SUCCESS':
      return { ...state, bookingServiceIsLoading: false, ...sortVisits(action.payload) };
    case 'GET_BKSERVICE_DATA_FAILURE':
      return { ...state, bookingServiceIsLoading: false, ...noVisits, ...failed(action) };
    case 'CANCEL_BKSERVICE_SUCCESS':
      // The visits are read again now.
      return { ...former, bookingServiceIsLoading: true };
    case 'CANCEL_BKSERVICE_FAILURE':
      return { ...state, bookingServiceIsLoading: false, ...failed(action) };

    case 'GET_ROOM_RESERVE_INFO_REQUEST':
      return { ...begun, calendarIsLoading: true, registerReservationResult: [], reserveEvents: [] };
    case 'GET_ROOM_RESERVE_INFO_SUCCESS':
      return { ...state, calendarIsLoading: false, ...action.payload };
    case 'GET_RESERVE_DATE_REQUEST':
      return { ...begun, calendarIsLoading: true, reserveEvents: [] };
    case 'GET_RESERVE_DATE_SUCCESS':
      return { ...state, calendarIsLoading: false, reserveEvents: action.payload };
    case 'GET_ROOM_RESERVE_INFO_FAILURE':
    case 'GET_RESERVE_DATE_FAILURE':
      return { ...state, calendarIsLoading: false, ...failed(action) };
    case 'GET_RESERVE_TIME_REQUEST':
      return { ...begun, calendarIsLoading: true, registerReservationResult: [] };
    case 'GET_RESERVE_TIME_SUCCESS':
      return { ...state, calendarIsLoading: false, registerReservationResult: action.payload };
    case 'GET_RESERVE_TIME_FAILURE':
      return { ...state, calendarIsLoading: false, registerReservationResult: [] };

    case 'MAKE_BKSERVICE_REQUEST':
      return { ...begun, bookingDataIsLoading: true };
    case 'MAKE_BKSERVICE_SUCCESS':
      return { ...state, bookingDataIsLoading: false };
    case 'MAKE_BKSERVICE_FAILURE': {
      const { isTimeout, errorMsg } = action as typeof action & { isTimeout?: boolean };
      return { ...state, bookingDataIsLoading: false, ...failed(action), errorMsg: isTimeout ? '' : errorMsg };
    }
    default:
      return former;
  }
}

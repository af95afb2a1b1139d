import type { LatestGlucose } from '../../core/database/healthDataQueries';
import type { GlucoseRule } from '../../core/glucose/glucoseSettingHelpers';
import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type * as actions from './glucoseActions';
import type * as epics from './glucoseEpics';
import type { DaySection } from './daySections';
import type { EditorAction, GlucoseDetail, SavedGlucose } from './glucoseTypes';

export interface GlucoseState {
  state: ActionType | null;
  /** Values are loaded, saved or deleted. */
  isLoading: boolean;
  isLoadingSetting: boolean;
  /** What a time of day presets in a new record. */
  settingRules: readonly GlucoseRule[];
  /** Schedule and thresholds, as the service sends them. */
  settingData: Readonly<Record<string, string>>;
  /** The newest value, if there is one. */
  latestData?: LatestGlucose;
  /** Unread messages about glucose. */
  count: number;
  /** How the editor is opened, and with what; after a save, what was saved. */
  action: EditorAction | '';
  glucoseDetail: GlucoseDetail | SavedGlucose | null;
  /** All values by day. */
  glucoseGroupData: readonly DaySection[];
  error: unknown;
  errorMsg: string;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly glucose: GlucoseState;
  }
}

type GlucoseAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: GlucoseState = {
  state: null,
  isLoading: false,
  isLoadingSetting: false,
  settingRules: [],
  settingData: {},
  latestData: undefined,
  count: 0,
  action: '',
  glucoseDetail: null,
  glucoseGroupData: [],
  error: null,
  errorMsg: '',
};

const NO_ERROR = { error: null, errorMsg: '' };
/** What the network banner has already said is not said again. */
const failure = ({ payload, isTimeout }: { payload: unknown; isTimeout?: boolean }, key: TextKey) =>
  isTimeout ? {} : { error: payload, errorMsg: I18n.t(key) };

export function glucoseReducer(glucose: GlucoseState = initial, action: GlucoseAction): GlucoseState {
  const state = action.type;
  switch (action.type) {
    case 'GET_GLUCOSE_REQUEST':
    case 'GET_GLUCOSE_LATEST_REQUEST':
    case 'GET_GLUCOSE_ALL_LIST_REQUEST':
    case 'UPDATE_GLUCOSE_RECORD_REQUEST':
    case 'DELETE_GLUCOSE_RECORD_REQUEST':
      return { ...glucose, ...NO_ERROR, state, isLoading: true };
    case 'UPDATE_GLUCOSE_SETTING_REQUEST':
      return { ...glucose, ...NO_ERROR, state, isLoadingSetting: true };

    case 'GET_GLUCOSE_SUCCESS':
    case 'GET_GLUCOSE_LATEST_SUCCESS':
      return { ...glucose, ...action.payload, state, isLoading: false };
    // Nobody waits for the count of messages, however slow the service is.
    case 'GET_GLUCOSE_UNREAD_REQUEST':
    case 'GET_GLUCOSE_UNREAD_FAILURE':
      return { ...glucose, state };
    case 'GET_GLUCOSE_UNREAD_SUCCESS':
      return { ...glucose, state, count: action.payload };
    case 'GET_GLUCOSE_ALL_LIST_SUCCESS':
      return { ...glucose, state, isLoading: false, glucoseGroupData: action.payload };
    case 'UPDATE_GLUCOSE_RECORD_SUCCESS':
      return { ...glucose, state, isLoading: false, glucoseDetail: action.payload };
    case 'DELETE_GLUCOSE_RECORD_SUCCESS':
      return { ...glucose, state, isLoading: false };
    case 'UPDATE_GLUCOSE_SETTING_SUCCESS': {
      const { settingRules, settingData } = action.payload;
      return { ...glucose, state, isLoadingSetting: false, settingRules, settingData };
    }

    case 'GET_GLUCOSE_FAILURE':
    case 'GET_GLUCOSE_LATEST_FAILURE':
    case 'GET_GLUCOSE_ALL_LIST_FAILURE':
      return { ...glucose, ...failure(action, 'glucose.error.fetchList'), state, isLoading: false };
    case 'UPDATE_GLUCOSE_RECORD_FAILURE':
      return { ...glucose, ...failure(action, 'common.error_save'), state, isLoading: false };
    case 'DELETE_GLUCOSE_RECORD_FAILURE':
      return { ...glucose, ...failure(action, 'common.error_delete'), state, isLoading: false };
    case 'UPDATE_GLUCOSE_SETTING_FAILURE':
      return { ...glucose, ...failure(action, 'common.error_save'), state, isLoadingSetting: false };

    case 'GLUCOSE_DETAIL': {
      const { glucoseDetail, action: editorAction } = action;
      return { ...glucose, state, glucoseDetail, action: editorAction };
    }
    default:
      return glucose;
  }
}

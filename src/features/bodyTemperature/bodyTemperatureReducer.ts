import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './bodyTemperatureActions';
import type * as epics from './bodyTemperatureEpics';
import type { TempInfo } from './bodyTemperatureService';

export interface BodyTemperatureState {
  /** The last action that was handled. */
  state: ActionType | null;
  isLoading: boolean;
  /** What to tell people of the last failure. */
  errorMsg: string;
  /** The last answer on the health statement. */
  tempInfo: Partial<TempInfo>;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly bodyTemperature: BodyTemperatureState;
  }
}

type BodyTemperatureAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: BodyTemperatureState = { state: null, isLoading: false, errorMsg: '', tempInfo: {} };

export function bodyTemperatureReducer(
  state: BodyTemperatureState = initial,
  action: BodyTemperatureAction,
): BodyTemperatureState {
  const { type } = action;
  switch (type) {
    case 'GET_BODY_TEMPERATURE_INFO_REQUEST':
    case 'SAVE_TEMPERATURE_INFO_REQUEST':
    case 'SAVE_HEALTH_STATEMENT_REQUEST':
      return { ...state, state: type, isLoading: true };
    case 'GET_BODY_TEMPERATURE_INFO_SUCCESS':
      return { ...state, state: type, isLoading: false, errorMsg: '', tempInfo: action.payload };
    case 'SAVE_TEMPERATURE_INFO_SUCCESS':
    case 'SAVE_HEALTH_STATEMENT_SUCCESS':
      return { ...state, state: type, isLoading: false, errorMsg: '' };
    case 'GET_BODY_TEMPERATURE_INFO_FAILURE':
      return { ...state, state: type, isLoading: false, errorMsg: I18n.t('bodyTemperature.error') };
    case 'SAVE_TEMPERATURE_INFO_FAILURE':
    case 'SAVE_HEALTH_STATEMENT_FAILURE':
      return { ...state, state: type, isLoading: false, errorMsg: I18n.t('common.error_save') };
    default:
      return state;
  }
}

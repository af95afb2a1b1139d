import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './languageActions';
import type * as epics from './languageEpics';
import type { LanguageEntry } from './languageList';

export interface LanguageState {
  /** The last step of a switch. */
  state: ActionType | null;
  isLoading: boolean;
  /** What the service offers, in its order. */
  languages: readonly LanguageEntry[];
  error: unknown;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly language: LanguageState;
  }
}

type LanguageAction =
  | { type: 'TRIGGER_IOT_ALERT' | 'GET_PERSONALINFOSETTING_REQUEST' | 'PRIVACY'; languages?: readonly LanguageEntry[] }
  | ActionsOf<typeof actions>
  | AnswersOf<typeof epics>;

const initial: LanguageState = { state: null, isLoading: false, languages: [], error: null };

export function languageReducer(state: LanguageState = initial, action: LanguageAction): LanguageState {
  switch (action.type) {
    case 'TRIGGER_IOT_ALERT':
    case 'GET_PERSONALINFOSETTING_REQUEST':
    case 'PRIVACY':
      return action.languages ? { ...state, languages: action.languages } : state;
    case 'UPDATE_LANGUAGE_CODE_REQUEST':
      return { ...state, state: action.type, error: null, isLoading: true };
    case 'UPDATE_LANGUAGE_CODE_SUCCESS':
      return { ...state, state: action.type, languages: action.payload, isLoading: false };
    case 'UPDATE_LANGUAGE_CODE_FAILURE':
      return { ...state, state: action.type, isLoading: false, error: action.payload };
    default:
      return state;
  }
}

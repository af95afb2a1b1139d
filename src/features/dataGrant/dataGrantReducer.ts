import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './dataGrantActions';
import type * as epics from './dataGrantEpics';
import type { GrantForm } from './dataGrantService';
import { grantsOf, type GrantSwitchItem, groupCodes, type Icd10Group, parseSwitchItems } from './grantItems';

export interface DataGrantState {
  /** The last request, or the answer to it when it went well. */
  state: ActionType | null;
  isLoading: boolean;
  /** The permissions as the service has them. */
  personalDefine: readonly GrantSwitchItem[] | null;
  oriItems: GrantForm;
  /** What counts as sensitive; it is asked for once in a session. */
  icdItems: readonly Icd10Group[];
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly dataGrant: DataGrantState;
  }
}

type DataGrantAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: DataGrantState = { state: null, isLoading: false, personalDefine: null, oriItems: {}, icdItems: [] };

export function dataGrantReducer(state: DataGrantState = initial, action: DataGrantAction): DataGrantState {
  const { type } = action;
  switch (type) {
    case 'GET_DATA_GRANT_PERSONAL_DEFINE_REQUEST':
    case 'UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE_REQUEST':
    case 'GET_DATA_GRANT_IDC_REQUEST':
      return { ...state, state: type, isLoading: true };
    case 'GET_DATA_GRANT_PERSONAL_DEFINE_SUCCESS':
    case 'UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE_SUCCESS': {
      const personalDefine = parseSwitchItems(action.payload);
      return { ...state, state: type, isLoading: false, personalDefine, oriItems: grantsOf(personalDefine) };
    }
    case 'GET_DATA_GRANT_IDC_SUCCESS':
      return { ...state, state: type, isLoading: false, icdItems: groupCodes(action.payload) };
    case 'GET_DATA_GRANT_PERSONAL_DEFINE_FAILURE':
    case 'UPDATE_DATA_GRANT_PERSONAL_DEFINE_DEF_VALUE_FAILURE':
    case 'GET_DATA_GRANT_IDC_FAILURE':
      return { ...state, isLoading: false };
    default:
      return state;
  }
}

import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './geneReportActions';
import type * as epics from './geneReportEpics';
import type { GeneAnalysisRow, SymptomAnalysisRow } from './geneReportService';

export interface GeneReportState {
  /** The last action that was handled. */
  state: ActionType | null;
  isLoading: boolean;
  /** Of the last failure that the network banner has not reported. Nothing clears it. */
  errorMsg: string;
  geneData: readonly GeneAnalysisRow[];
  symptomData: readonly SymptomAnalysisRow[];
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly geneReport: GeneReportState;
  }
}

type GeneReportAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: GeneReportState = { state: null, isLoading: false, errorMsg: '', geneData: [], symptomData: [] };

export function geneReportReducer(state: GeneReportState = initial, action: GeneReportAction): GeneReportState {
  const { type } = action;
  switch (type) {
    case 'GET_GENE_ANALYSIS_REQUEST':
    case 'GET_SYMPTOM_ANALYSIS_REQUEST':
      return { ...state, state: type, isLoading: true };
    case 'GET_GENE_ANALYSIS_SUCCESS':
      return { ...state, state: type, isLoading: false, geneData: action.payload };
    case 'GET_SYMPTOM_ANALYSIS_SUCCESS':
      return { ...state, state: type, isLoading: false, symptomData: action.payload };
    case 'GET_GENE_ANALYSIS_FAILURE':
    case 'GET_SYMPTOM_ANALYSIS_FAILURE':
      return {
        ...state,
        state: type,
        isLoading: false,
        errorMsg: action.isTimeout ? state.errorMsg : I18n.t('common.error_getData'),
      };
    default:
      return state;
  }
}

import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { PersonalProfile, QuestionnaireTemplate } from '../surveyPage/surveyService';
import type { KmArticle } from '../healthKnowledge/knowledgeService';
import type * as actions from './keyReportActions';
import type * as epics from './keyReportEpics';
import { type LatestKeyReport, type PreHraReport, resultsOf } from './keyReportRecords';

export interface KeyReportState {
  /** The last step of the questionnaire, or the last failure. */
  state: ActionType | null;
  /** The body map waits for its first list from the start. */
  isLoading: boolean;
  isLoadingDetail: boolean;
  isLoadingInitSurvey: boolean;
  isLoadingSurvey: boolean;
  allLatestKeyReport: readonly LatestKeyReport[];
  /** The same by organ. */
  allLatestKeyReportMap: Readonly<Record<string, LatestKeyReport>> | null;
  /** The report of the organ on show, and after a questionnaire what came of it. */
  preHRAReport: PreHraReport | null;
  preHRAPreReport: PreHraReport | null;
  articles: readonly KmArticle[];
  /** The organ on show, as its report calls it. */
  keyCode: string | null;
  dnoteId: string | number;
  personalProfile: PersonalProfile | null;
  dnoteData: QuestionnaireTemplate | null;
  error: unknown;
  /** What to tell people of the last failure. */
  errorMsg: string;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly keyReport: KeyReportState;
  }
}

type KeyReportAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;
type Failure = Extract<KeyReportAction, { type: `${string}_FAILURE` }> & { isTimeout?: boolean };

const initial: KeyReportState = {
  state: null,
  isLoading: true,
  isLoadingDetail: false,
  isLoadingInitSurvey: false,
  isLoadingSurvey: false,
  allLatestKeyReport: [],
  allLatestKeyReportMap: null,
  preHRAReport: null,
  preHRAPreReport: null,
  articles: [],
  keyCode: null,
  dnoteId: '',
  personalProfile: null,
  dnoteData: null,
  error: null,
  errorMsg: '',
};

/** After a time-out the banner speaks alone. */
const told = ({ isTimeout, payload }: Failure, key: TextKey) =>
  isTimeout ? {} : { error: payload, errorMsg: I18n.t(key) };

export function keyReportReducer(state: KeyReportState = initial, action: KeyReportAction): KeyReportState {
  const { type } = action;
  switch (type) {
    case 'FIND_ALL_LATEST_KEY_REPORT__KEY_REPORT_REQUEST':
      return { ...state, isLoading: true };
    case 'FIND_ALL_LATEST_KEY_REPORT__KEY_REPORT_SUCCESS': {
      const named = action.payload.filter(({ keyCode }) => keyCode);
      return {
        ...state,
        isLoading: false,
        allLatestKeyReport: action.payload,
        allLatestKeyReportMap: action.payload.length
          ? Object.fromEntries(named.map((report) => [report.keyCode, report]))
          : state.allLatestKeyReportMap,
      };
    }

    case 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_REQUEST':
      return { ...state, isLoadingDetail: true, preHRAReport: null };
    case 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_SUCCESS': {
      const { preHRAReport, articles } = action.payload;
      const keyCode = resultsOf(preHRAReport)[0]?.keyCode ?? null;
      return { ...state, isLoadingDetail: false, preHRAReport, articles: articles ?? [], keyCode };
    }
    case 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_PRE_REQUEST':
      return { ...state, isLoadingDetail: true, preHRAPreReport: null };
    case 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_PRE_SUCCESS':
      return { ...state, isLoadingDetail: false, preHRAPreReport: action.payload };
    case 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_FAILURE':
    case 'GET_LAST_RUN_PRE_HRA_REPORT__KEY_REPORT_PRE_FAILURE':
      return { ...state, state: type, isLoadingDetail: false, error: action.payload };

    case 'GET_KEY_REPORT_DNOTE_ID_REQUEST':
      return { ...state, state: type, isLoadingInitSurvey: true, errorMsg: '' };
    case 'GET_KEY_REPORT_DNOTE_ID_SUCCESS':
      return { ...state, ...action.payload };
    case 'GET_KEY_REPORT_DNOTE_ID_FAILURE':
      return { ...state, state: type, isLoadingInitSurvey: false, ...told(action, 'keyReportSurvey.initWarn') };
    case 'GET_KEY_REPORT_DNOTE_DATA_SUCCESS':
      return { ...state, state: type, isLoadingInitSurvey: false, dnoteData: action.payload };
    case 'GET_KEY_REPORT_DNOTE_DATA_FAILURE':
      return { ...state, state: type, isLoadingInitSurvey: false, ...told(action, 'keyReportSurvey.dNoteDataWarn') };

    case 'CREATE_KEY_REPORT_QUESTIONNAIRE_REQUEST':
    case 'START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_REQUEST':
    case 'OVERVIEW_RUN_ID__KEY_REPORT_REQUEST':
    case 'GET_ENGINE_STATUS__KEY_REPORT_REQUEST':
    case 'GET_PRE_HRA_REPORT__KEY_REPORT_REQUEST':
      return { ...state, state: type, isLoadingSurvey: true, errorMsg: '' };
    case 'CREATE_KEY_REPORT_QUESTIONNAIRE_SUCCESS':
      return { ...state, state: type, isLoadingSurvey: false };
    case 'CREATE_KEY_REPORT_QUESTIONNAIRE_FAILURE':
      return { ...state, state: type, isLoadingSurvey: false, ...told(action, 'keyReportSurvey.submitWarn') };
    case 'GET_PRE_HRA_REPORT__KEY_REPORT_SUCCESS':
      return { ...state, state: type, isLoadingSurvey: false, preHRAReport: action.payload };
    case 'FIND_ALL_LATEST_KEY_REPORT__KEY_REPORT_FAILURE':
    case 'START_HRA_ENGINE_FOR_APP_OVERVIEW__KEY_REPORT_FAILURE':
    case 'OVERVIEW_RUN_ID__KEY_REPORT_FAILURE':
    case 'GET_ENGINE_STATUS__KEY_REPORT_FAILURE':
    case 'GET_PRE_HRA_REPORT__KEY_REPORT_FAILURE':
      return { ...state, state: type, isLoading: false, isLoadingSurvey: false, error: action.payload };

    case 'KEY_REPORT_SURVEY':
      return { ...state, state: type, isLoadingInitSurvey: false, isLoadingSurvey: false };
    default:
      return state;
  }
}

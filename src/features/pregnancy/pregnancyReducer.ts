/*
 * Keeps the pregnancy state: the company's rules and forms, the filed reports, the report on show
 * with its filled forms, and the progress of each request. A request clears the last error and
 * raises a loading flag, which its outcome lowers again. Loading the reports takes two steps under
 * one flag, first the list and then the forms of the chosen report. A search for another report
 * changes what is on show only once its forms have come.
 */
import type { FieldOption } from '../../components/fields/fieldLines';
import type { Action, ActionsOf, Sent } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type { TextKey } from '../../i18n/zh-TW';
import type { QuestionnaireTemplate } from '../surveyPage/surveyService';
import type * as actions from './pregnancyActions';
import type * as epics from './pregnancyEpics';
import type { MaternalRegulation, SeqNo } from './pregnancyService';
import type { InformDate, InformType, MaternalQuestionnaireItem, MaternalRecord } from './reports';

export interface PregnancyState {
  /** The last action that was handled. */
  state: ActionType | null;
  isLoadingPregnancy: boolean;
  /**
   * Stays true from the request for the list, through its success, until the forms have come,
   * there turns out to be no report to show, or a step fails.
   */
  isLoadingDetail: boolean;
  isLoadingAddDetail: boolean;
  /**
   * Shared by loading the template of a form and sending a filled one.
   */
  isLoadingQuestionnaire: boolean;
  /** How many reports the person has filed. */
  pregnancyNum: number;
  /** The forms that can be filled. */
  questionnaireList: readonly FieldOption[];
  /** Those that were filled for the report on show. */
  questionnaireItems: readonly MaternalQuestionnaireItem[];
  /**
   * The key is the informType of a report, such as MatInfType01, and the label is its name.
   */
  matInfTypeList: readonly FieldOption[];
  /**
   * Empty until the regulation has been loaded, hence Partial.
   */
  matRegulation: Partial<MaternalRegulation['matRegulation']>;
  /** The day of the report on show, or of one that was sent since. */
  searchInformDate: number | null;
  /**
   * All the reports, of whatever day; informTypeList holds just the ones of one day that can be
   * chosen.
   */
  pregnancyList: readonly MaternalRecord[];
  informDateList: readonly InformDate[];
  /** The number of the report on show, or of one that was filed since. */
  seqNo: SeqNo | null;
  /** The reports of the same day. */
  informTypeList: readonly InformType[];
  /** The report on show. */
  selectData: MaternalRecord | { readonly seqNo?: undefined };
  dnoteData: Partial<QuestionnaireTemplate>;
  /**
   * The payload of the failure as it came. It can be falsy, so errorMsg is the surer sign that
   * something went wrong.
   */
  error: unknown;
  /** What to tell people of the last failure. */
  errorMsg: string;
}

/**
 * This adds the slice to the type of the root state only; it registers no reducer.
 */
declare module '../../core/store/RootState' {
  interface RootState {
    readonly pregnancy: PregnancyState;
  }
}

/**
 * Derived from the action creators and the epics, so a new one of either kind widens the union by
 * itself.
 */
type PregnancyAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: PregnancyState = {
  state: null,
  isLoadingPregnancy: false,
  isLoadingDetail: false,
  isLoadingAddDetail: false,
  isLoadingQuestionnaire: false,
  pregnancyNum: 0,
  questionnaireList: [],
  questionnaireItems: [],
  matInfTypeList: [],
  matRegulation: {},
  searchInformDate: null,
  pregnancyList: [],
  informDateList: [],
  seqNo: null,
  informTypeList: [],
  selectData: {},
  dnoteData: {},
  error: null,
  errorMsg: '',
};

const BEGUN = { error: null, errorMsg: '' } as const;
/**
 * The text is looked up when the failure is handled, so it stays in the language of that moment.
 */
const failed = (error: unknown, key: TextKey) => ({ error, errorMsg: I18n.t(key) });

/** The report that a search has asked for; the one after a list of reports is known by then. */
function searched(request: Action) {
  // After a list the request is GET_PREGNANCY_LIST_SUCCESS, whose case has already stored the
  // report; returning nothing leaves that in place.
  if (request.type !== 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST') return {};
  const { seqNo, informDate, selectData, informTypeList } = request as Action &
    Sent<typeof actions.getPregnancyQuestionnaireList>;
  return { seqNo, searchInformDate: informDate, selectData, informTypeList };
}

export function pregnancyReducer(state: PregnancyState = initial, action: PregnancyAction): PregnancyState {
  const { type } = action;
  switch (type) {
    case 'GET_MATERNAL_REGULATION_REQUEST':
      return { ...state, state: type, ...BEGUN, isLoadingPregnancy: true };
    case 'GET_MATERNAL_REGULATION_SUCCESS': {
      const { questionnaireList, matInfTypeList, pregnancyNum, matRegulation } = action.payload;
      return {
        ...state,
        state: type,
        isLoadingPregnancy: false,
        questionnaireList: questionnaireList.map((form) => ({
          key: form.questionnaireId,
          label: form.questionnaireName,
        })),
        matInfTypeList: matInfTypeList.map(({ groupCode, groupName }) => ({ key: groupCode, label: groupName })),
        pregnancyNum,
        matRegulation,
      };
    }
    case 'GET_MATERNAL_REGULATION_FAILURE':
      return { ...state, state: type, isLoadingPregnancy: false, ...failed(action.payload, 'pregnancy.error.fail') };

    case 'GET_PREGNANCY_LIST_REQUEST':
    case 'GET_PREGNANCY_QUESTIONNAIRE_LIST_REQUEST':
      return { ...state, state: type, ...BEGUN, isLoadingDetail: true };
    // isLoadingDetail is left on because the forms are still to come. Apart from informDate, which
    // the state calls searchInformDate, the payload has the state's own field names and is spread
    // as it is, so a field added in the handler lands in the state too.
    case 'GET_PREGNANCY_LIST_SUCCESS': {
      const { informDate, ...reports } = action.payload;
      return { ...state, state: type, searchInformDate: informDate, ...reports };
    }
    // No forms will be loaded after this, so the flag ends here. This payload has no selectData,
    // and without the reset the former report would stay on show beside a seqNo of null.
    case 'GET_PREGNANCY_EMPTY_LIST_SUCCESS': {
      const { informDate, ...reports } = action.payload;
      return {
        ...state,
        state: type,
        isLoadingDetail: false,
        searchInformDate: informDate,
        ...reports,
        selectData: {},
      };
    }
    // Report and forms change in one step. If a search fails instead, the former report keeps its
    // own forms.
    case 'GET_PREGNANCY_QUESTIONNAIRE_LIST_SUCCESS':
      return {
        ...state,
        state: type,
        isLoadingDetail: false,
        ...searched(action.request),
        questionnaireItems: action.payload,
      };
    case 'GET_PREGNANCY_LIST_FAILURE':
    case 'GET_PREGNANCY_QUESTIONNAIRE_LIST_FAILURE':
      return { ...state, state: type, isLoadingDetail: false, ...failed(action.payload, 'pregnancy.error.fail') };

    // The day is stored on sending, whereas seqNo waits for the service to accept the report.
    case 'ADD_MATERNAL_PREGNANCY_REQUEST':
      return {
        ...state,
        state: type,
        ...BEGUN,
        isLoadingAddDetail: true,
        searchInformDate: action.searchInformDate,
      };
    // An answer can arrive and still be a refusal: an empty number means that such a report exists
    // already. The state then names the FAILURE type though the action was a SUCCESS, so whoever
    // watches it sees one kind of failure, and errorMsg tells the reason.
    case 'ADD_MATERNAL_PREGNANCY_SUCCESS':
      if (action.payload) return { ...state, state: type, isLoadingAddDetail: false, seqNo: action.payload };
      return {
        ...state,
        state: 'ADD_MATERNAL_PREGNANCY_FAILURE',
        isLoadingAddDetail: false,
        ...failed(action.payload, 'pregnancy.error.exist'),
      };
    case 'ADD_MATERNAL_PREGNANCY_FAILURE':
      return { ...state, state: type, isLoadingAddDetail: false, ...failed(action.payload, 'pregnancy.error.submit') };

    case 'GET_PREGNANCY_QUESTIONNAIRE_REQUEST':
    case 'ADD_PREGNANCY_QUESTIONNAIRE_REQUEST':
      return { ...state, state: type, ...BEGUN, isLoadingQuestionnaire: true };
    case 'GET_PREGNANCY_QUESTIONNAIRE_SUCCESS':
      return { ...state, state: type, isLoadingQuestionnaire: false, dnoteData: action.payload };
    case 'ADD_PREGNANCY_QUESTIONNAIRE_SUCCESS':
      return { ...state, state: type, isLoadingQuestionnaire: false };
    case 'GET_PREGNANCY_QUESTIONNAIRE_FAILURE':
      return {
        ...state,
        state: type,
        isLoadingQuestionnaire: false,
        ...failed(action.payload, 'keyReportSurvey.dNoteDataWarn'),
      };
    case 'ADD_PREGNANCY_QUESTIONNAIRE_FAILURE':
      return {
        ...state,
        state: type,
        isLoadingQuestionnaire: false,
        ...failed(action.payload, 'keyReportSurvey.submitWarn'),
      };
    // The same object goes back, so actions of other features cause no change here.
    default:
      return state;
  }
}

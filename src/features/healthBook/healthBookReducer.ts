import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as healthBookActions from './healthBookActions';
import type * as healthBookEpics from './healthBookEpics';
import type { BasicItem, DetailAnswer, FilterOption, NhiApplyFiles, XmlRecords } from './healthBookService';

type Options = readonly FilterOption[];

/** What the types of records are called, by their codes. */
export type FileNameMap = Readonly<Record<string, string>>;

export interface HealthBookState {
  state: ActionType | null;
  /** The insurance's files, for people without single records. */
  reports: NhiApplyFiles | null;
  xmlReports: XmlRecords;
  startDate: string;
  endDate: string;
  /** The choice on the screen of the conditions, and that of the last query. */
  selectedSearchTypes: Options;
  selectedHospitals: Options;
  selectedDiseases: Options;
  savedSelectedTypes: Options;
  savedSelectedHospitals: Options;
  savedSelectedDiseases: Options;
  // What can be chosen.
  searchTypes: Options;
  hospitalList: Options;
  diseaseList: Options;
  /** The name by which the diagnoses were searched. */
  diseaseName: string;
  /** "D" with single records, "M" without any; "A" before that is known. */
  searchRange: string;
  /** Of the last query: a date, nothing, or "d" for none. */
  searchFilterStartDate: string;
  searchFilterEndDate: string;
  searchFilterRange: string;
  searchFilterType: string;
  isEmptyContent: boolean;
  isEmptyXmlContent: boolean;
  fileNameMap: FileNameMap;
  singleXmlCount: number | null;
  /** The list is on its way, however many steps that takes. */
  isLoadingHomePage: boolean;
  /** A record is on its way. */
  isLoading: boolean;
  isLoadingHospital: boolean;
  isLoadingDisease: boolean;
  /** The last record that was answered; it stays until the next one is. */
  detailList: DetailAnswer;
  isEmptyDetail: boolean;
  selectedMainId: string;
  mhbType: string;
  fromRef: boolean;
  /** The tip says how to bring in the passbook. */
  isShowTip: boolean;
  error: unknown;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly healthBook: HealthBookState;
  }
}

const initial: HealthBookState = {
  state: null,
  reports: null,
  xmlReports: [],
  startDate: '',
  endDate: '',
  selectedSearchTypes: [],
  selectedHospitals: [],
  selectedDiseases: [],
  savedSelectedTypes: [],
  savedSelectedHospitals: [],
  savedSelectedDiseases: [],
  searchTypes: [],
  hospitalList: [],
  diseaseList: [],
  diseaseName: '',
  searchRange: 'A',
  searchFilterStartDate: '',
  searchFilterEndDate: '',
  searchFilterRange: 'M',
  searchFilterType: '1',
  isEmptyContent: true,
  isEmptyXmlContent: true,
  fileNameMap: {},
  singleXmlCount: null,
  isLoadingHomePage: true,
  isLoading: false,
  isLoadingHospital: false,
  isLoadingDisease: false,
  detailList: [],
  isEmptyDetail: true,
  selectedMainId: '',
  mhbType: '',
  fromRef: false,
  isShowTip: false,
  error: '',
};

const option = (value: string, label: string): FilterOption => ({ value, label, checked: false });

/** Names the types, and the choice of all of them. */
export const getFileNameMap = (items: readonly BasicItem[]): FileNameMap => ({
  1: I18n.t('healthBook.notLimit'),
  ...Object.fromEntries(items.map(({ key, name }) => [key, name])),
});

const shownRecord = (answer: DetailAnswer) => {
  const isEmptyDetail = Array.isArray(answer);
  return {
    isLoading: false,
    detailList: answer,
    isEmptyDetail,
    isShowTip: !isEmptyDetail,
    mhbType: isEmptyDetail ? '' : answer.mhbType,
    selectedMainId: isEmptyDetail ? '' : answer.mainId,
  };
};

export function healthBookReducer(
  state: HealthBookState = initial,
  action:
    ActionsOf<typeof healthBookActions> | AnswersOf<typeof healthBookEpics> | { type: 'SET_STATE'; payload: string },
): HealthBookState {
  switch (action.type) {
    case 'GET_HEALTH_BOOK_INIT_PAGE_REQUEST':
      return { ...state, state: action.type, isLoadingHomePage: true };
    case 'GET_HEALTH_BOOK_INIT_PAGE_SUCCESS': {
      const { singleXmlCount, basicItems } = action.payload;
      return {
        ...state,
        state: action.type,
        singleXmlCount,
        fileNameMap: getFileNameMap(basicItems),
        searchTypes: basicItems.map(({ key, name }) => option(key, name)),
        searchRange: action.searchRange,
      };
    }
    case 'QUERY_XML_SINGLE_DATA_REQUEST': {
      const { selectedSearchTypes, selectedHospitals, selectedDiseases } = action.payload;
      return {
        ...state,
        state: action.type,
        isLoadingHomePage: true,
        selectedSearchTypes,
        selectedHospitals,
        selectedDiseases,
        savedSelectedTypes: selectedSearchTypes,
        savedSelectedHospitals: selectedHospitals,
        savedSelectedDiseases: selectedDiseases,
        searchFilterStartDate: action.searchFilterStartDate,
        searchFilterEndDate: action.searchFilterEndDate,
      };
    }
    case 'QUERY_XML_SINGLE_DATA_SUCCESS':
      return {
        ...state,
        state: action.type,
        isLoadingHomePage: false,
        searchFilterStartDate: action.searchFilterStartDate,
        searchFilterEndDate: action.searchFilterEndDate,
        searchFilterType: action.searchFilterType,
        ...action.payload,
        isShowTip: !action.payload.isEmptyXmlContent,
      };
    case 'QUERY_NHI_APPLY_FILE_REQUEST':
      return {
        ...state,
        state: action.type,
        searchFilterStartDate: action.searchFilterStartDate,
        searchFilterEndDate: action.searchFilterEndDate,
        searchFilterType: action.searchFilterType,
        xmlReports: 'payload' in action ? action.payload.xmlReports : state.xmlReports,
      };
    case 'QUERY_NHI_APPLY_FILE_SUCCESS':
      return {
        ...state,
        state: action.type,
        isLoadingHomePage: false,
        searchFilterType: action.searchFilterType,
        searchFilterRange: action.searchFilterRange,
        ...action.payload,
        isShowTip: !action.payload.isEmptyContent,
      };
    case 'GET_HEALTH_BOOK_INIT_PAGE_FAILURE':
    case 'QUERY_XML_SINGLE_DATA_FAILURE':
    case 'QUERY_NHI_APPLY_FILE_FAILURE':
      return { ...state, state: action.type, isLoadingHomePage: false, error: action.payload };

    case 'QUERY_XML_DETAIL_DATA_REQUEST':
    case 'QUERY_XML_M011_DETAIL_DATA_REQUEST':
      return { ...state, state: action.type, isLoading: true };
    case 'QUERY_XML_DETAIL_DATA_SUCCESS':
      return { ...state, state: action.type, ...shownRecord(action.payload), fromRef: action.request.fromRef };
    case 'QUERY_XML_M011_DETAIL_DATA_SUCCESS':
      return { ...state, state: action.type, ...shownRecord(action.payload) };
    case 'QUERY_XML_DETAIL_DATA_FAILURE':
    case 'QUERY_XML_M011_DETAIL_DATA_FAILURE':
    case 'POST_HEALTH_BOOK_UPLOAD_FAILURE':
      return { ...state, isLoading: false, error: action.payload };
    case 'POST_HEALTH_BOOK_UPLOAD_REQUEST':
    case 'POST_HEALTH_BOOK_UPLOAD_SUCCESS':
      return { ...state, state: action.type };

    case 'GET_HEALTHBOOK_HOSPITAL_LIST_REQUEST':
      return { ...state, state: action.type, isLoadingHospital: true };
    case 'GET_HEALTHBOOK_HOSPITAL_LIST_SUCCESS':
      return {
        ...state,
        state: action.type,
        isLoadingHospital: false,
        hospitalList: action.payload.dataList.map(({ hospitalId, hospitalName }) => option(hospitalId, hospitalName)),
      };
    case 'GET_HEALTHBOOK_HOSPITAL_LIST_FAILURE':
      return { ...state, isLoadingHospital: false, error: action.payload };
    case 'GET_HEALTHBOOK_DISEASE_LIST_REQUEST':
      return { ...state, state: action.type, isLoadingDisease: true };
    case 'GET_HEALTHBOOK_DISEASE_LIST_SUCCESS':
      return {
        ...state,
        state: action.type,
        isLoadingDisease: false,
        diseaseList: action.payload.dataList.map(({ diseaseCode, displayName }) => option(diseaseCode, displayName)),
        diseaseName: action.request.diseaseName,
      };
    case 'GET_HEALTHBOOK_DISEASE_LIST_FAILURE':
      return { ...state, isLoadingDisease: false, error: action.payload };

    case 'DO_PASS_SEARCH_TYPES':
      return { ...state, state: action.type, ...action.payload };
    case 'DO_PASS_HOSPITAL_LIST':
    case 'DO_PASS_DISEASE_LIST':
    case 'DO_PASS_SAVED_SEARCH_TYPES':
    case 'DO_PASS_SAVED_HOSPITAL_LIST':
    case 'DO_PASS_SAVED_DISEASE_LIST':
    case 'DO_PASS_SEARCH_RANGE':
    case 'DO_PASS_SEARCH_START_DATE':
    case 'DO_PASS_SEARCH_END_DATE':
    case 'DO_CLEAR_ALL_FILTER':
      return { ...state, state: action.type, isLoading: false, ...action.payload };
    case 'DO_UN_CHANGE_AND_BACK':
      return {
        ...state,
        state: action.type,
        selectedSearchTypes: state.savedSelectedTypes,
        selectedHospitals: state.savedSelectedHospitals,
        selectedDiseases: state.savedSelectedDiseases,
      };
    case 'CLEAN_HEALTH_BOOK_TIP':
    case 'NAVIGATE_HEALTH_BOOK_INTRO_PAGE':
      return { ...state, isShowTip: false };

    case 'SET_STATE': {
      const { healthBook } = JSON.parse(action.payload) as { healthBook: HealthBookState };
      const { searchFilterStartDate, searchFilterEndDate, searchFilterType, searchFilterRange } = healthBook;
      const { isLoading, reports, xmlReports, searchTypes } = healthBook;
      return {
        ...state,
        searchFilterStartDate,
        searchFilterEndDate,
        searchFilterType,
        searchFilterRange,
        isLoading,
        reports,
        xmlReports,
        searchTypes,
      };
    }
    default:
      return state;
  }
}

/*
 * Builds the plain action objects of the passbook and does nothing else: no request is sent and no
 * state is touched here. The const assertions keep each type a literal, so a union of these
 * actions can be told apart by it. Those ending in REQUEST start work with the service, whose
 * outcome comes back as a separate action, such as the SUCCESS or FAILURE of an upload. The others
 * change the choice of conditions, a tip or the page.
 */
import type { DetailQuery, FilterOption, PassbookQuery } from './healthBookService';

type Options = readonly FilterOption[];

/** What is chosen on the screen of the conditions. */
export interface Conditions {
  /**
   * The lists hold whole options, including the labels to display, whereas the query takes only
   * their values, joined by commas.
   */
  selectedSearchTypes: Options;
  selectedHospitals: Options;
  selectedDiseases: Options;
  /**
   * An unset date is an empty string here, but 'd' among the arguments of the query.
   */
  searchFilterStartDate: string;
  searchFilterEndDate: string;
}

export const getHealthBookInitPage = (query: PassbookQuery) =>
  ({ type: 'GET_HEALTH_BOOK_INIT_PAGE_REQUEST', ...query }) as const;

/**
 * The first eight arguments are all strings, so the compiler won't notice two that are swapped.
 * The first five become segments of the request path in this order, with 'd' for no date and 'NA'
 * for no choice. The payload carries the same choice as options, which doUnChangeAndBack can bring
 * back later.
 */
export const doQueryXmlSingleData = (
  searchFilterStartDate: string,
  searchFilterEndDate: string,
  selectedSearchTypes: string,
  selectedHospitalIds: string,
  selectedDiseases: string,
  searchRange: string,
  searchFilterType: string,
  searchFilterRange: string,
  payload: Conditions,
) =>
  ({
    type: 'QUERY_XML_SINGLE_DATA_REQUEST',
    searchFilterStartDate,
    searchFilterEndDate,
    selectedSearchTypes,
    selectedHospitalIds,
    selectedDiseases,
    searchRange,
    searchFilterType,
    searchFilterRange,
    payload,
  }) as const;

export const doQueryNHIApplyFile = (
  searchFilterStartDate: string,
  searchFilterEndDate: string,
  searchFilterType: string,
  searchFilterRange: string,
) =>
  ({
    type: 'QUERY_NHI_APPLY_FILE_REQUEST',
    searchFilterStartDate,
    searchFilterEndDate,
    searchFilterType,
    searchFilterRange,
  }) as const;

export const queryNHIApplyFileById = (id: string) => ({ type: 'QUERY_NHI_APPLY_FILE_BY_ID_REQUEST', id }) as const;

/**
 * fromRef is repeated beside the payload, so it can be read from the action without opening the
 * query.
 */
export const queryXmldetaildata = (payload: DetailQuery) =>
  ({ type: 'QUERY_XML_DETAIL_DATA_REQUEST', payload, fromRef: payload.fromRef }) as const;

export const queryXmlM011Detaildata = (mainId: string) =>
  ({ type: 'QUERY_XML_M011_DETAIL_DATA_REQUEST', mainId }) as const;

export const getHospitalList = () => ({ type: 'GET_HEALTHBOOK_HOSPITAL_LIST_REQUEST' }) as const;

export const getDiseaseList = (diseaseName: string) =>
  ({ type: 'GET_HEALTHBOOK_DISEASE_LIST_REQUEST', diseaseName }) as const;

// What the filter lists hand to the conditions.
export const doPassSearchTypes = (selectedSearchTypes: Options) =>
  ({ type: 'DO_PASS_SEARCH_TYPES', payload: { selectedSearchTypes } }) as const;
export const doPassHospitalList = (selectedHospitals: Options) =>
  ({ type: 'DO_PASS_HOSPITAL_LIST', payload: { selectedHospitals } }) as const;
export const doPassDiseaseList = (selectedDiseases: Options) =>
  ({ type: 'DO_PASS_DISEASE_LIST', payload: { selectedDiseases } }) as const;

/**
 * These three carry their lists under the saved keys, separate from the current choice that the
 * three above hand over.
 */
export const doPassSavedSearchTypes = (savedSelectedTypes: Options) =>
  ({ type: 'DO_PASS_SAVED_SEARCH_TYPES', payload: { savedSelectedTypes } }) as const;
export const doPassSavedHospitalList = (savedSelectedHospitals: Options) =>
  ({ type: 'DO_PASS_SAVED_HOSPITAL_LIST', payload: { savedSelectedHospitals } }) as const;
export const doPassSavedDiseaseList = (savedSelectedDiseases: Options) =>
  ({ type: 'DO_PASS_SAVED_DISEASE_LIST', payload: { savedSelectedDiseases } }) as const;

export const doPassSearchRange = (searchRange: string) =>
  ({ type: 'DO_PASS_SEARCH_RANGE', payload: { searchRange } }) as const;
export const doPassStartDate = (startDate: string) =>
  ({ type: 'DO_PASS_SEARCH_START_DATE', payload: { startDate } }) as const;
export const doPassEndDate = (endDate: string) => ({ type: 'DO_PASS_SEARCH_END_DATE', payload: { endDate } }) as const;

/**
 * The payload is the state to clear to, so the caller supplies the empty lists and dates.
 */
export const doClearAllFilter = (payload: Conditions) => ({ type: 'DO_CLEAR_ALL_FILTER', payload }) as const;

/** Gives up the changes since the last query. */
export const doUnChangeAndBack = () => ({ type: 'DO_UN_CHANGE_AND_BACK' }) as const;

export const doCleanMhbTip = () => ({ type: 'CLEAN_HEALTH_BOOK_TIP' }) as const;
export const doNavigateMhbIntroPage = () => ({ type: 'NAVIGATE_HEALTH_BOOK_INTRO_PAGE' }) as const;

/**
 * The payload is sent as a JSON file, and rewrite goes into the address, as in '?rewrite=Y'.
 */
export const uploadHealthBookDataJson = (payload: unknown, rewrite = '') =>
  ({ type: 'POST_HEALTH_BOOK_UPLOAD_REQUEST', payload, rewrite }) as const;

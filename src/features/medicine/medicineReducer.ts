import type { AttachmentFile } from '../../components/files/attachmentFile';
import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import { type AppearanceFile, appearancePhotos } from './drugPhotos';
import type * as medicineActions from './medicineActions';
import type * as medicineEpics from './medicineEpics';
import { foundRow, type MedicineRow, pastRow } from './medicineRow';
import type { MedicineHistoryPage, MedicineNames } from './medicineService';

export interface MedicineState {
  state: ActionType | null;
  medicineList: readonly MedicineRow[];
  /** Null until a search is answered. */
  isEmptyContent: boolean | null;
  /** The names of the last search sent. */
  queryChinese: string;
  queryEnglish: string;
  showSearchCondition: boolean;
  /** The search that `medicineList` answers. */
  answered: (MedicineNames & { hasFailed: boolean }) | null;
  /** A search or a page of the history is on its way. */
  isLoading: boolean;
  /** The last page, with the rows of all pages so far. */
  medicineHistoryList: (Omit<MedicineHistoryPage, 'content'> & { content: readonly MedicineRow[] }) | null;
  errorMsg: string;
  error: unknown;
  imgList: readonly (AttachmentFile | AppearanceFile)[];
  isExistImages: boolean | null;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly medicine: MedicineState;
  }
}

type MedicineAction =
  | ActionsOf<typeof medicineActions>
  | AnswersOf<typeof medicineEpics>
  | { type: 'GET_MEDICINE_IMAGE_SUCCESS'; payload: { imgList: readonly AppearanceFile[] } };

const initial: MedicineState = {
  state: null,
  medicineList: [],
  isEmptyContent: null,
  queryChinese: '',
  queryEnglish: '',
  showSearchCondition: false,
  answered: null,
  isLoading: false,
  medicineHistoryList: null,
  errorMsg: '',
  error: '',
  imgList: [],
  isExistImages: null,
};

export function medicineReducer(state: MedicineState = initial, action: MedicineAction): MedicineState {
  switch (action.type) {
    case 'GET_MEDICINE_REQUEST': {
      const { cName, eName } = action.payload.body;
      return {
        ...state,
        state: action.type,
        queryChinese: cName,
        queryEnglish: eName,
        showSearchCondition: true,
        isLoading: true,
      };
    }
    case 'GET_MEDICINE_SUCCESS':
      return {
        ...state,
        state: action.type,
        medicineList: action.payload.map(foundRow),
        isEmptyContent: action.payload.length === 0,
        answered: { ...action.request.payload.body, hasFailed: false },
        isLoading: false,
      };
    case 'GET_MEDICINE_FAILURE':
      // The drugs of the search before would stand under the names of this one.
      return {
        ...state,
        state: action.type,
        medicineList: [],
        isEmptyContent: true,
        answered: { ...action.request.payload.body, hasFailed: true },
        isLoading: false,
        error: action.payload,
      };
    case 'GET_MEDICINE_HISTORY_REQUEST':
      return { ...state, state: action.type, isLoading: true };
    case 'GET_MEDICINE_HISTORY_SUCCESS': {
      const content = [...action.request.previousData, ...action.payload.content.map(pastRow)];
      return {
        ...state,
        state: action.type,
        medicineHistoryList: { ...action.payload, content },
        isLoading: false,
      };
    }
    case 'GET_MEDICINE_HISTORY_FAILURE':
      return {
        ...state,
        state: action.type,
        isLoading: false,
        error: action.payload,
        errorMsg: action.isTimeout ? state.errorMsg : I18n.t('queryMedicineRecord.errorMsg'),
      };
    case 'GET_MEDICINE_IMAGE_REQUEST':
      return { ...state, state: action.type, errorMsg: '', isLoading: true };
    case 'GET_MEDICINE_IMAGE_SUCCESS':
      return {
        ...state,
        state: action.type,
        imgList: appearancePhotos(action.payload.imgList),
        isExistImages: true,
      };
    default:
      return state;
  }
}

// One flag serves both: nobody who has left the history should wait for its next page elsewhere.
type Loading = { medicine: Pick<MedicineState, 'isLoading' | 'state'> };
export const isSearching = ({ medicine }: Loading) => medicine.isLoading && medicine.state === 'GET_MEDICINE_REQUEST';
export const isLoadingHistory = ({ medicine }: Loading) =>
  medicine.isLoading && medicine.state === 'GET_MEDICINE_HISTORY_REQUEST';

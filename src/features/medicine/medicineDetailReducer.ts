import type { AttachmentFile } from '../../components/files/attachmentFile';
import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswerOf } from '../../core/store/requestEpic';
import { drugPhotos } from './drugPhotos';
import type * as medicineDetailActions from './medicineDetailActions';
import type { queryMedicineItemEpic } from './medicineEpics';
import type { MedicineInfo, MedicineOutward, MedicineUsage } from './medicineService';

/** The last drug that was answered; it stays until the next one is. */
export interface MedicineDetailState {
  state: ActionType | null;
  info: Partial<MedicineInfo>;
  outward: Partial<MedicineOutward>;
  usage: Partial<MedicineUsage>;
  /** Its photos, null when the answer had none. */
  tmpImgList: readonly AttachmentFile[] | null;
  drugAppearanceId: string | number;
  isLoading: boolean;
  error: unknown;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly medicineDetail: MedicineDetailState;
  }
}

const initial: MedicineDetailState = {
  state: null,
  info: {},
  outward: {},
  usage: {},
  tmpImgList: null,
  drugAppearanceId: '',
  isLoading: false,
  error: '',
};

export function medicineDetailReducer(
  state: MedicineDetailState = initial,
  action: ActionsOf<typeof medicineDetailActions> | AnswerOf<typeof queryMedicineItemEpic>,
): MedicineDetailState {
  switch (action.type) {
    case 'GET_MEDICINE_DETAIL_REQUEST':
      return { ...state, state: action.type, isLoading: true };
    case 'GET_MEDICINE_DETAIL_SUCCESS': {
      const { info, outward, usage, fileId, typeList, imgCount, drugAppearanceId } = action.payload;
      return {
        ...state,
        info: info ?? {},
        outward: outward ?? {},
        usage: usage ?? {},
        tmpImgList: fileId ? drugPhotos(fileId, typeList) : null,
        drugAppearanceId: (imgCount ?? 0) > 0 ? drugAppearanceId : state.drugAppearanceId,
        isLoading: false,
      };
    }
    case 'GET_MEDICINE_DETAIL_FAILURE':
      return { ...state, isLoading: false, error: action.payload };
    default:
      return state;
  }
}

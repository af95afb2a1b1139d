import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import type * as actions from './dicomActions';
import type * as epics from './dicomEpics';
import type { DicomListRow, PathInfo } from './dicomService';
import type { Spacing } from './geometry';

/** One series of the study on show. */
export interface DicomSeries extends Spacing {
  /** Its place, from 0. */
  key: number;
  seriesUID: string;
  imagesCount: number;
}

export interface DicomState {
  /** The last action that was handled. */
  state: ActionType | null;
  isLoading: boolean;
  isLoadingImageFile: boolean;
  isLoadingDelete: boolean;
  dicomList: readonly DicomListRow[];
  isEmptyContent: boolean | null;
  dicomInfos: readonly DicomSeries[];
  /** The names of the images of the series on show; none until they have come. */
  dicomImages: readonly string[];
  error: unknown;
  studyUID: string | null;
  /** The image on show, from 1. */
  index: number;
  /** Its Base64. */
  imageContent: string;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly dicom: DicomState;
  }
}

type DicomAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: DicomState = {
  state: null,
  isLoading: false,
  isLoadingImageFile: false,
  isLoadingDelete: false,
  dicomList: [],
  isEmptyContent: null,
  dicomInfos: [],
  dicomImages: [],
  error: null,
  studyUID: null,
  index: 1,
  imageContent: '',
};

const seriesOf = (pathInfo: PathInfo, dicomSeries: readonly string[]) =>
  dicomSeries.map((seriesUID, key): DicomSeries => {
    const { totalImages = null, rowSpacing = null, columnSpacing = null } = pathInfo[seriesUID] ?? {};
    return { key, seriesUID, imagesCount: totalImages ?? 0, rowSpacing, columnSpacing };
  });

export function dicomReducer(state: DicomState = initial, action: DicomAction): DicomState {
  const { type } = action;
  const next = { ...state, state: type };
  switch (type) {
    case 'GET_DICOM_LIST_REQUEST':
      return { ...next, isLoading: true };
    case 'GET_DICOM_LIST_SUCCESS':
      return { ...next, isLoading: false, dicomList: action.payload, isEmptyContent: action.payload.length === 0 };
    case 'GET_DICOM_PATH_REQUEST':
      return { ...next, isLoading: true, studyUID: action.payload.rowData.studyUID, dicomImages: [] };
    case 'GET_DICOM_PATH_SUCCESS': {
      const { pathInfo, dicomSeries, images } = action.payload;
      return {
        ...next,
        isLoading: false,
        isLoadingImageFile: true,
        index: 1,
        dicomInfos: seriesOf(pathInfo, dicomSeries),
        dicomImages: images,
      };
    }
    case 'GET_DICOM_IMAGES_REQUEST':
      return { ...next, isLoading: true, isLoadingImageFile: true, dicomImages: [] };
    case 'GET_DICOM_IMAGES_SUCCESS':
      return { ...next, isLoading: false, index: 1, dicomImages: action.payload.images };
    case 'LOAD_DICOM_IMAGE_REQUEST':
      return { ...next, imageContent: '', index: action.index, isLoadingImageFile: true };
    case 'LOAD_DICOM_IMAGE_SUCCESS':
      return { ...next, imageContent: action.payload, isLoadingImageFile: false };
    case 'GET_DICOM_LIST_FAILURE':
    case 'GET_DICOM_PATH_FAILURE':
    case 'GET_DICOM_IMAGES_FAILURE':
      return { ...next, isLoading: false, isLoadingImageFile: false, error: action.payload };
    case 'LOAD_DICOM_IMAGE_FAILURE':
      return { ...next, isLoadingImageFile: false, error: action.payload };
    case 'DELETE_DICOM_FOLDER_REQUEST':
      return { ...next, isLoadingDelete: true };
    case 'DELETE_DICOM_FOLDER_SUCCESS':
    case 'DELETE_DICOM_FOLDER_FAILURE':
      return { ...next, isLoadingDelete: false };
    default:
      return state;
  }
}

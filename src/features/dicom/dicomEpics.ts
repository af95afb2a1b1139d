import type { Sent } from '../../core/store/Action';
import { requestEpic, stepEpic } from '../../core/store/requestEpic';
import type * as actions from './dicomActions';
import { createDicomFolder, deleteDicomFolder, fileNameOf, getFileFromLocal, getFileFromServer } from './dicomCache';
import { type PathInfo, queryDicomImages, queryDicomList, queryDicomPath } from './dicomService';

type NextRequest = {
  type: 'GET_DICOM_PATH_NEXT_REQUEST';
  pathInfo: PathInfo;
  dicomSeries: readonly string[];
  seriesUID: string;
  studyUID: string;
};

export const queryDicomListEpic = requestEpic('GET_DICOM_LIST', queryDicomList);

/** Finds the series of a study; the names of the first one's images follow. */
export const queryDicomPathEpic = stepEpic(
  'GET_DICOM_PATH_REQUEST',
  async ({ payload: { rowData } }: Sent<typeof actions.getDicomPath>) => {
    const pathInfo = await queryDicomPath(rowData);
    const numberOf = (uid: string) => pathInfo[uid]?.seriesNumber ?? Infinity;
    const dicomSeries = Object.keys(pathInfo).sort((one, other) => numberOf(one) - numberOf(other));
    const [seriesUID] = dicomSeries;
    if (seriesUID === undefined) {
      return { type: 'GET_DICOM_PATH_SUCCESS', payload: { pathInfo, dicomSeries, images: [] as string[] } } as const;
    }
    const { studyUID } = rowData;
    return { type: 'GET_DICOM_PATH_NEXT_REQUEST', pathInfo, dicomSeries, seriesUID, studyUID } as const;
  },
  (payload) => ({ type: 'GET_DICOM_PATH_FAILURE', payload }) as const,
  { abandonedBy: ['GET_DICOM_PATH_REQUEST'] },
);

export const queryDicomImagesEpic = stepEpic(
  ['GET_DICOM_PATH_NEXT_REQUEST', 'GET_DICOM_IMAGES_REQUEST'],
  async (action: NextRequest | Sent<typeof actions.getDicomImages>) => {
    const images = await queryDicomImages(action.seriesUID, action.studyUID);
    if (action.type === 'GET_DICOM_IMAGES_REQUEST') {
      return { type: 'GET_DICOM_IMAGES_SUCCESS', payload: { images } } as const;
    }
    const { pathInfo, dicomSeries } = action;
    return { type: 'GET_DICOM_PATH_SUCCESS', payload: { pathInfo, dicomSeries, images } } as const;
  },
  (payload) => ({ type: 'GET_DICOM_IMAGES_FAILURE', payload }) as const,
  { abandonedBy: ['GET_DICOM_PATH_REQUEST', 'GET_DICOM_PATH_NEXT_REQUEST', 'GET_DICOM_IMAGES_REQUEST'] },
);

/** Only the image that was asked for last arrives. */
export const loadDicomImagesEpic = requestEpic(
  'LOAD_DICOM_IMAGE',
  async ({ studyUID, seriesUID, imageName, url }: Sent<typeof actions.loadDicomImage>) => {
    const name = fileNameOf(studyUID, seriesUID, imageName);
    return (await getFileFromLocal(name)) || getFileFromServer(url, name);
  },
  { abandonedBy: ['GET_DICOM_PATH_REQUEST', 'GET_DICOM_IMAGES_REQUEST', 'LOAD_DICOM_IMAGE_REQUEST'] },
);

export const createFolderEpic = stepEpic(
  ['GET_DICOM_LIST_REQUEST', 'DELETE_DICOM_FOLDER_SUCCESS'],
  async () => ({ type: 'CREATE_DICOM_FOLDER_SUCCESS', payload: await createDicomFolder() }) as const,
  () => ({ type: 'CREATE_DICOM_FOLDER_SUCCESS', payload: true }) as const,
);

export const deleteFolderEpic = stepEpic(
  'DELETE_DICOM_FOLDER_REQUEST',
  async () =>
    (await deleteDicomFolder(true))
      ? ({ type: 'DELETE_DICOM_FOLDER_SUCCESS', payload: true } as const)
      : ({ type: 'DELETE_DICOM_FOLDER_FAILURE', payload: false } as const),
  () => ({ type: 'DELETE_DICOM_FOLDER_FAILURE', payload: false }) as const,
);

import type { DicomStudy } from '../healthReport/healthReportService';

export const getDicomList = () => ({ type: 'GET_DICOM_LIST_REQUEST' }) as const;
export const getDicomPath = (rowData: DicomStudy) =>
  ({ type: 'GET_DICOM_PATH_REQUEST', payload: { rowData } }) as const;
export const getDicomImages = (seriesUID: string, studyUID: string) =>
  ({ type: 'GET_DICOM_IMAGES_REQUEST', seriesUID, studyUID }) as const;
/** `index` counts from 1. */
export const loadDicomImage = (index: number, studyUID: string, seriesUID: string, imageName: string, url: string) =>
  ({ type: 'LOAD_DICOM_IMAGE_REQUEST', index, studyUID, seriesUID, imageName, url }) as const;
/** Clears the image cache. */
export const deleteAndCreateDicomFolder = () => ({ type: 'DELETE_DICOM_FOLDER_REQUEST' }) as const;

import { useCallback, useEffect, useRef, useState } from 'react';
import { AppGlobal } from '../../core/AppGlobal';
import { addressOf, path } from '../../core/http/service';
import { useAppDispatch, useAppSelector, useAppStore } from '../../core/store/hooks';
import type { AnswersOf } from '../../core/store/requestEpic';
import { useAnswers } from '../../core/store/useRequest';
import type { DicomStudy } from '../healthReport/healthReportService';
import type { ImageSource } from './components/ImageEffect';
import { getDicomImages, getDicomPath, loadDicomImage } from './dicomActions';
import { fileNameOf } from './dicomCache';
import type * as epics from './dicomEpics';
import type { DicomSeries } from './dicomReducer';
import { getImageSize } from './imageSize';
import { textureOf } from './surface/textureOf';

const ANSWERS = [
  'GET_DICOM_PATH_SUCCESS',
  'GET_DICOM_PATH_FAILURE',
  'GET_DICOM_IMAGES_SUCCESS',
  'GET_DICOM_IMAGES_FAILURE',
  'LOAD_DICOM_IMAGE_SUCCESS',
  'LOAD_DICOM_IMAGE_FAILURE',
] as const;

interface Shown {
  dicomInfos: readonly DicomSeries[];
  series: DicomSeries | null;
  /** From 1. */
  index: number;
  /** The last image that arrived; it stays until the next one is there. */
  image: ImageSource | null;
  isLoadingDICOM: boolean;
  isError: boolean;
}

/** Opens a study, and leads through its series and images. `onShown` tells which image has arrived. */
export function useStudy(model: DicomStudy, onShown: (notice: string) => void) {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const { studyUID } = model;
  const [shown, setShown] = useState<Shown>({
    dicomInfos: [],
    series: null,
    index: 1,
    image: null,
    isLoadingDICOM: true,
    isError: false,
  });
  const change = (part: Partial<Shown>) => setShown((before) => ({ ...before, ...part }));
  const fail = () => change({ isError: true, isLoadingDICOM: false });
  // An image that is still being decoded when people move on must not show.
  const awaited = useRef(0);

  const open = useCallback(() => void dispatch(getDicomPath(model)), [dispatch, model]);
  useEffect(open, [open]);

  const loadImage = (index: number, series = shown.series) => {
    const name = store.getState().dicom.dicomImages[index - 1];
    awaited.current += 1;
    change({ index, series, isLoadingDICOM: true });
    if (!series || name === undefined) return fail();
    const { seriesUID } = series;
    const place = path`api/dicom/getImage/app/${AppGlobal.uid ?? ''}/${studyUID}/${seriesUID}/img/${name}`;
    return void dispatch(loadDicomImage(index, studyUID, seriesUID, name, addressOf(place)));
  };
  /** Asks for the names of a series' images, and leads to one of them. */
  const askForNames = (series: DicomSeries, index: number) => {
    awaited.current += 1;
    change({ series, index, isLoadingDICOM: true, isError: false });
    dispatch(getDicomImages(series.seriesUID, studyUID));
  };
  const turnTo = (index: number) => {
    const { series, isError } = shown;
    if (!series || store.getState().dicom.dicomImages.length > 0) loadImage(index);
    else if (isError) askForNames(series, index);
    // The names are still on their way.
    else change({ index });
  };
  const retry = () => {
    change({ isLoadingDICOM: true, isError: false });
    if (shown.series) turnTo(shown.index);
    else open();
  };
  const known = useAppSelector(({ dicom }) => dicom.dicomImages.length);

  const show = async (content: string, fileName: string, index: number) => {
    const turn = awaited.current;
    const size = getImageSize(content);
    const texture = size && (await textureOf(content, fileName).catch(() => null));
    if (awaited.current !== turn) return;
    if (!size || !texture) return fail();
    change({ image: { ...size, texture }, isLoadingDICOM: false, isError: false });
    onShown(`${index} / ${store.getState().dicom.dicomImages.length}`);
  };

  useAnswers<AnswersOf<typeof epics>>(ANSWERS, (answer) => {
    switch (answer.type) {
      case 'GET_DICOM_PATH_SUCCESS': {
        const { dicomInfos } = store.getState().dicom;
        change({ dicomInfos });
        return loadImage(1, dicomInfos[0] ?? null);
      }
      case 'GET_DICOM_IMAGES_SUCCESS':
        return loadImage(shown.index);
      case 'LOAD_DICOM_IMAGE_SUCCESS': {
        const { seriesUID, imageName, index } = answer.request;
        return void show(answer.payload, fileNameOf(studyUID, seriesUID, imageName), index);
      }
      default:
        return fail();
    }
  });

  return {
    ...shown,
    /** Of the series on show. As long as their names are on their way, as many as the study says. */
    imagesCount: known || (shown.series?.imagesCount ?? 0),
    /** Only where there is no other image to turn to. */
    retry: shown.isError && known < 2 ? retry : undefined,
    turnTo,
    selectSeries: (series: DicomSeries) => askForNames(series, 1),
    /** Names the image that the slider has reached, without asking for it. */
    pointAt: (index: number) => change({ index, isLoadingDICOM: true }),
  };
}

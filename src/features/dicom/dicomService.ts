import { z } from 'zod';
import { number, text } from '../../core/http/fields';
import { addressOf, get, path } from '../../core/http/service';
import type { DicomStudy } from '../healthReport/healthReportService';

const dicomListRow = z.looseObject({ id: text, name: text, date: text, studyUID: text });
/** A picture that the service keeps for the person. */
export type DicomListRow = z.infer<typeof dicomListRow>;

/** 0 says as little as nothing. */
const spacing = number.transform((given) => given || null);
const pathInfo = z.record(
  z.string(),
  z.looseObject({ seriesNumber: number, totalImages: number, rowSpacing: spacing, columnSpacing: spacing }),
);
/** The series of a study by their ids. */
export type PathInfo = z.infer<typeof pathInfo>;

export const queryDicomList = () => get(path`api/attach/getAttachFiles`, z.array(dicomListRow));
export const queryDicomPath = ({ studyUID }: DicomStudy) => get(path`api/dicom/getDicomPath/${studyUID}`, pathInfo);
/** The names of a series' images, in the order in which they are shown. */
export const queryDicomImages = (seriesUID: string, studyUID: string) =>
  get(path`api/dicom/getImages`, z.array(z.string()), { seriesUID, studyUID });
/** Where a kept picture lies. */
export const pictureAddress = (id: string) => addressOf(path`api/attach/viewFile/${id}/_/jpg`);

import * as v from 'valibot';
import { givenList, number, text, time } from '../../core/http/fields';
import { addressOf, get, path } from '../../core/http/service';
import type { DicomStudy } from '../healthReport/healthReportService';

const dicomListRow = v.looseObject({ id: text, name: text, date: time, studyUID: text });
/** A picture that the service keeps for the person. */
export type DicomListRow = v.InferOutput<typeof dicomListRow>;

/** 0 says as little as nothing. */
const spacing = v.pipe(
  number,
  v.transform((given) => given || null),
);
const series = v.looseObject({
  seriesNumber: number,
  totalImages: number,
  rowSpacing: spacing,
  columnSpacing: spacing,
});
/** The series of a study by their ids. The images count: a series of which nothing else is known has them, too. */
const pathInfo = v.record(v.string(), v.fallback(v.nullish(series), null));
export type PathInfo = v.InferOutput<typeof pathInfo>;

export const queryDicomList = () => get(path`api/attach/getAttachFiles`, givenList(dicomListRow));
export const queryDicomPath = ({ studyUID }: DicomStudy) => get(path`api/dicom/getDicomPath/${studyUID}`, pathInfo);
/** The names of a series' images, in the order in which they are shown. */
export const queryDicomImages = (seriesUID: string, studyUID: string) =>
  get(path`api/dicom/getImages`, givenList(text), { seriesUID, studyUID });
/** Where a kept picture lies. */
export const pictureAddress = (id: string) => addressOf(path`api/attach/viewFile/${id}/_/jpg`);

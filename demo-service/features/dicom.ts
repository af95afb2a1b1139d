/*
 * Serves a member's pictures and the series of imaging studies as JSON lists and PNG scans.
 * Attached pictures are looked up among those of the signed-in member. Studies and series come
 * from shared data, so those routes don't ask whose they are. A client reads the series of a
 * study, then the image names of a series, and asks for an image by its name. Position in the name
 * list decides the depth at which the scan is drawn.
 */
import type { Response } from 'express';
import { findSeries, imageNames, picturesOf, type Series, STUDIES } from '../data/studies';
import { drawScan } from '../scans/scan';
import { type Feature, memberOf, Refusal } from '../service';

/**
 * A UID that isn't sent becomes the text 'undefined' and is looked up like the others, so what
 * isn't found ends in a 404 here and callers get a real series.
 */
const seriesOf = (seriesUID: unknown) => {
  const series = findSeries(String(seriesUID));
  if (!series) throw new Refusal(404, `There is no series ${String(seriesUID)}`);
  return series;
};

/**
 * Spreads the images evenly from depth 0 to depth 1: with 5 images, index 0 gives 0, index 2 gives
 * 0.5 and index 4 gives 1. A single image would divide by zero, so it takes the depth of the
 * series, or 0.5 without one.
 */
const sendSlice = (response: Response, { part, images, tissue, depth = 0.5 }: Series, index: number) =>
  response.type('png').send(drawScan(part, images > 1 ? index / (images - 1) : depth, index + 1, tissue));

/** Medical images, drawn when they are asked for. */
export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/attach/getAttachFiles', (_request, response) => {
    const pictures = picturesOf(memberOf(response));
    response.json(pictures.map(({ id, name, date, studyUID }) => ({ id, name, date, studyUID })));
  });

  signedIn.get('/api/attach/viewFile/:id/_/jpg', (request, response) => {
    // Route parameters are text, so the id is turned into text before it is compared.
    const picture = picturesOf(memberOf(response)).find(({ id }) => String(id) === request.params.id);
    if (!picture) throw new Refusal(404, `There is no picture ${request.params.id}`);
    response.type('png').send(drawScan(picture.part, picture.depth, picture.id));
  });

  signedIn.get('/api/dicom/getDicomPath/:studyUID', (request, response) => {
    const study = Object.values(STUDIES).find(({ studyUID }) => studyUID === request.params.studyUID);
    if (!study) throw new Refusal(404, `There is no study ${request.params.studyUID}`);
    // Without a spacing both fields become null; left undefined, they would vanish from the JSON.
    const entries = study.series.map(({ uid, number, images, spacing = null }) => [
      uid,
      { seriesNumber: number, totalImages: images, rowSpacing: spacing, columnSpacing: spacing },
    ]);
    response.json(Object.fromEntries(entries));
  });

  signedIn.get('/api/dicom/getImages', (request, response) => {
    response.json(imageNames(seriesOf(request.query.seriesUID)));
  });

  signedIn.get('/api/dicom/getImage/app/:uid/:studyUID/:seriesUID/img/:name', (request, response) => {
    const series = seriesOf(request.params.seriesUID);
    const index = imageNames(series).indexOf(request.params.name);
    // A name outside the series gives -1, which must not reach the depth calculation.
    if (index < 0) throw new Refusal(404, `There is no image ${request.params.name}`);
    sendSlice(response, series, index);
  });

  signedIn.get('/api/dicom/getThumbnail/:studyUID/:seriesUID/thumbnail', (request, response) => {
    const series = seriesOf(request.params.seriesUID);
    // Picks the middle image: index 2 of 5, index 2 of 4, and index 0 when there is one.
    sendSlice(response, series, Math.floor(series.images / 2));
  });
};

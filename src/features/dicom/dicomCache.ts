import { appConfig } from '../../core/appConfig';
import { APP_INFO } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { fetchFile } from '../../core/http/fetchFile';
import { HttpError } from '../../core/http/HttpError';
import { addressOf, path } from '../../core/http/service';
import { dicomFolder } from '../../core/ports/dicomFolder';
import { currentSession } from '../../core/session';
import { encodeBytes } from '../../core/storage/base64';
import { setParamsFromStorage } from '../../core/storage/storage';
import { images } from '../../images/images';
import { imageSize } from './imageSize';

const DAY = 86_400_000;

/** The name of an image's file. */
export const fileNameOf = (...names: [studyUID: string, seriesUID: string, imageName: string]) =>
  `${names.map((name) => name.replace(/[./\\]/g, '-')).join('_')}.png`;

/** Makes room for images, from when on their age counts. Never fails. */
export async function createDicomFolder() {
  AppGlobal.setDicomCheckDate(Date.now());
  void setParamsFromStorage(APP_INFO, AppGlobal.getAppInfo());
  try {
    await dicomFolder.create();
  } catch (error) {
    console.error('[createDicomFolder]', error);
  }
  return true;
}

/** Throws the cached images away once they are too old, or at once when forced. Says whether they are gone or may stay. */
export async function deleteDicomFolder(force = false) {
  const since = AppGlobal.getDicomCheckDate();
  const isExpired = since !== null && Math.trunc((Date.now() - since) / DAY) > appConfig.dicomDeleteDays;
  if (!force && !isExpired) return true;
  try {
    await dicomFolder.delete();
    return true;
  } catch (error) {
    console.error('[deleteDicomFolder] Delete Dicom Folder Error: ', error);
    return false;
  }
}

/** The Base64 of a cached image, false when it isn't there. What is no whole image goes. */
export async function getFileFromLocal(name: string): Promise<string | false> {
  try {
    const bytes = await dicomFolder.read(name);
    if (!bytes) return false;
    if (imageSize(bytes)) return encodeBytes(bytes);
    await dicomFolder.remove(name);
  } catch (error) {
    console.warn('[getFileFromLocal]', error);
  }
  return false;
}

/** An image that can't be kept is shown all the same. */
async function keep(name: string, bytes: Uint8Array) {
  try {
    if (!(await dicomFolder.exists())) await createDicomFolder();
    await dicomFolder.write(name, bytes);
  } catch (error) {
    console.warn('[getFileFromServer]', error);
  }
}

/** Downloads an image into the cache, and gives its Base64. */
export async function getFileFromServer(url: string, name: string) {
  const session = currentSession();
  const bytes = await fetchFile(url).catch((cause: unknown) => {
    const status = cause instanceof HttpError ? cause.status : undefined;
    const statusText = status ? 'getFileFromServer Unknown Error' : String(cause);
    throw new HttpError(String(status ?? ''), { status, statusText, cause });
  });
  if (!imageSize(bytes)) throw new Error('Content Error Not Base64 Image String');
  // The next person may have emptied the cache meanwhile.
  if (session === currentSession()) await keep(name, bytes);
  return encodeBytes(bytes);
}

export const thumbnailAddress = (studyUID: string, seriesUID: string) =>
  addressOf(path`api/dicom/getThumbnail/${studyUID}/${seriesUID}/thumbnail`);

const sourceOf = (content: string) => ({ uri: `data:image/png;base64,${content}` });

export async function getThumbnailFromLocal(name: string) {
  const content = await getFileFromLocal(name);
  return content && sourceOf(content);
}

/** A thumbnail that can't be had is replaced by a picture that says so. */
export const getThumbnailFromServer = (name: string, studyUID: string, seriesUID: string) =>
  getFileFromServer(thumbnailAddress(studyUID, seriesUID), name).then(sourceOf, () => images.ic_dicom_noimg);

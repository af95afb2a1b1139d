import { appConfig } from '../../core/appConfig';
import { AppGlobal } from '../../core/AppGlobal';
import { dicomFolder } from '../../core/ports/dicomFolder';

const DAY = 86_400_000;

/** Throws the cached images away once they are too old, or at once when forced. Always gives true. */
export function deleteDicomFolder(isForced = false) {
  const since = AppGlobal.getDicomCheckDate();
  const isExpired = since !== null && Math.trunc((Date.now() - since) / DAY) > appConfig.dicomDeleteDays;
  if (isForced || isExpired) {
    try {
      dicomFolder.delete();
    } catch (error) {
      console.error('Delete Dicom Folder Error: ', error);
    }
  }
  return Promise.resolve(true);
}

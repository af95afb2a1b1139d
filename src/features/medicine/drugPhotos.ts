import type { AttachmentFile } from '../../components/files/attachmentFile';
import { FILE_TYPES } from '../../core/appConstants';
import { addressOf, path, type Path } from '../../core/http/service';
import { I18n } from '../../i18n/I18n';
import { BLANK } from '../../i18n/localeUtils';

const photo = (key: string | number, type: string, number: number, place: Path): AttachmentFile => ({
  key,
  type,
  label: `${I18n.t('medicineDictionaryDetail.drug_image')}${BLANK}${number}.${type}`,
  uri: addressOf(place),
});

/** The photos of a drug, from its files and their kinds, each joined by commas. */
export function drugPhotos(fileIds: string, kinds: string): AttachmentFile[] {
  if (!fileIds) return [];
  const types = kinds.split(',');
  return fileIds
    .split(',')
    .map((id, index) => photo(id, types[index] || 'jpg', index + 1, path`drug/getAppearance/${id}`));
}

export interface AppearanceFile {
  id: string | number;
  type: string;
}

/** The photos that belong to one look of a drug. Files that the app can't show stay as they came. */
export function appearancePhotos(files: readonly AppearanceFile[]): (AttachmentFile | AppearanceFile)[] {
  let count = 0;
  return files.map((file) => {
    const { id, type } = file;
    if (!(FILE_TYPES as readonly string[]).includes(type.toLowerCase())) return file;
    count += 1;
    const isDocument = type.toLowerCase() === 'pdf';
    return photo(id, type, count, isDocument ? path`drug/getAppearancePDF/${id}` : path`drug/getAppearanceImage/${id}`);
  });
}

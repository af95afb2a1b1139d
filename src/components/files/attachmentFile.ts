import { FILE_TYPES } from '../../core/appConstants';

/** A picture or document that the service keeps. */
export interface AttachmentFile {
  /** Unique in its list. */
  key: string | number;
  /** The file name. Its ending decides whether and how the file is shown. */
  label: string;
  uri: string;
  /** Its kind, as the service names it. */
  type?: string;
  /** "Y" marks what a report wants people to look at. */
  elevel?: string;
}

/** How to show a file of that name, null when the app can't. The ending needs no dot. */
export function fileKind(label?: string | null) {
  const name = label?.toLowerCase() ?? '';
  const ending = FILE_TYPES.find((type) => name.endsWith(type));
  if (!ending) return null;
  return ending === 'pdf' ? 'pdf' : 'image';
}

import type { AttachmentFile } from '../../components/files/attachmentFile';
import { addressOf, path } from '../../core/http/service';

/** Reads a list of files, "label||key,label||key", as a report brings it. What has no key is left out. */
export const readAttachments = (list: string | null | undefined) =>
  (list ?? '').split(',').flatMap((file, index) => {
    const [label = '', key] = file.split('||').map((part) => part.trim());
    if (key) return [{ label, key }];
    if (list) console.warn(`attachments string is error, index-${index},fileString-file`);
    return [];
  });

interface FileLists {
  fileName?: string | null;
  fileNameELevel?: string | null;
}

/** All files of a report; those that people should look at are marked. */
export const attachmentsOf = ({ fileName, fileNameELevel }: FileLists): AttachmentFile[] =>
  [
    ...readAttachments(fileName).map((file) => ({ ...file, elevel: '' })),
    ...readAttachments(fileNameELevel).map((file) => ({ ...file, elevel: 'Y' })),
  ].map((file) => ({ ...file, uri: addressOf(path`api/chkReport/viewFile/${file.key}`) }));

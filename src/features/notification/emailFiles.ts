import type { AttachmentFile } from '../../components/files/attachmentFile';

const FILE = /^[htp]+[\w:/.]+\/ozvin\/Email\/(.*)$/s;

/** The files that came with a message by mail, from their addresses with bars between them. */
export const emailFiles = (addresses: string): AttachmentFile[] =>
  addresses.split('|').flatMap((uri) => {
    const label = FILE.exec(uri)?.[1];
    return label === undefined ? [] : [{ key: uri, label, uri }];
  });

import type { AttachmentFile } from '../../components/files/attachmentFile';
import { addressOf, path } from '../../core/http/service';
import type { ActivityContent } from '../reservations/activityReservation';

export const setAttacch = (content: ActivityContent | null | undefined): AttachmentFile[] =>
  (content?.fileList ?? []).map(({ id, fileName }) => ({
    key: id,
    label: fileName,
    uri: addressOf(path`client/activity/uploadFile/${id}`),
  }));

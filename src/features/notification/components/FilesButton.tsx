import { Image } from 'react-native';
import type { AttachmentFile } from '../../../components/files/attachmentFile';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { sharedStyles } from '../../../components/sharedStyles';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

/** Leads from the header to the files, if there are any. */
export const FilesButton = ({ files }: { files: readonly AttachmentFile[] }) =>
  files.length > 0 && (
    <AttachmentPicker
      data={files}
      name={I18n.t('glucose.notification.attachment')}
      style={sharedStyles.nav_right_touch_container}
    >
      <Image source={images.btn_nv_attachment} style={[sharedStyles.nav_icon, sharedStyles.nav_right_icon_container]} />
    </AttachmentPicker>
  );

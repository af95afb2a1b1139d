import { Image, type StyleProp, type ViewStyle } from 'react-native';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { sharedStyles } from '../../../components/sharedStyles';
import { addressOf, path } from '../../../core/http/service';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { BookingFile } from '../bookingFile';
import { signArea } from './DateHead';

interface Props {
  files: readonly BookingFile[];
  /** What they belong to, for screen readers. */
  owner: string;
  style?: StyleProp<ViewStyle>;
}

/** The clip that opens the files of a checkup's program, package or reservation. Without files there is none. */
export const BookingFiles = ({ files, owner, style = signArea }: Props) =>
  files.length > 0 && (
    <AttachmentPicker
      data={files.map(({ id, name }) => ({
        key: id,
        label: name,
        uri: addressOf(path`client/booking/uploadfile/${id}`),
      }))}
      name={`${I18n.t('healthReport.functions.attachment')} ${owner}`}
      style={style}
    >
      <Image source={images.btn_content_attachment_blue} style={sharedStyles.iconArror} />
    </AttachmentPicker>
  );

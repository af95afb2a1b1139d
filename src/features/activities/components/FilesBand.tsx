import { Image, StyleSheet } from 'react-native';
import type { AttachmentFile } from '../../../components/files/attachmentFile';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { hairline } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

/** Leads to the attachments of an activity, as a whole. */
export const FilesBand = ({ files }: { files: readonly AttachmentFile[] }) =>
  files.length > 0 && (
    <AttachmentPicker data={files} style={[sharedStyles.th, styles.band]}>
      <Text style={sharedStyles.thTxt}>{I18n.t('bookingActivityDetail.eventAnnex')}</Text>
      <Image source={images.btn_content_attachment_blue} style={styles.clip} />
    </AttachmentPicker>
  );

const styles = StyleSheet.create({
  // Another band may follow, which has a line of its own.
  band: { marginBottom: -hairline, justifyContent: 'space-between' },
  clip: { width: 24, height: 24, marginRight: 16 },
});

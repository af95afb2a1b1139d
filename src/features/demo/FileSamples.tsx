/*
 * Shows the attachment picker, the attachment viewer and the PDF viewer with a few files of
 * different kinds. Their addresses are built from the app's base address, so the samples need that
 * server to answer.
 */
import { Image, StyleSheet, View } from 'react-native';
import { AttachmentPicker } from '../../components/files/AttachmentPicker';
import { AttachmentViewer } from '../../components/files/AttachmentViewer';
import { PdfViewer } from '../../components/files/PdfViewer';
import { sharedStyles } from '../../components/sharedStyles';
import { AppGlobal } from '../../core/AppGlobal';
import { images } from '../../images/images';
import { ButtonFace } from './DemoButton';
import { Sample } from './Sample';

/**
 * The label serves as key, as visible name and as last part of the address, so labels may not
 * repeat within a list.
 */
const fileOf = (label: string, elevel?: string) => ({
  key: label,
  label,
  uri: `${AppGlobal.url}attachments/${label}`,
  elevel,
});

/** The files lie behind the login. */
export function FileSamples() {
  const report = fileOf('report.pdf');
  const photo = fileOf('walk.jpg');
  // Covers PDF, picture and text files, and one that has elevel set; for the others it is
  // undefined.
  const files = [report, photo, fileOf('weight.png', 'Y'), fileOf('damaged.pdf'), fileOf('notes.txt')];
  // The second picker wraps a ButtonFace and not a DemoButton, whose own touchable would take the
  // press.
  return (
    <>
      <Sample title="AttachmentPicker">
        <AttachmentPicker data={[report]} name="Attachment">
          <View style={styles.icon}>
            <Image source={images.btn_content_attachment_blue} style={sharedStyles.iconArror} />
          </View>
        </AttachmentPicker>
        <AttachmentPicker data={files}>
          <ButtonFace label="Attachments " />
        </AttachmentPicker>
      </Sample>
      <Sample title="AttachmentViewer" isWide>
        <View style={styles.area}>
          <AttachmentViewer isVisible isEmbedded selectedFile={photo} />
        </View>
      </Sample>
      <Sample title="PdfViewer" isWide>
        <View style={styles.area}>
          <PdfViewer source={report} title={report.label} />
        </View>
      </Sample>
    </>
  );
}

/**
 * The viewers stand in a scrolling page, which gives no height to fill, so the area has to set
 * one.
 */
const styles = StyleSheet.create({ icon: { padding: 10 }, area: { height: 300 } });

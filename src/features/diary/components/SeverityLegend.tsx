/*
 * Shows a dialog that explains the severity bars, with one named sample for each of the levels 1
 * to 3. The parent owns the visibility, and the names and bars come from the same module that
 * draws them elsewhere.
 */
import { StyleSheet, View } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { SeverityBar, severityName } from './SeverityBar';

interface Props {
  isVisible: boolean;
  /**
   * Serves both the confirm button and the dialog's own cancelling; the parent has to clear the
   * visibility here, or the dialog stays open.
   */
  onClose: () => void;
}

/** Says what the bars under the symptoms mean. */
export const SeverityLegend = ({ isVisible, onClose }: Props) => (
  <Dialog
    show={isVisible}
    cancelFun={onClose}
    customDesign={
      <DialogBox
        content={I18n.t('diary.infoMsg')}
        confirm={{ text: I18n.t('keyReportSurvey.confirm'), onPress: onClose }}
      >
        <View style={styles.rows}>
          {[1, 2, 3].map((severity) => (
            <View key={severity} style={styles.row}>
              <Text style={styles.name}>{severityName(severity)} : </Text>
              <SeverityBar severity={severity} width={72} />
            </View>
          ))}
        </View>
      </DialogBox>
    }
  />
);

/**
 * The bars are equally wide, so aligning each row to its end lines them up even when the names
 * differ in length.
 */
const styles = StyleSheet.create({
  rows: { alignSelf: 'center', marginBottom: 12 },
  row: { minHeight: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'flex-end' },
  name: { ...text.sub, color: color.ink },
});

import { StyleSheet } from 'react-native';
import { Dialog } from '../../../components/dialogs/Dialog';
import { DialogBox } from '../../../components/dialogs/DialogBox';
import { I18n } from '../../../i18n/I18n';

interface Props {
  isVisible: boolean;
  /** Takes whether people want to fill in the statement first. */
  onClose: (isGoing: boolean) => void;
}

/** Reminds people that the health statement may have to be filled in anew. */
export const StatementHint = ({ isVisible, onClose }: Props) => (
  <Dialog
    show={isVisible}
    cancelFun={() => onClose(false)}
    customDesign={
      <DialogBox
        title={I18n.t('bodyTemperatureStatement.header')}
        content={I18n.t('bodyTemperatureStatement.description')}
        notes={[I18n.t('bodyTemperatureStatement.law1'), I18n.t('bodyTemperatureStatement.law2')]}
        contentStyle={styles.content}
        cancel={{ text: I18n.t('bodyTemperatureStatement.yes'), onPress: () => onClose(true) }}
        confirm={{ text: I18n.t('bodyTemperatureStatement.no'), onPress: () => onClose(false) }}
      />
    }
  />
);

// Lines of equal length look torn at the left.
const FILLED_IN_BROWSERS = { textWrap: 'pretty' };

const styles = StyleSheet.create({ content: { ...FILLED_IN_BROWSERS, textAlign: 'left' } });

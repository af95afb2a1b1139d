import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { BalancedText } from '../text/BalancedText';
import { isTooWide } from '../text/countChar';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { settleWheels } from './turning';

interface Props {
  title?: string;
  cancelText?: string;
  confirmText: string;
  isConfirmDisabled?: boolean;
  onCancel: () => void;
  onConfirm: () => void;
}

/** Hears of each press before the buttons do, and leaves it to them. */
const takeShown = () => {
  settleWheels();
  return false;
};

/** The top of a sheet: its title between cancel and confirm. */
export const SheetBar = ({
  title,
  cancelText = I18n.t('common.cancel'),
  confirmText,
  isConfirmDisabled = false,
  onCancel,
  onConfirm,
}: Props) => (
  <View onStartShouldSetResponderCapture={takeShown} style={styles.bar}>
    <TouchableOpacity accessibilityRole="button" onPress={onCancel} style={styles.button}>
      <Text style={[styles.text, styles.cancel]}>{cancelText}</Text>
    </TouchableOpacity>
    <View style={styles.middle}>
      {title !== undefined && (
        <BalancedText
          accessibilityRole="header"
          numberOfLines={3}
          style={[styles.text, styles.title, isTooWide(title) && text.caption]}
        >
          {title}
        </BalancedText>
      )}
    </View>
    <TouchableOpacity accessibilityRole="button" disabled={isConfirmDisabled} onPress={onConfirm} style={styles.button}>
      <Text style={[styles.text, styles.confirm, isConfirmDisabled && styles.disabled]}>{confirmText}</Text>
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: 1,
    borderBottomColor: color.line,
  },
  // Equal widths keep the title in the middle.
  button: { minWidth: 88, minHeight: 44, paddingHorizontal: 20, justifyContent: 'center' },
  text: { fontSize: 16, lineHeight: 22 },
  middle: { flex: 1, paddingVertical: 4 },
  title: { textAlign: 'center', color: color.ink },
  cancel: { color: '#666666' },
  confirm: { color: color.primary, textAlign: 'right' },
  disabled: { color: color.off },
});

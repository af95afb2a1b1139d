import { StyleSheet, View } from 'react-native';
import { FOOTER_EMPTY } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { Text } from '../text/Text';
import { color, radius, size, text } from '../theme';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

interface Props {
  isDisabled?: boolean;
  onConfirm: () => void;
}

/** The white button at the foot of a filter, which puts the choice into force. */
export const FilterFooter = ({ isDisabled = false, onConfirm }: Props) => (
  <View style={styles.footer}>
    <TolvyTouchableOpacity
      accessibilityRole="button"
      activeOpacity={0.8}
      disabled={isDisabled}
      onPress={onConfirm}
      style={[styles.button, isDisabled && styles.disabled]}
    >
      <Text style={styles.text}>{I18n.t('common.confirm2')}</Text>
    </TolvyTouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  footer: { padding: 16, marginBottom: FOOTER_EMPTY },
  button: {
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  disabled: { opacity: 0.2 },
  text: { ...text.sub, color: color.primary, fontWeight: 'bold' },
});

import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { Text } from '../text/Text';
import { color, hairline, radius, size, text } from '../theme';
import { TolvyTouchableOpacity } from './TolvyTouchableOpacity';

interface Props {
  /** Asks first. */
  onPress: () => void;
  textColor?: string;
  style?: StyleProp<ViewStyle>;
}

/** Stands at the end of a form that can delete what it shows. */
export const DeleteButton = ({ onPress, textColor = color.redText, style }: Props) => (
  <TolvyTouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.6}
    onPress={onPress}
    style={[styles.button, style]}
  >
    <Text style={[text.sub, { color: textColor }]}>{I18n.t('common.remove')}</Text>
  </TolvyTouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    height: size.button,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: hairline,
    borderRadius: radius.button,
    borderColor: color.line,
    backgroundColor: color.white,
  },
});

import { Text } from '../../../components/text/Text';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { loginStyles } from './LoginField';

interface Props {
  text: string;
  isDisabled?: boolean;
  onPress: () => void;
}

export const LoginButton = ({ text, isDisabled = false, onPress }: Props) => (
  <TolvyTouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    disabled={isDisabled}
    onPress={onPress}
    style={loginStyles.button}
  >
    <Text style={[loginStyles.buttonText, isDisabled && loginStyles.buttonOff]}>{text}</Text>
  </TolvyTouchableOpacity>
);

import { Image, type ImageSourcePropType, StyleSheet, TouchableOpacity, View } from 'react-native';
import { sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';
import { color } from '../theme';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

interface Props {
  side: 'left' | 'right';
  /** What a screen reader says; a text button says its text. */
  name?: string;
  icon?: ImageSourcePropType;
  text?: string;
  /** For bars on a coloured ground. */
  isWhite?: boolean;
  /** For a text that only leads back. */
  isBlack?: boolean;
  /** For a text that leads on in a chain of steps. */
  isTeal?: boolean;
  isDisabled?: boolean;
  /** Colour of a disabled text. */
  disabledColor?: string;
  /** Takes less room, beside another icon. */
  isPaired?: boolean;
  /** False for what people may well press twice in a moment. */
  isGuarded?: boolean;
  onPress: () => void;
}

/** A button of a page's bar: an icon or a text, guarded against a second press. */
export function HeaderButton({
  side,
  name,
  icon,
  text,
  isWhite = false,
  isBlack = false,
  isTeal = false,
  isDisabled = false,
  disabledColor = color.off,
  isPaired = false,
  isGuarded = true,
  onPress,
}: Props) {
  const Touchable = isGuarded ? TolvyTouchableOpacity : TouchableOpacity;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={name ?? text}
      disabled={isDisabled}
      onPress={onPress}
      style={[styles.button, side === 'left' ? styles.left : styles.right, isPaired && styles.paired]}
    >
      {icon && <Image source={icon} style={[sharedStyles.nav_icon, isDisabled && styles.faded]} />}
      {text && (
        <Text
          style={[
            styles.text,
            isWhite && styles.white,
            isBlack && styles.black,
            isTeal && styles.teal,
            isDisabled && { color: disabledColor },
          ]}
        >
          {text}
        </Text>
      )}
    </Touchable>
  );
}

/** Keeps the title in the middle where there is no button. */
export const NoButton = () => <View style={styles.button} />;

const styles = StyleSheet.create({
  button: { minWidth: 67, height: 44, justifyContent: 'center' },
  left: { paddingLeft: 20, alignItems: 'flex-start' },
  right: { paddingRight: 20, alignItems: 'flex-end' },
  paired: { minWidth: 44 },
  text: { fontSize: 15, lineHeight: 22, color: color.primary },
  white: { color: color.white },
  black: { color: color.ink },
  teal: { color: color.accent },
  faded: { opacity: 0.2 },
});

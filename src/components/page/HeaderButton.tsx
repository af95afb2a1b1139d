import { Image, type ImageSourcePropType, StyleSheet, View } from 'react-native';
import { DEVICE_W, IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';
import { color } from '../theme';
import { Opener } from '../touch/Opener';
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
  disabledColor = isWhite ? 'rgba(255,255,255,0.3)' : color.off,
  isPaired = false,
  isGuarded = true,
  onPress,
}: Props) {
  const hasBoth = icon !== undefined && text !== undefined;
  const Touchable = isGuarded ? TolvyTouchableOpacity : Opener;
  return (
    <Touchable
      accessibilityRole="button"
      accessibilityLabel={name ?? text}
      disabled={isDisabled}
      onPress={onPress}
      style={[
        styles.button,
        side === 'left' ? styles.left : styles.right,
        icon === undefined && (side === 'left' ? styles.leftText : styles.rightText),
        isPaired && styles.paired,
        hasBoth && styles.row,
      ]}
    >
      {icon && <Image source={icon} style={[sharedStyles.nav_icon, isDisabled && styles.faded]} />}
      {text && (
        <Text
          numberOfLines={hasBoth ? 2 : undefined}
          style={[
            styles.text,
            hasBoth && styles.beside,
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
  // The ring of the keyboard's focus lies along the inner edge.
  leftText: { paddingRight: 6 },
  rightText: { paddingLeft: 6 },
  paired: { minWidth: 44 },
  row: { flexDirection: 'row', alignItems: 'center' },
  // As wide as the title lets it be.
  beside: { maxWidth: DEVICE_W / 2 - (IS_SMALLER_DEVICE ? 82 : 96), marginLeft: -3, fontSize: 13, lineHeight: 16 },
  text: { fontSize: 15, lineHeight: 22, color: color.primary },
  white: { color: color.white },
  black: { color: color.ink },
  teal: { color: color.accent },
  faded: { opacity: 0.2 },
});

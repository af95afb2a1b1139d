import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { FOOTER_BOTTOM, FOOTER_EMPTY } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { TolvyTouchableOpacity } from '../touch/TolvyTouchableOpacity';

interface Props {
  /** Explains the buttons, below them. */
  note?: string;
  children: ReactNode;
}

/** The bar at the foot of a page. Its buttons stand side by side, the main one last. */
export const PageFooter = ({ note, children }: Props) => (
  <View style={[sharedStyles.footerContainer, note !== undefined && styles.withNote]}>
    <View style={[sharedStyles.footerButtonContainer, styles.buttons]}>{children}</View>
    {note !== undefined && <Text style={styles.note}>{note}</Text>}
  </View>
);

interface ButtonProps {
  label: string;
  /** White, beside the main button. */
  isSecond?: boolean;
  isDisabled?: boolean;
  /** Leaves the rest of the bar to what stands beside it. */
  width?: number;
  onPress: () => void;
}

/** A button that fills its share of the room, or has a width of its own. */
export const WideButton = ({ label, isSecond = false, isDisabled = false, width, onPress }: ButtonProps) => (
  <TolvyTouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    disabled={isDisabled}
    onPress={onPress}
    style={[
      sharedStyles.footerBtn,
      width !== undefined && { flexGrow: 0, flexBasis: width },
      isSecond && styles.second,
      isDisabled && styles.disabled,
    ]}
  >
    <Text numberOfLines={2} style={[sharedStyles.footerTxt, styles.label, isSecond && styles.secondLabel]}>
      {label}
    </Text>
  </TolvyTouchableOpacity>
);

const styles = StyleSheet.create({
  buttons: { gap: 12 },
  // English notes take two lines.
  withNote: { height: (I18n.locale === 'en' ? 100 : 90) + Math.max(FOOTER_BOTTOM, FOOTER_EMPTY) },
  note: { ...text.caption, marginTop: -4, marginHorizontal: 16, color: color.inkSoft, textAlign: 'center' },
  second: { borderWidth: 1, borderColor: color.primary, backgroundColor: color.white },
  disabled: { opacity: 0.2 },
  label: { paddingHorizontal: 6, lineHeight: 18, fontWeight: 'bold', textAlign: 'center' },
  secondLabel: { color: color.primary },
});

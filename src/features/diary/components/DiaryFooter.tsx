/*
 * Lays out a footer whose children are pushed to its two ends, and offers a text link to place in
 * it. Both hold no state: the caller gives the content and the press handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { sharedStyles } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';

/** The bar below a screen, with something at either end. */
export const DiaryFooter = ({ children }: { children: ReactNode }) => (
  <View style={sharedStyles.footerContainer}>
    <View style={[sharedStyles.footerButtonContainer, styles.ends]}>{children}</View>
  </View>
);

interface LinkProps {
  label: string;
  role: 'link' | 'button';
  onPress: () => void;
}

/**
 * The role only changes what a screen reader announces, not how the link looks or acts.
 */
export const FooterLink = ({ label, role, onPress }: LinkProps) => (
  <TouchableOpacity accessibilityRole={role} onPress={onPress} style={styles.link}>
    <Text style={styles.linkText}>{label}</Text>
  </TouchableOpacity>
);

/**
 * With space-between a single child stands at the start, and two stand at opposite ends.
 */
const styles = StyleSheet.create({
  ends: { justifyContent: 'space-between' },
  link: { minHeight: 44, justifyContent: 'center' },
  linkText: { ...text.sub, color: color.primary },
});

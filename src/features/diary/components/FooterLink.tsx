import { StyleSheet, TouchableOpacity } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, ringRoom, text } from '../../../components/theme';

interface Props {
  label: string;
  role: 'link' | 'button';
  /** Stands at the right end of the footer. */
  isRight?: boolean;
  onPress: () => void;
}

/** What can be pressed in a footer beside its button, or without one. */
export const FooterLink = ({ label, role, isRight = false, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole={role}
    onPress={onPress}
    style={[styles.link, isRight ? styles.right : styles.left]}
  >
    <Text style={styles.text}>{label}</Text>
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  link: { ...ringRoom, minHeight: 44, justifyContent: 'center' },
  left: { marginRight: 'auto' },
  right: { marginLeft: 'auto' },
  text: { ...text.sub, color: color.primary },
});

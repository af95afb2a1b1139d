/*
 * Draws the plain button of the demo screens. The face is kept apart from the press handling, so
 * that DemoButton can wrap it in a touchable while other widgets put it inside their own. The look
 * picks one entry from each of two style tables, for the box and for its label.
 */
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../components/text/Text';
import { color, radius, text } from '../../components/theme';

/**
 * Each look is a key in both faces and texts, so a new one needs an entry in each.
 */
type Look = 'default' | 'disabled' | 'primary' | 'secondary' | 'filledSecondary';

interface FaceProps {
  label: string;
  look?: Look;
}

/** What a button looks like, for widgets that bring the pressable area themselves. */
export const ButtonFace = ({ label, look = 'default' }: FaceProps) => (
  <View style={[styles.button, faces[look]]}>
    <Text style={[styles.text, texts[look]]}>{label}</Text>
  </View>
);

/**
 * The disabled look also blocks presses; there is no separate flag. Taking onPress out first
 * leaves only the label and the look for the face.
 */
export const DemoButton = ({ onPress, ...face }: FaceProps & { onPress?: () => void }) => (
  <TouchableOpacity
    accessibilityRole="button"
    activeOpacity={0.8}
    disabled={face.look === 'disabled'}
    onPress={onPress}
  >
    <ButtonFace {...face} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  button: {
    width: 200,
    minHeight: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    borderWidth: 1,
    borderRadius: radius.button,
  },
  text: { ...text.sub, textAlign: 'center' },
});

/**
 * Filled looks repeat the fill as border colour, so that the border keeps its width and all looks
 * have the same size.
 */
const faces = StyleSheet.create({
  default: { borderColor: color.line, backgroundColor: color.white },
  disabled: { borderColor: color.band, backgroundColor: color.band },
  primary: { borderColor: color.primary, backgroundColor: color.primary },
  secondary: { borderColor: color.accentText, backgroundColor: color.white },
  filledSecondary: { borderColor: color.accentText, backgroundColor: color.accentText },
});

const texts = StyleSheet.create({
  default: { color: color.ink },
  disabled: { color: color.inkMuted },
  primary: { color: color.white },
  secondary: { color: color.accentText },
  filledSecondary: { color: color.white },
});

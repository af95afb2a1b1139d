import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color, hairline, lift, radius, size, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

interface Props {
  name: string;
  isGreen: boolean;
  isChosen: boolean;
  onPress: () => void;
}

/** A form that can be chosen, as a whole card. */
export const FormCard = ({ name, isGreen, isChosen, onPress }: Props) => (
  <TouchableOpacity
    accessibilityRole="checkbox"
    accessibilityLabel={name}
    aria-checked={isChosen}
    activeOpacity={0.6}
    onPress={onPress}
    style={styles.card}
  >
    <View style={styles.head}>
      <Text style={styles.kind}>{I18n.t('pregnancy.questionnaire.item')}</Text>
      <Image source={isChosen ? images.checkbutton_checked : images.checkbutton_default} style={styles.tick} />
    </View>
    <View style={styles.body}>
      <Image source={isGreen ? images.ic_pregnancy_form_green : images.ic_pregnancy_form} style={styles.sign} />
      <Text numberOfLines={4} style={styles.name}>
        {name}
      </Text>
    </View>
    {isChosen && <View style={styles.outline} />}
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  card: { ...lift, paddingLeft: 16, borderRadius: radius.card, backgroundColor: color.white },
  head: {
    minHeight: size.row,
    paddingRight: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  kind: { ...text.caption, color: color.inkMuted },
  tick: { width: 24, height: 24 },
  body: { minHeight: 76, paddingVertical: 12, paddingRight: 16, flexDirection: 'row', alignItems: 'center', gap: 12 },
  sign: { width: 40, height: 40 },
  name: { ...text.body, flex: 1, color: color.ink },
  // Over the card, so that nothing moves.
  outline: { ...StyleSheet.absoluteFill, borderWidth: 2, borderColor: color.accent, borderRadius: radius.card },
});

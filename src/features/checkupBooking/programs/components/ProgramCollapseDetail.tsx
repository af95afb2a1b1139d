import { Image, StyleSheet, View } from 'react-native';
import { Text } from '../../../../components/text/Text';
import { color, lift, radius, text } from '../../../../components/theme';
import { TolvyTouchableOpacity } from '../../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../../i18n/I18n';
import { images } from '../../../../images/images';
import { BookingFiles } from '../../../reservations/shared/BookingFiles';
import type { SubProgram } from '../bookingProgramService';
import { ReadMore } from './ReadMore';

interface Props {
  rowData: SubProgram;
  goToSelectCalendar: () => void;
}

/** A package of the program, and the way to its free days. */
export const ProgramCollapseDetail = ({ rowData: { subName, subDesc, files }, goToSelectCalendar }: Props) => (
  <View style={styles.card}>
    <View style={styles.head}>
      <View style={styles.left}>
        <Text accessibilityRole="header" style={styles.name}>
          {subName}
        </Text>
        <BookingFiles files={files} owner={subName} style={styles.clip} />
      </View>
      <TolvyTouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={`${I18n.t('bookingProposal.chooseDate')} ${subName}`}
        activeOpacity={0.8}
        onPress={goToSelectCalendar}
        style={styles.button}
      >
        <Image source={images.btn_calendar_wh} tintColor={color.primary} style={styles.sign} />
        <Text style={styles.label}>{I18n.t('bookingProposal.chooseDate')}</Text>
      </TolvyTouchableOpacity>
    </View>
    <ReadMore>{subDesc || I18n.t('bookingProposal.noDesc')}</ReadMore>
  </View>
);

const styles = StyleSheet.create({
  card: { marginBottom: 12, padding: 16, borderRadius: radius.card, backgroundColor: color.white, ...lift },
  head: { flexDirection: 'row', gap: 12, marginBottom: 8 },
  left: { flex: 1 },
  name: { ...text.title, marginVertical: 9, color: color.ink },
  // The clip stands at the left edge of the texts, in an area that a finger can hit.
  clip: { width: 48, height: 40, marginLeft: -12, marginTop: -8, alignItems: 'center', justifyContent: 'center' },
  button: {
    width: 116,
    height: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    borderWidth: 1,
    borderColor: color.primary,
    borderRadius: radius.button,
    backgroundColor: color.white,
  },
  sign: { width: 18, height: 18 },
  label: { ...text.sub, color: color.primary },
});

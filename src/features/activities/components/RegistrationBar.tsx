/*
 * Draws the bar with up to three buttons for signing up family, colleagues or oneself. The flags
 * of the offer choose the buttons, and a press goes straight to the matching callback; the bar
 * keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { WideButton } from '../../../components/page/PageFooter';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { FOOTER_EMPTY } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import type { offerOf } from '../registrationOffer';

/**
 * FOOTER_EMPTY is added here and used again as bottom padding, so the content keeps its 86
 * whatever the device. With 34, the bar would be 120 high and its lowest 34 blank.
 */
const BAR_HEIGHT = 86 + FOOTER_EMPTY;

interface Props {
  /**
   * The caller has to rule out null, which offerOf gives for an activity that isn't available. All
   * three flags can still be false, as with a perLimitNum of 1 and actDefine.selfFlag set once the
   * person is registered.
   */
  offer: NonNullable<ReturnType<typeof offerOf>>;
  onFamily: () => void;
  onColleague: () => void;
  onSelf: () => void;
}

/** Stands at the foot of an activity while people can sign up. */
export const RegistrationBar = ({ offer, onFamily, onColleague, onSelf }: Props) => (
  <View style={styles.bar}>
    <Text style={styles.text}>{I18n.t('bookingActivityDetail.buttonMsg')}</Text>
    <View style={styles.buttons}>
      {offer.family && <WideButton isSecond label={I18n.t('bookingActivityDetail.family')} onPress={onFamily} />}
      {offer.colleague && (
        <WideButton isSecond label={I18n.t('bookingActivityDetail.colleague')} onPress={onColleague} />
      )}
      {offer.self && <WideButton label={I18n.t('bookingActivityDetail.personalReg')} onPress={onSelf} />}
    </View>
  </View>
);

const styles = StyleSheet.create({
  bar: {
    height: BAR_HEIGHT,
    paddingBottom: FOOTER_EMPTY,
    paddingHorizontal: 16,
    borderTopWidth: hairline,
    borderTopColor: color.line,
    backgroundColor: color.white,
  },
  text: { ...text.caption, marginTop: 7, marginBottom: 6, color: color.inkMuted },
  buttons: { flexDirection: 'row', gap: 12 },
});

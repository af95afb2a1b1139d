import { Image, StyleSheet, View } from 'react-native';
import { color } from '../../components/theme';
import { images } from '../../images/images';

const { booking_process_bar_1, booking_process_bar_2, booking_process_bar_3, booking_process_bar_4 } = images;
const BARS = {
  1: booking_process_bar_1,
  2: booking_process_bar_2,
  3: booking_process_bar_3,
  4: booking_process_bar_4,
  5: images.booking_process_bar_5,
};

interface Props {
  /** The rule, questionnaires, programs, the form, and the list with the hospital's questionnaire. */
  step: keyof typeof BARS;
}

/** How far the booking of a checkup is. */
export const BookingStepsBar = ({ step }: Props) => (
  <View style={styles.bar}>
    <Image source={BARS[step]} resizeMode="contain" style={styles.picture} />
  </View>
);

const styles = StyleSheet.create({
  // Narrow phones get it smaller, with all its stops.
  picture: { width: '100%', maxWidth: 343, height: undefined, aspectRatio: 343 / 34 },
  bar: {
    width: '100%',
    height: 57,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: 16,
    backgroundColor: color.ground,
  },
});

import { Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { spoken } from '../../i18n/spokenNames';
import { images } from '../../images/images';
import { sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';
import { color, text } from '../theme';

interface Props {
  title: string;
  isDisabledNextBtn?: boolean;
  onPrevious: () => void;
  onNext: () => void;
  style: StyleProp<ViewStyle>;
}

/** The title of a calendar's page, between the arrows that turn it. */
export const CalendarHeader = ({ title, isDisabledNextBtn = false, onPrevious, onNext, style }: Props) => (
  <View style={[styles.header, style]}>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={spoken('previous')}
      onPress={onPrevious}
      style={styles.arrow}
    >
      <Image source={images.btn_chart_pre_bk} style={sharedStyles.iconArror} />
    </TouchableOpacity>
    <Text accessibilityRole="header" aria-live="polite" style={styles.title}>
      {title}
    </Text>
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={spoken('next')}
      disabled={isDisabledNextBtn}
      onPress={onNext}
      style={styles.arrow}
    >
      <Image source={images.btn_chart_next_bk} style={[sharedStyles.iconArror, isDisabledNextBtn && styles.faded]} />
    </TouchableOpacity>
  </View>
);

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'stretch' },
  arrow: { width: 80, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.title, flex: 1, alignSelf: 'center', color: color.ink, textAlign: 'center' },
  faded: { opacity: 0.2 },
});

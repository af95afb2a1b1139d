/*
 * Draws a title between two arrow buttons and passes presses on; it keeps no page of its own, so
 * the owner must answer `onPrevious` and `onNext` with a new `title`. The title is plain text with
 * the role of a header, or sits in a button when `onPressTitle` is given.
 */
import {
  Image,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  TouchableOpacity,
  View,
  type ViewStyle,
} from 'react-native';
import { spoken } from '../../i18n/spokenNames';
import { images } from '../../images/images';
import { sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';
import { useAnnouncement } from '../text/useAnnouncement';
import { color, text } from '../theme';
import { Opener } from '../touch/Opener';

interface Props {
  title: string;
  /**
   * Stops presses on the next arrow and fades it. The previous arrow has no such limit.
   */
  isDisabledNextBtn?: boolean;
  onPrevious: () => void;
  onNext: () => void;
  /** For a title that leads to a choice. */
  onPressTitle?: () => void;
  /**
   * Applies to both arrows alike, which keeps the title in the middle of the header.
   */
  arrowWidth?: number;
  titleStyle?: StyleProp<TextStyle>;
  style: StyleProp<ViewStyle>;
}

/** The title of a calendar's page or a span of days, between the arrows that turn it. */
export function CalendarHeader({
  title,
  isDisabledNextBtn = false,
  onPrevious,
  onNext,
  onPressTitle,
  arrowWidth = 80,
  titleStyle,
  style,
}: Props) {
  useAnnouncement(title, 'change');
  // Built once for both cases. Inside the `Opener` the words give up their header role, because
  // the button around them carries the role there.
  const words = (
    <Text accessibilityRole={onPressTitle ? undefined : 'header'} aria-live="polite" style={[styles.title, titleStyle]}>
      {title}
    </Text>
  );
  return (
    <View style={[styles.header, style]}>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spoken('previous')}
        onPress={onPrevious}
        style={[styles.arrow, { width: arrowWidth }]}
      >
        <Image source={images.btn_chart_pre_bk} style={sharedStyles.iconArror} />
      </TouchableOpacity>
      <View style={styles.middle}>
        {onPressTitle ? (
          <Opener accessibilityRole="button" onPress={onPressTitle} style={styles.target}>
            {words}
          </Opener>
        ) : (
          words
        )}
      </View>
      <TouchableOpacity
        accessibilityRole="button"
        accessibilityLabel={spoken('next')}
        disabled={isDisabledNextBtn}
        onPress={onNext}
        style={[styles.arrow, { width: arrowWidth }]}
      >
        <Image source={images.btn_chart_next_bk} style={[sharedStyles.iconArror, isDisabledNextBtn && styles.faded]} />
      </TouchableOpacity>
    </View>
  );
}

/**
 * `stretch` makes the arrows as tall as the header, so their whole side areas take presses, not
 * just the icons. The height itself comes from the caller's `style`.
 */
const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'stretch' },
  arrow: { alignItems: 'center', justifyContent: 'center' },
  middle: { flex: 1, justifyContent: 'center' },
  target: { minHeight: 44, justifyContent: 'center' },
  title: { ...text.title, color: color.ink, textAlign: 'center' },
  faded: { opacity: 0.2 },
});

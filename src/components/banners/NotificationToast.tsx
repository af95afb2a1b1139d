/*
 * Shows an incoming message as a pressable panel inside a `Banner`, which also gets title and
 * content joined as `news`. The whole panel is one button that hands the untouched `notification`
 * back through `onPress`, so the caller decides what a press leads to. Nothing here hides the
 * toast: it stays until its owner sets `show` to false. The look is picked once, when the module
 * loads, from two style sheets with the same keys.
 */
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { PHONE_OS } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { Banner } from './Banner';
import { Text } from '../text/Text';
import { color } from '../theme';
import { useBarTop } from './useBarTop';

interface Props<Notification> {
  show: boolean;
  title?: string;
  content: string;
  notification: Notification;
  onPress: (notification: Notification) => void;
}

/** A push message that came while the app is in use, drawn as the phone draws its own. */
export function NotificationToast<Notification>({
  show,
  title = I18n.t('common.warn.notification'),
  content,
  notification,
  onPress,
}: Props<Notification>) {
  // Runs ahead of the early return, because React needs the same hooks in the same order whether
  // `show` is true or false.
  const barTop = useBarTop();
  if (!show) return null;
  return (
    <Banner news={`${title} ${content}`} style={{ paddingTop: barTop }}>
      <TouchableOpacity
        accessibilityRole="button"
        activeOpacity={0.6}
        onPress={() => onPress(notification)}
        style={styles.panel}
      >
        <View style={styles.appRow}>
          <Image source={images.ic_app_android} style={styles.appIcon} />
          <Text style={styles.appName}>{I18n.t('common.appName')}</Text>
        </View>
        <Text numberOfLines={1} style={[styles.line, styles.title]}>
          {title}
        </Text>
        <Text numberOfLines={1} style={styles.line}>
          {content}
        </Text>
      </TouchableOpacity>
    </Banner>
  );
}

const androidStyles = StyleSheet.create({
  panel: {
    justifyContent: 'center',
    height: 80,
    paddingHorizontal: 16,
    borderBottomWidth: 1,
    borderBottomColor: 'rgba(0,0,0,0.24)',
    backgroundColor: color.white,
  },
  appRow: { flexDirection: 'row', alignItems: 'center', marginBottom: 4 },
  appIcon: { width: 14, height: 14, marginRight: 6 },
  appName: { color: color.inkSoft, fontSize: 11, lineHeight: 16 },
  line: { color: color.ink, fontSize: 12, lineHeight: 18 },
  title: { fontWeight: 'bold' },
});

/**
 * The spread replaces whole entries and merges nothing within them: `panel` here loses the Android
 * bottom border, while `appRow` and `title` are taken over as they are.
 */
const iosStyles = StyleSheet.create({
  ...androidStyles,
  panel: {
    justifyContent: 'center',
    height: 95,
    marginVertical: 4,
    marginHorizontal: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: 'rgba(255,255,255,0.90)',
    boxShadow: '0 2px 10px rgba(4,4,15,0.16)',
  },
  appIcon: { width: 20, height: 20, marginRight: 6 },
  appName: { color: color.inkSoft, fontSize: 13, lineHeight: 18 },
  line: { color: color.ink, fontSize: 15, lineHeight: 22 },
});

const styles = PHONE_OS === 'ios' ? iosStyles : androidStyles;

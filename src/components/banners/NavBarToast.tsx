import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { Banner, BannerCloseButton } from './Banner';
import { NAV_BAR_H } from '../sharedStyles';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { useBarTop } from './useBarTop';

interface Props {
  isShowToast: boolean;
  /** False makes it a tip, which shows `tipMsg`. */
  isError?: boolean;
  errorMsg?: string;
  tipMsg?: string;
  /** Lies under the navigation bar of a screen that it is no part of. */
  isFullScreen?: boolean;
  isShowClose?: boolean;
  onClose?: () => void;
  onPress?: () => void;
}

export function NavBarToast({
  isShowToast,
  isError = true,
  errorMsg = '',
  tipMsg,
  isFullScreen = false,
  isShowClose = true,
  onClose = () => {},
  onPress,
}: Props) {
  const barTop = useBarTop();
  if (!isShowToast) return null;
  const words = isError ? `${I18n.t('common.error.error')} ${errorMsg}` : (tipMsg ?? '');
  const message = (
    <Text numberOfLines={3} style={[styles.text, !isError && styles.tipText]}>
      {words}
    </Text>
  );
  return (
    <Banner news={words} style={[styles.bar, !isError && styles.tip, { top: isFullScreen ? barTop + NAV_BAR_H : 0 }]}>
      {onPress ? (
        <TouchableOpacity accessibilityRole="button" onPress={onPress} style={styles.textArea}>
          {message}
        </TouchableOpacity>
      ) : (
        <View style={styles.textArea}>{message}</View>
      )}
      <BannerCloseButton isWhite={!isError} onPress={isShowClose ? onClose : undefined} />
    </Banner>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: NAV_BAR_H,
    maxHeight: 88,
    backgroundColor: 'rgba(255,255,255, 0.95)',
  },
  tip: { backgroundColor: color.accent },
  textArea: { flex: 1, justifyContent: 'center', minHeight: NAV_BAR_H, paddingVertical: 4, paddingLeft: 16 },
  text: { ...text.sub, color: color.barRed },
  tipText: { color: color.white },
});

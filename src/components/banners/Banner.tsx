import type { ReactNode } from 'react';
import { Animated, Image, type StyleProp, StyleSheet, TouchableOpacity, View, type ViewStyle } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { useEntrance } from '../overlay/useEntrance';
import { useAnnouncement } from '../text/useAnnouncement';
import { blur } from '../theme';

interface Props {
  /** What a screen reader says as it comes. */
  news: string;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** A bar that slides in over the top of a screen. Its owner draws it last, and only while it shows. */
export function Banner({ news, style, children }: Props) {
  useAnnouncement(news);
  const translateY = useEntrance(500).interpolate({ inputRange: [0, 1], outputRange: [-100, 0] });
  return (
    <Animated.View accessibilityRole="alert" style={[styles.bar, style, { transform: [{ translateY }] }]}>
      {children}
    </Animated.View>
  );
}

/** Without `onPress` it only keeps the place. */
export const BannerCloseButton = ({ onPress, isWhite = false }: { onPress?: () => void; isWhite?: boolean }) =>
  onPress ? (
    <TouchableOpacity
      accessibilityRole="button"
      accessibilityLabel={I18n.t('common.close')}
      onPress={onPress}
      style={styles.close}
    >
      <Image source={isWhite ? images.ic_toast_close_wh : images.btn_content_close_grey} style={styles.closeIcon} />
    </TouchableOpacity>
  ) : (
    <View style={styles.close} />
  );

const styles = StyleSheet.create({
  bar: { ...blur, position: 'absolute', top: 0, left: 0, width: '100%' },
  close: { width: 40, height: 44, paddingLeft: 8, justifyContent: 'center' },
  closeIcon: { width: 17, height: 17 },
});

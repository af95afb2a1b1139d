import { useRef } from 'react';
import { Image, type ImageSourcePropType, StatusBar, StyleSheet, TouchableOpacity, View } from 'react-native';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { useReaderFocus } from '../overlay/readerFocus';
import { NAV_BAR_H, sharedStyles } from '../sharedStyles';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { useBarTop } from '../banners/useBarTop';

interface Props {
  title: string;
  /** Opens or closes the menu of other files; without it there are none. */
  onMore?: () => void;
  isMoreOpen: boolean;
  onClose: () => void;
}

/** Lies over the top of an attachment. */
export function AttachmentBar({ title, onMore, isMoreOpen, onClose }: Props) {
  const paddingTop = useBarTop();
  const heading = useRef(null);
  useReaderFocus(heading);
  return (
    <View style={[sharedStyles.nav_bar, styles.bar, { height: NAV_BAR_H + paddingTop, paddingTop }]}>
      <StatusBar barStyle="light-content" />
      {onMore ? (
        <BarButton name={I18n.t('common.more')} icon={images.btn_nv_more_white} isOpen={isMoreOpen} onPress={onMore} />
      ) : (
        <View style={styles.button} />
      )}
      <Text ref={heading} accessibilityRole="header" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
      <BarButton name={I18n.t('common.close')} icon={images.btn_nv_close_white} onPress={onClose} />
    </View>
  );
}

interface ButtonProps {
  name: string;
  icon: ImageSourcePropType;
  isOpen?: boolean;
  onPress: () => void;
}

const BarButton = ({ name, icon, isOpen, onPress }: ButtonProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={name}
    aria-expanded={isOpen}
    onPress={onPress}
    style={styles.button}
  >
    <Image source={icon} style={sharedStyles.nav_icon} />
  </TouchableOpacity>
);

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, backgroundColor: 'rgba(0, 0,0,0.8)' },
  button: { width: 67, height: NAV_BAR_H, alignItems: 'center', justifyContent: 'center' },
  title: { ...text.body, flex: 1, color: color.white, textAlign: 'center' },
});

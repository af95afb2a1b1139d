import type { ReactNode } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { DEVICE_H } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { HeaderButton, NoButton } from './HeaderButton';
import { Overlay } from '../overlay/Overlay';
import { Text } from '../text/Text';
import { color, hairline, text } from '../theme';
import { useBarTop } from '../banners/useBarTop';
import { useEntrance } from '../overlay/useEntrance';

interface Props {
  isVisible: boolean;
  title: string;
  onClose: () => void;
  /** A button at the right of the bar, in the place of the cross. */
  right?: ReactNode;
  children: ReactNode;
}

/** A white page that slides over the app and closes with a cross. */
export const FullPage = ({ isVisible, ...props }: Props) =>
  isVisible ? (
    <Overlay onClose={props.onClose}>
      <Page {...props} />
    </Overlay>
  ) : null;

function Page({ title, onClose, right, children }: Omit<Props, 'isVisible'>) {
  const barTop = useBarTop();
  const cross = (side: 'left' | 'right') => (
    <HeaderButton side={side} name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={onClose} />
  );
  const translateY = useEntrance(300).interpolate({ inputRange: [0, 1], outputRange: [DEVICE_H, 0] });
  return (
    <Animated.View role="dialog" aria-modal aria-label={title} style={[styles.page, { transform: [{ translateY }] }]}>
      <View style={[styles.bar, { marginTop: barTop }]}>
        {right ? cross('left') : <NoButton />}
        <Text accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {right ?? cross('right')}
      </View>
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.white },
  bar: {
    height: 44,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  title: { ...text.title, flex: 1, color: color.ink, textAlign: 'center' },
});

import { type ReactNode, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { images } from '../../images/images';
import { useReaderFocus } from '../overlay/readerFocus';
import { HeaderButton, NoButton } from './HeaderButton';
import { SlidingPage } from './SlidingPage';
import { Text } from '../text/Text';
import { color, hairline, text } from '../theme';
import { useBarTop } from '../banners/useBarTop';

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
    <SlidingPage name={props.title} onClose={props.onClose}>
      <Page {...props} />
    </SlidingPage>
  ) : null;

function Page({ title, onClose, right, children }: Omit<Props, 'isVisible'>) {
  const barTop = useBarTop();
  const heading = useRef(null);
  useReaderFocus(heading);
  const cross = (side: 'left' | 'right') => (
    <HeaderButton side={side} name={I18n.t('common.close')} icon={images.btn_nv_close} onPress={onClose} />
  );
  return (
    <View style={styles.page}>
      <View style={[styles.bar, { marginTop: barTop }]}>
        {right ? cross('left') : <NoButton />}
        <Text ref={heading} accessibilityRole="header" numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        {right ?? cross('right')}
      </View>
      {children}
    </View>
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
  title: {
    ...text.title,
    ...(IS_SMALLER_DEVICE && { fontSize: 13 }),
    flex: 1,
    color: color.ink,
    textAlign: 'center',
  },
});

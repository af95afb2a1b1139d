import { type ReactNode, useRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { BG_IMAGES } from '../../core/appConstants';
import { IS_SMALLER_DEVICE } from '../../core/deviceConstants';
import { I18n } from '../../i18n/I18n';
import { spoken } from '../../i18n/spokenNames';
import { images } from '../../images/images';
import { Cover } from '../dialogs/Cover';
import { useReaderFocus } from '../overlay/readerFocus';
import { HeaderButton, NoButton } from './HeaderButton';
import { Text } from '../text/Text';
import { color, text } from '../theme';
import { useBarTop } from '../banners/useBarTop';

interface Props {
  title?: string;
  /** A field in place of the title. */
  middle?: ReactNode;
  onBack?: () => void;
  isBackDisabled?: boolean;
  /** A white button in place of the one that leads back. */
  left?: ReactNode;
  /** A white button at the right of the bar. */
  right?: ReactNode;
  /** Turns the ground red. */
  hasError?: boolean;
  /** Covers the page while it waits, bar included. What says so stands in the page, where there is room for it. */
  isLoading?: boolean;
  children: ReactNode;
}

/** A whole page in white on the blue gradient, with a bar of its own: logging in, filtering, searching. */
export function GradientPage({
  title = '',
  middle,
  onBack,
  isBackDisabled,
  left,
  right,
  hasError = false,
  isLoading,
  children,
}: Props) {
  const barTop = useBarTop();
  const heading = useRef(null);
  useReaderFocus(heading);
  return (
    <View style={[styles.page, hasError && styles.error]}>
      <Image
        source={hasError ? BG_IMAGES.errorBgSource : BG_IMAGES.normalBgSource}
        resizeMode="stretch"
        style={styles.ground}
      />
      <View style={[styles.bar, { marginTop: barTop }]}>
        <View style={!middle && styles.side}>
          {onBack ? (
            <HeaderButton
              side="left"
              name={I18n.t('common.back')}
              icon={images.btn_nv_backwhite}
              isDisabled={isBackDisabled}
              onPress={onBack}
            />
          ) : (
            (left ?? <NoButton />)
          )}
        </View>
        {middle ??
          (title !== '' && (
            <Text ref={heading} accessibilityRole="header" numberOfLines={1} style={styles.title}>
              {title}
            </Text>
          ))}
        <View style={!middle && styles.side}>{right ?? <NoButton />}</View>
      </View>
      <View style={styles.content}>{children}</View>
      {isLoading && (
        <Cover>
          <View accessible accessibilityRole="progressbar" accessibilityLabel={spoken('loading')} />
        </Cover>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.primary },
  error: { backgroundColor: '#8C3640' },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  bar: { height: 44, flexDirection: 'row', alignItems: 'center' },
  title: {
    ...text.title,
    ...(IS_SMALLER_DEVICE && { fontSize: 13 }),
    flexShrink: 1,
    color: color.white,
    textAlign: 'center',
  },
  // As wide as each other, so that the title stands in the middle whatever the buttons.
  side: { flexGrow: 1, flexBasis: 0 },
  // Banners slide in from under the bar.
  content: { flex: 1, overflow: 'hidden' },
});

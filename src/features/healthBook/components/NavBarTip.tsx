/*
 * Renders a one-line banner made of two pieces of text with a white download icon between them,
 * and a close button after them. It keeps no state: the caller decides through isShowTip whether
 * anything is rendered, and learns of a tap on the text or on the cross through the two callbacks.
 */
import { Image, StyleSheet, TouchableOpacity } from 'react-native';
import { Banner, BannerCloseButton } from '../../../components/banners/Banner';
import { useBarTop } from '../../../components/banners/useBarTop';
import { inProgressTipStyles } from '../../../components/dialogs/inProgressTipStyles';
import { NAV_BAR_H } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { images } from '../../../images/images';

interface Props {
  isShowTip: boolean;
  /** Before and after the sign of a download. */
  tipMsgPrefix: string;
  /**
   * Joined to the prefix unchanged for news, so a space between the halves has to be in the
   * strings; on screen it is trimmed, as the icon brings its own margin.
   */
  tipMsgPostfix: string;
  onPressText?: () => void;
  onClose?: () => void;
  /** The screen begins at the very top, under the navigation bar. */
  isFullScreen?: boolean;
}

/** A hint that slides in under the navigation bar. */
export function NavBarTip({
  isShowTip,
  tipMsgPrefix,
  tipMsgPostfix,
  onPressText,
  onClose,
  isFullScreen = false,
}: Props) {
  // Called before the early return, since React needs the same hooks in the same order on every
  // render, shown or not.
  const barTop = useBarTop();
  if (!isShowTip) return null;
  return (
    <Banner
      news={`${tipMsgPrefix}${tipMsgPostfix}`}
      style={[inProgressTipStyles.alerterContainer, isFullScreen && { top: barTop + NAV_BAR_H }]}
    >
      <TouchableOpacity accessibilityRole="link" onPress={onPressText} style={inProgressTipStyles.alerter_content}>
        <Text style={styles.text}>{tipMsgPrefix.trimEnd()}</Text>
        <Image source={images.ic_download_white} style={styles.sign} />
        <Text style={styles.text}>{tipMsgPostfix.trimStart()}</Text>
      </TouchableOpacity>
      <BannerCloseButton isWhite onPress={onClose} />
    </Banner>
  );
}

/**
 * Spreading false adds nothing, so other devices keep the font size of alerter_title.
 */
const styles = StyleSheet.create({
  text: { ...inProgressTipStyles.alerter_title, ...(IS_SMALLER_DEVICE && { fontSize: 13 }) },
  sign: { width: 16, height: 16, marginHorizontal: 5 },
});

import { Image, StyleSheet, View } from 'react-native';
import { useBarTop } from '../../../components/banners/useBarTop';
import { Text } from '../../../components/text/Text';
import { useAnnouncement } from '../../../components/text/useAnnouncement';
import { color, size, text } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

/** A few words over the image, for a moment. */
export function ShortNotice({ children }: { children: string }) {
  useAnnouncement(children);
  return (
    <View style={[styles.notice, { top: useBarTop() + 60 }]}>
      <Text aria-live="polite" style={styles.noticeText}>
        {children}
      </Text>
    </View>
  );
}

/** Says that the image is as it came. */
export function RestoredBanner() {
  useAnnouncement(I18n.t('dicom.recover'));
  return (
    <View style={[styles.banner, { top: useBarTop() }]}>
      <Text accessibilityRole="alert" style={styles.bannerText}>
        {I18n.t('dicom.recover')}
      </Text>
      <Image source={images.ic_check_white} style={styles.check} />
    </View>
  );
}

/** Stands where an image can't be shown. */
export function ImageError() {
  useAnnouncement(I18n.t('dicom.fileNotFound'));
  return (
    <View style={styles.error}>
      <Image source={images.ic_info_gray} style={styles.errorIcon} />
      <Text accessibilityRole="alert" style={styles.errorText}>
        {I18n.t('dicom.fileNotFound')}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { position: 'absolute', alignSelf: 'center', pointerEvents: 'none' },
  noticeText: {
    ...text.sub,
    height: 30,
    paddingHorizontal: 16,
    overflow: 'hidden',
    borderRadius: 15,
    backgroundColor: 'rgba(255,255,255,0.2)',
    color: color.white,
    lineHeight: 30,
    fontVariant: ['tabular-nums'],
  },
  banner: {
    position: 'absolute',
    left: 0,
    right: 0,
    height: size.header,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: color.accentText,
    pointerEvents: 'none',
  },
  bannerText: { ...text.sub, color: color.white },
  check: { width: 24, height: 24, marginLeft: 8 },
  error: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none' },
  errorIcon: { width: 46, height: 46, marginBottom: 16 },
  errorText: { ...text.sub, marginHorizontal: 48, color: color.off, textAlign: 'center' },
});

import type { ReactNode } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { IntroductionSlides } from './IntroductionSlides';
import { LoginButton } from './LoginButton';

interface Props {
  /** While the app finds out who is there, only the ground shows. */
  isBusy?: boolean;
  /** The part of the lower edge that belongs to the phone. */
  bottom?: number;
  onEnter?: () => void;
  children?: ReactNode;
}

/** The look of the first screen. Browsers get it with the page, before the app: `scripts/firstPage`. */
export const IntroductionPage = ({ isBusy = false, bottom = 0, onEnter = () => undefined, children }: Props) => (
  <View style={styles.page}>
    <Image source={images.BG_bluegradients} resizeMode="stretch" style={styles.ground} />
    {!isBusy && (
      <>
        <IntroductionSlides />
        <View style={[styles.footer, { paddingBottom: 24 + bottom }]}>
          <LoginButton text={I18n.t('login.companyLogin')} onPress={onEnter} />
        </View>
      </>
    )}
    {children}
  </View>
);

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: color.primary },
  ground: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  footer: { paddingHorizontal: 16, paddingTop: 8 },
});

import { useState } from 'react';
import { Image, StyleSheet, TouchableOpacity, View } from 'react-native';
import { Pager } from '../../../components/page/Pager';
import { Text } from '../../../components/text/Text';
import { color, radius, text } from '../../../components/theme';
import { appConfig } from '../../../core/appConfig';
import { IS_SMALLER_DEVICE } from '../../../core/deviceConstants';
import { MhbBridge } from '../../../core/ports/mhbBridge';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { HealthBookIntro } from './HealthBookIntro';
import { OldPhoneDialog } from './OldPhoneDialog';
import { isPhoneTooOld } from './useMhbPage';

/** Leads to the insurance's own screen, or tells what a passbook is good for; then how to get one step by step. */
export const ApplicationGuide = () => (
  <View style={styles.page}>
    {appConfig.HEALTBOOK_SDK_ENABLED ? <DownloadBanner /> : <StoryCards />}
    <Text accessibilityRole="header" style={styles.title}>
      {I18n.t('healthBook.noData.stepInfoTitle')}
    </Text>
    <HealthBookIntro />
  </View>
);

function DownloadBanner() {
  const [isRefused, setRefused] = useState(false);
  const download = () => (isPhoneTooOld() ? setRefused(true) : MhbBridge.showMHBPage());
  return (
    <View>
      <Image source={images.img_download_healthbook} style={styles.banner} />
      <View style={styles.buttonArea}>
        <TouchableOpacity accessibilityRole="button" activeOpacity={0.8} onPress={download} style={styles.button}>
          <Text style={styles.buttonText}>{I18n.t('healthBook.mhbfile.buttonDownload')}</Text>
        </TouchableOpacity>
      </View>
      <OldPhoneDialog show={isRefused} onClose={() => setRefused(false)} />
    </View>
  );
}

const CARDS = [
  { key: 1, image: images.hlbook_intro_1 },
  { key: 2, image: images.hlbook_intro_2 },
  { key: 3, image: images.hlbook_intro_3 },
] as const;

const StoryCards = () => (
  <Pager
    name={I18n.t('healthBook.title')}
    pages={CARDS}
    renderPage={({ key, image }) => (
      <View style={styles.card}>
        <Image source={image} resizeMode="stretch" style={styles.cardImage} />
        <View style={styles.cardTexts}>
          <Text style={styles.cardTitle}>{I18n.t(`healthBook.noData.cardTitle_${key}`)}</Text>
          <Text style={styles.cardText}>{I18n.t(`healthBook.noData.cardText_${key}`)}</Text>
        </View>
      </View>
    )}
    style={styles.cards}
  />
);

const styles = StyleSheet.create({
  page: { flexGrow: 1, paddingBottom: 32, backgroundColor: color.white },
  title: { ...text.heading, marginTop: 24, marginHorizontal: 16, marginBottom: 16, color: color.ink },

  banner: { width: '100%', height: 140 },
  buttonArea: { ...StyleSheet.absoluteFill, left: '45%', alignItems: 'center', justifyContent: 'center' },
  button: {
    minHeight: 44,
    marginHorizontal: 12,
    paddingHorizontal: 20,
    paddingVertical: 8,
    justifyContent: 'center',
    borderRadius: radius.button,
    backgroundColor: color.primary,
  },
  buttonText: { ...text.sub, color: color.white, fontWeight: 'bold', textAlign: 'center' },

  cards: { height: 310 },
  card: { width: '100%', maxWidth: 375, height: 290, padding: 10, alignSelf: 'center' },
  cardImage: { width: '100%', height: 270 },
  cardTexts: { position: 'absolute', left: 24, right: 24, bottom: IS_SMALLER_DEVICE ? 26 : 34, gap: 4 },
  cardTitle: { ...text.title, ...(IS_SMALLER_DEVICE && text.sub), color: color.ink, textAlign: 'center' },
  cardText: { ...(IS_SMALLER_DEVICE ? text.caption : text.sub), color: color.inkSoft, textAlign: 'center' },
});

import { useEffect, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { Pager } from '../../../components/page/Pager';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

const SLIDES = [
  {
    picture: images.image_1,
    title: I18n.t('login.introduction.0.title'),
    subTitle: I18n.t('login.introduction.0.subTitle'),
  },
  {
    picture: images.image_2,
    title: I18n.t('login.introduction.1.title'),
    subTitle: I18n.t('login.introduction.1.subTitle'),
  },
  {
    picture: images.image_3,
    title: I18n.t('login.introduction.2.title'),
    subTitle: I18n.t('login.introduction.2.subTitle'),
  },
  {
    picture: images.image_4,
    title: I18n.t('login.introduction.3.title'),
    subTitle: I18n.t('login.introduction.3.subTitle'),
  },
];
const TURN = 3000;

/** Four pictures of what the app does. They turn by themselves, and by swiping. */
export function IntroductionSlides() {
  const [current, setCurrent] = useState(0);
  useEffect(() => {
    const timer = setTimeout(() => setCurrent((current + 1) % SLIDES.length), TURN);
    return () => clearTimeout(timer);
  }, [current]);

  return (
    <Pager
      name={I18n.t('login.introduction.0.title')}
      pages={SLIDES}
      index={current}
      onIndexChanged={setCurrent}
      dots="white"
      renderPage={({ picture, title, subTitle }, index) => (
        <View style={styles.slide}>
          <Image source={picture} resizeMode="cover" style={styles.picture} />
          <View style={styles.words}>
            <Text style={[styles.title, index === 0 && styles.firstTitle]}>{title}</Text>
            <Text style={[styles.subTitle, index === 0 && styles.firstSubTitle]}>{subTitle}</Text>
          </View>
        </View>
      )}
      style={styles.slides}
    />
  );
}

const styles = StyleSheet.create({
  slides: { flex: 1 },
  slide: { height: '100%', justifyContent: 'flex-end' },
  picture: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
  words: { minHeight: 130, paddingHorizontal: 32, paddingBottom: 48, gap: 8 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: color.white, textAlign: 'center' },
  firstTitle: { fontSize: 30, lineHeight: 40, textAlign: 'left' },
  subTitle: { fontSize: 15, lineHeight: 22, color: color.white, textAlign: 'center' },
  firstSubTitle: { textAlign: 'left' },
});

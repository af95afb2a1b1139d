import { useEffect, useRef, useState } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '../../../components/text/Text';
import { color } from '../../../components/theme';
import { DEVICE_W } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';

const SLIDES = [
  {
    key: 'login1',
    picture: images.image_1,
    title: I18n.t('login.introduction.0.title'),
    subTitle: I18n.t('login.introduction.0.subTitle'),
  },
  {
    key: 'login2',
    picture: images.image_2,
    title: I18n.t('login.introduction.1.title'),
    subTitle: I18n.t('login.introduction.1.subTitle'),
  },
  {
    key: 'login3',
    picture: images.image_3,
    title: I18n.t('login.introduction.2.title'),
    subTitle: I18n.t('login.introduction.2.subTitle'),
  },
  {
    key: 'login4',
    picture: images.image_4,
    title: I18n.t('login.introduction.3.title'),
    subTitle: I18n.t('login.introduction.3.subTitle'),
  },
];
const TURN = 3000;

/** Four pictures of what the app does. They turn by themselves, and by swiping. */
export function IntroductionSlides() {
  const [current, setCurrent] = useState(0);
  // The last slide that has come into view. What nobody has seen yet needn't load before the first page is there.
  const [reached, setReached] = useState(0);
  const list = useRef<ScrollView>(null);

  useEffect(() => {
    const timer = setInterval(() => list.current?.scrollTo({ x: ((current + 1) % SLIDES.length) * DEVICE_W }), TURN);
    return () => clearInterval(timer);
  }, [current]);

  return (
    <View style={styles.slides}>
      <ScrollView
        ref={list}
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        style={styles.list}
        contentContainerStyle={styles.row}
        scrollEventThrottle={50}
        onScroll={({ nativeEvent }) => {
          const position = nativeEvent.contentOffset.x / DEVICE_W;
          setCurrent(Math.round(position));
          setReached((last) => Math.max(last, Math.ceil(position)));
        }}
      >
        {SLIDES.map(({ key, picture, title, subTitle }, index) => (
          <View key={key} style={styles.slide}>
            {index <= reached && <Image source={picture} resizeMode="cover" style={styles.picture} />}
            <View style={styles.words}>
              <Text style={[styles.title, index === 0 && styles.firstTitle]}>{title}</Text>
              <Text style={[styles.subTitle, index === 0 && styles.firstSubTitle]}>{subTitle}</Text>
            </View>
          </View>
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {SLIDES.map(({ key }, index) => (
          <View key={key} style={[styles.dot, index === current && styles.currentDot]} />
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  slides: { flex: 1 },
  list: { flex: 1 },
  row: { height: '100%' },
  slide: { width: DEVICE_W, height: '100%', justifyContent: 'flex-end' },
  picture: { ...StyleSheet.absoluteFill, width: DEVICE_W, height: '100%' },
  words: { minHeight: 130, paddingHorizontal: 32, paddingBottom: 48, gap: 8 },
  title: { fontSize: 20, lineHeight: 28, fontWeight: 'bold', color: color.white, textAlign: 'center' },
  firstTitle: { fontSize: 30, lineHeight: 40, textAlign: 'left' },
  subTitle: { fontSize: 15, lineHeight: 22, color: color.white, textAlign: 'center' },
  firstSubTitle: { textAlign: 'left' },
  dots: { position: 'absolute', bottom: 16, alignSelf: 'center', flexDirection: 'row', gap: 8 },
  dot: { width: 8, height: 8, borderRadius: 4, backgroundColor: 'rgba(255,255,255,0.4)' },
  currentDot: { backgroundColor: color.white },
});

import { renderToStaticMarkup } from 'react-dom/server';
import { Dimensions, StyleSheet, View } from 'react-native';
import { ImageUriCache } from 'react-native-web/dist/modules/ImageLoader';
import { FailedLoad } from '../../src/components/page/FailedLoad';
import { color } from '../../src/components/theme';
import { en } from '../../src/i18n/en';
import { withTexts } from '../../src/i18n/I18n';
import { zhTW } from '../../src/i18n/zh-TW';

// Any width will do that nothing else has. The page has that of the window in its place, as `DEVICE_W` says.
const WIDTH = 391;
Dimensions.set({ window: { width: WIDTH, height: 844, scale: 1, fontScale: 1 } });

declare const PICTURES: string[];
PICTURES.forEach((uri) => ImageUriCache.add(uri));

/** Says that the app doesn't come. Nobody knows yet which language people have chosen. */
const Notice = () => (
  <View style={styles.notice}>
    <FailedLoad
      text={[zhTW, en].map((texts) => texts['Network.notConnectedMsg']).join('\n')}
      onRetry={() => undefined}
    />
  </View>
);

async function draw() {
  const { IntroductionPage } = await import('../../src/features/login/components/IntroductionPage');
  const html = renderToStaticMarkup(
    <>
      <div id="root">
        <View role="main" style={styles.main}>
          <IntroductionPage />
        </View>
      </div>
      <div id="notice" hidden>
        <Notice />
      </div>
    </>,
  ).replaceAll(`width:${WIDTH}px`, 'width:min(100vw,430px)');
  const { textContent: css } = (StyleSheet as unknown as { getSheet: () => { textContent: string } }).getSheet();
  return { html, css };
}

const styles = StyleSheet.create({
  main: { flex: 1 },
  notice: { position: 'absolute', top: 0, left: 0, right: 0, backgroundColor: color.white },
});

export const page = new Promise((done) => withTexts(() => done(draw())));

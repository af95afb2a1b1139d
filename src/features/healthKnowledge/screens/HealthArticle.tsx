import { type RouteProp, useRoute } from '@react-navigation/native';
import { Image as Picture } from 'expo-image';
import { ScrollView, StyleSheet, View } from 'react-native';
import { showDate } from '../../../components/dateFormat';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { isWebAddress } from '../../../components/web/openLink';
import { WebPage } from '../../../components/web/WebPage';
import { DEVICE_W, FOOTER_EMPTY } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { getArticleById } from '../knowledgeActions';
import type { getArticleByIdEpic } from '../knowledgeEpics';
import type { KmArticleDetail } from '../knowledgeService';

/** One article of the library. */
export function HealthArticle() {
  const { articleId } = useRoute<RouteProp<ScreenParamList, 'HealthArticle'>>().params;
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getArticleByIdEpic>(getArticleById(articleId));
  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {data && <Article key={articleId} {...data} />}
    </ScreenPage>
  );
}

const WIDTH = DEVICE_W - 30;

/** Pictures and embedded pages keep to the width of the phone. */
const SIZES = `document.head.insertAdjacentHTML('beforeend',
  '<style>img{max-width:${WIDTH}px}iframe{border:0;width:${WIDTH}px;height:${WIDTH * 0.7}px}</style>');`;

function Article({ title, subtitle, authorName, releaseTime, tagNames, imageUrl, content }: KmArticleDetail) {
  const release = [showDate(releaseTime, 'YYYY/MM/DD', ''), authorName].filter(Boolean);
  return (
    <ScrollView tabIndex={0}>
      <View style={styles.head}>
        {release.length > 0 && <Text style={styles.author}>{release.join(' | ')}</Text>}
        {tagNames.length > 0 && (
          <Text style={styles.tags}>{`${I18n.t('healthKnowledge.tag')}：${tagNames.join(' , ')}`}</Text>
        )}
        <Text accessibilityRole="header" style={styles.title}>
          {title}
        </Text>
      </View>
      {subtitle !== '' && <Text style={styles.subtitle}>{subtitle}</Text>}
      <Picture
        accessibilityLabel=""
        source={isWebAddress(imageUrl) ? imageUrl : undefined}
        placeholder={images.bg_image_healthKnowledge}
        placeholderContentFit="cover"
        contentFit="cover"
        style={styles.picture}
      />
      <WebPage html={`<html><body>${content}</body></html>`} title={title} script={SIZES} />
      <View style={styles.end} />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  head: { padding: 16 },
  author: { ...text.caption, color: color.inkMuted },
  tags: { ...text.caption, color: color.accentText },
  title: { ...text.heading, marginTop: 8, color: color.ink },
  subtitle: {
    ...text.sub,
    marginHorizontal: 16,
    marginBottom: 16,
    paddingVertical: 12,
    paddingHorizontal: 16,
    borderLeftWidth: 3,
    borderLeftColor: color.ink,
    color: color.inkSoft,
    backgroundColor: color.ground,
  },
  picture: { width: '100%', aspectRatio: 375 / 196, marginBottom: 4 },
  end: { height: FOOTER_EMPTY + 34 },
});

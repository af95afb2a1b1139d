import { type RouteProp, useRoute } from '@react-navigation/native';
import { StyleSheet } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { color } from '../../../components/theme';
import { WebPage } from '../../../components/web/WebPage';
import { addressOf, path } from '../../../core/http/service';
import type { ScreenParamList } from '../../../navigation/params';
import { useHeader } from '../../../navigation/useHeader';
import { FilesButton } from '../components/FilesButton';
import { Heading } from '../components/Heading';
import { getArticle } from '../notificationActions';
import type { getArticleEpic } from '../notificationEpics';
import { useFailureLog } from '../useFailureLog';

/** The article to which a message leads. */
export function NotificationArticle() {
  const { detailInfo } = useRoute<RouteProp<ScreenParamList, 'NotificationArticle'>>().params;
  const { pushArticleSrc, pushArticleId } = detailInfo;
  const {
    data: article,
    isLoading,
    hasFailed,
    reload,
  } = useLoaded<typeof getArticleEpic>(getArticle(pushArticleSrc, pushArticleId));
  useFailureLog('NotificationArticle', ['GET_ARTICLE_FAILURE', 'READ_PUSH_MESSAGES_FAILURE']);
  const files = article?.articleUploadFiles.map(({ id, fileName }) => ({
    key: id,
    label: fileName,
    uri: addressOf(path`client/article/uploadFile/${id}`),
  }));
  useHeader({ right: <FilesButton files={files ?? []} /> });
  const isPage = pushArticleSrc === 'HealthArticle' && article?.content === '';
  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      {article && (
        <>
          <Heading
            title={article.title}
            time={article.onlineDate}
            lines={[article.author && `[${article.author}]`, article.source]}
          />
          {isPage ? (
            <WebPage uri={article.link} title={article.title} />
          ) : (
            <WebPage isFilling html={article.content} title={article.title} />
          )}
        </>
      )}
      {hasFailed && <FailedLoad onRetry={reload} />}
    </ScreenPage>
  );
}

const styles = StyleSheet.create({ page: { backgroundColor: color.white } });

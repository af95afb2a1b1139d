import { CommonActions, type RouteProp, useNavigation, useRoute } from '@react-navigation/native';
import { useLayoutEffect, useRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { AttachmentPicker } from '../../../components/files/AttachmentPicker';
import { AttachmentViewer } from '../../../components/files/AttachmentViewer';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { Gap } from '../../../components/page/Gap';
import { ListEnd } from '../../../components/page/ListEnd';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { useLoaded } from '../../../components/page/useLoaded';
import { NAV_BAR_H } from '../../../components/sharedStyles';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { WebPage } from '../../../components/web/WebPage';
import { DEVICE_H } from '../../../core/deviceConstants';
import { addressOf, path } from '../../../core/http/service';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ScreenParamList } from '../../../navigation/params';
import { getActiveArticleAction } from '../announcementActions';
import type { getActiveArticleEpic } from '../announcementEpics';
import type { ActiveArticle } from '../announcementService';
import { AnnouncementRow } from '../components/AnnouncementRow';
import { useAskOnLeaving } from '../useAskOnLeaving';

type Id = string | number;

/** Only a word that is longer than a line breaks within. */
const WHOLE_WORDS = `document.body.style.cssText += ';word-break:normal;overflow-wrap:anywhere';`;

/** One announcement: its text, or its first file in place of it, and what belongs to it. */
export function AnnouncementSub() {
  const { id, related } = useRoute<RouteProp<ScreenParamList, 'AnnouncementSub'>>().params.model;
  const { dispatch } = useNavigation();
  const openRelated = (next: Id) => dispatch(CommonActions.setParams({ model: { id, related: next } }));
  useAskOnLeaving();
  // A route that lies in the stack already comes back with another article.
  return <ArticlePage key={id} id={related ?? id} onRelated={openRelated} />;
}

function ArticlePage({ id, onRelated }: { id: Id; onRelated: (id: Id) => void }) {
  const { data, isLoading, hasFailed, reload } = useLoaded<typeof getActiveArticleEpic>(getActiveArticleAction(id), {
    outlivesQuestion: true,
  });
  // One that could not be had is still the last that was asked for.
  const openRelated = (next: Id) => (next === id ? reload() : onRelated(next));
  return (
    <ScreenPage isLoading={isLoading} style={styles.page}>
      {hasFailed && <FailedLoad onRetry={reload} />}
      {data && <Article data={data} onRelated={openRelated} />}
    </ScreenPage>
  );
}

function Article({ data, onRelated }: { data: ActiveArticle; onRelated: (id: Id) => void }) {
  const { article, files, relatedList } = data;
  const [first] = files;
  const page = useRef<ScrollView>(null);
  useLayoutEffect(() => page.current?.scrollTo({ y: 0, animated: false }), [data]);
  const isFile = article.articleType !== 'normal' && first !== undefined;
  const height = DEVICE_H - NAV_BAR_H - 124 - (relatedList.length > 0 ? 66 : 0);
  return (
    <ScrollView ref={page} tabIndex={0}>
      <Text accessibilityRole="header" style={styles.title}>
        {article.title}
      </Text>
      {files.length > 0 && (
        <View style={styles.files}>
          {files.map(({ id, fileName }, at) => (
            <View key={id} style={styles.file}>
              {at > 0 && <View style={styles.between} />}
              <AttachmentPicker
                data={[{ key: String(id), label: fileName, uri: addressOf(path`client/article/uploadFile/${id}`) }]}
                style={styles.face}
              >
                <Image source={images.btn_content_attachment} style={styles.clip} />
                <Text numberOfLines={1} style={styles.fileName}>
                  {fileName}
                </Text>
              </AttachmentPicker>
            </View>
          ))}
        </View>
      )}
      {isFile && (
        <View style={{ height }}>
          <AttachmentViewer
            isVisible
            isEmbedded
            selectedFile={{
              key: String(first.id),
              label: first.fileName,
              uri: addressOf(path`client/article/file/${first.id}/${first.fileName}`),
            }}
          />
        </View>
      )}
      {!isFile && article.content !== '' && (
        <WebPage html={article.content} title={article.title} script={WHOLE_WORDS} />
      )}
      {relatedList.length > 0 && (
        <>
          <Gap />
          <Text accessibilityRole="header" style={styles.related}>
            {I18n.t('announcementSub.relate')}
          </Text>
          {relatedList.map(({ articleId, title }, at) => (
            <AnnouncementRow
              key={articleId}
              id={articleId}
              title={title}
              sign="dot"
              isLast={at === relatedList.length - 1}
              onOpen={onRelated}
            />
          ))}
        </>
      )}
      <ListEnd />
    </ScrollView>
  );
}

const line = { borderBottomWidth: hairline, borderBottomColor: color.line } as const;

const styles = StyleSheet.create({
  page: { backgroundColor: color.white },
  title: { ...text.heading, ...line, paddingTop: 16, paddingBottom: 14, paddingHorizontal: 16, color: color.ink },
  files: { ...line, height: 56, flexDirection: 'row', alignItems: 'center' },
  file: { flex: 1, minWidth: 0 },
  between: { position: 'absolute', top: 8, bottom: 8, borderLeftWidth: hairline, borderLeftColor: color.line },
  face: { height: 44, paddingLeft: 16, paddingRight: 8, flexDirection: 'row', alignItems: 'center', gap: 8 },
  clip: { width: 24, height: 24 },
  fileName: { ...text.sub, flex: 1, color: color.primary },
  related: { ...text.title, marginTop: 16, marginBottom: 4, marginHorizontal: 16, color: color.ink },
});

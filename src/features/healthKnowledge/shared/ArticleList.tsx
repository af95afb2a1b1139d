import { isValidElement, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';
import { EmptyState } from '../../../components/page/EmptyState';
import { PagedList, type Paging } from '../../../components/page/PagedList';
import { Article } from '../../../components/web/Article';
import { FOOTER_EMPTY } from '../../../core/deviceConstants';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { navigationService } from '../../../navigation/navigationService';
import type { KmArticle } from '../knowledgeService';

interface Props extends Paging {
  /** The articles, and between them headings or buttons of the screen. */
  rows: readonly (KmArticle | ReactElement)[];
}

const open = (article: { articleId: number }) => navigationService.navigate('HealthArticle', article);

/** Articles to read. Each opens on a screen of its own. */
export const ArticleList = ({ rows, ...paging }: Props) =>
  rows.length === 0 ? (
    <EmptyState
      picture={images.bg_image_course_nodata}
      pictureStyle={styles.picture}
      text={I18n.t('common.error.noData')}
    />
  ) : (
    <PagedList
      {...paging}
      data={rows}
      // An article may stand under two headings.
      keyExtractor={(_row, index) => String(index)}
      renderItem={({ item }) => (isValidElement(item) ? item : <Article {...item} onPress={open} />)}
      initialNumToRender={8}
      maxToRenderPerBatch={5}
      windowSize={5}
      moreBottom={FOOTER_EMPTY}
    />
  );

// Tabs or a title may stand above.
const styles = StyleSheet.create({ picture: { width: 205, height: 179, marginTop: 96 } });

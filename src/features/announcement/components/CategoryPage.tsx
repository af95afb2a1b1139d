import { useState } from 'react';
import { FlatList, Image, type ImageSourcePropType, StyleSheet } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { Gap } from '../../../components/page/Gap';
import { ListEnd } from '../../../components/page/ListEnd';
import { RowLine } from '../../../components/page/RowLine';
import { Text } from '../../../components/text/Text';
import { color, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import type { ArticleCategory, ArticleListItem } from '../announcementService';
import { AnnouncementRow } from './AnnouncementRow';
import { Banner } from './Banner';

/** Those above the link that shows all. */
const FIRST = 4;

interface Props {
  banner?: ImageSourcePropType;
  /** Undefined until they have come. */
  articles?: readonly ArticleListItem[];
  hasFailed: boolean;
  onRetry: () => void;
  categories: readonly ArticleCategory[];
  onArticle: (id: string | number) => void;
  onCategory: (category: ArticleCategory) => void;
}

type Row =
  | { kind: 'article'; article: ArticleListItem }
  | { kind: 'more' }
  | { kind: 'category'; category: ArticleCategory; isFirst: boolean };

/** The articles of a menu or a category, and the categories below it. */
export function CategoryPage({ banner, articles = [], hasFailed, onRetry, categories, onArticle, onCategory }: Props) {
  const [viewMore, setViewMore] = useState(false);
  const shown = viewMore ? articles : articles.slice(0, FIRST);
  const rows: Row[] = [
    ...shown.map((article) => ({ kind: 'article', article }) as const),
    ...(shown.length < articles.length ? [{ kind: 'more' } as const] : []),
    ...categories.map((category, at) => ({ kind: 'category', category, isFirst: at === 0 }) as const),
  ];
  return (
    <FlatList
      ListFooterComponent={ListEnd}
      data={rows}
      keyExtractor={(row, at) =>
        row.kind === 'article' ? `article ${row.article.articleId} ${at}` : `${row.kind} ${at}`
      }
      ListHeaderComponent={
        <>
          <Banner source={banner} />
          {hasFailed && <FailedLoad onRetry={onRetry} />}
        </>
      }
      renderItem={({ item: row, index }) => {
        if (row.kind === 'article') {
          const { articleId, title, onlineDate } = row.article;
          return (
            <AnnouncementRow
              id={articleId}
              title={title}
              sign="dot"
              date={onlineDate}
              isLast={index === articles.length - 1 && categories.length > 0}
              onOpen={onArticle}
            />
          );
        }
        if (row.kind === 'more') {
          return (
            <TolvyTouchableOpacity accessibilityRole="button" onPress={() => setViewMore(true)} style={styles.more}>
              <Text style={styles.moreText}>{I18n.t('announcement.watchMore')}</Text>
            </TolvyTouchableOpacity>
          );
        }
        return (
          <>
            {row.isFirst && articles.length > 0 && <Gap />}
            <TolvyTouchableOpacity
              accessibilityRole="link"
              activeOpacity={0.6}
              onPress={() => onCategory(row.category)}
              style={styles.category}
            >
              <Text numberOfLines={1} style={styles.name}>
                {row.category.name}
              </Text>
              <Image source={images.ic_tablecell_arrow_right} style={styles.arrow} />
              <RowLine />
            </TolvyTouchableOpacity>
          </>
        );
      }}
      initialNumToRender={12}
      maxToRenderPerBatch={10}
      windowSize={7}
    />
  );
}

const styles = StyleSheet.create({
  more: {
    minHeight: 44,
    paddingHorizontal: 16,
    alignItems: 'flex-end',
    justifyContent: 'center',
    backgroundColor: color.white,
  },
  moreText: { ...text.sub, color: color.primary },
  category: {
    height: 48,
    paddingHorizontal: 16,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    backgroundColor: color.white,
  },
  name: { ...text.body, flex: 1, color: color.ink },
  arrow: { width: 8, height: 13 },
});

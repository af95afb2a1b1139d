import { type ReactElement, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { FailedLoad } from '../../../components/page/FailedLoad';
import { HeaderButton } from '../../../components/page/HeaderButton';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { Tabs } from '../../../components/page/Tabs';
import { useLoaded } from '../../../components/page/useLoaded';
import { Text } from '../../../components/text/Text';
import { color, hairline, text } from '../../../components/theme';
import { TolvyTouchableOpacity } from '../../../components/touch/TolvyTouchableOpacity';
import { I18n } from '../../../i18n/I18n';
import { images } from '../../../images/images';
import { useAppNavigation } from '../../../navigation/useAppNavigation';
import { useHeader } from '../../../navigation/useHeader';
import { getArticlesByCategoryId, initPage } from '../knowledgeActions';
import type { getArticlesByCategoryIdEpic, initPageEpic } from '../knowledgeEpics';
import type { KmArticle } from '../knowledgeService';
import { ArticleList } from '../shared/ArticleList';

/** Those of each kind that show before people ask for all. */
const FIRST = 2;

/** The library of health articles: by category what is new, and what is read most. */
export function HealthKnowledge() {
  const { navigate } = useAppNavigation();
  const [typeIndex, setTypeIndex] = useState(0);
  /** Grows with each tap on a tab, which loads anew and shows the list from its start. */
  const [visit, setVisit] = useState(0);
  const first = useLoaded<typeof initPageEpic>(initPage());
  const tabs = first.data && [{ id: 0, name: I18n.t('questionnaire.all') }, ...first.data.categories];
  const categoryId = tabs?.[typeIndex]?.id ?? 0;
  const ofCategory = useLoaded<typeof getArticlesByCategoryIdEpic>(
    visit > 0 ? getArticlesByCategoryId(categoryId) : null,
    { isOutdatedByReload: true },
  );
  const { data, isLoading, hasFailed, reload } = visit > 0 ? ofCategory : first;

  const onChangeCategory = (index: number) => {
    setVisit(visit + 1);
    if (index === typeIndex && visit > 0) ofCategory.reload();
    setTypeIndex(index);
  };
  useHeader({
    right: (
      <HeaderButton
        side="right"
        name={I18n.t('common.search')}
        icon={images.btn_nv_search}
        onPress={() => navigate('HealthArticleSearch')}
      />
    ),
  });

  return (
    <ScreenPage isLoading={isLoading}>
      {tabs && (
        <Tabs
          tabs={tabs.map(({ name }) => name)}
          index={typeIndex}
          onChange={onChangeCategory}
          tabWidth={90}
          edge={16}
          barWidth={90}
          barColor={color.primary}
          chosenColor={color.primary}
        />
      )}
      {hasFailed && <FailedLoad onRetry={reload} />}
      {data && !isLoading && <Sections key={visit} news={data.news} hots={data.hots} />}
    </ScreenPage>
  );
}

function Sections({ news, hots }: { news: readonly KmArticle[]; hots: readonly KmArticle[] }) {
  const newest = useSection(I18n.t('healthKnowledge.news'), news);
  const popular = useSection(I18n.t('healthKnowledge.hots'), hots);
  return <ArticleList rows={news.length + hots.length > 0 ? [...newest, ...popular] : []} />;
}

/** A heading, its articles, and what shows all of them or only the first. */
function useSection(name: string, articles: readonly KmArticle[]): (KmArticle | ReactElement)[] {
  const [isExpanded, setExpanded] = useState(false);
  return [
    <Text accessibilityRole="header" style={styles.title}>
      {name + I18n.t('healthKnowledge.article')}
    </Text>,
    ...(isExpanded ? articles : articles.slice(0, FIRST)),
    ...(articles.length === 0 ? [<Text style={styles.none}>{I18n.t('common.error.noData')}</Text>] : []),
    ...(articles.length > FIRST
      ? [
          <TolvyTouchableOpacity
            accessibilityRole="button"
            aria-expanded={isExpanded}
            onPress={() => setExpanded(!isExpanded)}
            style={styles.toggle}
          >
            <View style={styles.toggleLine}>
              <Text style={styles.toggleText}>
                {I18n.t(isExpanded ? 'healthKnowledge.collapse' : 'healthKnowledge.expand')}
              </Text>
              <Image
                source={isExpanded ? images.ic_tablecell_arrow_blue_close : images.ic_tablecell_arrow_blue_open}
                style={styles.arrow}
              />
            </View>
          </TolvyTouchableOpacity>,
        ]
      : []),
  ];
}

const styles = StyleSheet.create({
  title: { ...text.title, paddingTop: 20, paddingBottom: 8, paddingHorizontal: 16, color: color.ink },
  none: { ...text.sub, paddingVertical: 11, paddingHorizontal: 16, color: color.inkSoft, backgroundColor: color.white },
  toggle: { paddingHorizontal: 16, backgroundColor: color.white },
  toggleLine: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    borderBottomWidth: hairline,
    borderBottomColor: color.line,
  },
  toggleText: { ...text.sub, color: color.primary },
  arrow: { width: 13, height: 8 },
});

import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import { searchArticles } from '../knowledgeActions';
import type { searchArticlesEpic } from '../knowledgeEpics';
import { ArticleList } from '../shared/ArticleList';

const SIZE = 10;

/** What a search has found, ten articles at a time. */
export function HealthArticleList() {
  const store = useAppStore();
  const isLoading = useAppSelector(({ healthKnowledge }) => healthKnowledge.isLoadingSearch);
  // The search that led here; its further pages come to this list alone.
  const [search] = useState(() => store.getState().healthKnowledge);
  const [{ articles, page, total }, setFound] = useState({
    articles: search.articles,
    page: 1,
    total: Number(search.total),
  });

  const fetchPage = useQuestion<typeof searchArticlesEpic>((answer) => {
    if (!isFailure(answer)) {
      const { content, total: all } = answer.payload;
      setFound({ articles: [...articles, ...content], page: answer.request.params.page, total: all ?? 0 });
      return;
    }
    const { errorMsg } = store.getState().healthKnowledge;
    if (!answer.isTimeout && errorMsg) showAlert({ content: errorMsg });
  });
  const doFetchMore = () => {
    const { keyword, level0, level1, level2, levels0, levels1, levels2 } = search;
    fetchPage(searchArticles({ keyword, level0, level1, level2, levels0, levels1, levels2, page: page + 1 }));
  };
  return (
    <ScreenPage isLoading={isLoading}>
      <ArticleList rows={articles} hasMore={total > page * SIZE} isLoading={isLoading} onMore={doFetchMore} />
    </ScreenPage>
  );
}

import { type RouteProp, useRoute } from '@react-navigation/native';
import { useState } from 'react';
import { showAlert } from '../../../components/dialogs/showAlert';
import { ScreenPage } from '../../../components/page/ScreenPage';
import { isFailure } from '../../../core/store/Action';
import { useAppSelector, useAppStore } from '../../../core/store/hooks';
import { useQuestion } from '../../../core/store/useRequest';
import type { ScreenParamList } from '../../../navigation/params';
import { searchArticles } from '../knowledgeActions';
import type { searchArticlesEpic } from '../knowledgeEpics';
import { ArticleList } from '../shared/ArticleList';

const SIZE = 10;

/** What a search has found, ten articles at a time. */
export function HealthArticleList() {
  const { search, ...first } = useRoute<RouteProp<ScreenParamList, 'HealthArticleList'>>().params;
  const store = useAppStore();
  const isLoading = useAppSelector(({ healthKnowledge }) => healthKnowledge.isLoadingSearch);
  const [{ articles, page, total }, setFound] = useState({ ...first, page: 1 });

  const fetchPage = useQuestion<typeof searchArticlesEpic>((answer) => {
    if (!isFailure(answer)) {
      const { content, total: all } = answer.payload;
      setFound({ articles: [...articles, ...content], page: answer.request.params.page, total: all });
      return;
    }
    const { errorMsg } = store.getState().healthKnowledge;
    if (!answer.isTimeout && errorMsg) showAlert({ content: errorMsg });
  });
  return (
    <ScreenPage isLoading={isLoading}>
      <ArticleList
        rows={articles}
        hasMore={Number(total) > page * SIZE}
        isLoading={isLoading}
        onMore={() => fetchPage(searchArticles({ ...search, page: page + 1 }))}
      />
    </ScreenPage>
  );
}

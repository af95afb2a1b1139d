import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './knowledgeActions';
import * as service from './knowledgeService';

export const initPageEpic = requestEpic('GET_KM_INIT_PAGE', async () => {
  const [categories, { newArticles: news, hotArticles: hots }] = await Promise.all([
    service.getArticleCategories(),
    service.getArticlesByCategoryId(),
  ]);
  return { categories, news, hots, recommends: [], recommendTotal: 0 };
});
export const getArticlesByCategoryIdEpic = requestEpic(
  'GET_KM_ARTICLES',
  async ({ categoryId }: Sent<typeof actions.getArticlesByCategoryId>) => {
    const { newArticles: news, hotArticles: hots } = await service.getArticlesByCategoryId(categoryId);
    return { news, hots };
  },
);
export const getArticleCategoriesEpic = requestEpic(
  'GET_KM_CATEGORY',
  ({ categoryId }: Sent<typeof actions.getArticleCategories>) => service.getArticleCategories(categoryId),
);
export const getArticleByIdEpic = requestEpic('GET_KM_ARTICLE', ({ articleId }: Sent<typeof actions.getArticleById>) =>
  service.getArticleById(articleId),
);
export const searchArticlesEpic = requestEpic(
  'GET_SEARCH_KM_ARTICLES',
  ({ params: { keyword, level0, level1, level2, page } }: Sent<typeof actions.searchArticles>) =>
    level0 === ''
      ? service.searchByWord(keyword, page)
      : service.searchByCategoryId(keyword, level0, level1, level2, page),
);
/** Recommended articles come as the results of a search do. */
export const getAllRecommendArticlesEpic = requestEpic(
  {
    request: 'GET_RECOMMEND_KM_ARTICLES_REQUEST',
    success: 'GET_SEARCH_KM_ARTICLES_SUCCESS',
    failure: 'GET_SEARCH_KM_ARTICLES_FAILURE',
  },
  ({ params }: Sent<typeof actions.getRecommendArticles>) => service.getAllRecommendArticles(params.page),
);

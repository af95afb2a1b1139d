import type { KmCategory } from './knowledgeService';

type Id = string | number;

/** What a search goes by. The lists are the buttons from which people have chosen. */
export interface SearchParams {
  keyword: string;
  level0: Id;
  level1: Id;
  level2: Id;
  levels0: readonly KmCategory[];
  levels1: readonly KmCategory[];
  levels2: readonly KmCategory[];
  page: number;
}

export const initPage = () => ({ type: 'GET_KM_INIT_PAGE_REQUEST' }) as const;
export const getArticlesByCategoryId = (categoryId: Id) => ({ type: 'GET_KM_ARTICLES_REQUEST', categoryId }) as const;
export const getArticleCategories = (categoryId: Id) => ({ type: 'GET_KM_CATEGORY_REQUEST', categoryId }) as const;
export const getArticleById = (articleId: Id) => ({ type: 'GET_KM_ARTICLE_REQUEST', articleId }) as const;
export const searchArticles = (params: SearchParams) => ({ type: 'GET_SEARCH_KM_ARTICLES_REQUEST', params }) as const;
export const getRecommendArticles = (page = 1) =>
  ({ type: 'GET_RECOMMEND_KM_ARTICLES_REQUEST', params: { page } }) as const;

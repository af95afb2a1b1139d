import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './knowledgeActions';
import type * as epics from './knowledgeEpics';
import type { KmArticle, KmArticleDetail, KmCategory } from './knowledgeService';

type Id = string | number;

export interface HealthKnowledgeState {
  /** The last action that was handled. */
  state: ActionType | null;

  // What the last search went by, with the buttons of each level
  keyword: string;
  level0: Id;
  level1: Id;
  level2: Id;
  levels0: readonly KmCategory[];
  levels1: readonly KmCategory[];
  levels2: readonly KmCategory[];

  // The last page that it has brought
  articles: readonly KmArticle[];
  page: number | '';
  total: number | null | '';
  pages: number | null | '';

  /** Whose children were asked for last, and these. */
  selectLevel: Id;
  selectUnderLevels: readonly KmCategory[];

  news: readonly KmArticle[];
  hots: readonly KmArticle[];
  recommends: readonly KmArticle[];
  recommendTotal: number;
  article: KmArticleDetail | Record<string, never> | null;

  isFilter: boolean;
  isLoading: boolean;
  isLoadingArticle: boolean;
  isLoadingCategory: boolean;
  isLoadingSearch: boolean;
  error: unknown;
  errorMsg: string;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly healthKnowledge: HealthKnowledgeState;
  }
}

type KnowledgeAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const noSearch = { keyword: '', level0: '', level1: '', level2: '', levels0: [], levels1: [], levels2: [] };

const initial: HealthKnowledgeState = {
  state: null,
  ...noSearch,
  articles: [],
  page: '',
  total: '',
  pages: '',
  selectLevel: '',
  selectUnderLevels: [],
  news: [],
  hots: [],
  recommends: [],
  recommendTotal: 0,
  article: {},
  isFilter: false,
  isLoading: false,
  isLoadingArticle: false,
  isLoadingCategory: false,
  isLoadingSearch: false,
  error: '',
  errorMsg: '',
};

export function healthReducer(former: HealthKnowledgeState = initial, action: KnowledgeAction): HealthKnowledgeState {
  const state = { ...former, state: action.type };
  const failed = ({ payload, isTimeout }: { payload: unknown; isTimeout?: boolean }) => ({
    ...state,
    error: payload,
    errorMsg: isTimeout ? state.errorMsg : I18n.t('common.error.unKnow'),
  });
  switch (action.type) {
    case 'GET_KM_INIT_PAGE_REQUEST':
      return { ...state, ...noSearch, error: '', errorMsg: '', isFilter: false, isLoading: true };
    case 'GET_KM_INIT_PAGE_SUCCESS': {
      const { categories: levels0, ...lists } = action.payload;
      return { ...state, levels0, ...lists, isLoading: false };
    }
    case 'GET_KM_ARTICLES_REQUEST':
      return { ...state, isLoading: true };
    case 'GET_KM_ARTICLES_SUCCESS':
      return { ...state, ...action.payload, isLoading: false };
    case 'GET_KM_INIT_PAGE_FAILURE':
    case 'GET_KM_ARTICLES_FAILURE':
      return { ...failed(action), isLoading: false };
    case 'GET_KM_ARTICLE_REQUEST':
      return { ...state, article: null, isLoadingArticle: true };
    case 'GET_KM_ARTICLE_SUCCESS':
      return { ...state, article: action.payload, isLoadingArticle: false };
    case 'GET_KM_ARTICLE_FAILURE':
      return { ...failed(action), isLoadingArticle: false };
    case 'GET_KM_CATEGORY_REQUEST':
      return { ...state, selectLevel: action.categoryId, isLoadingCategory: true };
    case 'GET_KM_CATEGORY_SUCCESS':
      return { ...state, selectUnderLevels: action.payload, isLoadingCategory: false };
    case 'GET_KM_CATEGORY_FAILURE':
      return { ...failed(action), isLoadingCategory: false };
    case 'GET_SEARCH_KM_ARTICLES_REQUEST':
    case 'GET_RECOMMEND_KM_ARTICLES_REQUEST':
      return { ...state, articles: [], ...action.params, isLoadingSearch: true };
    case 'GET_SEARCH_KM_ARTICLES_SUCCESS': {
      const { content: articles, total, pages } = action.payload;
      return { ...state, articles, total, pages, isLoadingSearch: false };
    }
    case 'GET_SEARCH_KM_ARTICLES_FAILURE':
      return { ...failed(action), isLoadingSearch: false };
    default:
      return former;
  }
}

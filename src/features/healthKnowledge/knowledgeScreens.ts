import type { SearchParams } from './knowledgeActions';
import type { KmArticle } from './knowledgeService';

export { HealthArticle } from './screens/HealthArticle';
export { HealthArticleList } from './screens/HealthArticleList';
export { HealthArticleSearch } from './screens/HealthArticleSearch';
export { HealthKnowledge } from './screens/HealthKnowledge';

declare module '../../navigation/params' {
  interface RouteParams {
    HealthArticle: { articleId: number };
    /** A search, and the first page that it has found. */
    HealthArticleList: { search: SearchParams; articles: readonly KmArticle[]; total: number | null };
  }
}

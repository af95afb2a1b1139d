export { HealthArticle } from './screens/HealthArticle';
export { HealthArticleList } from './screens/HealthArticleList';
export { HealthArticleSearch } from './screens/HealthArticleSearch';
export { HealthKnowledge } from './screens/HealthKnowledge';

declare module '../../navigation/params' {
  interface RouteParams {
    HealthArticle: { articleId: number };
  }
}

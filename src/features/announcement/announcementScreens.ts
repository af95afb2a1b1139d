import type { ArticleCategory, ArticleMenu } from './announcementService';

export { Announcement } from './screens/Announcement';
export { AnnouncementList } from './screens/AnnouncementList';
export { AnnouncementSearch } from './screens/AnnouncementSearch';
export { AnnouncementSub } from './screens/AnnouncementSub';
export { HealthNews } from './screens/HealthNews';

declare module '../../navigation/params' {
  interface RouteParams {
    AnnouncementList: { model: { preObj: ArticleMenu; curObj: ArticleCategory } };
    AnnouncementSub: { model: { id: string | number } };
  }
}

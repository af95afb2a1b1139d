import type { ArticleCategory, ArticleMenu } from './announcementService';

export { Announcement } from './screens/Announcement';
export { AnnouncementList } from './screens/AnnouncementList';
export { AnnouncementSearch } from './screens/AnnouncementSearch';
export { AnnouncementSub } from './screens/AnnouncementSub';
export { HealthNews } from './screens/HealthNews';

declare module '../../navigation/params' {
  interface RouteParams {
    /** With the categories below the first one, down to that on show. */
    AnnouncementList: { model: { preObj: ArticleMenu; curObj: ArticleCategory; way?: readonly ArticleCategory[] } };
    /** With the one that was opened below it last. */
    AnnouncementSub: { model: { id: string | number; related?: string | number } };
  }
}

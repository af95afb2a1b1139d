import type { Sent } from '../../core/store/Action';
import { requestEpic } from '../../core/store/requestEpic';
import type * as actions from './announcementActions';
import * as service from './announcementService';

export const getAllBulletinEpic = requestEpic('GET_ALL_BULLETIN', service.getAllBulletin);
export const getArticleMenusEpic = requestEpic('GET_ARTICLE_MENUS', service.getArticleMenus);
export const getArticleListEpic = requestEpic('GET_ARTICLE_LIST', ({ id }: Sent<typeof actions.getArticleListAction>) =>
  service.getArticleList(id),
);
export const getArticleListOtherEpic = requestEpic(
  'GET_ARTICLE_LIST_OTHER',
  ({ id }: Sent<typeof actions.getArticleListOtherAction>) => service.getArticleList(id),
);
export const getRecentBulletinEpic = requestEpic(
  'GET_RECENT_BULLETIN',
  ({ onlineDate }: Sent<typeof actions.getRecentBulletinAction>) => service.getRecentBulletin(onlineDate),
);
export const getActiveArticleEpic = requestEpic(
  'GET_ACTIVE_ARTICLE',
  ({ id }: Sent<typeof actions.getActiveArticleAction>) => service.getActiveArticle(id),
);
/** Only what people look for last counts. */
export const findTitleEpic = requestEpic(
  'FIND_TITLE',
  ({ title }: Sent<typeof actions.findTitleAction>) => service.findTitle(title),
  { abandonedBy: ['FIND_TITLE_REQUEST'] },
);

import dayjs from 'dayjs';

type Id = string | number;

export const getAllBulletinAction = () => ({ type: 'GET_ALL_BULLETIN_REQUEST' }) as const;
export const getArticleMenusAction = () => ({ type: 'GET_ARTICLE_MENUS_REQUEST' }) as const;
export const getArticleListAction = (id: Id) => ({ type: 'GET_ARTICLE_LIST_REQUEST', id }) as const;
/** The same for a category, so that the board keeps its own list. */
export const getArticleListOtherAction = (id: Id) => ({ type: 'GET_ARTICLE_LIST_OTHER_REQUEST', id }) as const;
export const getRecentBulletinAction = (onlineDate: number) =>
  ({ type: 'GET_RECENT_BULLETIN_REQUEST', onlineDate }) as const;
export const getActiveArticleAction = (id: Id) => ({ type: 'GET_ACTIVE_ARTICLE_REQUEST', id }) as const;
export const findTitleAction = (title: string) => ({ type: 'FIND_TITLE_REQUEST', title }) as const;

/** The bulletins of the last three months by the calendar. */
export const askRecentBulletins = () => getRecentBulletinAction(dayjs().subtract(3, 'month').startOf('day').valueOf());

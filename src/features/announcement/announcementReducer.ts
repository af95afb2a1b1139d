import type { ActionsOf } from '../../core/store/Action';
import type { ActionType } from '../../core/store/actionTypes';
import type { AnswersOf } from '../../core/store/requestEpic';
import { I18n } from '../../i18n/I18n';
import type * as actions from './announcementActions';
import type * as epics from './announcementEpics';
import type {
  ActiveArticle,
  ArticleListItem,
  ArticleMenu,
  BulletinGroup,
  RecentBulletins,
} from './announcementService';

export interface AnnouncementState {
  /** The last action that was handled. */
  state: ActionType | null;
  errorMsg: string;
  bulletinData: readonly BulletinGroup[];
  articleMenus: readonly ArticleMenu[];
  /** Bulletins, menus, the list of the board or the recent bulletins are on their way. */
  isLoading: boolean;
  /** Of the board's tab. */
  articleList: readonly ArticleListItem[];
  recentBulletin: RecentBulletins | null;
  subIsLoading: boolean;
  activeArticle: ActiveArticle | null;
  /** Of a category. */
  listIsLoading: boolean;
  articleListOther: readonly ArticleListItem[];
  titleList: readonly ArticleListItem[];
  searchIsLoading: boolean;
}

declare module '../../core/store/RootState' {
  interface RootState {
    readonly announcement: AnnouncementState;
  }
}

type AnnouncementAction = ActionsOf<typeof actions> | AnswersOf<typeof epics>;

const initial: AnnouncementState = {
  state: null,
  errorMsg: '',
  bulletinData: [],
  articleMenus: [],
  isLoading: false,
  articleList: [],
  recentBulletin: null,
  subIsLoading: false,
  activeArticle: null,
  listIsLoading: false,
  articleListOther: [],
  titleList: [],
  searchIsLoading: false,
};

/** Which flag an answer ends, and where its data go. */
const FIELDS = {
  GET_ALL_BULLETIN: ['isLoading', 'bulletinData'],
  GET_ARTICLE_MENUS: ['isLoading', 'articleMenus'],
  GET_ARTICLE_LIST: ['isLoading', 'articleList'],
  GET_RECENT_BULLETIN: ['isLoading', 'recentBulletin'],
  GET_ACTIVE_ARTICLE: ['subIsLoading', 'activeArticle'],
  GET_ARTICLE_LIST_OTHER: ['listIsLoading', 'articleListOther'],
  FIND_TITLE: ['searchIsLoading', 'titleList'],
} as const;

export function announcementReducer(state: AnnouncementState = initial, action: AnnouncementAction): AnnouncementState {
  const [, stem = '', end] = /^(.*)_(REQUEST|SUCCESS|FAILURE)$/.exec(action.type) ?? [];
  if (!Object.hasOwn(FIELDS, stem)) return state;
  const [flag, field] = FIELDS[stem as keyof typeof FIELDS];
  const next = { ...state, state: action.type, [flag]: end === 'REQUEST' };
  if (end === 'REQUEST') return { ...next, errorMsg: '' };
  const { payload, isTimeout } = action as { payload: unknown; isTimeout?: boolean };
  if (end === 'SUCCESS') return { ...next, [field]: payload };
  return isTimeout ? next : { ...next, errorMsg: I18n.t('common.error_getData') };
}

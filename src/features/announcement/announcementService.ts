import * as v from 'valibot';
import { dayAsWritten, flag, flagOrNull, givenList, listOf, number, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

type Id = string | number;

const bulletinGroup = v.object({
  typeId: text,
  typeDesc: text,
  list: listOf(v.object({ id: value, title: text, onlineDate: dayAsWritten, newFlag: flag })),
});
/** A kind of system announcement with all its bulletins. */
export type BulletinGroup = v.InferOutput<typeof bulletinGroup>;
export type BulletinItem = BulletinGroup['list'][number];

export interface ArticleCategory {
  id: Id;
  name: string;
  /** "L2" directly below a menu. */
  level: string;
  list: ArticleCategory[];
}
const articleCategory: v.GenericSchema<unknown, ArticleCategory> = v.object({
  id: value,
  name: text,
  level: text,
  list: listOf(v.lazy(() => articleCategory)),
});
const articleMenu = v.object({ id: value, name: text, seq: number, list: listOf(articleCategory) });
/** A menu of articles with its categories, of any depth. */
export type ArticleMenu = v.InferOutput<typeof articleMenu>;

const articleListItem = v.object({ articleId: value, title: text, onlineDate: dayAsWritten });
export type ArticleListItem = v.InferOutput<typeof articleListItem>;

const recentBulletins = v.object({
  unreadCount: number,
  /** Only a no means unread. */
  articles: listOf(v.object({ articleId: value, title: text, isRead: flagOrNull })),
});
export type RecentBulletins = v.InferOutput<typeof recentBulletins>;

const activeArticle = v.object({
  article: v.object({ title: text, content: text, articleType: text }),
  files: listOf(v.object({ id: value, fileName: text })),
  relatedList: listOf(articleListItem),
});
export type ActiveArticle = v.InferOutput<typeof activeArticle>;

export const getAllBulletin = () => get(path`client/article/allBulletin`, givenList(bulletinGroup));
export const getArticleMenus = () => get(path`client/article/articleMenus`, givenList(articleMenu));
/** The articles of a menu or a category. */
export const getArticleList = (id: Id) => get(path`client/article/articleList/${id}`, givenList(articleListItem));
export const getRecentBulletin = (since: number) => get(path`client/article/recentBulletin/${since}`, recentBulletins);
export const getActiveArticle = (id: Id) => get(path`client/article/activeArticle/${id}`, activeArticle);
export const findTitle = (title: string) =>
  post(path`client/article/findByTitle`, { title }, givenList(articleListItem));

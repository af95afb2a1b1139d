import * as v from 'valibot';
import { flag, flagOrNull, listOf, text, textOrNull, time, value } from '../../core/http/fields';
import { path, post } from '../../core/http/service';

/** Title, address, and a no for one that is still to be answered. */
const questionnaire = v.tuple([text, text, flagOrNull]);

export const pushMessage = v.looseObject({
  /** Names the message in what is read and deleted. */
  detailId: value,
  /** The one that a push notification carries. */
  pushId: value,
  pushTitle: text,
  pushTime: time,
  isViewed: flag,
  /** HTML */
  pushContent: text,
  /** Empty for none, as the activity's. */
  pushArticleId: value,
  pushArticleSrc: textOrNull,
  pushActivityId: value,
  /** "UI" for an activity that opens in the app. */
  pushMode: text,
  questionnaireRecordPair: listOf(questionnaire),
  /** Addresses of files, with bars between them. */
  eMailApendFile: text,
});
export type PushMessage = v.InferOutput<typeof pushMessage>;

const pushArticle = v.looseObject({
  title: text,
  author: text,
  source: text,
  onlineDate: time,
  /** HTML; empty for an article that is a page of its own. */
  content: text,
  link: text,
  favorite: flag,
  articleUploadFiles: listOf(v.looseObject({ id: value, fileName: text })),
});
export type PushArticle = v.InferOutput<typeof pushArticle>;

export interface MessageFilter {
  pushTitle: string | null;
  /** Milliseconds. */
  startDate: number | null;
  endDate: number | null;
}
type Id = string | number;
interface Choice {
  ids: readonly Id[];
}
type ArticleKey = Pick<PushMessage, 'pushArticleSrc' | 'pushArticleId'>;

export const getPushMessages = (filter: MessageFilter) =>
  post(path`api/Notification/getAllPushMessages`, filter, listOf(pushMessage));
export const readPushMessage = (choice: Choice) => post(path`api/Notification/readPushMessage`, choice);
export const deletePushMessage = (choice: Choice) => post(path`api/Notification/deletePushMessage`, choice);
export const getPushMessageByPushId = (message: { pushId: Id }) =>
  post(path`api/Notification/getPushMessage`, message, pushMessage);
export const getArticle = (article: ArticleKey) => post(path`api/Notification/getArticle`, article, pushArticle);
export const addFavorite = (article: ArticleKey) => post(path`api/Notification/addFavorite`, article);
export const deleteFavorite = (article: ArticleKey) => post(path`api/Notification/deleteFavorite`, article);

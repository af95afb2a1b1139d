/*
 * Serves push messages in two separate sets, general ones and those about glucose, along with the
 * articles that belong to them. The counting and listing handlers are made by one function each,
 * called once for either set, while reading, deleting and fetching a single message work across
 * both. These calls change the member's stored messages, and the unread counts follow from that.
 * Ids are compared as texts throughout, since 7 and "7" mean the same here.
 */
import { join } from 'node:path';
import express, { type Request, type Response } from 'express';
import * as v from 'valibot';
import { FILES } from '../data/companies';
import { pushArticlesOf } from '../data/pushArticles';
import { messagesOf, type PushMessage } from '../data/pushMessages';
import { expectShape, type Feature, memberOf, serviceOf } from '../service';

const day = v.nullable(v.number());
/**
 * All three keys must be present; null in one of them means that it sets no limit.
 */
const filter = v.strictObject({ pushTitle: v.nullable(v.string()), startDate: day, endDate: day });
const id = v.union([v.string(), v.number()]);
const choice = v.strictObject({ ids: v.array(id) });
const single = v.strictObject({ pushId: id });
const article = v.strictObject({ pushArticleSrc: v.string(), pushArticleId: id });

/**
 * Shapes a message for the answer without touching the stored one. The mark that tells the two
 * sets apart is left out, and the placeholder in the attachment text becomes the address under
 * which this request reached the service.
 */
function describe({ isAboutGlucose, ...message }: PushMessage, request: Request) {
  return {
    ...message,
    // The diary of glucose writes times as texts.
    pushTime: isAboutGlucose ? new Date(message.pushTime).toISOString() : message.pushTime,
    eMailApendFile: message.eMailApendFile.replaceAll('{service}', serviceOf(request)),
  };
}

/**
 * An article is known by its source and id together, so the id alone is not enough. Callers answer
 * with an empty body when there is none.
 */
const findArticle = (request: Request, response: Response) => {
  const { pushArticleSrc, pushArticleId } = expectShape(request.body, article);
  return pushArticlesOf(memberOf(response)).find(
    ({ id, src }) => src === pushArticleSrc && String(id) === String(pushArticleId),
  );
};

/** Push messages, the general ones and those about glucose, and the articles to which they lead. */
export const feature: Feature = ({ signedIn }) => {
  const unread = (isAboutGlucose: boolean) => (_request: Request, response: Response) => {
    const { all } = messagesOf(memberOf(response));
    response.json(all.filter((message) => message.isAboutGlucose === isAboutGlucose && !message.isViewed).length);
  };
  const list = (isAboutGlucose: boolean) => (request: Request, response: Response) => {
    const { pushTitle, startDate, endDate } = expectShape(request.body, filter);
    // Null dates become infinite bounds and a null title becomes an empty text, which every title
    // includes. Both dates belong to the span, and the title is compared with regard to case.
    const found = messagesOf(memberOf(response)).all.filter(
      (message) =>
        message.isAboutGlucose === isAboutGlucose &&
        message.pushTitle.includes(pushTitle ?? '') &&
        message.pushTime >= (startDate ?? -Infinity) &&
        message.pushTime <= (endDate ?? Infinity),
    );
    response.json(found.map((message) => describe(message, request)));
  };
  /** Ids come as numbers or as texts. */
  const chosen = (request: Request) => {
    // The ids are checked and collected once, and the returned test is then applied to each
    // message. It compares detailId, whereas the request for a single message goes by pushId.
    const ids = new Set(expectShape(request.body, choice).ids.map(String));
    return ({ detailId }: PushMessage) => ids.has(String(detailId));
  };

  signedIn
    .get('/api/Notification/getAllUnreadCount', unread(false))
    .get('/api/Glucose/getUnreadCount', unread(true))
    .post('/api/Notification/getAllPushMessages', list(false))
    .post('/api/Glucose/getPushMessages', list(true))
    .post('/api/Notification/readPushMessage', (request, response) => {
      for (const message of messagesOf(memberOf(response)).all.filter(chosen(request))) message.isViewed = true;
      response.end();
    })
    .post('/api/Notification/deletePushMessage', (request, response) => {
      const messages = messagesOf(memberOf(response));
      const isChosen = chosen(request);
      // Puts a new array in place of the old one, so it has to be assigned on the object from
      // messagesOf; a local copy of all would leave the stored messages as they were.
      messages.all = messages.all.filter((message) => !isChosen(message));
      response.end();
    })
    // Whoever asks for a single message reads it. One that was deleted, 800 among them, is answered with nothing.
    .post('/api/Notification/getPushMessage', (request, response) => {
      const { pushId } = expectShape(request.body, single);
      const message = messagesOf(memberOf(response)).all.find((each) => String(each.pushId) === String(pushId));
      if (message) {
        // Comes before describe copies the message, so the answer already shows it as viewed.
        message.isViewed = true;
        response.json(describe(message, request));
      } else response.end();
    })
    .post('/api/Notification/getArticle', (request, response) => {
      const found = findArticle(request, response);
      // An article without a link stays without one, because JSON drops the undefined value.
      if (found) response.json({ ...found, link: found.link?.replace('{service}', serviceOf(request)) });
      else response.end();
    });

  // Makes two routes that differ only in the value they store. An unknown article changes nothing
  // and gets the same empty answer.
  for (const [call, favorite] of [
    ['addFavorite', true],
    ['deleteFavorite', false],
  ] as const) {
    signedIn.post(`/api/Notification/${call}`, (request, response) => {
      const found = findArticle(request, response);
      if (found) found.favorite = favorite;
      response.end();
    });
  }

  // Without the redirect, a path that names a folder is passed on to later handlers instead of
  // being sent to the same path with a slash.
  signedIn.use('/ozvin/Email', express.static(join(FILES, 'attachments'), { redirect: false }));
};

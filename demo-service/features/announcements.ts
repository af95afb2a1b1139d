/*
 * Registers the article routes for signed-in members: bulletin and category lists, the menu tree,
 * a single article, its attachments and a search by title. Most handlers take the member from the
 * response, ask the data module for what that member gets and send it as JSON. Categories,
 * articles and files that can't be found end in a Refusal with 404.
 */
import { join } from 'node:path';
import * as v from 'valibot';
import {
  bulletinsOf,
  findAnnouncement,
  listOfCategory,
  menusOf,
  openAnnouncement,
  recentFor,
  sampleOf,
  titled,
} from '../data/announcements';
import { FILES } from '../data/companies';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

interface Listed {
  articleId: number;
  title: string;
  onlineDate: string;
}
/**
 * Picks three fields, so the content, files and related ids of a full article stay out of the
 * lists.
 */
const listed = ({ articleId, title, onlineDate }: Listed) => ({ articleId, title, onlineDate });

/** The enterprise's announcements. */
export const feature: Feature = ({ signedIn }) => {
  // Shared by both file routes. The id alone selects the file; the fileName in the one path is not
  // read.
  const sendFile = (id: string) => {
    const sample = sampleOf(id);
    if (!sample) throw new Refusal(404, `There is no file ${id}`);
    return join(FILES, 'attachments', sample);
  };
  signedIn
    .get('/client/article/allBulletin', (_request, response) => response.json(bulletinsOf(memberOf(response))))
    .get('/client/article/articleMenus', (_request, response) => {
      // Calls itself for nested menus, and an empty list ends the recursion. The return type is
      // spelled out because TypeScript can't infer it for a function that refers to itself.
      const answer = ({ id, name, level, list }: ReturnType<typeof menusOf>[number]): object => ({
        id,
        name,
        level,
        list: list.map(answer),
      });
      // Just the top level gets a seq, counted from 1.
      response.json(menusOf(memberOf(response)).map((menu, at) => ({ ...answer(menu), seq: at + 1 })));
    })
    .get('/client/article/articleList/:id', (request, response) => {
      const found = listOfCategory(memberOf(response), Number(request.params.id));
      if (!found) throw new Refusal(404, `There is no category ${request.params.id}`);
      response.json(found.map(listed));
    })
    .get('/client/article/recentBulletin/:since', (request, response) =>
      response.json(recentFor(memberOf(response), Number(request.params.since))),
    )
    .get('/client/article/activeArticle/:id', (request, response) => {
      const found = findAnnouncement(Number(request.params.id));
      if (!found) throw new Refusal(404, `There is no article ${request.params.id}`);
      // Comes after the 404 check, so an unknown id leaves nothing marked for the member.
      openAnnouncement(memberOf(response), found.articleId);
      // Related ids that find no article become empty arrays, which flatMap drops, so relatedList
      // can be shorter than related.
      const { title, content, articleType, files, related } = found;
      response.json({
        article: { title, content, articleType },
        files: files.map(({ id, fileName }) => ({ id, fileName })),
        relatedList: related.flatMap((id) => findAnnouncement(id) ?? []).map(listed),
      });
    })
    .get('/client/article/file/:id/:fileName', (request, response) => response.sendFile(sendFile(request.params.id)))
    .get('/client/article/uploadFile/:id', (request, response) => response.sendFile(sendFile(request.params.id)));
  signedIn.post('/client/article/findByTitle', (request, response) => {
    const { title } = expectShape(request.body, v.strictObject({ title: v.string() }));
    response.json(titled(memberOf(response), title).map(listed));
  });
};

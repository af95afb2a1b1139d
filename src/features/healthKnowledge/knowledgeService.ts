import { z } from 'zod';
import { listOf, text, value } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

/** An article in a list. */
export const kmArticle = z.object({
  id: z.coerce.number(),
  title: text,
  imageUrl: text,
  authorName: text,
  /** Milliseconds, or a date as text. */
  releaseTime: value,
  category1Id: value,
  category1Name: text,
  category2Name: text,
  category3Name: text,
});
export type KmArticle = z.infer<typeof kmArticle>;

const articleList = z.object({ data: z.object({ content: listOf(kmArticle) }).nullish() }).nullable();

/** The articles on an organ of the key report. */
export const searchKeyReportByCode = (keyCode: string) =>
  get(path`api/km/search/keyReport/${keyCode}`, articleList).then((answer) => answer?.data?.content ?? []);

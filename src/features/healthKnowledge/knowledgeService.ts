import * as v from 'valibot';
import { givenNumber, listOf, text, time, value } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

/** An article in a list. */
export const kmArticle = v.object({
  id: givenNumber,
  title: text,
  imageUrl: text,
  authorName: text,
  releaseTime: time,
  category1Id: value,
  category1Name: text,
  category2Name: text,
  category3Name: text,
});
export type KmArticle = v.InferOutput<typeof kmArticle>;

const articleList = v.nullable(v.object({ data: v.nullish(v.object({ content: listOf(kmArticle) })) }));

/** The articles on an organ of the key report. */
export const searchKeyReportByCode = (keyCode: string) =>
  get(path`api/km/search/keyReport/${keyCode}`, articleList).then((answer) => answer?.data?.content ?? []);

import * as v from 'valibot';
import { givenList, givenNumber, listOf, number, orNothing, text, time, value } from '../../core/http/fields';
import { get, type Path, path } from '../../core/http/service';

/** An article in a list. */
export const kmArticle = v.object({
  id: givenNumber,
  title: text,
  imageUrl: text,
  authorName: text,
  releaseTime: time,
  category1Id: value,
  category2Id: value,
  category3Id: value,
  category1Name: text,
  category2Name: text,
  category3Name: text,
});
export type KmArticle = v.InferOutput<typeof kmArticle>;

type Id = string | number;

const kmCategory = v.object({ id: value, name: text });
export type KmCategory = v.InferOutput<typeof kmCategory>;

const kmArticleDetail = v.object({
  title: text,
  subtitle: text,
  authorName: text,
  releaseTime: time,
  imageUrl: text,
  tagNames: listOf(text),
  content: text,
});
export type KmArticleDetail = v.InferOutput<typeof kmArticleDetail>;

const popular = v.object({ newArticles: listOf(kmArticle), hotArticles: listOf(kmArticle) });
/** One page of what a search has found. */
const page = v.object({ content: givenList(kmArticle), total: number, pages: number });

/** Most answers lie in `data`, and those with articles once more in `content`. */
const dataOf = <Data extends v.GenericSchema>(data: Data) => v.object({ data });
const contentOf = <Content extends v.GenericSchema>(content: Content) => dataOf(v.object({ content }));

/** The categories below another one; 0 is the root. */
export const getArticleCategories = async (parentId: Id = 0) =>
  (await get(path`api/km/articlecategory/${parentId}`, dataOf(givenList(kmCategory)))).data;
/** The new and the popular articles of a category; 0 stands for all. */
export const getArticlesByCategoryId = async (id: Id = 0) =>
  (await get(id === 0 ? path`api/km/popular` : path`api/km/popular?id1=${id}`, contentOf(popular))).data.content;
export const getArticleById = async (id: Id) =>
  (await get(path`api/km/article/${id}`, contentOf(kmArticleDetail))).data.content;

const SIZE = 10;

export const searchByWord = async (word = '', pageNumber = 1, size = SIZE) =>
  (await get(path`api/km/search?page=${pageNumber}&size=${size}&word=${word}`, dataOf(page))).data;

/** Within a main category, if wanted by a word, a type and a topic, too. */
export async function searchByCategoryId(
  word = '',
  id1: Id = '',
  id2: Id = '',
  id3: Id = '',
  pageNumber = 1,
  size = SIZE,
) {
  const parts = [
    path`api/km/article?id1=${id1}&page=${pageNumber}&size=${size}`,
    word !== '' && path`&word=${word}`,
    id2 !== '' && path`&id2=${id2}`,
    id3 !== '' && path`&id3=${id3}`,
  ];
  return (await get(parts.filter(Boolean).join('') as Path, dataOf(page))).data;
}

export const getAllRecommendArticles = async (pageNumber = 1, size = SIZE) =>
  (await get(path`api/km/recommend?page=${pageNumber}&size=${size}`, dataOf(page))).data;
export const getRecommendArticles = () => get(path`api/km/app/recommend`);

const articleList = orNothing(v.nullable(v.object({ data: v.nullish(v.object({ content: listOf(kmArticle) })) })));

/** The articles on an organ of the key report. */
export const searchKeyReportByCode = (keyCode: string) =>
  get(path`api/km/search/keyReport/${keyCode}`, articleList).then((answer) => answer?.data?.content ?? []);

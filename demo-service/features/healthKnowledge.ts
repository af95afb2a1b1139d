/*
 * Serves a library of health articles by category, popularity, search and id. Most lists start
 * from `libraryOf`, are narrowed by filters, and go through `pageOf` and `listed` to become one
 * page of entries. Certain account ids change what a member sees: 'otherphone' gets empty lists
 * and categories, and 'large' changes what is asked of `articlesOn`. Single articles are read from
 * the whole library and get a body built from a common text.
 */
import type { Request } from 'express';
import { articlesOn, categoriesBelow, categoryIdsOf, type KmArticle, LIBRARY } from '../data/articles';
import { story } from '../data/letter';
import { type Feature, memberOf, Refusal, serviceOf } from '../service';

/**
 * An article without a picture gives back its empty value, which callers test before they show an
 * image.
 */
const pictureOf = (request: Request, { picture }: KmArticle) =>
  picture && `${serviceOf(request)}/articlePictures/banner_${picture}@2x.png`;

/**
 * Takes the request first, so that the result can be handed straight to `map`. The picture becomes
 * a full address, and the key codes are kept out of the answer.
 */
const listed = (request: Request) => (article: KmArticle) => {
  const { picture: _picture, categories, keyCodes: _keyCodes, ...rest } = article;
  const [category1Id, category2Id, category3Id] = categoryIdsOf(article);
  return {
    ...rest,
    imageUrl: pictureOf(request, article),
    category1Id,
    category1Name: categories[0],
    category2Id,
    category2Name: categories[1],
    category3Id,
    category3Name: categories[2],
  };
};

/**
 * Shared by the articles, and part of the text that the search looks through.
 */
const SUBTITLE = '氣溫每下降一度，收縮壓平均上升約一毫米汞柱。起床、洗澡和出門，是一天之中最需要留意的三個時刻。';

/** As editors write them: headings, a wide picture, a table, a video page and links of all kinds. */
const bodyOf = (picture: string, video: string) =>
  story(
    '<b>一、起床先坐三分鐘</b><br>離開被窩前先動動手腳，披上外套再下床，讓血管慢慢適應溫差。',
    picture && `<img src="${picture}" width="1200" alt="">`,
    '<b>二、洗澡先暖浴室</b><br>水溫維持在 40 度左右，時間不超過 15 分鐘。先穿上衣再走出浴室。',
    '<table border="1" cellpadding="6"><tr><th>時段</th><th>建議</th></tr><tr><td>早上</td><td>起床後一小時內</td></tr></table>',
    `更多資料：<a href="https://example.com/${'health'.repeat(30)}">https://example.com/${'health'.repeat(30)}</a>`,
    '<a href="mailto:care@example.com">寫信給我們</a>　<a href="javascript:alert(1)">加入會員</a>',
    `<iframe src="${video}" title="影片" allowfullscreen></iframe>`,
  );

/** The library of health articles. */
export const feature: Feature = ({ signedIn }) => {
  // Decides by the account id whether a member sees the library at all, so the routes need no case
  // for empty lists.
  const libraryOf = (accountId: string) => (accountId === 'otherphone' ? [] : LIBRARY);
  // Pages count from 1: page 2 of size 10 takes entries 11 to 20, and 25 hits make 3 pages. A page
  // past the end has no content but still tells the total.
  const pageOf = (request: Request, found: readonly KmArticle[]) => {
    const page = Number(request.query.page ?? 1);
    const size = Number(request.query.size ?? 10);
    const content = found.slice((page - 1) * size, page * size).map(listed(request));
    return { data: { content, total: found.length, pages: Math.ceil(found.length / size) } };
  };
  // Without a word, or with a repeated parameter that Express parses as an array, every article
  // passes. The common subtitle is searched too, so a word from it matches all of them.
  const has = (word: unknown) => (article: KmArticle) =>
    typeof word !== 'string' || (article.title + article.categories.join('') + SUBTITLE).includes(word);

  signedIn.get('/api/km/search/keyReport/:keyCode', (request, response) => {
    const found = articlesOn(request.params.keyCode, memberOf(response).accountId === 'large');
    response.json({ data: { content: found.map(listed(request)) } });
  });
  signedIn.get('/api/km/articlecategory/:id', (request, response) => {
    const isEmpty = memberOf(response).accountId === 'otherphone';
    response.json({ data: isEmpty ? [] : categoriesBelow(Number(request.params.id)) });
  });
  signedIn.get('/api/km/popular', (request, response) => {
    const { id1 } = request.query;
    const found = libraryOf(memberOf(response).accountId).filter(
      (article) => id1 === undefined || String(categoryIdsOf(article)[0]) === id1,
    );
    // Sorting works in place, so a copy is sorted to keep `found` in the order of the library for
    // the hot articles.
    const latest = [...found].sort((one, other) => other.releaseTime - one.releaseTime);
    // The newest five by release time. The hot ones are the sixth to tenth in library order, so
    // five articles or fewer leave that list empty.
    const newArticles = latest.slice(0, 5).map(listed(request));
    response.json({ data: { content: { newArticles, hotArticles: found.slice(5, 10).map(listed(request)) } } });
  });
  signedIn.get('/api/km/search', (request, response) => {
    response.json(pageOf(request, libraryOf(memberOf(response).accountId).filter(has(request.query.word))));
  });
  signedIn.get('/api/km/article', (request, response) => {
    // The position in this array is the level of the category. A level that isn't asked for, or is
    // empty, lets every id pass: with id1=3 alone, just the first category is compared.
    const wanted = [request.query.id1, request.query.id2, request.query.id3];
    const found = libraryOf(memberOf(response).accountId)
      .filter(has(request.query.word))
      .filter((article) => categoryIdsOf(article).every((id, at) => !wanted[at] || String(id) === wanted[at]));
    response.json(pageOf(request, found));
  });
  signedIn.get('/api/km/recommend', (request, response) => {
    response.json(pageOf(request, libraryOf(memberOf(response).accountId)));
  });
  signedIn.get('/api/km/article/:id', (request, response) => {
    // Members with much of everything have the same articles under further ids.
    const id = Number(request.params.id);
    // An exact id wins. Otherwise the number is folded onto 101 to 200: 1205 gives 101 + 1204 %
    // 100 = 105. Text that is no number becomes NaN, matches nothing and ends in the 404.
    const article = LIBRARY.find((one) => one.id === id) ?? LIBRARY.find((one) => one.id === 101 + ((id - 1) % 100));
    if (!article) throw new Refusal(404, `There is no article ${id}`);
    const { title, authorName, releaseTime, categories } = article;
    const imageUrl = pictureOf(request, article);
    // An article without a picture gets no tags either; empty category names are left out.
    const tagNames = imageUrl ? categories.filter(Boolean) : [];
    const content = bodyOf(imageUrl, `${serviceOf(request)}/articles/breathing.html`);
    response.json({
      data: { content: { title, subtitle: SUBTITLE, authorName, releaseTime, imageUrl, tagNames, content } },
    });
  });
};

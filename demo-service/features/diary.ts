/*
 * Keeps a health diary for signed-in members: choosing the items to track, saving and deleting
 * entries, and reading them by day, span or page. Schemas turn texts from body and query into
 * numbers first, so handlers compare dates as milliseconds. A day is identified by its midnight in
 * UTC, and saving allows one entry for each. The reading routes share helpers that sort, cut to a
 * span and count items.
 */
import { randomUUID } from 'node:crypto';
import * as v from 'valibot';
import { DIARY_ITEMS, DIARY_TITLES, type DiaryEntry, diaryOf, FIXED_ITEMS } from '../data/diary';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

const DAY = 86_400_000;
const SIZE = 10;

/**
 * Query values arrive as text: "3" becomes 3, while "2.5" and "abc" fail.
 */
const whole = v.pipe(v.unknown(), v.toNumber(), v.integer());
const midnight = v.multipleOf<number, number, string>(DAY, 'A day is told by its midnight in UTC');
/**
 * Parsed to milliseconds, so that the check for midnight can follow it in a pipe.
 */
const time = v.pipe(v.string(), v.isoTimestamp(), v.transform(Date.parse));
const itemId = v.picklist(DIARY_ITEMS.map(({ id }) => id));

const oneDay = v.strictObject({ oneDate: v.pipe(whole, midnight) });
/**
 * The id is null for a new entry and set for a change. An entry needs a memo or at least one item.
 */
const entry = v.pipe(
  v.strictObject({
    id: v.nullable(v.string()),
    diaryDate: v.pipe(time, midnight),
    diaryMemo: v.nullable(v.pipe(v.string(), v.maxLength(100))),
    items: v.array(v.strictObject({ itemId, severity: v.nullable(v.picklist([1, 2, 3])) })),
  }),
  v.check(({ diaryMemo, items }) => diaryMemo !== null || items.length > 0, 'The entry is empty'),
);
const itemSet = v.strictObject({ items: v.array(itemId) });
const range = { startDate: time, endDate: time };
/**
 * Pages count from 0. The size must equal SIZE, because the slice is computed from the constant
 * and not from the request.
 */
const page = v.strictObject({ page: v.pipe(whole, v.minValue(0)), size: v.pipe(whole, v.value(SIZE)) });
/**
 * Null switches a condition off. An empty item list is refused, as it would match no entry.
 */
const filter = v.strictObject({
  diaryMemo: v.nullable(v.string()),
  items: v.nullable(v.pipe(v.array(v.strictObject({ itemId })), v.nonEmpty())),
});

/**
 * Sorts a copy, because sort works in place and would reorder the stored entries.
 */
const latestFirst = (entries: readonly DiaryEntry[]) => [...entries].sort((a, b) => b.diaryDate - a.diaryDate);

/** The entries of a span that begins and ends with local days. The nearest midnight in UTC is that of the same date. */
const within = (entries: readonly DiaryEntry[], { startDate, endDate }: { startDate: number; endDate: number }) => {
  // In UTC+8, 2 January begins at 16:00 UTC on the 1st, which rounds up to the 2nd. A span ending
  // at 23:59 local time on the 3rd rounds up to the 4th.
  const [first, end] = [startDate, endDate].map((instant) => Math.round(instant / DAY) * DAY) as [number, number];
  // The end is exclusive: after that rounding, the last local day is still inside and the next one
  // is not.
  return latestFirst(entries).filter(({ diaryDate }) => first <= diaryDate && diaryDate < end);
};

/** How often each item stands in some entries, in the order of the items. */
const countItems = (entries: readonly DiaryEntry[]) => {
  // Repeats are kept on purpose, since the count is the number of times an id occurs.
  const ids = entries.flatMap(({ items }) => items.map((item) => item.itemId));
  return DIARY_ITEMS.map((item) => ({ ...item, dataCount: ids.filter((id) => id === item.id).length })).filter(
    ({ dataCount }) => dataCount > 0,
  );
};

/** As the service tells an entry: severities are texts. */
const answerOf = ({ items, ...given }: DiaryEntry) => ({
  ...given,
  items: items.map((item) => ({ itemId: item.itemId, severity: item.severity && String(item.severity) })),
});

/** The health diary: one entry a day, and what of it a member wants to see. */
export const feature: Feature = ({ signedIn }) => {
  signedIn
    .get('/api/diary/queryDiaryItem', (_request, response) => {
      const { tracked, entries } = diaryOf(memberOf(response));
      response.json({
        dataList: DIARY_ITEMS.map((item) => ({ ...item, selected: tracked.has(item.id) })),
        isExistData: entries.length > 0,
        diaryGroup: DIARY_TITLES,
      });
    })
    .get('/api/diary/getDiaryPersonalItemId', (_request, response) => {
      // Judged by the ten latest entries, so older habits drop out of the suggestions.
      const often = countItems(latestFirst(diaryOf(memberOf(response)).entries).slice(0, 10));
      // Sorting is stable, so items used equally often stay in the order of DIARY_ITEMS. At most
      // twelve ids are sent.
      response.json(
        often
          .sort((a, b) => b.dataCount - a.dataCount)
          .slice(0, 12)
          .map(({ id }) => id),
      );
    })
    .post('/api/diary/saveDiaryPersonalItem', (request, response) => {
      const { items } = expectShape(request.body, itemSet);
      // Checked before the set is replaced, so a refused request leaves the old choice in place.
      if (FIXED_ITEMS.some((id) => !items.includes(id))) throw new Refusal(400, 'Moods and habits belong to every set');
      diaryOf(memberOf(response)).tracked = new Set(items);
      response.json(true);
    });

  signedIn
    .post('/api/diary/getDiaryByDate', (request, response) => {
      const { oneDate } = expectShape(request.query, oneDay);
      // Works by exact equality, because stored dates and oneDate are both midnights in UTC. A day
      // without an entry gets an empty body.
      const found = diaryOf(memberOf(response)).entries.find(({ diaryDate }) => diaryDate === oneDate);
      if (found) response.json(answerOf(found));
      else response.end();
    })
    .post('/api/diary/saveDiary', (request, response) => {
      const given = expectShape(request.body, entry);
      const diary = diaryOf(memberOf(response));
      // Leaves out the entry being changed, so it doesn't collide with itself when it keeps its
      // date. A null id removes nothing.
      const others = diary.entries.filter(({ id }) => id !== given.id);
      // An id was given but nothing was left out, so there is no entry to change.
      if (given.id && others.length === diary.entries.length) throw new Refusal(404, 'There is no such entry');
      // A day already taken by another entry is no error: the answer is success false and nothing
      // is stored.
      const success = !others.some(({ diaryDate }) => diaryDate === given.diaryDate);
      if (success) diary.entries = [...others, { ...given, id: given.id ?? randomUUID() }];
      response.json({ success });
    })
    .delete('/api/diary/deleteDiary/:id', (request, response) => {
      const diary = diaryOf(memberOf(response));
      // Deleting an unknown id changes nothing and is answered with OK too.
      diary.entries = diary.entries.filter(({ id }) => id !== request.params.id);
      response.type('text').send('OK');
    });

  signedIn
    .post('/api/diary/getStatistics', (request, response) => {
      const entries = within(diaryOf(memberOf(response)).entries, expectShape(request.body, v.strictObject(range)));
      const counts = countItems(entries);
      // Splits one count into the three groups by category. Items that don't occur are missing, as
      // countItems drops zeros.
      const of = (kind: string) =>
        counts.filter(({ category }) => category === kind).map(({ itemCode, dataCount }) => ({ itemCode, dataCount }));
      response.json({
        mood: of('DiaryC-Mood'),
        habit: of('DiaryC-Habit'),
        symptom: of('DiaryC-Symptom'),
        memos: entries.map(({ diaryDate, diaryMemo }) => ({ diaryDate, diaryMemo })),
      });
    })
    .post('/api/diary/getItemDataForChart', (request, response) => {
      // Holds the span and the item together, so the same object serves within and the item
      // filter.
      const question = expectShape(request.body, v.strictObject({ ...range, itemId }));
      const points = within(diaryOf(memberOf(response)).entries, question).flatMap(({ diaryDate, items }) =>
        items
          .filter((item) => item.itemId === question.itemId)
          .map(({ severity }) => ({ date: new Date(diaryDate).toISOString(), severity: String(severity) })),
      );
      response.json(points);
    })
    .post('/api/diary/getRecord', (request, response) => {
      const { page: number } = expectShape(request.query, page);
      const { diaryMemo, items } = expectShape(request.body, filter);
      // A missing memo counts as empty text, and a null or blank search text matches any entry. Of
      // several wanted items, one is enough, but memo and items must both fit.
      const found = latestFirst(diaryOf(memberOf(response)).entries).filter(
        (candidate) =>
          (candidate.diaryMemo ?? '').includes(diaryMemo?.trim() ?? '') &&
          (!items || items.some((wanted) => candidate.items.some((item) => item.itemId === wanted.itemId))),
      );
      // Page 2 ends at 30 and takes entries 20 to 29. With 25 found it is the last page, since 30
      // is not below 25.
      const end = (number + 1) * SIZE;
      response.json({ content: found.slice(end - SIZE, end).map(answerOf), number, last: end >= found.length });
    });
};

import dayjs from 'dayjs';

export interface KmArticle {
  id: number;
  title: string;
  /** Name of one of the app's own article pictures, or none. */
  picture: string;
  authorName: string;
  /** Milliseconds */
  releaseTime: number;
  /** Names of the three categories, the widest first. */
  categories: [string, string, string];
  /** Organs of the key report that the article is about. */
  keyCodes: string[];
}

const CATEGORY_IDS: Record<string, number> = { 健康照護: 1, 健康飲食: 2, 運動健身: 3, 健康諮詢: 4 };
export const categoryId = (name: string) => CATEGORY_IDS[name] ?? 9;

const article = (
  id: number,
  days: number,
  picture: string,
  title: string,
  authorName: string,
  categories: KmArticle['categories'],
  keyCodes: string[],
): KmArticle => ({
  id,
  title,
  picture,
  authorName,
  releaseTime: dayjs().subtract(days, 'day').valueOf(),
  categories,
  keyCodes,
});

const BLOOD_VESSELS = ['stroke', 'ACS', 'metabolicSyndrome'];

const ARTICLES: KmArticle[] = [
  article(
    101,
    7,
    'ss_6_1',
    '出現這五個中風警訊，請立刻撥打 119',
    '健康管理中心',
    ['健康照護', '慢性病', '中風'],
    ['stroke'],
  ),
  article(
    102,
    24,
    'ss_2_1',
    '每天少一克鹽，血壓跟著降：外食族也做得到的六個方法',
    '黃詩涵 營養師',
    ['健康飲食', '營養', '減鹽'],
    [...BLOOD_VESSELS, 'KidneyFailure'],
  ),
  article(
    103,
    40,
    'aw_3_1',
    '每天六千步，走出好血管',
    '陳柏翰 治療師',
    ['運動健身', '有氧', '健走'],
    [...BLOOD_VESSELS, 'BoneDisease'],
  ),
  article(
    104,
    53,
    'ss_6_3',
    '天冷起床慢一點，血壓不飆高',
    '王志明 醫師',
    ['健康照護', '慢性病', '高血壓'],
    ['stroke', 'ACS'],
  ),
  article(
    105,
    71,
    'aw_6_2',
    '一次看懂膽固醇報告',
    '健康管理中心',
    ['健康諮詢', '檢查', '血脂'],
    [...BLOOD_VESSELS, 'LiverDisease'],
  ),
  article(106, 90, 'ss_2_3', '脂肪肝不只找上胖的人', '黃詩涵 營養師', ['健康飲食', '營養', '護肝'], ['LiverDisease']),
  article(107, 15, 'ss_5_1', '換季打噴嚏，是感冒還是過敏？', '李佳蓉 醫師', ['健康照護', '過敏', '鼻炎'], ['allergy']),
];

const TOPICS: Readonly<Record<string, Readonly<Record<string, readonly string[]>>>> = {
  健康照護: { 慢性病: ['高血壓', '中風', '糖尿病'], 過敏: ['鼻炎'], 睡眠: [] },
  健康飲食: { 營養: ['減鹽', '護肝'], 日常飲食: ['外食'] },
  運動健身: { 有氧: ['健走'], 伸展: ['辦公室'] },
  健康諮詢: { 檢查: ['血脂'] },
};
const MAIN = Object.keys(TOPICS);
const WRITERS = ['健康管理中心', '黃詩涵 營養師', '陳柏翰 治療師', '王志明 醫師'];
const PICTURES = ['ss_6_1', 'ss_2_1', 'aw_3_1', 'ss_6_3', 'aw_6_2', 'ss_5_1'];
const SUBJECTS = ['三個小習慣', '一張表看懂', '常見的五個迷思', '從今天開始', '醫師這樣說'];

/** The library: what the key report names, and many more. */
export const LIBRARY: readonly KmArticle[] = [
  ...ARTICLES,
  ...Array.from({ length: 293 }, (_article, at) => {
    const main = MAIN[at % 3] ?? '';
    const types = Object.entries(TOPICS[main] ?? {});
    const [type, topics] = types[Math.floor(at / 3) % types.length] ?? ['', []];
    const topic = topics[at % Math.max(1, topics.length)] ?? '';
    return article(
      1001 + at,
      8 + at * 2,
      at % 8 === 6 ? '' : (PICTURES[at % PICTURES.length] ?? ''),
      `${topic || type}：${SUBJECTS[at % SUBJECTS.length]}（${at + 1}）`,
      WRITERS[at % WRITERS.length] ?? '',
      [main, type, topic],
      [],
    );
  }),
];

interface KmCategory {
  id: number;
  name: string;
}
const idOf = (main: string, type = '', topic = ''): number => {
  const types = Object.keys(TOPICS[main] ?? {});
  const topics = TOPICS[main]?.[type] ?? [];
  return categoryId(main) + (types.indexOf(type) + 1) * 10 + (topics.indexOf(topic) + 1) * 1000;
};

/** Main categories, types and topics, by the id of what lies above them. 5 is a category without anything in it. */
export function categoriesBelow(id: number): KmCategory[] {
  if (id === 0) return [...MAIN.map((name) => ({ id: categoryId(name), name })), { id: 5, name: '銀髮照護' }];
  const main = MAIN.find((name) => categoryId(name) === id % 10) ?? '';
  const types = Object.keys(TOPICS[main] ?? {});
  if (id < 10) return types.map((name) => ({ id: idOf(main, name), name }));
  const type = types[Math.floor(id / 10) - 1] ?? '';
  return (TOPICS[main]?.[type] ?? []).map((name) => ({ id: idOf(main, type, name), name }));
}

/** The ids of an article's main category, type and topic. */
export const categoryIdsOf = ({ categories: [main, type, topic] }: KmArticle) =>
  [categoryId(main), idOf(main, type), idOf(main, type, topic)] as const;

/** The articles on an organ; a member with much of everything gets fifty. */
export function articlesOn(keyCode: string, isLarge: boolean): KmArticle[] {
  const found = ARTICLES.filter(({ keyCodes }) => keyCodes.includes(keyCode));
  if (!isLarge) return found;
  return Array.from({ length: 10 }, (_, turn) => found.map((each) => ({ ...each, id: each.id + 100 * turn }))).flat();
}

/*
 * Builds a made-up health diary for each member: a catalogue of moods, habits and symptoms, the
 * set of item ids the member tracks, and dated entries that refer to those ids. The catalogue is
 * parsed first from compact "code name" strings, and the rest leans on it. An entry is written as
 * a string of item codes, which are turned into ids through the catalogue. The account id then
 * decides whether the entries come from two years of varied days, from ten dense years, or are an
 * empty list.
 */
import { randomUUID } from 'node:crypto';
import { perMember } from '../service';
import { chance } from '../vitalSigns/random';
import { daysAgo } from './daysAgo';

interface DiaryItem {
  id: string;
  itemCode: string;
  itemName: string;
  category: string;
  /**
   * Null for moods and habits, which is how they are told from symptoms further down.
   */
  itemGroup: string | null;
}

export interface DiaryEntry {
  id: string;
  /** Midnight of the day in UTC, in milliseconds. */
  diaryDate: number;
  diaryMemo: string | null;
  /**
   * The severity is null where no digit, or a 0, follows the item code.
   */
  items: { itemId: string; severity: number | null }[];
}

interface Diary {
  /** The ids of the items that the member wants to see. */
  tracked: Set<string>;
  entries: DiaryEntry[];
}

/**
 * Categories have a title here even when they hold no items, as the plain diary does.
 */
const TITLES = { 'DiaryC-Mood': '心情', 'DiaryC-Habit': '習慣', 'DiaryC-Symptom': '症狀', 'DiaryC-Diary': '日記' };

const CATEGORIES = {
  'DiaryC-Mood': 'Happy 開心 Normal 普通 Unhappy 難過',
  'DiaryC-Habit': 'RegularHours 作息正常 HealthyDiet 健康飲食 Defecation 排便順暢 Exercise 運動 DrinkWater 多喝水',
};

/** Title and symptoms of each group. The app has no picture of `Heartburn`. */
const GROUPS = {
  'DiaryGS-Cold': [
    '感冒',
    'Cough 咳嗽 Sputum 有痰 NasalCongestion 鼻塞 Sneeze 打噴嚏 RunnyNose 流鼻水 Fever 發燒 Tremble 發抖 ColdSweat 冒冷汗',
  ],
  'DiaryGS-Head': ['頭部', 'Dizziness 頭暈 Headache 頭痛 ToothpPain 牙痛 EyeDiscomfort 眼睛不適 Tinnitus 耳鳴'],
  'DiaryGS-Skeleton': [
    '肌肉骨骼',
    'NeckPain 頸部痠痛 ShoulderPain 肩膀痠痛 UpperBackPain 上背痛 LowerBackPain 下背痛 WaistPain 腰痛 Backache 背痛 BodyAches 全身痠痛',
  ],
  'DiaryGS-Body': [
    '胸部與四肢',
    'ChestTightness 胸悶 ChestPain 胸痛 Cramp 抽筋 Edema 水腫 Palpitation 心悸 ColdHandFeet 手腳冰冷 Dysmenorrhea 經痛',
  ],
  'DiaryGS-Digest': [
    '消化系統',
    'Hiccups 打嗝 StomachAcid 胃酸逆流 Nausea 噁心 Flatulence 脹氣 AbdominalPain 腹痛 Diarrhea 腹瀉 Constipation 便祕 Fart 放屁 PoorAppetite 食慾不振 Heartburn 火燒心',
  ],
  'DiaryGS-Skin': ['皮膚', 'Itch 搔癢 Rash 起疹子 Blister 水泡'],
  'DiaryGS-Urin': ['泌尿系統', 'UrinationDifficult 排尿困難 FrequentUrination 頻尿 Hematuria 血尿'],
  'DiaryGS-Psychology': [
    '身心狀態',
    'Insomnia 失眠 Dreamful 多夢 Burnout 倦怠 Depressed 憂鬱 Irritability 煩躁 Tension 緊張',
  ],
} as const;

/**
 * A code is made of word characters and a name runs to the next blank, so a name can't contain a
 * space. "Happy 開心 Normal 普通" gives two pairs.
 */
const pairs = (list: string) => [...list.matchAll(/(\w+) (\S+)/g)].map(([, code = '', name = '']) => ({ code, name }));

/**
 * Ids are numbered by position: three moods and five habits take DiaryDef001 to DiaryDef008, so
 * Cough, the first symptom, is DiaryDef009. Putting a new item anywhere but at the end shifts the
 * ids of those after it.
 */
export const DIARY_ITEMS: readonly DiaryItem[] = [
  ...Object.entries(CATEGORIES).map(([category, list]) => ({ category, itemGroup: null, list })),
  ...Object.entries(GROUPS).map(([itemGroup, [, list]]) => ({ category: 'DiaryC-Symptom', itemGroup, list })),
]
  .flatMap(({ list, ...kind }) => pairs(list).map(({ code, name }) => ({ ...kind, itemCode: code, itemName: name })))
  .map((item, index) => ({ ...item, id: `DiaryDef${String(index + 1).padStart(3, '0')}` }));

/**
 * One lookup for both kinds of heading, since category codes and group codes don't overlap.
 */
export const DIARY_TITLES: Readonly<Record<string, string>> = {
  ...TITLES,
  ...Object.fromEntries(Object.entries(GROUPS).map(([group, [title]]) => [group, title])),
};

/**
 * An unknown code comes back unchanged instead of failing, so a typo ends up as an item id that
 * the catalogue lacks.
 */
const idOf = (code: string) => DIARY_ITEMS.find(({ itemCode }) => itemCode === code)?.id ?? code;
const SYMPTOMS = DIARY_ITEMS.filter(({ itemGroup }) => itemGroup);
/** Moods and habits belong to everybody's set. */
export const FIXED_ITEMS: readonly string[] = DIARY_ITEMS.filter(({ itemGroup }) => !itemGroup).map(({ id }) => id);

/** An entry from its item codes, those of symptoms with their severity: "Happy DrinkWater Cough2". */
const entry = (days: number, codes: string, diaryMemo: string | null = null): DiaryEntry => ({
  id: randomUUID(),
  diaryDate: Date.parse(daysAgo(days)),
  diaryMemo,
  items: [...codes.matchAll(/([A-Za-z]+)(\d?)/g)].map(([, code = '', severity]) => ({
    itemId: idOf(code),
    severity: Number(severity) || null,
  })),
});

/**
 * Twenty codes parted by single blanks. They are both the default set of tracked symptoms and the
 * pool from which the older entries draw.
 */
const TRACKED =
  'Cough Sputum NasalCongestion Sneeze RunnyNose Fever Dizziness Headache EyeDiscomfort NeckPain ShoulderPain LowerBackPain WaistPain StomachAcid Diarrhea Heartburn Insomnia Dreamful Burnout Tension';

const COLD =
  '感冒第三天，早上頭還很痛，下午睡了一覺後好多了。晚上煮了熱湯，配著溫開水慢慢喝，希望明天能回去上班。同事傳訊息來說會議改到週五，總算鬆了一口氣。媽媽打電話提醒我記得吃藥、早點睡，她週末會帶雞湯過來喔。';

/**
 * A function, so that the dates are counted when the diary is built. Days 7 and 12 are left
 * without an entry.
 */
const lastDays = () => [
  entry(
    1,
    'Normal HealthyDiet DrinkWater RegularHours Cough2 NasalCongestion1 RunnyNose1 Headache3 ShoulderPain2 Insomnia1',
    COLD,
  ),
  entry(2, 'Unhappy DrinkWater Cough3 NasalCongestion2 Headache2', '請假在家休息，幾乎睡了一整天。'),
  entry(3, 'Normal HealthyDiet Cough1 Headache1', '喉嚨癢癢的，可能要感冒了。'),
  entry(4, 'Happy'),
  entry(5, '', '公司聚餐，大家聊得很開心。'),
  entry(6, 'Happy RegularHours Exercise DrinkWater ShoulderPain1'),
  entry(8, 'Normal HealthyDiet Defecation EyeDiscomfort2 Heartburn2', '晚餐吃太辣了。'),
  entry(9, 'Happy RegularHours HealthyDiet Defecation Exercise DrinkWater'),
  entry(
    10,
    'Unhappy Cough1 Sputum2 Sneeze1 RunnyNose2 Fever1 Dizziness2 Headache2 NeckPain3 ShoulderPain3 LowerBackPain1 Insomnia3 Burnout2',
    '加班到半夜，全身都不舒服。',
  ),
  entry(11, 'Normal DrinkWater ShoulderPain2 Insomnia2'),
  entry(13, 'Happy RegularHours HealthyDiet Exercise', '和朋友去河濱騎車，天氣很好。'),
];

const MEMOS = [
  '今天散步了一個小時，心情很好。',
  '昨晚追劇太晚睡，早上爬不起來。',
  '開了一整天的會，肩膀很緊。',
  '週末帶爸媽去爬山，腿有點痠。',
  '試了新的瑜伽課，流了好多汗。',
];

/** Two years: most days have something, now and then a week has nothing. */
function twoYears(): DiaryEntry[] {
  // Covers the days 15 to 730 back, after the handwritten ones. With flatMap a day can return an
  // empty list for no entry or a single entry.
  const older = Array.from({ length: 716 }, (_day, index) => index + 15).flatMap((days) => {
    const { next, between, happens } = chance('diary', days);
    // Keeps the order of the codes and asks separately for each, so a day may get none of them or
    // all.
    const some = (codes: string, share: number) => codes.split(' ').filter(() => happens(share));
    // Weeks 5, 18, 31 and so on, counted back from today, stay empty: days 35 to 41 are the first
    // such gap, and the next begins 91 days later.
    if (Math.floor(days / 7) % 13 === 5 || happens(0.15)) return [];
    const memo = MEMOS[Math.floor(next() * MEMOS.length)];
    // An empty string of codes makes an entry with a memo and no items.
    if (happens(0.08)) return entry(days, '', memo);
    // Normal stands twice among the four, which gives it two of the four places.
    const mood = ['Happy', 'Normal', 'Normal', 'Unhappy'][Math.floor(next() * 4)] ?? '';
    if (happens(0.1)) return entry(days, mood);
    const habits = some('RegularHours HealthyDiet Defecation Exercise DrinkWater', 0.4);
    // Tooth ache is what she tracked before.
    const symptoms = some(`${TRACKED} ToothpPain`, 0.12).map((code) => `${code}${Math.floor(between(1, 4))}`);
    // Joined into the notation that entry() parses: letters for the code, then at most one digit
    // for the severity.
    return entry(days, [mood, ...habits, ...symptoms].join(' '), happens(0.35) ? memo : null);
  });
  // Newest first, and no day occurs twice, because the handwritten days end at 13 and the others
  // begin at 15.
  return [...lastDays(), ...older];
}

/** Twenty symptoms on each day of ten years. */
const tenYears = () =>
  Array.from({ length: 3650 }, (_day, index) => {
    // Severities run 1, 2, 3 along the list and move on by one each day, so yesterday starts with
    // Cough1 Sputum2 NasalCongestion3.
    const codes = SYMPTOMS.map(({ itemCode }, at) => `${itemCode}${1 + ((index + at) % 3)}`);
    const start = (index * 7) % SYMPTOMS.length;
    // The list is doubled so that a slice can run past its end. With 49 symptoms, index 6 starts
    // at 42 and takes the last seven, then the first thirteen.
    const symptoms = [...codes, ...codes].slice(start, start + 20);
    return entry(index + 1, ['Normal DrinkWater', ...symptoms].join(' '), index % 3 ? null : COLD);
  });

/** Whoever isn't named here has not begun yet, and tracks what the service suggests. */
const KEPT: Record<string, () => DiaryEntry[]> = { demo: twoYears, large: tenYears };

/**
 * Entries can hold items outside the tracked set: the older days of the demo account may have
 * ToothpPain, which isn't tracked any more.
 */
export const diaryOf = perMember(({ accountId }): Diary => ({
  tracked: new Set([
    ...FIXED_ITEMS,
    ...(accountId === 'large' ? SYMPTOMS.map(({ id }) => id) : TRACKED.split(' ').map(idOf)),
  ]),
  entries: KEPT[accountId]?.() ?? [],
}));

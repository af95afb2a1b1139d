import { perMember } from '../service';
import { daysAgo } from './daysAgo';
import { story } from './letter';
import type { Member } from './members';

interface File {
  id: string;
  fileName: string;
  /** What plays it. */
  sample: string;
}

interface Announcement {
  articleId: number;
  title: string;
  onlineDate: string;
  content: string;
  articleType: 'normal' | 'file';
  files: readonly File[];
  related: readonly number[];
}

interface Category {
  id: number;
  name: string;
  level: string;
  articles: readonly number[];
  list: readonly Category[];
}

const FILES: readonly File[] = [
  { id: 'notice', fileName: '接種須知.pdf', sample: 'report.pdf' },
  { id: 'deal', fileName: '優惠 50%#1.pdf', sample: 'report.pdf' },
  { id: 'map', fileName: 'a?b.png', sample: 'weight.png' },
  { id: 'form', fileName: '報名表.docx', sample: 'report.pdf' },
  // Goes with an article of the push messages.
  { id: 'place', fileName: '醫務室位置.jpg', sample: 'walk.jpg' },
];
const [NOTICE, DEAL, MAP, FORM] = FILES as [File, File, File, File];
export const sampleOf = (id: string) => FILES.find((file) => file.id === id)?.sample;

const VACCINE = story(
  '第二梯次公費流感疫苗已經到貨，請尚未接種的同仁把握時間預約。',
  '<b>施打對象</b><br>50 歲以上同仁、孕婦，以及家中有六個月以下嬰兒的人。',
  '<b>當天請攜帶</b><br>健保卡、員工證，以及簽好的同意書。詳情請見<a href="https://example.com/flu">疫苗專區</a>。',
  '發燒或身體不適時，請改約其他日期。接種後在現場休息 30 分鐘，確認沒有不舒服再離開。',
);
const PLAIN = story('請各位同仁留意時間，並轉告身邊的同事。如有疑問，歡迎洽詢健康管理中心 分機 5119。');

const announcement = (articleId: number, days: number, title: string, given: Partial<Announcement> = {}) => ({
  articleId,
  title,
  onlineDate: daysAgo(days, 'YYYY/MM/DD'),
  content: PLAIN,
  articleType: 'normal' as const,
  files: [],
  related: [],
  ...given,
});

/** Those of the system itself, by their kind. */
const BULLETINS = [
  {
    typeId: 'Corvane-AnnounceType001',
    typeDesc: '最新消息',
    list: [
      announcement(1, 2, '流感疫苗第二梯次開放預約', {
        content: VACCINE,
        files: [NOTICE, FORM],
        related: [201, 202, 203],
      }),
      announcement(2, 8, '健檢中心年節看診時間', { articleType: 'file', files: [NOTICE], related: [1] }),
      announcement(3, 22, '醫務室搬遷至總公司 2 樓', { articleType: 'file', files: [MAP, NOTICE] }),
      announcement(4, 33, '員工協助方案諮詢專線更新'),
    ],
  },
  {
    typeId: 'Corvane-AnnounceType002',
    typeDesc: '活動訊息',
    list: [
      announcement(5, 4, '歲末健走：累積步數換好禮', { articleType: 'file', files: [DEAL] }),
      announcement(6, 41, '捐血活動圓滿落幕，感謝您的參與', { content: '' }),
    ],
  },
  {
    typeId: 'Corvane-AnnounceType003',
    typeDesc: '健康知識',
    list: [announcement(7, 50, '冬天血壓容易飆高？三個習慣幫您穩住', { related: [201] })],
  },
  { typeId: 'Other', typeDesc: '系統公告', list: [announcement(8, 120, 'App 維護時間調整')] },
];
const NEW = [1, 2, 5];

const TITLES = [
  '接種後手臂痠痛，可以熱敷嗎？',
  '流感與感冒，一張表看懂差別',
  '冬天洗手的五個時機',
  '久坐一小時，起來動五分鐘',
  '下班後的十分鐘伸展',
  '外食怎麼選才不油膩',
  '一杯手搖飲有多少糖？',
  '睡前滑手機，眼睛真的會累',
];
/** Articles of the menus, from 201 on. */
const ARTICLES = Array.from({ length: 560 }, (_article, at) =>
  announcement(
    201 + at,
    5 + at * 3,
    at < TITLES.length ? (TITLES[at] ?? '') : `${TITLES[at % TITLES.length]}（${Math.floor(at / TITLES.length) + 1}）`,
    at % 5 === 0 ? { content: VACCINE, related: [202 + at, 203 + at].filter((id) => id < 761) } : {},
  ),
);

const range = (from: number, count: number) => Array.from({ length: count }, (_id, at) => from + at);
const category = (
  id: number,
  name: string,
  level: string,
  count: number,
  list: readonly Category[] = [],
): Category => ({
  id,
  name,
  level,
  articles: range(201 + (id % 40), count),
  list,
});

const menusFor = (isLarge: boolean): Category[] => [
  category(11, '健康飲食', 'L1', isLarge ? 500 : 5, [
    category(111, '外食族', 'L2', 5, [
      category(1111, '早餐', 'L3', 4, [category(11111, '超商早餐', 'L4', 2, [category(111111, '飯糰', 'L5', 1)])]),
      category(1112, '午餐', 'L3', 0),
    ]),
    category(112, '減糖', 'L2', 4),
  ]),
  category(12, '運動健身', 'L1', 4, [category(121, '辦公室伸展', 'L2', 6)]),
  category(13, '休閒生活', 'L1', 0, [category(131, '親子', 'L2', 3)]),
  category(14, '健康諮詢', 'L1', 3),
  category(15, '心理健康', 'L1', 6, [category(151, '壓力', 'L2', 2)]),
  category(16, '健康檢查', 'L1', 5, [category(161, '報告怎麼看', 'L2', 4)]),
  category(17, '疫苗專區', 'L1', 2, [category(171, '流感', 'L2', 1)]),
];
const MENUS = menusFor(false);
const MANY = menusFor(true);

const hasNone = ({ accountId }: Member) => accountId === 'otherphone';

export const bulletinsOf = (member: Member) =>
  hasNone(member)
    ? []
    : BULLETINS.map((group) => ({
        ...group,
        list: group.list.map(({ articleId, title, onlineDate }) => ({
          id: articleId,
          title,
          onlineDate,
          newFlag: NEW.includes(articleId) ? 'Y' : null,
        })),
      }));

export const menusOf = (member: Member) => (hasNone(member) ? [] : member.accountId === 'large' ? MANY : MENUS);

const findCategory = (categories: readonly Category[], id: number): Category | undefined => {
  for (const one of categories) {
    const found = one.id === id ? one : findCategory(one.list, id);
    if (found) return found;
  }
  return undefined;
};

const ALL: readonly Announcement[] = [...BULLETINS.flatMap(({ list }) => list), ...ARTICLES];
export const findAnnouncement = (id: number) => ALL.find(({ articleId }) => articleId === id);
export const titled = (member: Member, title: string) =>
  hasNone(member) ? [] : ALL.filter((article) => article.title.includes(title)).slice(0, 50);
export const listOfCategory = (member: Member, id: number) => {
  const found = findCategory(menusOf(member), id);
  return found && found.articles.flatMap((articleId) => findAnnouncement(articleId) ?? []);
};

/** The announcements that a member has opened: at first all but the new ones. */
const readBy = perMember((): Set<number> => new Set([3, 4, 6, 7]));
export const openAnnouncement = (member: Member, id: number) => readBy(member).add(id);

const SINCE = 'YYYY/MM/DD';
export const recentFor = (member: Member, since: number) => {
  const first = daysAgo(Math.floor((Date.now() - since) / 86_400_000), SINCE);
  const recent = hasNone(member)
    ? []
    : BULLETINS.flatMap(({ list }) => list).filter(({ onlineDate }) => onlineDate >= first);
  const articles = recent.map(({ articleId, title }) => ({
    articleId,
    title,
    isRead: readBy(member).has(articleId) ? 1 : 0,
  }));
  return { unreadCount: articles.filter(({ isRead }) => isRead === 0).length, articles };
};

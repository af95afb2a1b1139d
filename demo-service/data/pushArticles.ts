/*
 * Provides the articles of each member, three to begin with, through `pushArticlesOf`.
 * `createArticles` writes the text of two of them as HTML with `story` and gives the third a link
 * instead.
 */
import { perMember } from '../service';
import { daysAgo } from './daysAgo';
import { story } from './letter';

/** An article to which messages lead. `{service}` stands for the service's own address. */
export interface PushArticle {
  id: number;
  src: string;
  title: string;
  author: string | null;
  source: string | null;
  /** Milliseconds */
  onlineDate: number;
  /** HTML; without it the article is the page at its link. */
  content: string | null;
  /**
   * Null when `content` holds the article; exactly one of the two is set in each entry below.
   */
  link: string | null;
  favorite: boolean;
  articleUploadFiles: { id: string; fileName: string }[];
}

/**
 * The fixed offset makes the time of a given day independent of the machine's time zone: 08:00 at
 * +08:00 is midnight UTC.
 */
const online = (days: number) => Date.parse(`${daysAgo(days)}T08:00+08:00`);

/**
 * A function rather than a constant, so each call makes new objects and a `favorite` changed in
 * one set doesn't show in another.
 */
const createArticles = (): PushArticle[] => [
  {
    id: 301,
    src: 'PushArticle',
    title: '流感疫苗：誰該打、何時打、打完注意什麼',
    author: '李佳蓉 醫師',
    source: '健康管理中心',
    onlineDate: online(3),
    content: story(
      '<b>誰該打</b><br>五十歲以上的人、孕婦、慢性病患者，以及家中有六個月以下嬰兒的人，都建議每年接種。',
      '<b>何時打</b><br>疫苗施打後約兩週產生保護力，趕在流感高峰之前完成最好。',
      '<b>打完之後</b><br>接種後請留在現場休息 30 分鐘。手臂痠痛、輕微發燒多半在兩天內消退；若超過 48 小時仍發燒，請就醫。',
      '更多說明請見<a href="https://example.com/flu">疫苗專區</a>。',
    ),
    link: null,
    favorite: false,
    articleUploadFiles: [
      { id: 'notice', fileName: '接種須知.pdf' },
      { id: 'place', fileName: '醫務室位置.jpg' },
    ],
  },
  {
    id: 302,
    src: 'PushArticle',
    title: '冬天血壓容易飆高？三個習慣幫您穩住',
    author: null,
    source: null,
    onlineDate: online(6),
    content: story(
      ...['一、起床先坐三分鐘', '二、洗澡先暖浴室', '三、早晚固定量血壓'].map(
        (title) => `<b>${title}</b><br>離開被窩前先動動手腳，披上外套再下床，讓血管慢慢適應溫差。`,
      ),
    ),
    link: null,
    favorite: false,
    articleUploadFiles: [],
  },
  {
    id: 303,
    src: 'HealthArticle',
    title: '天冷了，三個動作保護您的膝蓋',
    author: '陳柏翰 治療師',
    source: '健康知識',
    onlineDate: online(10),
    content: null,
    link: '{service}/articles/knees.html',
    favorite: false,
    articleUploadFiles: [],
  },
];

export const pushArticlesOf = perMember(createArticles);

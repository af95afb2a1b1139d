/*
 * Builds the push messages of a demo member, with dates counted from today so that the list
 * doesn't age. Rows are written short, with a number of days and only the fields that matter;
 * createMessages fills the list up with weekly reminders, adds the glucose rows, and turns each
 * row into a full PushMessage with ids, a time and defaults. The member's accountId decides how
 * long the list gets. messagesOf passes this to perMember as `all`.
 */
import { perMember } from '../service';
import { daysAgo, inDays } from './daysAgo';
import type { Member } from './members';
import { letter } from './letter';

/** A message as the service keeps it. `{service}` stands for the service's own address. */
export interface PushMessage {
  detailId: number;
  pushId: number;
  isAboutGlucose: boolean;
  pushTitle: string;
  /** Milliseconds */
  pushTime: number;
  isViewed: boolean;
  /** HTML */
  pushContent: string | null;
  /**
   * Set together with pushArticleSrc or not at all, since rows name articles from two sources,
   * 'PushArticle' and 'HealthArticle'.
   */
  pushArticleId: number | null;
  pushArticleSrc: string | null;
  /**
   * A row that sets this sets pushMode too; otherwise both stay null.
   */
  pushActivityId: number | null;
  /** "UI" for an activity that the app can open. */
  pushMode: string | null;
  /** Title, address, and "0" while it is to be answered. */
  questionnaireRecordPair: [string, string, string][];
  /**
   * Addresses of the attachments in one string, parted by "|", and '' when there are none. The
   * lecture has three of them.
   */
  eMailApendFile: string;
}

/** Anything that a row leaves out is nothing. */
type Given = Pick<PushMessage, 'pushTitle'> & Partial<PushMessage> & { days: number; at?: string };

/**
 * Used inside titles and texts, so the day is fixed as text at the moment the string is built.
 */
const soon = (days: number) => inDays(days, 'MM/DD');
const file = (name: string) => `{service}/ozvin/Email/${name}`;

/**
 * The SVG has to be encoded: its double quotes would end the src attribute, and the "#" of its
 * colours would start a fragment and cut the picture off.
 */
const PICTURE = `<img alt="講座海報" src="data:image/svg+xml,${encodeURIComponent(
  '<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="420" viewBox="0 0 1200 420"><rect width="1200" height="420" fill="#E6EDF3"/><circle cx="600" cy="210" r="150" fill="#9FC3DC"/><path d="M330 215h150l35-80 60 160 45-110 25 30h225" fill="none" stroke="#3B6D99" stroke-width="14" stroke-linejoin="round"/></svg>',
)}">`;

/**
 * Built once when the module loads, so the day in it stays that of the start, while the titles in
 * newest() are worked out at each call.
 */
const LECTURE = letter(
  '親愛的同仁您好：',
  '氣溫下降時血管收縮，血壓也跟著上升。我們邀請心臟內科王志明醫師，分享冬天照顧心血管的方法，並現場量測血壓。',
  PICTURE,
  `<b>時間</b>　${soon(4)} 12:10 - 13:00<br><b>地點</b>　總公司 3 樓大禮堂<br><b>名額</b>　120 名，備有午餐`,
  '場地圖及停車資訊請見<a href="https://example.com/lecture">活動網頁</a>，其他問題請寫信給<a href="mailto:health@example.com">健康管理中心</a>。',
  '<a href="javascript:parent.document.title=\'taken\'">不能開啟的連結</a>',
);

/**
 * A function rather than a constant, so that each call gives a fresh array: createMessages pushes
 * more rows onto it, which would otherwise pile up from member to member.
 */
const newest = (): Given[] => [
  {
    days: 1,
    at: '09:30',
    isViewed: false,
    pushTitle: `流感疫苗施打：${soon(4)} 於總公司醫務室`,
    pushContent: letter(
      '今年的公費流感疫苗已經到貨，歡迎同仁及眷屬預約施打。',
      '請攜帶健保卡與員工證。當天發燒或身體不適者，請改約其他日期。',
    ),
    pushArticleId: 301,
    pushArticleSrc: 'PushArticle',
    pushActivityId: 505,
    pushMode: 'UI',
  },
  {
    days: 2,
    at: '16:05',
    isViewed: false,
    pushTitle: '您的年度健康檢查報告已完成',
    pushContent: letter('您的年度健康檢查報告已經完成，請至「健檢報告」查看，或開啟附件。'),
    eMailApendFile: file('report.pdf'),
  },
  {
    days: 2,
    at: '10:00',
    isViewed: false,
    pushTitle: '冬季心血管保健講座開放報名',
    pushContent: LECTURE,
    pushArticleId: 302,
    pushArticleSrc: 'PushArticle',
    pushActivityId: 501,
    pushMode: 'UI',
    questionnaireRecordPair: [
      ['課前健康小調查', 'https://example.com/survey/before', '0'],
      ['講座時段意願調查', 'https://example.com/survey/time', '1'],
    ],
    eMailApendFile: [file('report.pdf'), file('walk.jpg'), file('weight.png')].join('|'),
  },
  {
    days: 5,
    at: '09:00',
    pushTitle: `健檢預約提醒：${soon(3)} 示範健檢中心`,
    pushContent: letter('檢查前一晚 10 點後請勿進食，當天請攜帶健保卡。'),
    eMailApendFile: 'https://files-2.example.com/ozvin/Email/notice.pdf',
  },
  {
    days: 9,
    pushTitle: '天冷了，三個動作保護您的膝蓋',
    pushContent: letter('物理治療師示範三個在家就能做的動作，每天十分鐘。'),
    pushArticleId: 303,
    pushArticleSrc: 'HealthArticle',
  },
  {
    days: 12,
    at: '09:00',
    pushTitle: '洗牙通知：距離上次洗牙已滿半年',
  },
  {
    days: 16,
    at: '10:00',
    pushTitle: '週末河濱健走，歡迎攜伴參加',
    pushContent: letter('由大稻埕碼頭出發，往返約 6 公里，沿途設有兩個補水站。'),
    pushActivityId: 502,
    pushMode: 'UI',
  },
  {
    days: 19,
    at: '14:30',
    pushTitle: '員工協助方案滿意度問卷',
    pushContent: letter('填寫問卷約需三分鐘，您的意見會讓服務更好。'),
    questionnaireRecordPair: [['員工協助方案滿意度', 'https://example.com/survey/support', '']],
  },
  {
    days: 23,
    pushTitle: '外食族的一週菜單',
    pushContent: letter('營養師為外食族搭配了一週的午餐與晚餐。'),
    pushArticleId: 302,
    pushArticleSrc: 'PushArticle',
  },
  {
    days: 27,
    at: '10:00',
    pushTitle: '視力保健週：護眼操線上教學、免費驗光，以及給長時間使用螢幕的同仁的十個建議，歡迎轉寄給身邊需要的人',
    pushContent: letter('每用眼 30 分鐘，休息 10 分鐘。'),
    pushArticleId: 301,
    pushArticleSrc: 'PushArticle',
  },
  {
    days: 30,
    at: '17:00',
    pushTitle: '捐血活動感謝您的參與',
    pushContent: letter('本次共募得 186 袋熱血，謝謝每一位捲起袖子的同仁。'),
    // The reception takes the names for this one.
    pushActivityId: 503,
    pushMode: 'PAPER',
  },
];

/**
 * Used in turn and from the start again after the last, so titles repeat in a long list.
 */
const WEEKLY = [
  '每週健康小提醒：起身走一走',
  '午休十五分鐘，下午更有精神',
  '喝水了嗎？今天的目標是 2,000 毫升',
  '搭捷運提早一站下車',
  '血壓量測週：早晚各量一次',
  '睡前一小時，讓腦袋慢慢關機',
  '爬樓梯挑戰本週開始',
  '天氣變化大，早晚請添加衣物',
];

/** They go back half a year, the longest list some decades. */
function createMessages({ accountId }: Member): PushMessage[] {
  // Leaves before the glucose rows are added, so this account has no messages whatsoever.
  if (accountId === 'otherphone') return [];
  const rows = newest();
  // Counts the rows before the glucose ones are added, so the finished list is longer by those.
  const count = accountId === 'large' ? 2000 : 40;
  for (let turn = 0; rows.length < count; turn++) {
    // The remainder keeps the index inside WEEKLY: turn 8 takes the first title again. The
    // fallback only satisfies the type.
    const pushTitle = WEEKLY[turn % WEEKLY.length] ?? '';
    // One message every five days, starting beyond the 30 days that newest() covers. With 11 rows
    // written by hand, 29 are added for a count of 40, and the last, turn 28, lies 35 + 28 * 5 =
    // 175 days back.
    rows.push({ days: 35 + turn * 5, pushTitle, pushContent: letter(`${pushTitle}。祝您有健康的一週！`) });
  }
  // The row is spread last so that what it names wins over the defaults; a field set to undefined
  // outright would win too. `days` and `at` are taken out first and only serve pushTime, where
  // 09:30 at +08:00 is 01:30 UTC. Ids follow the position, so a row put in ahead shifts those
  // after it. ABOUT_GLUCOSE is set further down, so this can run only once the module has loaded.
  return [...rows, ...ABOUT_GLUCOSE].map(({ days, at = '12:00', ...given }, index) => ({
    detailId: 9001 + index,
    pushId: 801 + index,
    isAboutGlucose: false,
    pushTime: Date.parse(`${daysAgo(days)}T${at}+08:00`),
    isViewed: true,
    pushContent: null,
    pushArticleId: null,
    pushArticleSrc: null,
    pushActivityId: null,
    pushMode: null,
    questionnaireRecordPair: [],
    eMailApendFile: '',
    ...given,
  }));
}

/** Pushed to everybody who keeps a glucose diary. */
const ABOUT_GLUCOSE: Given[] = [
  {
    days: 1,
    pushTitle: '飯後血糖偏高，試試飯後散步',
    pushContent: letter('過去一週有幾次飯後血糖偏高。飯後散步 15 分鐘，有助於血糖平穩。'),
  },
  {
    days: 4,
    pushTitle: '本週的血糖紀錄',
    pushContent: letter('您這週有五天完成了血糖紀錄，請繼續保持！'),
  },
].map((row) => ({ ...row, isAboutGlucose: true, isViewed: false }));

/** What a member was sent and has not deleted, the newest first. */
export const messagesOf = perMember((member) => ({ all: createMessages(member) }));

import { perService } from '../service';
import { inDays } from './daysAgo';

/** What the company offers. Its number is the spot of all who take part. */
export interface Activity {
  defineId: number;
  name: string;
  place: string;
  startDate: number;
  endDate: number;
  agreement: string;
  desc: string;
  /** How many can take part. */
  places: number;
  /** People find it under this name among the activities that are open. */
  series: string | null;
  isOncePerSeries: boolean;
  /** When people can sign up. */
  regStartDate: number;
  regEndDate: number;
  /** How many people each member can register. */
  perLimitNum: number | null;
  /** Members register themselves before they bring others. */
  selfFlag: boolean;
  employeeFlag: boolean;
  /** Only members of these departments can take part; all when it is empty. */
  deptCodes: string;
  /** From how many years on the family can take part. */
  minAge: number;
  /** The questionnaire that belongs to the registration. */
  preSurveyId: string | null;
  /** Whoever takes part is asked how it was. */
  hasSurvey: boolean;
  isCancelled: boolean;
  /** In the folder of attachments. */
  files: string[];
  /** The account for which there are very many. */
  isFor: string | null;
}

/** Activities take place in Taipei, wherever this service runs. */
const at = (days: number, time: string) => Date.parse(`${inDays(days)}T${time}:00+08:00`);

const MAP = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 140"><rect width="360" height="140" rx="10" fill="#E6EDF3"/><path d="M0 104C90 74 150 128 240 92S330 66 360 74V140H0Z" fill="#9FC3DC"/><path d="M30 78C110 48 160 98 240 66S310 44 330 48" fill="none" stroke="#3B6D99" stroke-width="5" stroke-dasharray="2 10" stroke-linecap="round"/><circle cx="30" cy="78" r="9" fill="#339FAF"/><circle cx="330" cy="48" r="9" fill="#CC2B1D"/></svg>`;

const WALK = `<h3>路線</h3>
<p><img alt="路線圖" src="data:image/svg+xml,${encodeURIComponent(MAP)}"></p>
<p>由大稻埕碼頭 5 號水門出發，沿河濱步道慢行至延平河濱公園，往返約 <b>6 公里</b>，沿途設有兩個補水站。</p>
<p>活動地圖與交通方式請見 <a href="https://example.com/walk">活動網頁</a>。</p>
<ul><li>請穿著合腳的運動鞋，並自備水壺。</li><li>有心血管疾病或近期不適者，請先諮詢醫師。</li><li>遇雨延期，將以推播訊息通知。</li></ul>`;

const HIKE = `<h3>路線</h3>
<p>由遊客中心出發，經二子坪步道往返，全程約 4 公里，坡度平緩，推車可通行。</p>
<p>請穿防滑的鞋子，並自備水壺與雨具。集合地點請見<a href="https://example.com/hike">活動地圖</a>。</p>
<h3>雨天備案</h3>
<p>遇雨改至遊客中心簡報室，進行親子自然觀察。</p>`;

/** The first number of those that only one account has. */
export const VERY_MANY = 2000;
const YEARS = Array.from({ length: 10 }, (_value, year) => year);

interface Given extends Partial<Omit<Activity, 'startDate' | 'endDate'>> {
  defineId: number;
  name: string;
  /** In how many days, from when to when, and how many days it lasts if more than one. */
  when: [days: number, start: string, end: string, duration?: number];
}

const complete = ({ when: [days, start, end, duration = 1], ...given }: Given): Activity => ({
  place: '',
  startDate: at(days, start),
  endDate: at(days + duration - 1, end),
  agreement: '',
  desc: '',
  places: 60,
  series: null,
  isOncePerSeries: false,
  regStartDate: at(Math.min(days - 30, -8), '09:00'),
  regEndDate: at(days - 6, '18:00'),
  perLimitNum: null,
  selfFlag: false,
  employeeFlag: false,
  deptCodes: '',
  minAge: 0,
  preSurveyId: null,
  hasSurvey: false,
  isCancelled: false,
  files: [],
  isFor: null,
  ...given,
});

const LECTURES = { series: '健康講座系列' } as const;
const HEART = { series: '心臟健康系列', isOncePerSeries: true } as const;
const FAMILY_DAYS = { series: '家庭日', isOncePerSeries: true } as const;
const CLUBS = { series: '運動社團' } as const;

/** What people can sign up for, each with a rule of its own. */
const OPEN: Given[] = [
  {
    ...LECTURES,
    defineId: 521,
    name: '春節飲食不失控',
    when: [23, '12:10', '13:00'],
    place: '臺北總公司 3 樓大禮堂',
    desc: '<p>營養師教您看懂年菜的熱量，吃得開心也吃得剛好。</p>',
    places: 46,
    files: ['report.pdf'],
  },
  {
    ...LECTURES,
    defineId: 522,
    name: '主管讀書會',
    when: [35, '18:30', '20:00'],
    place: '臺北總公司 12 樓會議室',
    places: 12,
    deptCodes: 'HR',
  },
  {
    ...LECTURES,
    defineId: 523,
    name: '新品試飲會',
    when: [40, '15:00', '16:00'],
    place: '臺北總公司 1 樓交誼廳',
    places: 30,
    employeeFlag: true,
  },
  { ...HEART, defineId: 524, name: '睡眠與心臟健康', when: [65, '12:10', '13:00'], place: '線上會議', places: 500 },
  {
    ...FAMILY_DAYS,
    defineId: 525,
    name: '陽明山親子健行',
    when: [74, '08:30', '12:00'],
    place: '陽明山遊客中心',
    agreement: '報名後若無法參加，請於活動三日前取消，讓候補同仁遞補。',
    desc: HIKE,
    places: 15,
    perLimitNum: 3,
    selfFlag: true,
    minAge: 6,
    preSurveyId: 'ACT-hike',
    files: ['walk.jpg', 'report.pdf'],
  },
  {
    ...FAMILY_DAYS,
    defineId: 526,
    name: '農場一日體驗',
    when: [109, '09:00', '16:00'],
    place: '宜蘭三星',
    places: 1,
    files: ['walk.jpg'],
  },
  {
    ...CLUBS,
    defineId: 527,
    name: '下班後瑜伽',
    when: [15, '18:30', '19:30', 84],
    place: '南港園區 2 樓韻律教室',
    places: 20,
    perLimitNum: 1,
    selfFlag: true,
  },
  {
    ...CLUBS,
    defineId: 528,
    name: '春季登山',
    when: [80, '07:00', '15:00'],
    regEndDate: at(-1, '18:00'),
    place: '七星山小油坑',
  },
  {
    ...CLUBS,
    defineId: 529,
    name: '國際馬拉松',
    when: [50, '06:00', '12:00'],
    place: '市政府前廣場',
    isCancelled: true,
  },
];

/** What is near, and what was. */
const FORMER: Given[] = [
  {
    ...HEART,
    defineId: 501,
    name: '冬季心血管保健講座',
    when: [4, '12:10', '13:00'],
    place: '總公司 3 樓大禮堂',
    places: 120,
  },
  {
    defineId: 502,
    name: '週末河濱健走',
    when: [6, '08:30', '11:30'],
    place: '大稻埕碼頭 5 號水門',
    agreement: '本人確認身體狀況良好，並同意遵守活動規則。',
    desc: WALK,
  },
  { defineId: 503, name: '秋季健走', when: [-30, '08:00', '11:00'], place: '大安森林公園' },
  {
    defineId: 504,
    name: '線上健康講座：冬季心血管保健與居家血壓量測的正確方法',
    when: [-55, '12:10', '13:00'],
    places: 500,
  },
  {
    defineId: 505,
    name: '流感疫苗施打',
    when: [4, '09:00', '12:00'],
    regEndDate: at(3, '18:00'),
    place: '總公司醫務室',
    agreement: '本人已閱讀接種須知，並同意接種。',
    places: 200,
  },
  { defineId: 506, name: '減重挑戰營', when: [-67, '09:00', '10:00', 60], preSurveyId: 'ACT-weight', hasSurvey: true },
  ...YEARS.map((year) => ({
    defineId: 510 + year,
    name: '週末河濱健走',
    when: [-245 - year * 364, '08:30', '11:30'] satisfies Given['when'],
    place: '大稻埕碼頭 5 號水門',
    agreement: '報名後若無法參加，請於前一日取消。',
    desc: WALK,
  })),
];

/** 200 that are over, and 300 to sign up for. */
const veryMany = (): Given[] =>
  Array.from({ length: 500 }, (_value, index) => ({
    defineId: VERY_MANY + index,
    name: `健康步道 ${index + 1}`,
    when: [index < 200 ? index - 200 : Math.floor((index - 200) / 5) + 7, '18:30', '20:00'],
    place: '大安森林公園',
    series: index < 200 ? null : `第 ${Math.floor((index - 200) / 20) + 1} 季`,
    files: index % 3 === 0 ? ['walk.jpg'] : [],
    isFor: 'large',
  }));

export const activities = perService(() => [...OPEN, ...FORMER, ...veryMany()].map(complete));

/*
 * Makes up what a member has booked: checkups, visits to the doctor and activities. All dates are
 * offsets from today, negative ones in the past, so there are past and coming bookings whenever it
 * runs. The helpers checkup, visit and ended turn short arguments into full records, which
 * tenYears lists by hand and repeats over the years, while veryMany produces a mass of visits.
 * reservationsOf picks one of the two by accountId and gives empty lists to anybody else.
 */
import dayjs from 'dayjs';
import { perMember } from '../service';

/** A day counted on from today. */
const inDays = (days: number, format = 'YYYY-MM-DD') => dayjs().add(days, 'day').format(format);
/** Activities take place in Taipei, wherever this service runs. */
const at = (days: number, time: string) => Date.parse(`${inDays(days)}T${time}:00+08:00`);

/**
 * The keys are also the type of Checkup.status, so a state added here is allowed there at once,
 * and checkup takes statusDesc from here.
 */
const CHECKUP_STATES = {
  'CR-PENDING': '未送出',
  'CR-APPLY': '待確認',
  'CR-APPROVE': '已確認',
  'CR-FINISH': '已完成',
  'CR-REJECT': '已拒絕',
  'CR-CANCEL': '未報到',
  'CR-NONFINISH': '已取消',
} as const;

export interface Checkup {
  id: number;
  status: keyof typeof CHECKUP_STATES;
  statusDesc: string;
  /**
   * Written with slashes, as in 2030/01/31, unlike the dashes of visitDate.
   */
  resvDate: string;
  progName: string;
  /**
   * Place of the package in PACKAGES, counted from 1; null together with subName when no package
   * was chosen.
   */
  subSeq: number | null;
  subName: string | null;
  hospitalName: string;
}

/**
 * `given` is spread last, so it can replace any default, the hospital for one. Only progName is
 * required.
 */
const checkup = (
  id: number,
  status: keyof typeof CHECKUP_STATES,
  days: number,
  given: Pick<Checkup, 'progName'> & Partial<Checkup>,
): Checkup => ({
  id,
  status,
  statusDesc: CHECKUP_STATES[status],
  resvDate: inDays(days, 'YYYY/MM/DD'),
  subSeq: null,
  subName: null,
  hospitalName: '示範健檢中心',
  ...given,
});

export interface Visit {
  id: number;
  visitDate: string;
  /**
   * Key into HOURS, which settles both startTime and endTime.
   */
  period: 1 | 2 | 3;
  startTime: string;
  endTime: string;
  typeName: string;
  groupName: string;
  doctorName: string;
}

const HOURS = { 1: ['10:00', '10:30'], 2: ['13:30', '17:00'], 3: ['18:30', '20:00'] } as const;
/**
 * Place, type and doctor are three plain strings in a row, so the compiler won't notice if two are
 * swapped; they land in groupName, typeName and doctorName.
 */
const visit = (
  id: number,
  days: number,
  period: Visit['period'],
  place: string,
  type: string,
  doctor: string,
): Visit => ({
  id,
  visitDate: inDays(days),
  period,
  startTime: HOURS[period][0],
  endTime: HOURS[period][1],
  typeName: type,
  groupName: place,
  doctorName: doctor,
});

interface Participant {
  relationship_type: 'self' | 'colleague' | 'family';
  relationship: string;
  status: string;
  statusName: string;
}

export interface Activity {
  defineId: number;
  name: string;
  place: string;
  /**
   * Milliseconds since 1970, from `at`, where checkups and visits keep their dates as text.
   */
  startDate: number;
  endDate: number;
  /**
   * Empty when there is nothing to agree to.
   */
  agreement: string;
  /**
   * HTML, or empty.
   */
  desc: string;
  participants: Participant[];
}

/**
 * The same object stands in several activities, so it must not be changed in place; ended makes a
 * copy for that reason.
 */
const self: Participant = {
  relationship_type: 'self',
  relationship: '',
  status: 'ACTIVITY-APPROVE',
  statusName: '已核准',
};
const father: Participant = {
  relationship_type: 'family',
  relationship: '父親',
  status: 'ACTIVITY-WAIT',
  statusName: '申請中',
};

/** An invitation by somebody at work, and what else an activity can come to. */
const invited: Participant = {
  relationship_type: 'colleague',
  relationship: '',
  status: 'ACTIVITY-INVITEO',
  statusName: '接受邀請',
};
/**
 * The order matters, since ended picks by position.
 */
const ENDS = {
  'ACTIVITY-FINISH': '已報到',
  'ACTIVITY-NONFINISH': '未報到',
  'ACTIVITY-CANCEL': '取消',
  'ACTIVITY-REJECT': '已拒絕(候補)',
  'ACTIVITY-INVITE': '邀請中',
  'ACTIVITY-INVITEX': '拒絕邀請',
};
/**
 * Goes round the six ends: turn 0 gives 'ACTIVITY-FINISH', turn 7 gives 7 % 6 = 1,
 * 'ACTIVITY-NONFINISH'. Callers pass year for the member and year + 1 for the father, so the two
 * never end alike in the same activity.
 */
const ended = (participant: Participant, turn: number): Participant => {
  const ends = Object.entries(ENDS);
  const [status, statusName] = ends[turn % ends.length] as [string, string];
  return { ...participant, status, statusName };
};

const MAP = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 140"><rect width="360" height="140" rx="10" fill="#E6EDF3"/><path d="M0 104C90 74 150 128 240 92S330 66 360 74V140H0Z" fill="#9FC3DC"/><path d="M30 78C110 48 160 98 240 66S310 44 330 48" fill="none" stroke="#3B6D99" stroke-width="5" stroke-dasharray="2 10" stroke-linecap="round"/><circle cx="30" cy="78" r="9" fill="#339FAF"/><circle cx="330" cy="48" r="9" fill="#CC2B1D"/></svg>`;

/**
 * MAP is encoded because its quotes would close the src attribute and its "#" colours would cut
 * the data address short.
 */
const WALK = `<h3>路線</h3>
<p><img alt="路線圖" src="data:image/svg+xml,${encodeURIComponent(MAP)}"></p>
<p>由大稻埕碼頭 5 號水門出發，沿河濱步道慢行至延平河濱公園，往返約 <b>6 公里</b>，沿途設有兩個補水站。</p>
<p>活動地圖與交通方式請見 <a href="https://example.com/walk">活動網頁</a>。</p>
<ul><li>請穿著合腳的運動鞋，並自備水壺。</li><li>有心血管疾病或近期不適者，請先諮詢醫師。</li><li>遇雨延期，將以推播訊息通知。</li></ul>`;

interface Reservations {
  checkups: Checkup[];
  visits: Visit[];
  activities: Activity[];
}

/**
 * The order gives the numbers in subSeq, which the checkups written by hand repeat, so both have
 * to be changed together.
 */
const PACKAGES = ['基本方案', '心血管進階', '腸胃鏡'];
/**
 * 0 to 9, the number of years to go back. Steps of 364 days are 52 full weeks and keep the day of
 * the week; the visits step by 365. Visit ids step by 10 a year, and seven are used, so three more
 * fit before they collide.
 */
const YEARS = Array.from({ length: 10 }, (_value, year) => year);

/** What is coming up, and what was booked in the ten years before. */
const tenYears = (): Reservations => ({
  checkups: [
    checkup(301, 'CR-APPROVE', 15, { progName: '年度員工健檢', subSeq: 2, subName: '心血管進階' }),
    checkup(302, 'CR-FINISH', -12, { progName: '新進員工體檢' }),
    checkup(303, 'CR-CANCEL', -40, { progName: '年度員工健檢', subSeq: 1, subName: '基本方案' }),
    checkup(304, 'CR-APPLY', 40, { progName: '年度員工健檢', subSeq: 3, subName: '腸胃鏡' }),
    checkup(305, 'CR-NONFINISH', -75, { progName: '年度員工健檢', subSeq: 1, subName: '基本方案' }),
    checkup(306, 'CR-REJECT', -90, { progName: '眷屬健檢' }),
    checkup(307, 'CR-PENDING', -110, { progName: '年度員工健檢', subSeq: 2, subName: '心血管進階' }),
    ...YEARS.slice(1).map((year) => {
      // Year 1 has the remainder 1, so subSeq is 2 and the package '心血管進階'; year 3 starts again
      // with subSeq 1. Year 0 is sliced off because its day, 40 days ago, is that of checkup 303.
      const place = year % PACKAGES.length;
      const chosen = { progName: '年度員工健檢', subSeq: place + 1, subName: PACKAGES[place] };
      return checkup(310 + year, 'CR-FINISH', -40 - year * 364, chosen);
    }),
  ],
  visits: [
    visit(401, 2, 2, '臺北總公司醫務室', '家醫科', '王醫師'),
    visit(402, 8, 1, '南港園區醫務室', '營養諮詢', '李營養師'),
    visit(403, 20, 1, '臺北總公司醫務室', '家醫科', '王醫師'),
    visit(404, -3, 3, '臺北總公司醫務室', '復健科', '陳治療師'),
    ...YEARS.flatMap((year) => [
      visit(410 + year * 10, -35 - year * 365, 1, '臺北總公司醫務室', '家醫科', '王醫師'),
      visit(411 + year * 10, -70 - year * 365, 1, '臺北總公司醫務室', '復健科', '陳治療師'),
      visit(412 + year * 10, -112 - year * 365, 2, '臺北總公司醫務室', '營養諮詢', '李營養師'),
      visit(413 + year * 10, -190 - year * 365, 3, '南港園區醫務室', '復健科', '陳治療師'),
      visit(414 + year * 10, -230 - year * 365, 2, '臺北總公司醫務室', '營養諮詢', '李營養師'),
      visit(415 + year * 10, -301 - year * 365, 1, '臺北總公司醫務室', '心理諮商', '周心理師'),
      visit(416 + year * 10, -330 - year * 365, 1, '臺北總公司醫務室', '心理諮商', '周心理師'),
    ]),
  ],
  activities: [
    {
      defineId: 501,
      name: '冬季心血管保健講座',
      place: '總公司 3 樓大禮堂',
      startDate: at(4, '12:10'),
      endDate: at(4, '13:00'),
      agreement: '',
      desc: '',
      participants: [self],
    },
    {
      defineId: 502,
      name: '週末河濱健走',
      place: '大稻埕碼頭 5 號水門',
      startDate: at(6, '08:30'),
      endDate: at(6, '11:30'),
      agreement: '本人確認身體狀況良好，並同意遵守活動規則。',
      desc: WALK,
      participants: [self, father],
    },
    {
      defineId: 503,
      name: '秋季健走',
      place: '大安森林公園',
      startDate: at(-30, '08:00'),
      endDate: at(-30, '11:00'),
      agreement: '',
      desc: '',
      participants: [self],
    },
    {
      defineId: 504,
      name: '線上健康講座：冬季心血管保健與居家血壓量測的正確方法',
      place: '',
      startDate: at(-55, '12:10'),
      endDate: at(-55, '13:00'),
      agreement: '',
      desc: '',
      participants: [invited],
    },
    ...YEARS.map((year) => ({
      defineId: 510 + year,
      name: '週末河濱健走',
      place: '大稻埕碼頭 5 號水門',
      startDate: at(-245 - year * 364, '08:30'),
      endDate: at(-245 - year * 364, '11:30'),
      agreement: '報名後若無法參加，請於前一日取消。',
      desc: WALK,
      participants: [ended(self, year), ended(father, year + 1)],
    })),
  ],
});

/** Three visits on each of 2,000 days of the last ten years. */
const veryMany = (): Reservations => ({
  checkups: [],
  visits: Array.from({ length: 6000 }, (_value, index) => {
    // Three indexes in a row share a day. Steps of 1.825 days spread 2,000 days over 3,650:
    // indexes 0 to 2 fall on yesterday, 3 to 5 on the day before, and 5999 gives -1 - floor(1999 *
    // 1.825) = -3649. As a step is longer than one day, no two groups meet on the same day.
    const days = -1 - Math.floor(Math.floor(index / 3) * 1.825);
    // The remainder gives each of the three visits of a day its own period, so they don't overlap.
    // The fallback is there for the type alone.
    return visit(1000 + index, days, ([1, 2, 3] as const)[index % 3] ?? 1, '臺北總公司醫務室', '復健科', '陳治療師');
  }),
  activities: [],
});

/** What a member has booked. The past is there too, and the screens choose. */
export const reservationsOf = perMember(({ accountId }): Reservations => {
  // Holds functions and not finished lists, so only the data asked for is built, with its dates
  // counted from the moment of the call.
  const create = { demo: tenYears, large: veryMany }[accountId];
  return create?.() ?? { checkups: [], visits: [], activities: [] };
});

import dayjs from 'dayjs';
import type { Member } from './members';

/** A day counted on from today. */
const inDays = (days: number, format = 'YYYY-MM-DD') => dayjs().add(days, 'day').format(format);
/** Activities take place in Taipei, wherever this service runs. */
const at = (days: number, time: string) => Date.parse(`${inDays(days)}T${time}:00+08:00`);

const CHECKUP_STATES = {
  'CR-APPLY': '待確認',
  'CR-APPROVE': '已確認',
  'CR-FINISH': '已完成',
  'CR-CANCEL': '未報到',
  'CR-NONFINISH': '已取消',
} as const;

export interface Checkup {
  id: number;
  status: keyof typeof CHECKUP_STATES;
  statusDesc: string;
  resvDate: string;
  progName: string;
  subSeq: number | null;
  subName: string | null;
  hospitalName: string;
}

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
  period: 1 | 2 | 3;
  startTime: string;
  endTime: string;
  typeName: string;
  groupName: string;
  doctorName: string;
}

const HOURS = { 1: ['10:00', '10:30'], 2: ['13:30', '17:00'], 3: ['18:30', '20:00'] } as const;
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
  startDate: number;
  endDate: number;
  agreement: string;
  desc: string;
  participants: Participant[];
}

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

const WALK = `<h3>路線</h3>
<p>由大稻埕碼頭 5 號水門出發，沿河濱步道慢行至延平河濱公園，往返約 <b>6 公里</b>，沿途設有兩個補水站。</p>
<p>活動地圖與交通方式請見 <a href="https://example.com/walk">活動網頁</a>。</p>
<ul><li>請穿著合腳的運動鞋，並自備水壺。</li><li>有心血管疾病或近期不適者，請先諮詢醫師。</li><li>遇雨延期，將以推播訊息通知。</li></ul>`;

/** What a member has booked. The checkups of the past are in the list too, and the screens choose. */
export function createReservations({ accountId }: Member) {
  if (accountId !== 'demo') return { checkups: [], visits: [], activities: [] };
  return {
    checkups: [
      checkup(301, 'CR-APPROVE', 15, { progName: '年度員工健檢', subSeq: 2, subName: '心血管進階' }),
      checkup(302, 'CR-FINISH', 3, { progName: '新進員工體檢' }),
      checkup(303, 'CR-CANCEL', -40, { progName: '年度員工健檢', subSeq: 1, subName: '基本方案' }),
    ],
    visits: [
      visit(401, 2, 2, '臺北總公司醫務室', '家醫科', '王醫師'),
      visit(402, 8, 1, '南港園區醫務室', '營養諮詢', '李營養師'),
      visit(403, 20, 1, '臺北總公司醫務室', '家醫科', '王醫師'),
      visit(404, -3, 3, '臺北總公司醫務室', '復健科', '陳治療師'),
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
    ] satisfies Activity[],
  };
}

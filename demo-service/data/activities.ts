import { type DemoService, perService } from '../service';
import { type Booking, Bookings } from './bookings';
import { inDays } from './daysAgo';
import type { Member } from './members';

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
}

const STATES = {
  'ACTIVITY-WAIT': '申請中',
  'ACTIVITY-CANCEL': '取消',
  'ACTIVITY-APPROVE': '已核准',
  'ACTIVITY-REJECT': '已拒絕(候補)',
  'ACTIVITY-INVITE': '邀請中',
  'ACTIVITY-INVITEO': '接受邀請',
  'ACTIVITY-INVITEX': '拒絕邀請',
  'ACTIVITY-FINISH': '已報到',
  'ACTIVITY-NONFINISH': '未報到',
} as const;
type Status = keyof typeof STATES;

/** One person who takes part. */
export interface Registration extends Booking<Status> {
  /** The member, the member invited by somebody at work, or one of the family. */
  kind: 'self' | 'colleague' | 'dependents';
  name: string;
  /** Who it is in the family. */
  relation: string | null;
}

/** Activities take place in Taipei, wherever this service runs. */
const at = (days: number, time: string) => Date.parse(`${inDays(days)}T${time}:00+08:00`);

const MAP = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 360 140"><rect width="360" height="140" rx="10" fill="#E6EDF3"/><path d="M0 104C90 74 150 128 240 92S330 66 360 74V140H0Z" fill="#9FC3DC"/><path d="M30 78C110 48 160 98 240 66S310 44 330 48" fill="none" stroke="#3B6D99" stroke-width="5" stroke-dasharray="2 10" stroke-linecap="round"/><circle cx="30" cy="78" r="9" fill="#339FAF"/><circle cx="330" cy="48" r="9" fill="#CC2B1D"/></svg>`;

const WALK = `<h3>路線</h3>
<p><img alt="路線圖" src="data:image/svg+xml,${encodeURIComponent(MAP)}"></p>
<p>由大稻埕碼頭 5 號水門出發，沿河濱步道慢行至延平河濱公園，往返約 <b>6 公里</b>，沿途設有兩個補水站。</p>
<p>活動地圖與交通方式請見 <a href="https://example.com/walk">活動網頁</a>。</p>
<ul><li>請穿著合腳的運動鞋，並自備水壺。</li><li>有心血管疾病或近期不適者，請先諮詢醫師。</li><li>遇雨延期，將以推播訊息通知。</li></ul>`;

const YEARS = Array.from({ length: 10 }, (_value, year) => year);

const createActivities = (): Activity[] => [
  {
    defineId: 501,
    name: '冬季心血管保健講座',
    place: '總公司 3 樓大禮堂',
    startDate: at(4, '12:10'),
    endDate: at(4, '13:00'),
    agreement: '',
    desc: '',
    places: 120,
  },
  {
    defineId: 502,
    name: '週末河濱健走',
    place: '大稻埕碼頭 5 號水門',
    startDate: at(6, '08:30'),
    endDate: at(6, '11:30'),
    agreement: '本人確認身體狀況良好，並同意遵守活動規則。',
    desc: WALK,
    places: 60,
  },
  {
    defineId: 503,
    name: '秋季健走',
    place: '大安森林公園',
    startDate: at(-30, '08:00'),
    endDate: at(-30, '11:00'),
    agreement: '',
    desc: '',
    places: 60,
  },
  {
    defineId: 504,
    name: '線上健康講座：冬季心血管保健與居家血壓量測的正確方法',
    place: '',
    startDate: at(-55, '12:10'),
    endDate: at(-55, '13:00'),
    agreement: '',
    desc: '',
    places: 500,
  },
  {
    defineId: 505,
    name: '流感疫苗施打',
    place: '總公司醫務室',
    startDate: at(4, '09:00'),
    endDate: at(4, '12:00'),
    agreement: '本人已閱讀接種須知，並同意接種。',
    desc: '',
    places: 200,
  },
  ...YEARS.map((year) => ({
    defineId: 510 + year,
    name: '週末河濱健走',
    place: '大稻埕碼頭 5 號水門',
    startDate: at(-245 - year * 364, '08:30'),
    endDate: at(-245 - year * 364, '11:30'),
    agreement: '報名後若無法參加，請於前一日取消。',
    desc: WALK,
    places: 60,
  })),
];

/** What a registration can come to. */
const ENDS: readonly Status[] = [
  'ACTIVITY-FINISH',
  'ACTIVITY-NONFINISH',
  'ACTIVITY-CANCEL',
  'ACTIVITY-REJECT',
  'ACTIVITY-INVITE',
  'ACTIVITY-INVITEX',
];

function tenYears(member: Member): Registration[] {
  type Who = Pick<Registration, 'kind' | 'name' | 'relation'>;
  const self: Who = { kind: 'self', name: member.accountName, relation: null };
  const father: Who = { kind: 'dependents', name: '林國棟', relation: '父親' };
  const registration = (id: number, activity: number, who: Who, status: Status = 'ACTIVITY-APPROVE') => ({
    id,
    member,
    status,
    spot: String(activity),
    ...who,
  });
  const ended = (turn: number) => ENDS[turn % ENDS.length];
  return [
    registration(601, 501, self),
    registration(602, 502, self),
    registration(603, 502, father, 'ACTIVITY-WAIT'),
    registration(604, 503, self),
    registration(605, 504, { ...self, kind: 'colleague' }, 'ACTIVITY-INVITEO'),
    ...YEARS.flatMap((year) => [
      registration(610 + year * 2, 510 + year, self, ended(year)),
      registration(611 + year * 2, 510 + year, father, ended(year + 1)),
    ]),
  ];
}

/** Whoever isn't named here takes part in nothing yet. */
const BOOKED: Record<string, (member: Member) => Registration[]> = { demo: tenYears };

export const activities = perService(createActivities);

/** Everybody who takes part in an activity, or was asked to. */
export const registrations = perService(
  ({ members }) =>
    new Bookings(
      members.flatMap((member) => BOOKED[member.accountId]?.(member) ?? []),
      STATES,
      ['ACTIVITY-CANCEL', 'ACTIVITY-REJECT', 'ACTIVITY-INVITE', 'ACTIVITY-INVITEX'],
    ),
);

/** What a member takes part in, with everybody who does so through them. */
export function activitiesOf(service: DemoService, member: Member) {
  const own = registrations(service).of(member);
  return activities(service).flatMap((activity) => {
    const participants = own.filter(({ spot }) => spot === String(activity.defineId));
    return participants.length > 0 ? [{ activity, participants }] : [];
  });
}

export const statusName = ({ status }: Registration) => STATES[status];

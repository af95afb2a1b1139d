import dayjs from 'dayjs';
import { perService } from '../service';
import { type Booking, Bookings } from './bookings';
import { inDays } from './daysAgo';
import type { Member } from './members';

const STATES = {
  'VISIT-APPLY': '已預約',
  'VISIT-FINISH': '已完成',
  'VISIT-CHECKED': '已完成',
  'VISIT-NONFINISH': '未報到',
} as const;
type Status = keyof typeof STATES;

export interface Visit extends Booking<Status> {
  visitDate: string;
  /** Morning, afternoon, evening. */
  period: 1 | 2 | 3;
  startTime: string;
  endTime: string;
  typeName: string;
  groupName: string;
  doctorName: string;
  preCancelHour: number;
  /** Whether the survey that follows it has been answered, "1", or not; null when there is none. */
  isFinished: '0' | '1' | null;
}

const HOURS = { 1: ['10:00', '10:30'], 2: ['13:30', '17:00'], 3: ['18:30', '20:00'] } as const;
const YEARS = Array.from({ length: 10 }, (_value, year) => year);

const visitsOf =
  (member: Member) =>
  (id: number, days: number, period: Visit['period'], room: string, subject: string, doctor: string): Visit => ({
    id,
    member,
    status: days < 0 ? 'VISIT-CHECKED' : 'VISIT-APPLY',
    spot: '',
    visitDate: inDays(days),
    period,
    startTime: HOURS[period][0],
    endTime: HOURS[period][1],
    typeName: subject,
    groupName: room,
    doctorName: doctor,
    preCancelHour: 24,
    isFinished: days < 0 ? null : '0',
  });

/** Morning, afternoon or evening, by the time "HH:mm" at which a visit begins. */
export const periodAt = (time: string): Visit['period'] => (time < '12:00' ? 1 : time < '18:00' ? 2 : 3);

/** A time of today, so many minutes from now. */
const todayAt = (minutes: number) => {
  const time = dayjs().add(minutes, 'minute');
  return (time.isSame(dayjs(), 'day') ? time : dayjs()[minutes < 0 ? 'startOf' : 'endOf']('day')).format('HH:mm');
};

/** What is coming up, and what was booked in the ten years before. */
function tenYears(member: Member): Visit[] {
  const visit = visitsOf(member);
  const begun = todayAt(-10);
  return [
    {
      ...visit(405, 0, periodAt(begun), '臺北總公司醫務室', '家醫科', '吳醫師'),
      startTime: begun,
      endTime: todayAt(50),
    },
    { ...visit(406, 1, 1, '臺北總公司醫務室', '家醫科', '王醫師'), preCancelHour: 72 },
    visit(407, 9, 1, '臺北總公司醫務室', '營養諮詢', '李營養師'),
    { ...visit(408, -9, 1, '臺北總公司醫務室', '心理諮商', '周心理師'), isFinished: '0' },
    { ...visit(409, -16, 2, '臺北總公司醫務室', '家醫科', '王醫師'), isFinished: '1' },
    ...[-4, -11, -18].map((days, index) => ({
      ...visit(700 + index, days, 1, '臺北總公司醫務室', '物理治療', '陳治療師'),
      status: 'VISIT-NONFINISH' as const,
    })),
    visit(401, 2, 2, '臺北總公司醫務室', '家醫科', '王醫師'),
    visit(402, 8, 1, '南港園區醫務室', '營養諮詢', '李營養師'),
    visit(403, 20, 1, '臺北總公司醫務室', '家醫科', '王醫師'),
    visit(404, -3, 3, '臺北總公司醫務室', '物理治療', '陳治療師'),
    ...YEARS.flatMap((year) => [
      visit(410 + year * 10, -35 - year * 365, 1, '臺北總公司醫務室', '家醫科', '王醫師'),
      visit(411 + year * 10, -70 - year * 365, 1, '臺北總公司醫務室', '物理治療', '陳治療師'),
      visit(412 + year * 10, -112 - year * 365, 2, '臺北總公司醫務室', '營養諮詢', '李營養師'),
      visit(413 + year * 10, -190 - year * 365, 3, '南港園區醫務室', '物理治療', '陳治療師'),
      visit(414 + year * 10, -230 - year * 365, 2, '臺北總公司醫務室', '營養諮詢', '李營養師'),
      visit(415 + year * 10, -301 - year * 365, 1, '臺北總公司醫務室', '心理諮商', '周心理師'),
      visit(416 + year * 10, -330 - year * 365, 1, '臺北總公司醫務室', '心理諮商', '周心理師'),
    ]),
  ];
}

/** Three visits on each of 2,000 days of the last ten years. */
function veryMany(member: Member): Visit[] {
  const visit = visitsOf(member);
  return Array.from({ length: 6000 }, (_value, index) => {
    const days = -1 - Math.floor(Math.floor(index / 3) * 1.825);
    return visit(1000 + index, days, ([1, 2, 3] as const)[index % 3] ?? 1, '臺北總公司醫務室', '物理治療', '陳治療師');
  });
}

/** Whoever isn't named here has booked no visit yet. */
const BOOKED: Record<string, (member: Member) => Visit[]> = { demo: tenYears, large: veryMany };

/** The visits to health rooms that members have booked. Cancelled ones are removed. */
export const visits = perService(
  ({ members }) =>
    new Bookings(
      members.flatMap((member) => BOOKED[member.accountId]?.(member) ?? []),
      STATES,
    ),
);

/** As the service tells the one who booked. */
export const visitAnswer = ({ member: _member, spot: _spot, ...visit }: Visit) => ({
  ...visit,
  statusName: STATES[visit.status],
});

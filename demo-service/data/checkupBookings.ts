import { perService } from '../service';
import { type Booking, Bookings } from './bookings';
import { inDays } from './daysAgo';
import type { Member } from './members';

const STATES = {
  'CR-PENDING': '未送出',
  'CR-APPLY': '待確認',
  'CR-APPROVE': '已確認',
  'CR-FINISH': '已完成',
  'CR-REJECT': '已拒絕',
  'CR-CANCEL': '未報到',
  'CR-NONFINISH': '已取消',
} as const;
type Status = keyof typeof STATES;

export interface CheckupBooking extends Booking<Status> {
  /** "YYYY/MM/DD" */
  resvDate: string;
  progTypeDesc: string;
  progName: string;
  subSeq: number | null;
  subName: string | null;
  hospitalName: string;
  /** "T" stands for a checkup on tour. */
  crLevel: string;
  crLevelDesc: string;
  attachs: readonly { id: number; name: string }[];
  surveyUrl: string | null;
}

const PACKAGES = ['基本方案', '心血管進階', '腸胃鏡'];

/** What is coming up, and what was booked in the ten years before. */
function tenYears(member: Member): CheckupBooking[] {
  const booking = (
    id: number,
    status: Status,
    days: number,
    progName: string,
    subSeq: number | null = null,
  ): CheckupBooking => ({
    id,
    member,
    status,
    spot: '',
    resvDate: inDays(days, 'YYYY/MM/DD'),
    progTypeDesc: progName,
    progName,
    subSeq,
    subName: PACKAGES[(subSeq ?? 0) - 1] ?? null,
    hospitalName: '示範健檢中心',
    crLevel: 'A',
    crLevelDesc: 'A級',
    attachs: [],
    surveyUrl: null,
  });
  return [
    booking(301, 'CR-APPROVE', 15, '年度員工健檢', 2),
    booking(302, 'CR-FINISH', -12, '新進員工體檢'),
    booking(303, 'CR-CANCEL', -40, '年度員工健檢', 1),
    booking(304, 'CR-APPLY', 40, '年度員工健檢', 3),
    booking(305, 'CR-NONFINISH', -75, '年度員工健檢', 1),
    booking(306, 'CR-REJECT', -90, '眷屬健檢'),
    booking(307, 'CR-PENDING', -110, '年度員工健檢', 2),
    ...Array.from({ length: 9 }, (_value, index) =>
      booking(311 + index, 'CR-FINISH', -404 - index * 364, '年度員工健檢', ((index + 1) % PACKAGES.length) + 1),
    ),
  ];
}

/** Whoever isn't named here has booked no checkup yet. */
const BOOKED: Record<string, (member: Member) => CheckupBooking[]> = { demo: tenYears };

/** The checkups that members have booked. */
export const checkupBookings = perService(
  ({ members }) =>
    new Bookings(
      members.flatMap((member) => BOOKED[member.accountId]?.(member) ?? []),
      STATES,
      ['CR-REJECT', 'CR-NONFINISH'],
    ),
);

/** As the service tells the one who booked. */
export const checkupAnswer = ({ member: _member, spot: _spot, ...booking }: CheckupBooking) => ({
  ...booking,
  statusDesc: STATES[booking.status],
});

/*
 * Holds the checkup bookings of all members in one store per service, filled at first with
 * examples chosen by account id. A pressed day or slot becomes a row through newBooking, which has
 * no id until the store adds it. Reading goes the other way: bookedBy orders a member's rows,
 * checkupAnswer strips what is internal, and formAnswer adds the contact, program and slot again.
 * Rows are matched to their member by object identity, so callers must pass the very objects that
 * the service holds.
 */
import { type DemoService, perService } from '../service';
import { type Booking, Bookings } from './bookings';
import { type CheckupFile, type CheckupProgram, type CheckupSpot, findSpot, programOf } from './checkupPrograms';
import { contactOf } from './contacts';
import { inDays } from './daysAgo';
import type { Member } from './members';

/**
 * The store's decide accepts these keys and no others. Go by the labels: CR-CANCEL means that
 * somebody didn't turn up, and still takes a place, while CR-NONFINISH is the cancelled one and
 * gives it back.
 */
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

/** What people fill in, and the hospital reads. */
interface Contact {
  contactEmail: string | null;
  otherEmail: string | null;
  contactMobile: string | null;
  contactCmobile: string | null;
  officePhone: string | null;
  contactAddr: string | null;
  deptContact: string | null;
  deptPhone: string | null;
  contactName: string | null;
  contactPhone: string | null;
  resvMemo: string | null;
}

export interface CheckupBooking extends Booking<Status> {
  /** "YYYY/MM/DD" */
  resvDate: string;
  progTypeDesc: string;
  progName: string;
  /**
   * Position of the package within its program, from 1, or null when there is none.
   */
  subSeq: number | null;
  subName: string | null;
  hospitalName: string;
  /** "T" stands for a checkup on tour. */
  crLevel: string;
  crLevelDesc: string;
  attachs: readonly CheckupFile[];
  surveyUrl: string | null;
  /**
   * Leads back to the program through programOf.
   */
  packageId: number;
  contact: Contact;
}

const PACKAGES = ['基本方案', '心血管進階', '腸胃鏡'];
const NOTICE = '檢查前一晚十點後請勿進食，可以喝少量白開水。\n請攜帶健保卡，並於報到時間前 10 分鐘抵達。';
const REPORT: CheckupFile = { id: 3, name: '健檢同意書.pdf' };
const PHOTO: CheckupFile = { id: 4, name: '報到地點.jpg' };

/** What the company knows of its members. The address is asked anew each time, as the checkup kit goes there. */
function firstContact(member: Member): Contact {
  const { emailOffice, mobile, phone, emergencyName, emergencyPhone } = contactOf(member);
  return {
    contactEmail: emailOffice,
    otherEmail: null,
    contactMobile: mobile,
    contactCmobile: null,
    officePhone: phone,
    contactAddr: null,
    deptContact: null,
    deptPhone: null,
    contactName: emergencyName,
    contactPhone: emergencyPhone,
    resvMemo: null,
  };
}

/** A booking as it stands right after a day or slot was pressed. */
export function newBooking(member: Member, { spot, date, packageId }: CheckupSpot, program: CheckupProgram) {
  // Undefined when the program has no such package. The booking then stands with null for subSeq
  // and subName.
  const chosen = program.packages.find(({ id }) => id === packageId);
  return {
    member,
    status: 'CR-PENDING' as const,
    spot,
    resvDate: date,
    progTypeDesc: program.progName,
    progName: program.progName,
    subSeq: chosen?.subSeq ?? null,
    subName: chosen?.subName ?? null,
    hospitalName: program.hospitalName,
    crLevel: program.crLevel,
    crLevelDesc: program.crLevelDesc,
    attachs: [],
    surveyUrl: null,
    packageId,
    contact: firstContact(member),
  };
}

/**
 * Takes the member first, then one booking at a time. Its spot is empty, so these examples use up
 * no place of a real day. The package id follows from subSeq: 2 gives 50102, the second package of
 * program 501. Without subSeq it falls back to 50101, and the name is null. Whatever is in more
 * replaces the defaults.
 */
const bookingsOf =
  (member: Member) =>
  (
    id: number,
    status: Status,
    days: number,
    progName: string,
    subSeq: number | null = null,
    more: Partial<CheckupBooking> = {},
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
    packageId: 50100 + (subSeq ?? 1),
    contact: { ...firstContact(member), contactAddr: '臺北市信義區示範路 11 號 8 樓' },
    ...more,
  });

/**
 * Spread over the defaults of bookingsOf. 60101 is the only package of the tour, program 601, and
 * level T makes formAnswer add the times and the location.
 */
const ON_TOUR = { hospitalName: '示範醫院', crLevel: 'T', crLevelDesc: 'T級', packageId: 60101 };

/** What is coming up, and what was booked in the ten years before. */
function tenYears(member: Member): CheckupBooking[] {
  const booking = bookingsOf(member);
  // Neither by id nor by date, and the store keeps this order. The last nine lie 364 days apart,
  // which is 52 weeks, so they share a weekday; their packages go 2, 3, 1 and round again.
  return [
    booking(301, 'CR-APPROVE', 15, '年度員工健檢', 2, { attachs: [REPORT, PHOTO] }),
    booking(304, 'CR-APPLY', 40, '年度員工健檢', 3),
    booking(308, 'CR-PENDING', 29, '年度員工健檢', 1, { attachs: [REPORT], contact: firstContact(member) }),
    booking(309, 'CR-APPLY', 65, '巡迴健檢', 1, ON_TOUR),
    booking(310, 'CR-PENDING', 30, '巡迴健檢', 1, ON_TOUR),
    booking(302, 'CR-FINISH', -12, '新進員工體檢', null, { attachs: [REPORT], surveyUrl: 'satisfaction.html' }),
    booking(303, 'CR-CANCEL', -40, '年度員工健檢', 1),
    booking(305, 'CR-NONFINISH', -75, '年度員工健檢', 1),
    booking(306, 'CR-REJECT', -90, '眷屬健檢'),
    booking(307, 'CR-PENDING', -110, '年度員工健檢', 2),
    ...Array.from({ length: 9 }, (_value, index) =>
      booking(311 + index, 'CR-FINISH', -404 - index * 364, '年度員工健檢', ((index + 1) % PACKAGES.length) + 1),
    ),
  ];
}

/**
 * One every 20 days, from 20 days back to 4000, with the ids 1001 to 1200.
 */
const veryMany = (member: Member) =>
  Array.from({ length: 200 }, (_value, index) =>
    bookingsOf(member)(1001 + index, 'CR-FINISH', -20 - index * 20, '年度員工健檢', (index % PACKAGES.length) + 1),
  );

/** Whoever isn't named here has booked no checkup yet. */
const BOOKED: Record<string, (member: Member) => CheckupBooking[]> = {
  demo: tenYears,
  large: veryMany,
  // With this single booking, bookedBy has nothing to put before the refused one.
  rejected: (member) => [bookingsOf(member)(321, 'CR-REJECT', 20, '年度員工健檢', 1)],
};

/** The checkups that members have booked. */
export const checkupBookings = perService(
  ({ members }) =>
    new Bookings(
      members.flatMap((member) => BOOKED[member.accountId]?.(member) ?? []),
      STATES,
      ['CR-REJECT', 'CR-NONFINISH'],
    ),
);

/**
 * 1 or 0, so that a difference of two can sort them. Sorting is stable: bookings that are refused
 * alike, or not, stay in the order of the store.
 */
const isRefused = ({ status }: CheckupBooking) => Number(status === 'CR-REJECT');
/** The app takes a list for none if its first booking was refused, so these come last. */
export const bookedBy = (service: DemoService, member: Member) =>
  [...checkupBookings(service).of(member)].sort((one, other) => isRefused(one) - isRefused(other));

/** How many places of a day or slot are gone. */
export const takenAt = (service: DemoService, { spot, taken }: CheckupSpot) =>
  taken + checkupBookings(service).taken(spot);
/**
 * A day with 19 of its 20 places gone to others is full after one booking here, and has room again
 * once that is refused, cancelled, moved or removed.
 */
export const isFull = (service: DemoService, spot: CheckupSpot) => takenAt(service, spot) >= spot.places;

/** As the service tells the one who booked. */
export const checkupAnswer = ({
  member: _member,
  spot: _spot,
  packageId: _packageId,
  contact: _contact,
  ...booking
}: CheckupBooking) => ({ ...booking, statusDesc: STATES[booking.status] });

/** The whole form of a booking. */
export function formAnswer(booking: CheckupBooking) {
  // The number shown to people is made of year, level and padded id: booking 301 of level A in
  // 2030 is "2030-A-00301".
  const { id, member, spot, packageId, contact, resvDate } = booking;
  const { dept, section } = contactOf(member);
  const program = programOf(packageId);
  // Worked out anew from today, so it is undefined for the examples with an empty spot, and for a
  // day that has come closer than PRE_DAYS. The tour then falls back to the fixed hours and place
  // below.
  const found = findSpot(spot);
  const isTour = booking.crLevel === 'T';
  return {
    ...checkupAnswer(booking),
    resvNo: `${resvDate.slice(0, 4)}-${booking.crLevel}-${String(id).padStart(5, '0')}`,
    resvCntId: spot,
    hospitalId: program?.hospitalId ?? null,
    subProgId: packageId,
    program,
    progDesc: program?.progDesc ?? null,
    specialDesc: found?.specialDesc || null,
    ...(isTour && {
      startTime: found?.slot?.startTime ?? '08:00',
      endTime: found?.slot?.endTime ?? '10:00',
      location: found?.slot?.locationName ?? '南港園區',
      specialCheckName: ['噪音作業.純音聽力檢查', '粉塵作業.肺功能檢查'],
      tourEndTime: `${resvDate} 00:00:00`,
    }),
    accountId: member.accountId,
    accountName: member.accountName,
    deptName: '晴川科技',
    sectionName: `${dept} ${section}`,
    availableDate: new Date(2019, 2, 4).getTime(),
    checkTypeDesc: booking.crLevelDesc,
    ...contact,
    resvNotice: NOTICE,
  };
}

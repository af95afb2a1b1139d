/*
 * Describes the health rooms of a company and works out which visits can be booked there. The
 * account id selects the rooms, a subject is looked up by its key within them, and its slots for a
 * date are generated on request. Nothing about free places is stored here: each call subtracts the
 * visits already taken from the places a slot starts with.
 */
import dayjs from 'dayjs';
import type { DemoService } from '../service';
import { inDays } from './daysAgo';
import type { Member } from './members';
import { periodAt, visits } from './visits';

interface Doctor {
  id: number;
  name: string;
}

interface Setting {
  isResvCheck: 0 | 1;
  isWriteRecord: 0 | 1;
  lockTimes: number;
  lockDays: number;
  resvFinalTime: string | null;
  notice: string;
  contact: string;
}

interface Subject {
  key: string;
  name: string;
  doctors: readonly Doctor[];
  setting: Setting;
  /** Why nobody can book it by themselves. */
  refusal?: string;
  /** The first day that can be booked, counted from today. */
  firstDay: number;
  /** Half hours of a day. */
  slots: number;
}

interface Room {
  key: string;
  name: string;
  subjects: readonly Subject[];
}

const OPEN: Setting = {
  isResvCheck: 0,
  isWriteRecord: 1,
  lockTimes: 3,
  lockDays: 30,
  resvFinalTime: null,
  notice: '請穿著寬鬆衣物，並於預約時間前 5 分鐘報到。逾時 10 分鐘視同失約。',
  contact: '臺北總公司醫務室 分機 5119',
};
const STRICT: Setting = { ...OPEN, isResvCheck: 1 };

/**
 * Doctor ids come from the key, so subject 11 has doctors 110 and 111. More than ten doctors would
 * run into the ids of the next key. What is given comes last and overrides the defaults.
 */
const subject = (key: string, name: string, doctors: readonly string[], given: Partial<Subject> = {}): Subject => ({
  key,
  name,
  doctors: doctors.map((doctor, index) => ({ id: Number(key) * 10 + index, name: doctor })),
  setting: OPEN,
  firstDay: 0,
  slots: 6,
  ...given,
});

/**
 * On the 10th of a month with 30 days this is 21. Adding a month stops at the last day of a
 * shorter one, so 31 January still leads to 1 February.
 */
const daysToNextMonth = () => dayjs().add(1, 'month').startOf('month').diff(dayjs().startOf('day'), 'day');

const ROOMS: readonly Room[] = [
  {
    key: 'TPE',
    name: '臺北總公司醫務室',
    subjects: [
      subject('11', '家醫科', ['王醫師', '吳醫師']),
      subject('12', '營養諮詢', ['李營養師'], { setting: STRICT }),
      subject('13', '心理諮商', ['周心理師'], { setting: STRICT }),
      subject('14', '物理治療', ['陳治療師'], { setting: STRICT }),
      subject('15', '職業醫學科', ['林醫師'], { setting: { ...OPEN, resvFinalTime: '00:01' } }),
      subject('16', '戒菸門診', ['王醫師'], { refusal: '此門診僅限轉介' }),
      subject('17', '母性健康保護', ['許護理師'], { firstDay: daysToNextMonth() }),
    ],
  },
  {
    key: 'NKG',
    name: '南港園區醫務室',
    subjects: [subject('21', '營養諮詢', ['李營養師'], { setting: { ...OPEN, contact: '南港園區醫務室 分機 6120' } })],
  },
  { key: 'HSC', name: '新竹廠醫務室', subjects: [] },
];

/** A company with more rooms and subjects than fit on a page. */
const MANY_ROOMS: readonly Room[] = Array.from({ length: 12 }, (_room, room) => ({
  key: `R${room}`,
  name: `第 ${room + 1} 園區醫務室`,
  subjects: Array.from({ length: 30 }, (_subject, at) =>
    subject(String(1000 + room * 30 + at), `門診 ${at + 1}`, ['王醫師'], { slots: 40 }),
  ),
}));

export const roomsOf = ({ accountId }: Member) =>
  accountId === 'noroom' ? [] : accountId === 'large' ? MANY_ROOMS : ROOMS;

/**
 * Searches the member's own rooms, so a key from another set gives null. Keys must be unique
 * across rooms, because the first match wins.
 */
export const findSubject = (member: Member, key: string) => {
  for (const room of roomsOf(member)) {
    const found = room.subjects.find((candidate) => candidate.key === key);
    if (found) return { room, subject: found };
  }
  return null;
};

export interface VisitSlot {
  id: string;
  visitDate: string;
  startTime: string;
  endTime: string;
  period: 1 | 2 | 3;
  doctor: Doctor;
  remainCnt: number;
}

/**
 * Half hours since midnight: 18 is 09:00, 43 is 21:30, and 48 would be 00:00 again.
 */
const clock = (halfHours: number) =>
  dayjs()
    .startOf('day')
    .add(halfHours * 30, 'minute')
    .format('HH:mm');

/** Of each day the first slot is full, the second has one place, the others two. Rooms close on Sundays. */
export function slotsOf(service: DemoService, { doctors, firstDay, slots }: Subject, date: string): VisitSlot[] {
  // Dates in the form YYYY-MM-DD sort as text, so they can be compared as strings. Both the first
  // day and the 120th from today count as open.
  const isOpen = date >= inDays(firstDay) && date <= inDays(120) && dayjs(date).day() !== 0;
  if (!isOpen) return [];
  // Whoever has many slots begins in the night.
  const first = slots > 20 ? 4 : 18;
  return doctors.flatMap((doctor) =>
    Array.from({ length: slots }, (_slot, at) => {
      // Built the same way on each call, since visits are counted by this id. It holds the
      // position in the day, not the time.
      const id = `${doctor.id}_${date}_${at}`;
      // In half hours despite the name: six slots run from 18 to 23, which is 09:00 to 12:00.
      const hour = first + at;
      // Position 0 has no place, 1 has one, 2 and later have two. One visit taken at position 2
      // leaves one.
      const places = Math.min(at, 2);
      return {
        id,
        visitDate: date,
        startTime: clock(hour),
        endTime: clock(hour + 1),
        period: periodAt(clock(hour)),
        doctor,
        remainCnt: Math.max(0, places - visits(service).taken(id)),
      };
    }),
  );
}

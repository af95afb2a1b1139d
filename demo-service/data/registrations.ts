import { type DemoService, perService } from '../service';
import { activities, VERY_MANY } from './activities';
import { type Booking, Bookings } from './bookings';
import type { Member } from './members';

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

/** With these nobody takes part, or not yet. */
const PLACELESS: readonly Status[] = ['ACTIVITY-CANCEL', 'ACTIVITY-REJECT', 'ACTIVITY-INVITE', 'ACTIVITY-INVITEX'];

export interface Answers {
  pre?: object;
  activity?: object;
}

/** One person who takes part. */
export interface Registration extends Booking<Status> {
  /** The member, the member invited by somebody at work, or one of the family. */
  kind: 'self' | 'colleague' | 'dependents';
  name: string;
  /** Who it is in the family. */
  relation: string | null;
  inviter: Member | null;
  /** What they said in the questionnaires. */
  answers: Answers;
}

const YEARS = Array.from({ length: 10 }, (_value, year) => year);

/** What a registration can come to. */
const ENDS: readonly Status[] = [
  'ACTIVITY-FINISH',
  'ACTIVITY-NONFINISH',
  'ACTIVITY-CANCEL',
  'ACTIVITY-REJECT',
  'ACTIVITY-INVITE',
  'ACTIVITY-INVITEX',
];

type Who = Pick<Registration, 'kind' | 'name' | 'relation' | 'inviter'>;
const selfOf = ({ accountName }: Member): Who => ({ kind: 'self', name: accountName, relation: null, inviter: null });

const registrationOf =
  (member: Member) =>
  (id: number, activity: number, who: Who = selfOf(member), status: Status = 'ACTIVITY-APPROVE'): Registration => ({
    id,
    member,
    status,
    spot: String(activity),
    answers: {},
    ...who,
  });

function tenYears(member: Member, colleague: (accountId: string) => Member | null): Registration[] {
  const registration = registrationOf(member);
  const self = selfOf(member);
  const father: Who = { kind: 'dependents', name: '林國棟', relation: '父親', inviter: null };
  const invitedBy = (accountId: string): Who => ({ ...self, kind: 'colleague', inviter: colleague(accountId) });
  const ended = (turn: number) => ENDS[turn % ENDS.length];
  return [
    registration(601, 501),
    registration(602, 502),
    registration(603, 502, father, 'ACTIVITY-WAIT'),
    registration(604, 503),
    registration(605, 504, invitedBy('colleague2'), 'ACTIVITY-INVITEO'),
    registration(606, 506, self, 'ACTIVITY-FINISH'),
    registration(607, 525, invitedBy('colleague2'), 'ACTIVITY-INVITE'),
    registration(608, 525, invitedBy('setup2'), 'ACTIVITY-INVITE'),
    ...YEARS.flatMap((year) => [
      registration(610 + year * 2, 510 + year, self, ended(year)),
      registration(611 + year * 2, 510 + year, father, ended(year + 1)),
    ]),
  ];
}

const veryMany = (member: Member) =>
  Array.from({ length: 200 }, (_value, index) => registrationOf(member)(VERY_MANY + index, VERY_MANY + index));

/** Whoever isn't named here takes part in nothing yet. */
const BOOKED: Record<string, typeof tenYears> = { demo: tenYears, large: veryMany };

/** Everybody who takes part in an activity, or was asked to. */
export const registrations = perService(({ members }) => {
  const colleague = (id: string) => members.find(({ accountId }) => accountId === id) ?? null;
  return new Bookings(
    members.flatMap((member) => BOOKED[member.accountId]?.(member, colleague) ?? []),
    STATES,
    PLACELESS,
  );
});

/** What a member takes part in, with everybody who does so through them. */
export function activitiesOf(service: DemoService, member: Member) {
  const own = registrations(service).of(member);
  return activities(service).flatMap((activity) => {
    const participants = own.filter(({ spot }) => spot === String(activity.defineId));
    return participants.length > 0 ? [{ activity, participants }] : [];
  });
}

export const statusName = ({ status }: Registration) => STATES[status];
/** Whether somebody has a place. */
export const takesPart = ({ status }: Registration) => !PLACELESS.includes(status);

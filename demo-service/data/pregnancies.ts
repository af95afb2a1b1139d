/*
 * Holds what a member has reported about pregnancies and births, along with the forms filled in
 * for them. `reportsOf` gives 'demo' five reports from `ownReports` and other accounts an empty
 * list. Within it, `report` supplies the usual values and `filled` attaches answers to a form from
 * MATERNAL_FORMS; days become milliseconds through `timeOf`.
 */
import dayjs from 'dayjs';
import { perMember } from '../service';
import { contactOf } from './contacts';
import { daysAgo, inDays } from './daysAgo';
import type { Member } from './members';
import { MATERNAL_FORMS } from './questionnaires';

export const REPORT_TYPES = [
  { groupCode: 'MatInfType01', groupName: '妊娠' },
  { groupCode: 'MatInfType02', groupName: '分娩' },
] as const;

interface FilledForm {
  id: number;
  questionnaireId: string;
  recordL1Desc: string;
  evalDate: number;
  answer: Record<string, unknown>;
  workPlace: string;
}

/** A pregnancy or a birth that was reported to the company. Times are milliseconds. */
export interface PregnancyReport {
  seqNo: number;
  informDate: number;
  informType: string;
  /**
   * Set for a pregnancy ('MatInfType01') and null for a birth, where `deliveryDate` is set
   * instead.
   */
  deliveryExpDate: number | null;
  deliveryDate: number | null;
  shift: string;
  age: number | null;
  officeTel: string;
  supervisor: string;
  supervisorOffTel: string;
  supervisorEmail: string;
  email: string;
  forms: FilledForm[];
}

/** At this time it is the same day in nearly all time zones, wherever app and service run. */
export const timeOf = (day: string) => Date.parse(`${day.replaceAll('/', '-')}T11:00Z`);

/**
 * Returns a list of one or none for the caller to spread: when MATERNAL_FORMS has nothing at index
 * `at`, the form is left out and the report still stands.
 */
const filled = (id: number, at: number, days: number, answer: FilledForm['answer'], workPlace = ''): FilledForm[] => {
  const form = MATERNAL_FORMS[at];
  if (!form) return [];
  const { id: questionnaireId, title } = form;
  return [{ id, questionnaireId, recordL1Desc: title, evalDate: timeOf(daysAgo(days)), answer, workPlace }];
};

/** Two pregnancies, the second one corrected after a scan. */
function ownReports(member: Member): PregnancyReport[] {
  const { officeTelExt, emailOffice } = contactOf(member);
  // `given` is spread last and overrides the defaults. The age is only the difference of the
  // years, so a birthday later in the year isn't taken into account.
  const report = (seqNo: number, daysSince: number, given: Partial<PregnancyReport>): PregnancyReport => ({
    seqNo,
    informDate: timeOf(daysAgo(daysSince)),
    informType: 'MatInfType01',
    deliveryExpDate: null,
    deliveryDate: null,
    shift: '日班',
    age: dayjs(daysAgo(daysSince)).year() - Number(member.birthday.slice(0, 4)),
    officeTel: officeTelExt,
    supervisor: '許文彬',
    supervisorOffTel: '2108',
    supervisorEmail: 'wenbin@qingchuan.example',
    email: emailOffice,
    forms: [],
    ...given,
  });
  // Reports 703 to 705 share one `informDate`, so only `seqNo` tells their order. 704 moves the
  // due date from 160 to 174 days ahead, and 705 repeats the birth of 702 with the shift filled
  // in.
  return [
    report(701, 1180, {
      deliveryExpDate: timeOf(daysAgo(1004)),
      forms: filled(801, 0, 1178, { discomfort: ['0'], history: '2' }),
    }),
    report(702, 960, { informType: 'MatInfType02', deliveryDate: timeOf(daysAgo(1001)), shift: '' }),
    report(703, 14, { deliveryExpDate: timeOf(inDays(160)) }),
    report(704, 14, {
      deliveryExpDate: timeOf(inDays(174)),
      forms: [
        ...filled(802, 0, 12, { discomfort: ['1', '3'], history: '2', clinic: '示範婦產科' }),
        ...filled(803, 1, 10, { hazards: ['0'], standing: '2', lifting: '2' }, '臺北總公司 8 樓辦公區'),
      ],
    }),
    report(705, 14, { informType: 'MatInfType02', deliveryDate: timeOf(daysAgo(1001)) }),
  ];
}

/** What each member has reported. Whoever isn't named here has reported nothing yet. */
export const reportsOf = perMember((member) => (member.accountId === 'demo' ? ownReports(member) : []));

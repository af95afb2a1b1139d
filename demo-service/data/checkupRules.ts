import { programsOf } from './checkupPrograms';
import type { Member } from './members';

/** Why a member may not book, in the order in which the app looks at it; the last two owe something else. */
const REFUSALS: Record<string, object> = {
  refused1: { clLeverNotGiven: true },
  refused2: { crLevelLimit: true },
  refused3: { systemRoleLimit: true, systemRole: '約聘人員' },
  refused4: { rule: null },
  refused5: { invalidInfo: true },
  refused6: { leaving: true },
  refused7: { seniorityNotMatch: false },
  refused9: { questionnaireNotFinished: true, questionnaireName: '職業傷病問卷' },
};

/** The questionnaires that go before a booking. Members with a single package to choose have none. */
function questionnairesOf({ accountId }: Member) {
  if (accountId === 'tour1') return {};
  if (accountId === 'tour') {
    return { companyDnoteId: 'CK-company', specialDNotes: ['CK-noise', 'CK-dust'], specialChk: 2 };
  }
  return { companyDnoteId: 'CK-company' };
}

/** Whether a member may book a checkup, and what comes before it. */
export function ruleOf(member: Member) {
  const programs = programsOf(member);
  const [only] = programs;
  return {
    rule: { id: 31, fileName: 'booking.pdf' },
    progList: programs.map(({ packages, ...program }) => ({ ...program, subCount: packages.length })),
    subId: programs.length === 1 ? only?.packages[0]?.id : null,
    specialDNotes: [],
    specialChk: 0,
    crLevel: only?.crLevel ?? 'A',
    // In spite of its name it lets people pass.
    seniorityNotMatch: true,
    ...questionnairesOf(member),
    ...REFUSALS[member.accountId],
  };
}

import type { ActivityContent, ActivityParticipant } from '../reservations/activityReservation';
import { openYears, reservationYears } from './activityYears';
import { colleagueQuery } from './colleagueQuery';
import { presetGender, setFamilyData } from './familyMembers';
import { participantView } from './participantView';
import { isSelfFirst, offerOf, restrictionsOf, surveyOf } from './registrationOffer';
import { dotOf, timeSpan } from './reservationTimes';

const define = {} as ActivityContent['actDefine'];
const content = (given: Partial<ActivityContent>, actDefine: Partial<ActivityContent['actDefine']> = {}) =>
  ({ availableFlag: true, reservations: [], ...given, actDefine }) as unknown as ActivityContent;

test.each([
  ['nobody while it is closed', { availableFlag: false }, {}, null],
  ['everybody without rules', {}, {}, ['family', 'colleague', 'self']],
  ['oneself only', {}, { selfFlag: true, perLimitNum: 1 }, ['self']],
  ['one of all', {}, { perLimitNum: 1 }, ['family', 'colleague', 'self']],
  ['nobody more', { selfFlag: true }, { selfFlag: true, perLimitNum: 1 }, []],
  ['people at work', {}, { employeeFlag: true }, ['colleague', 'self']],
  ['others, as the series is used up', { restrictionFlag: true, selfGroupFlag: true }, {}, ['family', 'colleague']],
  ['everybody, as the series has no limit', { selfGroupFlag: true }, {}, ['family', 'colleague', 'self']],
])('an activity takes %s', (_name, given, actDefine, expected) => {
  const offer = offerOf(content(given, actDefine));
  expect(offer && Object.entries(offer).flatMap(([whom, isOffered]) => (isOffered ? whom : []))).toEqual(expected);
});

test('who registers first, with which questionnaire and within which limits', () => {
  const own = { selfFlag: true, status: 'ACTIVITY-CANCEL' } as ActivityParticipant;
  expect(isSelfFirst(content({}, { selfFlag: true }))).toBe(false);
  expect(isSelfFirst(content({ reservations: [own] }, { selfFlag: true }))).toBe(true);
  expect(surveyOf({ ...define, preSurveyId: 'Q', preSurveyVersion: 0 })).toEqual({ dNoteId: 'Q', version: 0 });
  expect(surveyOf({ ...define, preSurveyId: 'Q', preSurveyVersion: null })).toBeNull();
  expect(restrictionsOf({ ...define, perLimitNum: 3, employeeFlag: true })).toBe(
    '每個帳號的報名人數上限：3\n僅限同仁報名',
  );
  expect(restrictionsOf({ ...define, perLimitNum: 0, selfFlag: true })).toBe('本人必須報名');
});

const invitation = { rType: 'colleague', status: 'ACTIVITY-INVITE', name: 'Amy', rName: 'Ben', selfFlag: true };
test.each([
  ['received', { ...invitation, invitable: true }, true, ['邀請人', 'Ben', '同仁', 'received', '接受', '拒絕']],
  [
    'received for a full activity',
    { ...invitation, invitable: true },
    false,
    ['邀請人', 'Ben', '同仁', 'received', '拒絕'],
  ],
  [
    'sent',
    { ...invitation, name: 'Cai', resvInviteFlag: true, selfFlag: false },
    true,
    ['您邀請了', 'Cai', '同仁', 'sent', '取消邀請'],
  ],
  [
    'a relative who waits',
    { rType: 'dependents', rDesc: '父親', name: 'Dan', status: 'ACTIVITY-WAIT' },
    true,
    ['', 'Dan', '父親', null, '取消報名'],
  ],
  [
    'who came',
    {
      rType: 'self',
      name: 'Amy',
      status: 'ACTIVITY-FINISH',
      survey: { showPreSurvey: true, preSurveyEdited: true, showSurvey: true, surveyUrl: 'https://a.example' },
    },
    true,
    ['', 'Amy', '本人', null, '已填前測問卷', '活動問卷'],
  ],
])('a row of somebody: %s', (_name, participant, canAccept, expected) => {
  const view = participantView(participant as unknown as ActivityParticipant, 'Amy', canAccept);
  const labels = [...view.surveys, ...view.deeds].map(({ label }) => label);
  expect([view.lead, view.name, view.kind, view.invitation, ...labels]).toEqual(expected);
});

test.each([
  ['', '', '', []],
  ['amy01|', 'amy01|', '', ['HR', 'IT']],
  ['amy 01', '', 'amy 01', ['HR', 'IT']],
  ['王', '', '王', ['HR', 'IT']],
])('the search for "%s"', (text, accId, accName, deptCodes) => {
  expect(colleagueQuery(text, 501, { deptCodes: 'HR,IT', roleCodes: '' })).toEqual({
    accId,
    accName,
    defineId: 501,
    deptCodes,
    locationCodes: [],
    roleCodes: [],
  });
});

test('years, times and genders', () => {
  const starts = ['2028/01/02 09:00', '', '2026/05/01 09:00', '2026/06/01 09:00'].map((startDateString) => ({
    startDateString,
  }));
  expect(openYears(starts)).toEqual([2028, 2026]);
  expect(reservationYears(starts, 2026)).toEqual([
    2028, 2027, 2026, 2025, 2024, 2023, 2022, 2021, 2020, 2019, 2018, 2017,
  ]);
  expect(reservationYears([], 2018)).toEqual([2018, 2017]);

  const [startDateString, startDate, endDate] = ['2026/05/01 09:00', 10, 20];
  expect(timeSpan({ startDateString, endDateString: '2026/05/01 12:00' })).toBe('09:00 - 12:00');
  expect(timeSpan({ startDateString, endDateString: '2026/05/02 12:00' })).toBe('09:00');
  expect([9, 10, 20].map((now) => dotOf({ startDate, endDate }, now))).toEqual(['#3B6D99', '#339FAF', undefined]);

  const codes = { relationship: [], genderMap: { mother: 'F' } };
  expect(['mother', 'cousin', 'friend'].map((relation) => presetGender(codes, relation))).toEqual([
    'F',
    'M',
    undefined,
  ]);
});

test('whoever is edited goes back with all that the service has told, the relation by its key if it has no name any more', () => {
  const stored = { id: 7, name: 'Ann', gender: 'F', govId: null, birthday: null, phone: null, email: null };
  const kept = { createDate: 1, bloodType: 'A' };
  const sent = setFamilyData(
    { name: 'Amy', relationship: 'friend' },
    { ...stored, relationship: 'friend', ...kept },
    {
      relationship: [{ key: 'father', name: 'Father' }],
      genderMap: {},
    },
  );
  expect(sent).toMatchObject({ id: 7, name: 'Amy', relationship: 'friend', rDesc: 'friend', ...kept });
});

import { playService } from '../../test/service';
import { titleOf } from './shared/surveyMessage';
import { getDNoteTemplate, getProfilesService } from './surveyService';

test.each([
  ['Sleep', 'Sleep'],
  [{ default: 'Sleep' }, '填寫問卷'],
  [null, '填寫問卷'],
])('a questionnaire with the title %j goes to its page as it came', async (title, shown) => {
  const template = { id: 'D1', version: 3, title, pages: [{ name: 'p' }] };
  playService({ 'repo/dnoteversion/D1/active': template });
  const given = await getDNoteTemplate('D1');
  expect(given).toEqual(template);
  expect(titleOf(given.title)).toBe(shown);
});

test.each([
  [null, null],
  [[], {}],
  [{ gender: 'F' }, { gender: 'F' }],
])('of who answers the service says %j', async (answer, profile) => {
  playService({ 'client/booking/getProfiles': answer });
  expect(await getProfilesService()).toEqual(profile);
});

import { questionFaults } from './questionFaults';

const fine = {
  questionTypeKey: 'report',
  questionType: 'Report',
  contactEmail: 'a@b.c',
  contactPhone: 'abc',
  content: '?',
};
const wrong = (changed: Partial<typeof fine>) =>
  Object.entries(questionFaults({ ...fine, ...changed }))
    .filter(([, fault]) => fault !== undefined)
    .map(([field]) => field);

test.each([
  [{}, []],
  [{ contactEmail: 'write to a @b.c please' }, []],
  [{ contactEmail: 'a@b' }, ['email']],
  [{ contactEmail: '@b.c' }, ['email']],
  [{ contactEmail: 'a@.c' }, ['email']],
  [{ contactPhone: ' \r\n ', content: '\u00a0\u00a0' }, ['phone', 'content']],
  [{ content: '\u00a0' }, []],
  [{ questionType: '', contactEmail: '', contactPhone: '', content: '' }, ['type', 'email', 'phone', 'content']],
])('of a question with %j these fields are wrong: %j', (changed, fields) => {
  expect(wrong(changed)).toEqual(fields);
});

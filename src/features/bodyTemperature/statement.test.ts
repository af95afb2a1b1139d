import { I18n } from '../../i18n/I18n';
import { answer, answersOf, isComplete, newStatement, QUESTIONS, type Statement, tick } from './statement';
import { isStatementDue, isTemperature } from './temperatureRules';

const question = (id: string) => {
  const found = QUESTIONS.find((candidate) => candidate.id === id);
  if (!found || !('details' in found)) throw new Error(`There is no question ${id}`);
  return found;
};
const say = (statement: Statement, id: string, input: string) => answer(statement, question(id.slice(0, 2)), id, input);
const healthy = tick(newStatement, 13);

test.each([
  ['36.5', true],
  ['36', true],
  ['36.', true],
  ['0.5', true],
  ['365', true],
  ['0', false],
  ['0.0', false],
  ['', false],
  ['36,5', false],
  ['.5', false],
  ['+36', false],
  ['3 6', false],
  ['3.65', false],
])('"%s" is a temperature: %s', (text, isOne) => expect(isTemperature(text)).toBe(isOne));

test.each([
  [undefined, true],
  [null, true],
  [{ id: '7' }, true],
  [{ id: 7 }, false],
])('whoever has signed %p has yet to sign number 7: %s', (signedUpFile, isDue) =>
  expect(isStatementDue({ versionInfo: { id: 7 }, signedUpFile })).toBe(isDue),
);

test('a yes wants its details, each time that it is chosen', () => {
  expect([newStatement, healthy].map(isComplete)).toEqual([false, true]);
  const travelled = say(say(say(healthy, 'Q1', 'Yes'), 'Q1_1', '日本'), 'Q1_2', '2024/02/20');
  expect(isComplete(travelled)).toBe(false);
  const whole = say(travelled, 'Q1_3', '2024/02/27');
  expect(isComplete(whole)).toBe(true);
  expect(isComplete(say(whole, 'Q1', 'Yes'))).toBe(false);
  const stayed = say(whole, 'Q1', 'No');
  expect(isComplete(stayed)).toBe(true);
  expect(stayed.formData.Q1_1).toBe('');
});

test('no symptom rules out the others, and another one wants a name', () => {
  const other = tick(tick(healthy, 12), 0);
  expect([other.symptoms, isComplete(other)]).toEqual([[12, 0], false]);
  const named = { ...other, other: '頭暈' };
  expect(isComplete(named)).toBe(true);
  expect(tick(named, 12)).toMatchObject({ symptoms: [0], other: '' });
  expect(tick(named, 13)).toMatchObject({ symptoms: [13], other: '' });
  expect(isComplete(tick(healthy, 13))).toBe(false);
});

test('the answers go out in their own order, with the words of the questions', () => {
  expect(Object.values(answersOf(healthy)).map(({ questId, answerId }) => [questId, answerId])).toEqual([
    ['Q1', 'No'],
    ['Q3', 'No'],
    ['Q4', 'No'],
    ['Q2', 'No'],
  ]);
  const ill = { ...tick(tick(healthy, 12), 0), other: '頭暈' };
  const answers = answersOf(say(say(say(ill, 'Q4', 'Yes'), 'Q4_1', '同住'), 'Q4_2', '2024/02/27'));
  expect(Object.keys(answers)).toEqual(['Q1', 'Q3', 'Q4', 'Q4_1', 'Q4_2', 'Q2_0', 'Q2_12']);
  expect(answers.Q4_1).toEqual({
    questId: 'Q4_1',
    questDescription: I18n.t('bodyTemperatureStatement.questions.Q3_1'),
    answerId: 'Yes',
    answerDescription: '同住',
  });
  expect(answers.Q2_12).toMatchObject({ questId: 'Q2', answerId: 'A2_12', answerComments: '頭暈' });
});

import { render, screen } from '@testing-library/react-native';
import { parse } from '../../core/parse';
import { RunFooter } from './components/RunFooter';
import { preHraReport } from './keyReportRecords';
import { checkNoData, lastRunOf, sourcesOf, standardOf, suggestionsOf } from './reportRules';

const reportOf = (...results: object[]) => parse(preHraReport, { hra: { hraResults: results } });
const resultsOf = (...results: object[]) => reportOf(...results).hra?.hraResults ?? [];
const valuesOf = (...values: object[]) =>
  resultsOf({ listKeyReportCheckResultVal: values })[0]?.listKeyReportCheckResultVal ?? [];

test('a source stands once, and is no part of another one', () => {
  const at = (checkDate: string | null, hospitalName?: string) => ({ checkDate, hospitalName });
  const values = valuesOf(
    at('2026/11/05', '示範醫院北院'),
    at('2026/11/05', '示範醫院'),
    at('2026/11/05', '示範醫院'),
    at(null),
    at('2026/03/12'),
  );
  expect(sourcesOf(values).split('\n')).toEqual(['2026/11/05  示範醫院北院', '2026/11/05  示範醫院', '2026/03/12']);
});

test.each([
  [{ stdValueDesc: '<120', unit: 'mmHg' }, '<120 mmHg'],
  [{ unit: 'mmHg' }, 'mmHg'],
  [{ stdValueDesc: null }, ''],
])('the range of %j is "%s"', (value, expected) => {
  expect(valuesOf(value).map(standardOf)).toEqual([expected]);
});

test.each([
  [{ dnoteId: 'Q' }, 1],
  [{}, 1],
  [{ dnoteId: null }, 0],
  [{ dnoteId: '' }, 0],
])('an organ of which the service says %j can be assessed by %i questionnaire', (result, count) => {
  render(RunFooter({ report: reportOf(result), onAssess: () => undefined }));
  expect(screen.queryAllByRole('button')).toHaveLength(count);
});

test('suggestions keep the advice of every result, with plain departments and examinations', () => {
  const results = resultsOf(
    { sugMsg: '<p>一</p>', sugDept: '內科', sugExam: 'GPT<40' },
    { sugMsg: null, sugExam: '二' },
  );
  expect(suggestionsOf(results)).toEqual([
    '<p>一</p>',
    { plain: '建議科別:內科建議檢查:GPT<40' },
    '',
    { plain: '建議檢查:二' },
  ]);
});

test.each([
  ['DEBUG, whatever was found', { severity: 'DEBUG', definition: '一' }, [{}], true],
  ['a definition alone', { severity: 'WARN', definition: '一' }, [], false],
  ['results alone', { severity: '' }, [{}], false],
  ['neither', { severity: 'INFO' }, [], true],
])('no data: %s', (_case, organ, results, expected) => {
  const given = { keyCode: 'stroke', definition: '', effect: '', description: '', ...organ };
  expect(checkNoData(given, reportOf(...results))).toBe(expected);
});

test.each([
  [new Date(2026, 11, 20, 8, 30).getTime(), '2026/12/20 08:30'],
  ['2026-12-20T08:30:00', '2026/12/20 08:30'],
  ['soon', ''],
  [null, ''],
])('a run that ended %s was last at "%s"', (runEnd, expected) => {
  expect(lastRunOf(parse(preHraReport, { hra: { runEnd } }))).toBe(expected);
});

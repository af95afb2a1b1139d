import type { CheckupReport, HraResult } from './healthReportService';
import { followRisk, newRiskChain, type RiskChain } from './riskChain';

type Answer = Parameters<typeof followRisk>[1];

const selectedReport = { id: '9' } as CheckupReport;
const answer = (type: string, payload: unknown, runId = 'R1') =>
  ({ type, payload, request: { type: '', selectedReport, runId } }) as unknown as Answer;

const finding = { id: 'f' } as HraResult;
const run = (endStatus: string, ...hraResults: HraResult[]) => ({
  endStatus,
  runEnd: '2026-12-20T09:41:00+08:00',
  countOfResults: hraResults.length,
  hraResults,
});
const over = run('FINISHED', finding);
const clean = run('FINISHED');
const busy = run('RUNNING');

const started = answer('HRA_START_ENGINE_SUCCESS', { id: 'R1' });
const told = answer('HRA_GET_ENGINE_STATUS_SUCCESS', { runId: 'R1', logDate: '' });
const results = (...runs: object[]) => answer('HRA_GET_RESULTS_GROUP_SUCCESS', runs);
const lookup = (payload: object) => answer('HRA_GET_RUNID_BY_REPORT_SUCCESS', { runId: '', ...payload });

/** Lets the answers follow one another, and tells what was asked after each. */
function follow(...answers: Answer[]) {
  let chain: RiskChain = newRiskChain;
  const asked = answers.map((each) => {
    const step = followRisk(chain, each);
    chain = step.chain;
    return step.next?.type.replace(/^HRA_GET_|_REQUEST$/g, '') ?? '';
  });
  return { ...chain, asked };
}

test('a run goes from start to status to results', () => {
  const { asked, hraResult, hraStatus, hraRunningTime } = follow(started, told, results(over));
  expect(asked).toEqual(['ENGINE_STATUS', 'RESULTS_GROUP', '']);
  expect([hraResult, hraStatus]).toEqual([[finding], '']);
  expect(hraRunningTime).toMatch(/^2026\/12\/\d\d \d\d:\d\d$/);
});

test('a run that never ends is given up at the fifth results', () => {
  const again = [lookup({ runId: 'R1', hraRun: busy }), told, results(busy)];
  const four = follow(started, told, results(busy), ...again, ...again, ...again);
  expect([four.asked.at(-1), four.hraStatus]).toEqual(['RUNID_BY_REPORT', '']);
  const five = follow(started, told, results(busy), ...again, ...again, ...again, ...again);
  expect([five.asked.at(-1), five.hraStatus]).toEqual(['', 'noResult']);
});

test.each([
  ['a clean run', [lookup({ runId: 'R1', hraRun: clean })], [''], 'allGood', 0],
  ['findings that are there at once', [lookup({ results: over })], [''], '', 1],
  [
    'findings that the run tells again',
    [lookup({ runId: 'R1', results: over, hraRun: over })],
    ['ENGINE_STATUS'],
    '',
    1,
  ],
  ['a run alone', [lookup({ runId: 'R1' })], ['ENGINE_STATUS'], '', 0],
  ['no run', Array<Answer>(5).fill(lookup({})), [...Array<string>(4).fill('RUNID_BY_REPORT'), ''], 'noResult', 0],
  ['a run without a name', [lookup({ hraRun: busy })], [''], 'noResult', 0],
] as const)('the lookup finds %s', (_case, answers, asked, hraStatus, count) => {
  const chain = follow(...answers);
  expect([chain.asked, chain.hraStatus, chain.hraResult.length]).toEqual([asked, hraStatus, count]);
});

test('a run stays known when a later answer leaves its name out', () => {
  const step = followRisk(
    { ...newRiskChain, runId: 'R7' },
    answer('HRA_GET_ENGINE_STATUS_SUCCESS', { runId: '' }, 'R7'),
  );
  expect(step.next).toMatchObject({ type: 'HRA_GET_RESULTS_GROUP_REQUEST', runId: 'R7' });
});

test('a failure is no good news, and leaves findings on show', () => {
  const failure = answer('HRA_GET_ENGINE_STATUS_FAILURE', new Error('500'));
  expect(follow(started, failure)).toMatchObject({ hraStatus: 'noResult' });
  expect(follow(results(clean), failure)).toMatchObject({ hraStatus: 'noResult' });
  expect(follow(results(over), failure)).toMatchObject({ hraStatus: '', hraResult: [finding] });
});

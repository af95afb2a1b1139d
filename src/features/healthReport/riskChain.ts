import { showDate } from '../../components/dateFormat';
import { AppGlobal } from '../../core/AppGlobal';
import type { AnswerOf } from '../../core/store/requestEpic';
import { getEngineStatus, getResultsGroupByReport, getRunIdByReport } from './healthReportActions';
import type * as epics from './healthReportEpics';
import type { CheckupReport, HraResult, HraRun } from './healthReportService';

export type RiskEpic =
  | typeof epics.startHraEngineEpic
  | typeof epics.getHraEngineStatusEpic
  | typeof epics.getHraResultsGroupByReportEpic
  | typeof epics.getHraRunIdByReportEpic;
type RiskAnswer = AnswerOf<RiskEpic>;
type LookupAnswer = Extract<RiskAnswer, { type: 'HRA_GET_RUNID_BY_REPORT_SUCCESS' }>;

/** How far the assessment of a report has come. */
export interface RiskChain {
  hraResult: readonly HraResult[];
  /** Without a word there are findings, or nothing is known yet. */
  hraStatus: '' | 'allGood' | 'noResult';
  hraRunningTime: string;
  /** The last run that an answer has named. */
  runId: string;
  /** How often was asked again because a run wasn't over, and because there was none. */
  counter: number;
  counter2: number;
}

export const newRiskChain: RiskChain = {
  hraResult: [],
  hraStatus: '',
  hraRunningTime: '',
  runId: '',
  counter: 0,
  counter2: 0,
};

interface Step {
  chain: RiskChain;
  /** What to ask next; nothing at the end of the chain. */
  next?: ReturnType<typeof getEngineStatus | typeof getResultsGroupByReport | typeof getRunIdByReport>;
}

const MOST_QUESTIONS = 4;

const isOver = (run: HraRun | null | undefined): run is HraRun => run?.endStatus === 'FINISHED';

const withOutcome = (chain: RiskChain, { runEnd, hraResults }: HraRun): RiskChain => ({
  ...chain,
  hraResult: hraResults,
  hraStatus: hraResults.length > 0 ? '' : 'allGood',
  hraRunningTime: showDate(runEnd, AppGlobal.formatDateTime, chain.hraRunningTime),
});

/** Findings stay on show. Where there are none, nobody may take the failure for good news. */
const failed = (chain: RiskChain): Step => ({
  chain: chain.hraResult.length > 0 ? chain : { ...chain, hraStatus: 'noResult' },
});

function askAbout(
  ask: typeof getEngineStatus | typeof getResultsGroupByReport,
  chain: RiskChain,
  report: CheckupReport,
) {
  return chain.runId ? { chain, next: ask(chain.runId, report) } : failed(chain);
}

/** Looks the run up again, a few times. */
const askAgain = (chain: RiskChain, name: 'counter' | 'counter2', report: CheckupReport): Step =>
  chain[name] < MOST_QUESTIONS
    ? { chain: { ...chain, [name]: chain[name] + 1 }, next: getRunIdByReport(report) }
    : { chain: { ...chain, hraStatus: 'noResult' } };

function followLookup(chain: RiskChain, { payload, request: { selectedReport } }: LookupAnswer): Step {
  const { runId, results, hraRun } = payload;
  const hasFoundNothing = isOver(hraRun) && hraRun.countOfResults === 0;
  const ended = isOver(results) ? results : hasFoundNothing ? { ...hraRun, hraResults: [] } : null;
  if (!ended && !hraRun && !runId) return askAgain(chain, 'counter2', selectedReport);

  const known = { ...(ended ? withOutcome(chain, ended) : chain), runId: runId || chain.runId, counter2: 0 };
  const isDone = hraRun ? hasFoundNothing : !runId;
  return isDone ? { chain: known } : askAbout(getEngineStatus, known, selectedReport);
}

/** Takes an answer of the risk engine into the chain. Every answer decides the next question. */
export function followRisk(chain: RiskChain, answer: RiskAnswer): Step {
  switch (answer.type) {
    case 'HRA_START_ENGINE_SUCCESS': {
      const begun = { ...chain, runId: answer.payload.id || chain.runId, counter: 0, counter2: 0 };
      return askAbout(getEngineStatus, begun, answer.request.selectedReport);
    }
    case 'HRA_GET_ENGINE_STATUS_SUCCESS': {
      const { runId, logDate } = answer.payload;
      const hraRunningTime = showDate(logDate, AppGlobal.formatDateTime, chain.hraRunningTime);
      return askAbout(
        getResultsGroupByReport,
        { ...chain, runId: runId || chain.runId, hraRunningTime },
        answer.request.selectedReport,
      );
    }
    case 'HRA_GET_RESULTS_GROUP_SUCCESS': {
      const [run] = answer.payload;
      if (isOver(run)) return { chain: { ...withOutcome(chain, run), counter: 0 } };
      return askAgain(chain, 'counter', answer.request.selectedReport);
    }
    case 'HRA_GET_RUNID_BY_REPORT_SUCCESS':
      return followLookup(chain, answer);
    default:
      return failed(chain);
  }
}

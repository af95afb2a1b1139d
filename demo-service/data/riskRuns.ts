/*
 * Plays a risk engine over a member's checkups. A run is started for a checkup and stays RUNNING
 * while questionsLeft is above zero; after that describeRun applies RULES to the checkup's rows
 * and reports the findings. Findings aren't stored but worked out at each call, so they follow the
 * rows as they are then. riskRunsOf keeps the runs in a list that only grows.
 */
import { perMember } from '../service';
import { type Checkup, type CheckupRow, checkupsOf } from './checkups';

interface Rule {
  severity: 'FATAL' | 'ERROR' | 'WARN' | 'INFO';
  description: string;
  sugMsg: string;
  sugDept: string;
  sugExam: string;
  /** The finding stands when one of these rows is abnormal; it rests on all of them. */
  restsOn: (row: CheckupRow) => boolean;
}

/**
 * Looks at the id alone, so normal rows are let through too and are listed with the finding.
 */
const items =
  (...ids: string[]) =>
  ({ itemId }: CheckupRow) =>
    ids.includes(itemId);

/**
 * The place of a rule becomes part of the finding's id, so a rule put in ahead renumbers the later
 * ones.
 */
const RULES: Rule[] = [
  {
    severity: 'FATAL',
    description: '血壓嚴重偏高',
    sugMsg: '監測期間收縮壓多次超過標準，請儘速至心臟內科就診。',
    sugDept: '心臟內科',
    sugExam: '心臟超音波',
    // Unlike the other rules it drops normal rows here, so only the abnormal readings are listed.
    restsOn: ({ itemId, isAbnormal }) => isAbnormal && /^SBP\d/.test(itemId),
  },
  {
    severity: 'ERROR',
    description: '糖尿病前期',
    sugMsg: '飯前血糖偏高，請控制體重，並於三個月內至新陳代謝科門診追蹤。',
    sugDept: '新陳代謝科',
    sugExam: '口服葡萄糖耐量試驗',
    restsOn: items('GLU', 'BMI'),
  },
  {
    severity: 'WARN',
    description: '血脂偏高',
    sugMsg: '請減少油炸與高脂肪食物，六個月後複檢。',
    sugDept: '家庭醫學科',
    sugExam: '血脂肪檢查',
    restsOn: items('CHOL', 'LDL'),
  },
  {
    severity: 'INFO',
    description: '輕度脂肪肝',
    sugMsg: '請維持規律運動，每年追蹤腹部超音波。',
    sugDept: '胃腸肝膽科',
    sugExam: '腹部超音波',
    restsOn: items('ABDO'),
  },
];

export interface RiskRun {
  id: string;
  checkup: Checkup;
  /** Milliseconds */
  at: number;
  /** How often its results are asked for before they are there. */
  questionsLeft: number;
}

/**
 * Ties a finding to its rows; reportDetailIds is made of these, joined with commas.
 */
export const rowId = ({ id }: Checkup, { itemId }: CheckupRow) => `${id}-${itemId}`;

/**
 * restsOn is taken out, so the function doesn't end up in the answer.
 */
const findingsOf = ({ id: runId, checkup }: RiskRun) =>
  RULES.flatMap(({ restsOn, ...finding }, index) => {
    const rows = checkup.rows.filter(restsOn);
    // With GLU abnormal and BMI normal the finding stands and names both rows; with both normal
    // there is none.
    if (!rows.some(({ isAbnormal }) => isAbnormal)) return [];
    return {
      ...finding,
      id: `${runId}-${index}`,
      runId,
      reportDetailIds: rows.map((row) => rowId(checkup, row)).join(','),
    };
  });

/** A run as the service tells of it. */
export function describeRun(run: RiskRun) {
  // Only reads the count; lowering it is up to the caller.
  if (run.questionsLeft > 0) return { endStatus: 'RUNNING', runEnd: null, countOfResults: 0, hraResults: [] };
  const hraResults = findingsOf(run);
  return {
    endStatus: 'FINISHED',
    runEnd: new Date(run.at).toISOString(),
    countOfResults: hraResults.length,
    hraResults,
  };
}

/** Every run of the risk engine for a person, the latest last. */
export const riskRunsOf = perMember((member) => {
  const runs: RiskRun[] = [];
  const start = (checkup: Checkup, at = Date.now(), questionsLeft = 1) => {
    // The number comes from the length of the list, so ids stay unique only as long as no run is
    // removed.
    const run = { id: `R${runs.length + 1}`, checkup, at, questionsLeft };
    runs.push(run);
    return run;
  };
  const TWO_DAYS = 2 * 86_400_000;
  // Checkups already assessed get a run from two days ago with no questions left, so it is
  // finished from the start.
  for (const checkup of checkupsOf(member)) if (checkup.risk === 'assessed') start(checkup, Date.now() - TWO_DAYS, 0);
  return {
    find: (id: string) => runs.find((run) => run.id === id),
    // Searches from the end, since a checkup can be run again.
    latestFor: ({ id }: Checkup) => runs.findLast(({ checkup }) => checkup.id === id),
    // undefined brings in the defaults, now and one question. Infinity stays Infinity however
    // often it is lowered, so such a run never finishes.
    start: (checkup: Checkup) => start(checkup, undefined, checkup.risk === 'endless' ? Infinity : undefined),
  };
});

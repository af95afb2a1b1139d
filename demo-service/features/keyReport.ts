/*
 * Serves health reports by key code and plays an engine that works out a new one from a member's
 * questionnaire answers. A client starts a run, asks for the id of the latest run, polls its state
 * until it no longer runs, and then fetches the report with that id and the same key code. Runs
 * and fetched reports are kept for each member, and a kept report takes the place of the former
 * one in later requests.
 */
import { setTimeout as wait } from 'node:timers/promises';
import {
  answerReport,
  checkupReport,
  formerAnswerReport,
  latestKeyReports,
  questionnaireIdOf,
} from '../data/keyReports';
import type { Member } from '../data/members';
import { countRisks, TEMPLATES } from '../data/questionnaires';
import { type Feature, memberOf, perMember, Refusal } from '../service';
import { latestRecord } from './questionnaires';

/** What one question for the state of a run takes, and how many it takes until the run is done. */
const QUESTION_TIME = 300;
/**
 * The state answers count down 3, 2, 1, 0, so the fourth is the first to say that the run is over,
 * after about 1.2 seconds of waiting.
 */
const QUESTIONS = 4;

interface Run {
  id: string;
  keyCode: string;
  questionsLeft: number;
}

const memoryOf = perMember(() => ({
  runs: new Array<Run>(),
  /** The last report on a questionnaire, by organ. */
  reports: new Map<string, ReturnType<typeof answerReport>>(),
}));

/**
 * The former report stands in until a run over this key code has given one that was kept.
 */
const answerReportOf = (member: Member, keyCode: string) =>
  memoryOf(member).reports.get(keyCode) ?? formerAnswerReport(keyCode);

/**
 * Goes from the key code to its questionnaire and on to the member's latest answers. Without a
 * questionnaire or answers the count of risks is 0, and answerReport is still asked.
 */
function assess(member: Member, keyCode: string) {
  const template = TEMPLATES.find(({ id }) => id === questionnaireIdOf(keyCode));
  const answers = template && latestRecord(member, template.id)?.answer;
  return answerReport(keyCode, template && answers ? countRisks(template, answers) : 0, Date.now());
}

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/isKeyreport', (_request, response) => response.json(memberOf(response).hasReadKeyReport));

  signedIn.get('/api/keyreport/newfindAllLatestKeyReport/HRA', (_request, response) => {
    const member = memberOf(response);
    // Opening the list is what counts as reading, so isKeyreport answers true from then on.
    member.hasReadKeyReport = true;
    response.json(latestKeyReports(member));
  });

  signedIn.get('/api/hraapi/getnewLastRunPreHRAReport/HRA/:keyCode', (request, response) => {
    const { keyCode } = request.params;
    const member = memberOf(response);
    const report = checkupReport(member, keyCode);
    // Only the exact text "true" adds the part from the answers. Otherwise pre is undefined and
    // JSON leaves the field out.
    const pre = request.query.extendPRE === 'true' ? answerReportOf(member, keyCode)?.pre : undefined;
    if (report) response.json({ ...report, pre });
    else response.end();
  });

  signedIn.get('/api/hraapi/getnewLastRunPreHRAReport/PRE/:keyCode', (request, response) => {
    const report = answerReportOf(memberOf(response), request.params.keyCode);
    if (report) response.json(report);
    else response.end();
  });

  signedIn.get('/api/keyreport/queryDNoteIdByKeyCode/:keyCode', (request, response) => {
    const id = questionnaireIdOf(request.params.keyCode);
    if (id) response.json(id);
    else response.end();
  });

  signedIn.get('/api/hraapi/startHraEngineForAPPOverview/PRE/:keyCode', (request, response) => {
    const { runs } = memoryOf(memberOf(response));
    // Runs are added but not removed here, so their count gives ids that do not repeat within a
    // member: PRE1, then PRE2.
    runs.push({ id: `PRE${runs.length + 1}`, keyCode: request.params.keyCode, questionsLeft: QUESTIONS });
    response.json({ status: 'STARTED' });
  });

  signedIn.get('/api/hraapi/overview/runId', (_request, response) => {
    response.json({ runId: memoryOf(memberOf(response)).runs.at(-1)?.id ?? null });
  });

  signedIn.get('/api/hraapi/getEngineStatus/:runId', async (request, response, next) => {
    const run = memoryOf(memberOf(response)).runs.find(({ id }) => id === request.params.runId);
    // The engine runs over whole checkup reports, too.
    if (!run) return next();
    await wait(QUESTION_TIME);
    // Each question moves the run on, so a run that nobody asks about makes no progress. Below
    // zero it still counts as done.
    run.questionsLeft -= 1;
    response.json({ runId: run.id, running: run.questionsLeft > 0 });
  });

  signedIn.get('/api/hraapi/getPreHRAReport/PRE/:runId/:keyCode', (request, response) => {
    const member = memberOf(response);
    const { runs, reports } = memoryOf(member);
    const { runId, keyCode } = request.params;
    if (!runs.some((run) => run.id === runId && run.keyCode === keyCode)) {
      throw new Refusal(404, `There is no run ${runId} over ${keyCode}`);
    }
    const report = assess(member, keyCode);
    // A report without results is answered but not kept, so that it does not displace an earlier
    // one.
    if (report?.hra.hraResults.length) reports.set(keyCode, report);
    response.json(report);
  });
};

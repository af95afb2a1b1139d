import type { Member } from '../data/members';
import { describeRun, riskRunsOf } from '../data/riskRuns';
import { type Feature, memberOf, Refusal } from '../service';
import { checkupOf } from './healthReport';

const runOf = (member: Member, id: string) => {
  const run = riskRunsOf(member).find(id);
  if (!run) throw new Refusal(404, `There is no run ${id}`);
  return run;
};

/** Assesses one report at a time. */
export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/hraapi/startHraEngine/:reportId', (request, response) => {
    const member = memberOf(response);
    response.json({ id: riskRunsOf(member).start(checkupOf(member, request.params.reportId)).id });
  });

  signedIn.get('/api/hraapi/getEngineStatus/:runId', (request, response) => {
    const { id, at, questionsLeft } = runOf(memberOf(response), request.params.runId);
    response.json({ runId: id, running: questionsLeft > 0, logDate: new Date(at).toISOString() });
  });

  signedIn.get('/api/hraapi/getResultsGroupByReport/:runId', (request, response) => {
    const run = runOf(memberOf(response), request.params.runId);
    response.json([describeRun(run)]);
    run.questionsLeft = Math.max(0, run.questionsLeft - 1);
  });

  signedIn.get('/api/hraapi/runId/:reportId', (request, response) => {
    const member = memberOf(response);
    const run = riskRunsOf(member).latestFor(checkupOf(member, request.params.reportId));
    if (!run) return void response.json({});
    const results = describeRun(run);
    const { endStatus, runEnd, countOfResults } = results;
    response.json({ runId: run.id, results, hraRun: { endStatus, runEnd, countOfResults } });
  });
};

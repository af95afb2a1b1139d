import * as v from 'valibot';
import { flagOrNull, givenAnything, givenList, nothing } from '../../core/http/fields';
import { get, path } from '../../core/http/service';
import { latestKeyReport, preHraReport } from './keyReportRecords';

/** The runs over the checkups, and those over the answers to a questionnaire as well. */
export type FilterType = 'HRA' | 'PRE';

const id = v.union([v.pipe(v.string(), v.nonEmpty()), v.number()]);
const engineStatus = v.object({ runId: v.nullish(id), running: flagOrNull });

export const findAllLatestKeyReportService = (filterType: FilterType) =>
  get(path`api/keyreport/newfindAllLatestKeyReport/${filterType}`, givenList(latestKeyReport));

/** An organ without a report gives an empty answer or list: both are null. */
export async function getLastRunPreHRAReportService(filterType: FilterType, keyCode: string, extendPRE = false) {
  const report = await get(
    path`api/hraapi/getnewLastRunPreHRAReport/${filterType}/${keyCode}`,
    v.nullable(v.union([nothing, preHraReport])),
    extendPRE ? { extendPRE } : undefined,
  );
  return Array.isArray(report) ? null : report;
}

export const startHraEngineForAPPOverviewService = (keyCode: string) =>
  get(path`api/hraapi/startHraEngineForAPPOverview/PRE/${keyCode}`, givenAnything);

export const overviewRunIdService = () => get(path`api/hraapi/overview/runId`, v.object({ runId: id }));

export const getEngineStatusService = (runId: string | number) =>
  get(path`api/hraapi/getEngineStatus/${runId}`, engineStatus);

export const getPreHRAReportService = (runId: string | number, keyCode: string) =>
  get(path`api/hraapi/getPreHRAReport/PRE/${runId}/${keyCode}`, preHraReport);

/** The questionnaire of an organ. */
export const getDNoteIdByKeyCode = (keyCode: string) => get(path`api/keyreport/queryDNoteIdByKeyCode/${keyCode}`, id);

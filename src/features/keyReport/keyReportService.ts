import { z } from 'zod';
import { get, path } from '../../core/http/service';
import { questionnaireTemplate } from '../bookingSurvey/bookingSurveyService';
import { latestKeyReport, preHraReport } from './keyReportRecords';

/** The runs over the checkups, and those over the answers to a questionnaire as well. */
export type FilterType = 'HRA' | 'PRE';

const id = z.union([z.string().min(1), z.number()]);
const anyAnswer = z.unknown().refine((answer) => answer !== null);
const engineStatus = z.object({ runId: id.nullish(), running: z.unknown().optional() });

export const findAllLatestKeyReportService = (filterType: FilterType) =>
  get(path`api/keyreport/newfindAllLatestKeyReport/${filterType}`, z.array(latestKeyReport));

/** An organ without a report gives an empty answer. */
export const getLastRunPreHRAReportService = (filterType: FilterType, keyCode: string, extendPRE = false) =>
  get(
    path`api/hraapi/getnewLastRunPreHRAReport/${filterType}/${keyCode}`,
    preHraReport.nullable(),
    extendPRE ? { extendPRE } : undefined,
  );

export const startHraEngineForAPPOverviewService = (keyCode: string) =>
  get(path`api/hraapi/startHraEngineForAPPOverview/PRE/${keyCode}`, anyAnswer);

export const overviewRunIdService = () => get(path`api/hraapi/overview/runId`, z.object({ runId: id }));

export const getEngineStatusService = (runId: string | number) =>
  get(path`api/hraapi/getEngineStatus/${runId}`, engineStatus);

export const getPreHRAReportService = (runId: string | number, keyCode: string) =>
  get(path`api/hraapi/getPreHRAReport/PRE/${runId}/${keyCode}`, preHraReport);

/** The questionnaire of an organ. */
export const getDNoteIdByKeyCode = (keyCode: string) => get(path`api/keyreport/queryDNoteIdByKeyCode/${keyCode}`, id);

export const getDNoteTemplate = (dnoteId: string | number) =>
  get(path`repo/dnoteversion/${dnoteId}/active`, questionnaireTemplate);

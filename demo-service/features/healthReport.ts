/*
 * Serves the checkup reports of a member: the list, the rows of one report, its studies, the
 * history of an item and sample files. Routes with a report id go through `checkupOf`, which
 * searches the member's own checkups. Both row routes share `describeRows`, so full and filtered
 * reports look the same. Whether a checkup was assessed is taken from the risk runs at the time of
 * the request.
 */
import { join } from 'node:path';
import * as v from 'valibot';
import { organs } from '../data/checkItems';
import { type Checkup, checkupsOf, historyOf } from '../data/checkups';
import { FILES } from '../data/companies';
import type { Member } from '../data/members';
import { riskRunsOf, rowId } from '../data/riskRuns';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

/** What the files of a report are played by. */
const SAMPLE_FILES: Record<string, string> = {
  'report.pdf': 'report.pdf',
  'notice.pdf': 'report.pdf',
  'walk.jpg': 'walk.jpg',
};

/**
 * Searches the checkups of this member alone, so the report of somebody else gives the same 404 as
 * an unknown id. The gene report uses it too.
 */
export const checkupOf = (member: Member, id: string | undefined) => {
  const checkup = checkupsOf(member).find((candidate) => String(candidate.id) === id);
  if (!checkup) throw new Refusal(404, `There is no report ${id}`);
  return checkup;
};

/**
 * Gives the text 'true' or 'false' and not a boolean, so 'false' counts as true in a plain
 * condition.
 */
const isAssessed = (member: Member, checkup: Checkup) => String(riskRunsOf(member).latestFor(checkup) !== undefined);

/** The rows of a report as the app gets them. */
function describeRows(member: Member, checkup: Checkup, rows = checkup.rows) {
  // The flag belongs to the checkup, so it is worked out once and repeated on each row.
  const hraFlag = isAssessed(member, checkup);
  return rows.map((row) => ({
    checkItemId: row.itemId,
    reportDetailId: rowId(checkup, row),
    groupCode: row.groupCode,
    groupName: row.groupName,
    itemName: row.name,
    item_value_txt: row.result,
    item_value_err: '',
    unit: row.unit,
    std_value_desc: row.standard || null,
    outlier_id: row.isAbnormal ? `O-${row.itemId}` : null,
    sug_desc: row.isAbnormal ? row.advice : null,
    item_type: row.isNumber ? 'NUMBER' : 'TEXT',
    count: historyOf(member, row.itemId).length,
    hraFlag,
  }));
}

/**
 * Both values come from the path, hence the flag as text.
 */
const filter = v.object({ organs: v.string(), abnormalOnly: v.picklist(['true', 'false']) });
/**
 * Stands in for the organ of rows that name none, so that they can be chosen as well.
 */
const OTHER = '_Other';

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/chkReport/reportList', (_request, response) => {
    const member = memberOf(response);
    response.json(
      checkupsOf(member).map((checkup) => ({
        id: checkup.id,
        checkDate: checkup.date,
        formName: checkup.formName,
        hospitalName: checkup.hospitalName,
        gene: checkup.hasGenes,
        fileName: checkup.files,
        fileNameELevel: checkup.markedFiles,
        hraFlag: isAssessed(member, checkup),
      })),
    );
  });

  signedIn.get('/api/healthReport/reportContent/:id', (request, response) => {
    const member = memberOf(response);
    response.json(describeRows(member, checkupOf(member, request.params.id)));
  });

  signedIn.get('/api/healthReport/reportContent/:id/:organs/:abnormalOnly', (request, response) => {
    const member = memberOf(response);
    const checkup = checkupOf(member, request.params.id);
    const wanted = expectShape(request.params, filter);
    // 'NA' means no choice of organs; null keeps that apart from a list.
    const chosen = wanted.organs === 'NA' ? null : wanted.organs.split(',');
    // Both conditions must hold: 'true' keeps the abnormal rows, 'false' lets the normal ones
    // through as well.
    const rows = checkup.rows
      .filter(({ isAbnormal }) => isAbnormal || wanted.abnormalOnly === 'false')
      .filter((row) => {
        // One shared organ is enough. A row of organs a and b is found by 'b,c', and a row without
        // organs by '_Other' or when nothing was chosen.
        const ids = row.organs.length ? row.organs : [OTHER];
        return !chosen || ids.some((id) => chosen.includes(id));
      });
    // Nothing found is told by a row without an item.
    response.json(rows.length ? describeRows(member, checkup, rows) : [{ hraFlag: isAssessed(member, checkup) }]);
  });

  signedIn.get('/api/healthReport/reportOthers/:id', (request, response) => {
    const { studies } = checkupOf(memberOf(response), request.params.id);
    // Just the UID and description are sent; the series of a study are asked for by its UID
    // elsewhere.
    response.json({ dicomList: studies.map(({ studyUID, studyDesc }) => ({ studyUID, studyDesc })) });
  });

  signedIn.get('/api/healthReport/basicOrgan', (_request, response) => response.json(organs));

  signedIn.get('/api/healthReport/itemValueList/:itemId', (request, response) => {
    const history = historyOf(memberOf(response), request.params.itemId);
    // Results are stored as text and sent as numbers, '5.6' as 5.6. Text that is no number becomes
    // NaN, which JSON writes as null.
    response.json(
      history.map(({ date, row }) => ({ id: row.itemId, name: row.name, date, value: Number(row.result) })),
    );
  });

  signedIn.get('/api/chkReport/viewFile/:key', (request, response) => {
    // The key is looked up in the table and never joined to the path itself. Two keys may share a
    // file: 'notice.pdf' is answered with report.pdf.
    const file = SAMPLE_FILES[request.params.key];
    if (!file) throw new Refusal(404, `There is no file ${request.params.key}`);
    response.sendFile(join(FILES, 'attachments', file));
  });
};

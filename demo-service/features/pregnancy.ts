/*
 * Keeps a member's pregnancy reports and the forms filled in for them, and offers the company's
 * regulation where there is one. A new report is answered with its number, which the client then
 * sends as pregnancyId to add a form to it. Reports and forms are pushed onto the member's stored
 * lists, and separate routes read them back. Where a list would be empty, these answer with an
 * empty body.
 */
import { join } from 'node:path';
import * as v from 'valibot';
import { FILES } from '../data/companies';
import type { Member } from '../data/members';
import { REPORT_TYPES, reportsOf, timeOf } from '../data/pregnancies';
import { MATERNAL_FORMS } from '../data/questionnaires';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

/**
 * The pattern is checked first, so timeOf gets only text of that form. Later code compares and
 * stores its result, not the text.
 */
const day = v.pipe(v.string(), v.regex(/^\d{4}\/\d\d\/\d\d$/), v.transform(timeOf));
/**
 * Trimming comes first, so a text of blanks counts as empty and blanks at the ends do not count
 * towards the length.
 */
const textUpTo = (length: number) => v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(length));
const person = {
  informDate: day,
  shift: v.pipe(v.string(), v.maxLength(100)),
  age: v.optional(v.pipe(v.number(), v.integer())),
  officeTel: textUpTo(25),
  supervisor: textUpTo(50),
  supervisorOffTel: textUpTo(25),
  supervisorEmail: v.pipe(textUpTo(100), v.email()),
  email: v.pipe(textUpTo(100), v.email()),
};
/**
 * The informType decides which date is needed: an expected one for MatInfType01, an actual one for
 * MatInfType02. As the shapes are strict, the date of the other type is refused.
 */
const notice = v.variant('informType', [
  v.strictObject({ ...person, informType: v.literal('MatInfType01'), deliveryExpDate: day }),
  v.strictObject({ ...person, informType: v.literal('MatInfType02'), deliveryDate: day }),
]);

const filledForm = v.strictObject({
  dnoteId: v.string(),
  dnoteTitle: v.string(),
  version: v.number(),
  evalDate: day,
  workPlace: v.string(),
  answer: v.record(v.string(), v.unknown()),
  answerHTML: v.string(),
  property: v.record(v.string(), v.unknown()),
  pregnancyId: v.number(),
  evalForm: v.literal('TOLVY-APP'),
});

/**
 * Decides both whether the regulation is announced and whether its file is served, so the two
 * agree.
 */
const hasRegulation = ({ companyId }: Member) => companyId === 'demo';

/**
 * Also covers a number that could not be read from the path: NaN equals no seqNo and ends in the
 * same 404.
 */
const reportOf = (member: Member, seqNo: number) => {
  const report = reportsOf(member).find((candidate) => candidate.seqNo === seqNo);
  if (!report) throw new Refusal(404, `There is no report ${seqNo}`);
  return report;
};

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/client/pregnancy/getMatRegulation', (_request, response) => {
    const member = memberOf(response);
    response.json({
      questionnaireList: MATERNAL_FORMS.map(({ id, title }) => ({ questionnaireId: id, questionnaireName: title })),
      matInfTypeList: REPORT_TYPES,
      pregnancyNum: reportsOf(member).length,
      matRegulation: hasRegulation(member) ? { filename: 'maternity.pdf' } : {},
    });
  });

  signedIn.get('/client/pregnancy/file', (_request, response) => {
    if (!hasRegulation(memberOf(response))) throw new Refusal(404, 'This company has no regulation');
    response.sendFile(join(FILES, 'regulations/maternity.pdf'));
  });

  signedIn.get('/client/pregnancy/getPregnancyList', (_request, response) => {
    const reports = reportsOf(memberOf(response));
    // The forms are taken out of each report here, because they have a route of their own.
    if (reports.length) response.json(reports.map(({ forms: _forms, ...report }) => report));
    else response.end();
  });

  signedIn.get('/client/pregnancy/getQuestionnaireList/:seqNo', (request, response) => {
    const { forms } = reportOf(memberOf(response), Number(request.params.seqNo));
    if (forms.length) response.json(forms);
    else response.end();
  });

  signedIn.post('/client/pregnancy/insertMaternalPregnancy', (request, response) => {
    const given = expectShape(request.body, notice);
    const reports = reportsOf(memberOf(response));
    // Both dates start as null and the given one overwrites its own, so a report has both fields
    // and the comparison below works for either type.
    const dates = { deliveryExpDate: null, deliveryDate: null, ...given };
    const isKnown = reports.some(
      ({ informType, deliveryExpDate, deliveryDate }) =>
        informType === dates.informType &&
        deliveryExpDate === dates.deliveryExpDate &&
        deliveryDate === dates.deliveryDate,
    );
    // The same type with the same dates counts as the same report, whatever the other fields say.
    // Nothing is stored, and the empty body tells the client that no number was given.
    if (isKnown) return response.end();
    // Taken from the count before the push: with two reports present the new one is 902. This
    // stays unique as long as reports are added and none are removed.
    const seqNo = 900 + reports.length;
    reports.push({ seqNo, ...dates, age: given.age ?? null, forms: [] });
    return response.json(seqNo);
  });

  signedIn.post('/client/pregnancy/createQuestionnaire', (request, response) => {
    const { dnoteId, dnoteTitle, pregnancyId, evalDate, answer, workPlace } = expectShape(request.body, filledForm);
    const { forms } = reportOf(memberOf(response), pregnancyId);
    // Only these fields of the form are kept; the others are required in the body but not stored.
    // The id counts within one report, starting from 900 when it has no forms.
    forms.push({
      id: 900 + forms.length,
      questionnaireId: dnoteId,
      recordL1Desc: dnoteTitle,
      evalDate,
      answer,
      workPlace,
    });
    response.end();
  });
};

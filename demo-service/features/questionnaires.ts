import * as v from 'valibot';
import { contactOf } from '../data/contacts';
import { TEMPLATES } from '../data/questionnaires';
import { expectShape, type Feature, memberOf, perMember, Refusal } from '../service';

const questionnaireRecord = v.looseObject({
  dnoteId: v.string(),
  version: v.number(),
  finished: v.picklist(['0', '1']),
  recordFrom: v.string(),
  answer: v.record(v.string(), v.unknown()),
  property: v.record(v.string(), v.unknown()),
  // Once there is a reservation that it belongs to
  resvId: v.optional(v.number()),
  resvDate: v.optional(v.string()),
});
type QuestionnaireRecord = v.InferOutput<typeof questionnaireRecord>;
interface StoredRecord extends QuestionnaireRecord {
  id: number;
}

const recordsOf = perMember((): StoredRecord[] => []);
export const latestRecord = (member: Parameters<typeof recordsOf>[0], dnoteId: string) =>
  recordsOf(member).findLast((record) => record.dnoteId === dnoteId);

/** Which hospitals ask something of their own once a checkup is applied for. */
const HOSPITAL_QUESTIONNAIRES: Record<string, string> = { H1: 'CK-hospital' };

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/client/booking/getProfiles', (_request, response) => {
    const member = memberOf(response);
    const { accountName, gender, birthday, height, weight } = member;
    const { emailOffice, mobile } = contactOf(member);
    response.json({ accountName, gender, birthday, height, weight, emailOffice, mobile });
  });

  // "active" stands for the latest version, which is the only one here.
  signedIn.get('/repo/dnoteversion/:id/:version', (request, response) => {
    const template = TEMPLATES.find(({ id }) => id === request.params.id);
    if (!template) throw new Refusal(404, `There is no questionnaire ${request.params.id}`);
    // The page shows its own words in the language of the app, which web views don't tell it.
    response.json({ ...template, language: request.get('accept-language') });
  });

  signedIn.get('/client/booking/getDNoteAnswer/:id/:version/:recordFrom', ({ params }, response) => {
    const record = latestRecord(memberOf(response), params.id);
    const isSame = record?.recordFrom === params.recordFrom && String(record.version) === params.version;
    if (isSame) response.json(record);
    else response.end();
  });
  signedIn.get('/client/questionnaire/hospitalSurvey/:resvId/:hospitalId', ({ params }, response) => {
    const dnoteId = HOSPITAL_QUESTIONNAIRES[params.hospitalId];
    if (dnoteId) response.json({ dnoteId, answer: null });
    else response.end();
  });

  signedIn.post('/client/questionnaire/createQuestionnaire', (request, response) => {
    const records = recordsOf(memberOf(response));
    const record = { ...expectShape(request.body, questionnaireRecord), id: records.length + 1 };
    records.push(record);
    response.json(record);
  });
  signedIn.post('/client/questionnaire/saveOrUpdateQuestionnaire', (request, response) => {
    const given = expectShape(request.body, v.object({ ...questionnaireRecord.entries, id: v.number() }));
    const record = recordsOf(memberOf(response)).find(({ id }) => id === given.id);
    if (!record) throw new Refusal(404, `There are no answers ${given.id}`);
    response.json(Object.assign(record, given));
  });

  /** Marks the questionnaires of a reservation. */
  const finish = (member: Parameters<typeof recordsOf>[0], resvId: number, finished: '0' | '1') => {
    for (const record of recordsOf(member)) if (record.resvId === resvId) record.finished = finished;
  };
  signedIn.post('/client/questionnaire/updateAfterApply', (request, response) => {
    finish(memberOf(response), expectShape(request.body, v.looseObject({ resvId: v.number() })).resvId, '1');
    response.end();
  });
  signedIn.post('/client/questionnaire/updateStatusByResvId', (request, response) => {
    const { resvId, isFinished } = expectShape(
      request.body,
      v.strictObject({ resvId: v.number(), isFinished: v.picklist(['0', '1']) }),
    );
    finish(memberOf(response), resvId, isFinished);
    response.end();
  });
};

import * as v from 'valibot';
import { contactOf } from '../data/contacts';
import { TEMPLATES } from '../data/questionnaires';
import { expectShape, type Feature, memberOf, perMember, Refusal } from '../service';

const questionnaireRecord = v.looseObject({
  dnoteId: v.string(),
  version: v.number(),
  finished: v.literal('1'),
  recordFrom: v.string(),
  answer: v.record(v.string(), v.unknown()),
  property: v.record(v.string(), v.unknown()),
});
type QuestionnaireRecord = v.InferOutput<typeof questionnaireRecord>;

const recordsOf = perMember((): QuestionnaireRecord[] => []);
export const latestRecord = (member: Parameters<typeof recordsOf>[0], dnoteId: string) =>
  recordsOf(member).findLast((record) => record.dnoteId === dnoteId);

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

  signedIn.post('/client/questionnaire/createQuestionnaire', (request, response) => {
    const record = expectShape(request.body, questionnaireRecord);
    const records = recordsOf(memberOf(response));
    records.push(record);
    response.json({ id: records.length, ...record });
  });
};

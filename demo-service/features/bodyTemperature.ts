/*
 * Takes body temperatures and signed health statements from signed-in members, and tells which
 * statement is current and whether the member has signed one. Each handler builds its schemas from
 * the member, checks the body against them and works on that member's declarations. Saving a
 * statement sets the signedVersion that getLatestQuestionnaire reports later.
 */
import * as v from 'valibot';
import { declarationsOf, STATEMENT } from '../data/healthStatements';
import type { Member } from '../data/members';
import { expectShape, type Feature, memberOf } from '../service';

const answer = v.strictObject({
  questId: v.picklist(['Q1', 'Q1_1', 'Q1_2', 'Q1_3', 'Q2', 'Q3', 'Q3_1', 'Q3_2', 'Q4', 'Q4_1', 'Q4_2']),
  questDescription: v.pipe(v.string(), v.nonEmpty()),
  answerId: v.pipe(v.string(), v.nonEmpty()),
  answerDescription: v.pipe(v.string(), v.nonEmpty()),
  answerComments: v.optional(v.pipe(v.string(), v.nonEmpty())),
});

/** Nobody declares anything for somebody else. */
const ownShapes = ({ accountUID, accountId, companyId }: Member) => {
  // Literals made from the signed-in member, so a body with another account or company doesn't fit
  // the shape.
  const [uid, login, company] = [v.literal(accountUID), v.literal(accountId), v.literal(companyId)];
  // The valueTxt pattern takes "36", "36." and "36.5", but not "36.55" or "-1". The key for the
  // account is spelled accountUID in two shapes and accountUId in the third; strictObject makes
  // that difference count.
  return {
    question: v.strictObject({ accountUID: uid, companyId: company }),
    temperature: v.strictObject({
      accountUID: uid,
      accountID: login,
      checkTime: v.number(),
      dataOwner: company,
      valueTxt: v.pipe(v.string(), v.regex(/^\d+(\.\d?)?$/)),
    }),
    statement: v.strictObject({
      accountUId: uid,
      companyId: company,
      createBy: login,
      versionId: v.literal(STATEMENT.id),
      questionnaireInfo: v.record(v.string(), answer),
    }),
  };
};

export const feature: Feature = ({ signedIn }) => {
  signedIn.post('/api/bodyTemp/getLatestQuestionnaire', (request, response) => {
    const member = memberOf(response);
    expectShape(request.body, ownShapes(member).question);
    const { signedVersion } = declarationsOf(member);
    // While signedVersion is unset, its empty value is passed on as signedUpFile instead of an
    // object.
    response.json({ versionInfo: STATEMENT, signedUpFile: signedVersion && { id: signedVersion } });
  });

  signedIn.post('/api/bodyTemp/save', (request, response) => {
    const member = memberOf(response);
    declarationsOf(member).temperatures.push(expectShape(request.body, ownShapes(member).temperature));
    response.json(true);
  });

  signedIn.post('/api/bodyTemp/saveHealthStatement', (request, response) => {
    const member = memberOf(response);
    const declarations = declarationsOf(member);
    // The shape check runs before the push, so if it throws, neither the statements nor
    // signedVersion change.
    declarations.statements.push(expectShape(request.body, ownShapes(member).statement));
    declarations.signedVersion = STATEMENT.id;
    response.json(true);
  });
};

/*
 * Lists the questionnaires assigned to a signed-in member and serves the page on which one is
 * answered. The list gives out a link holding the row's ticket, and the open page finds the row by
 * that ticket alone. Posting the page marks the row as answered, which the status filter of the
 * list then sees.
 */
import * as v from 'valibot';
import { assignedTo, CATEGORIES } from '../data/assignedQuestionnaires';
import { questionnairePage } from '../data/questionnairePage';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

/**
 * Path parameters are text: "1700" becomes 1700, while "-5" and "1.5" don't match.
 */
const time = v.pipe(v.string(), v.regex(/^\d+$/), v.transform(Number));
const conditions = v.strictObject({
  start: time,
  end: time,
  category: v.picklist(['null', ...Object.keys(CATEGORIES)]),
  status: v.picklist(['0', '1', '2']),
});

export const feature: Feature = ({ open, signedIn }, { members }) => {
  signedIn.get('/client/questionnaire/getDNoteCategoryList', (_request, response) => response.json(CATEGORIES));

  signedIn.get(
    '/client/questionnaire/findByModifiedTimeAndDCategory/:start/:end/:category/:status',
    (request, response) => {
      const { start, end, category, status } = expectShape(request.params, conditions);
      // Both ends of the span count. Category 'null' and status '0' switch their filters off; '1'
      // keeps answered rows and '2' unanswered ones.
      const found = assignedTo(memberOf(response))
        .filter(({ modifiedTime }) => modifiedTime >= start && modifiedTime <= end)
        .filter((row) => category === 'null' || row.category === category)
        .filter(({ answer }) => status === '0' || answer === (status === '1'));
      // Without a match the body is empty, not an empty array.
      if (!found.length) return response.end();
      const pages = `${request.protocol}://${request.get('host')}${request.baseUrl}/questionnaire`;
      return response.json(
        found.map(({ ticket, category: _category, ...row }) => ({ ...row, link: `${pages}/${ticket}` })),
      );
    },
  );

  // Searches the rows of all members, since an open request carries no member. The post handler
  // writes to the row it gets here, so this must be the stored object and not a copy.
  const findRow = (ticket: string) => {
    const row = members.flatMap(assignedTo).find((candidate) => candidate.ticket === ticket);
    if (!row) throw new Refusal(404, 'There is no such questionnaire');
    return row;
  };

  // The page is opened in the browser, which knows nothing of the login in the app.
  open
    .route('/questionnaire/:ticket')
    .get((request, response) => {
      const { questionnaireName, answer } = findRow(request.params.ticket);
      response.send(questionnairePage(questionnaireName, request.originalUrl, answer));
    })
    .post((request, response) => {
      const row = findRow(request.params.ticket);
      const now = new Date();
      // The new modifiedTime moves the row into the time span of its answer.
      Object.assign(row, { answer: true, recordTime: now.toISOString(), modifiedTime: now.getTime() });
      // A 303 makes the browser load the page with GET, so reloading it doesn't post again.
      response.redirect(303, request.originalUrl);
    });
};

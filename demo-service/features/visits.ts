import type { Request } from 'express';
import { questionnairePage } from '../data/questionnairePage';
import { type Visit, visitAnswer, visits } from '../data/visits';
import { type Feature, memberOf, Refusal, serviceOf } from '../service';

const yearOf = ({ visitDate }: Visit) => Number(visitDate.slice(0, 4));
/** This year comes first, and of each year the latest visit. */
const byYearThenLatest = (one: Visit, other: Visit) =>
  yearOf(one) - yearOf(other) || other.visitDate.localeCompare(one.visitDate);

const hasSurvey = ({ status, isFinished }: Visit) =>
  isFinished !== null && (status === 'VISIT-FINISH' || status === 'VISIT-CHECKED');

export const feature: Feature = ({ open, signedIn }, service) => {
  const answerTo = (request: Request) => (visit: Visit) => ({
    ...visitAnswer(visit),
    surveyUrl: hasSurvey(visit) ? `${serviceOf(request)}/visitSurvey/${visit.id}` : null,
  });
  signedIn
    .get('/client/visit/resvInfoThisYear', (request, response) => {
      const thisYear = String(new Date().getFullYear());
      const own = visits(service).of(memberOf(response));
      const shown = own.filter(({ visitDate }) => visitDate >= thisYear);
      response.json(shown.sort(byYearThenLatest).map(answerTo(request)));
    })
    .get('/calendar/visitData/:id', (request, response) => {
      response.json(answerTo(request)(visits(service).find(memberOf(response), request.params.id)));
    });
  const findSurvey = (id: string) => {
    const visit = visits(service).get(id);
    if (!visit || !hasSurvey(visit)) throw new Refusal(404, 'There is no such survey');
    return visit;
  };
  // The page is opened in the browser, which knows nothing of the login in the app.
  open
    .route('/visitSurvey/:id')
    .get((request, response) => {
      const { typeName, isFinished } = findSurvey(request.params.id);
      const question = '您對這次服務的感受如何？';
      response.send(questionnairePage(`${typeName}滿意度問卷`, request.originalUrl, isFinished === '1', { question }));
    })
    .post((request, response) => {
      findSurvey(request.params.id).isFinished = '1';
      response.redirect(303, request.originalUrl);
    });
};

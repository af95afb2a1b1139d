import type { Request } from 'express';
import { type Visit, visitAnswer, visits } from '../data/visits';
import { type Feature, memberOf, serviceOf } from '../service';

const yearOf = ({ visitDate }: Visit) => Number(visitDate.slice(0, 4));
/** This year comes first, and of each year the latest visit. */
const byYearThenLatest = (one: Visit, other: Visit) =>
  yearOf(one) - yearOf(other) || other.visitDate.localeCompare(one.visitDate);

export const feature: Feature = ({ signedIn }, service) => {
  const answerTo = (request: Request) => (visit: Visit) => ({
    ...visitAnswer(visit),
    surveyUrl: visit.surveyUrl && `${serviceOf(request)}/${visit.surveyUrl}`,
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
};

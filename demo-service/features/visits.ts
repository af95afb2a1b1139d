import { visitAnswer, visits } from '../data/visits';
import { type Feature, memberOf } from '../service';

export const feature: Feature = ({ signedIn }, service) => {
  signedIn
    .get('/client/visit/resvInfoThisYear', (_request, response) => {
      const thisYear = String(new Date().getFullYear());
      const own = visits(service).of(memberOf(response));
      response.json(own.filter(({ visitDate }) => visitDate >= thisYear).map(visitAnswer));
    })
    .get('/calendar/visitData/:id', (request, response) => {
      response.json(visitAnswer(visits(service).find(memberOf(response), request.params.id)));
    });
};

import { checkupAnswer, checkupBookings } from '../data/checkupBookings';
import { type Feature, memberOf } from '../service';

export const feature: Feature = ({ signedIn }, service) => {
  signedIn
    .get('/client/booking/userResvList', (_request, response) => {
      response.json(checkupBookings(service).of(memberOf(response)).map(checkupAnswer));
    })
    .get('/calendar/chkReservation/:id', (request, response) => {
      response.json(checkupAnswer(checkupBookings(service).find(memberOf(response), request.params.id)));
    });
};

import { reservationsOf } from '../data/reservations';
import { type Feature, memberOf } from '../service';

const UNREAD = 3;

/** What is booked, as the home screen asks for it. */
export const feature: Feature = ({ signedIn }) => {
  signedIn
    .get('/client/booking/userResvList', (_request, response) =>
      response.json(reservationsOf(memberOf(response)).checkups),
    )
    .get('/client/visit/resvInfoThisYear', (_request, response) => {
      const thisYear = String(new Date().getFullYear());
      response.json(reservationsOf(memberOf(response)).visits.filter(({ visitDate }) => visitDate >= thisYear));
    })
    // A row for each person who takes part.
    .get('/client/activity/getReservationBySysDate', (_request, response) => {
      const { activities } = reservationsOf(memberOf(response));
      response.json(
        activities.flatMap(({ participants, ...activity }) =>
          participants.map((participant) => ({ ...activity, ...participant })),
        ),
      );
    })
    .get('/api/Notification/getAllUnreadCount', (_request, response) =>
      response.json(memberOf(response).accountId === 'demo' ? UNREAD : 0),
    );
};

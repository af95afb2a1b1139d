import { activities, activitiesOf, registrations, statusName } from '../data/activities';
import { type Feature, memberOf, Refusal } from '../service';

export const feature: Feature = ({ signedIn }, service) => {
  signedIn
    // A row for each person who takes part.
    .get('/client/activity/getReservationBySysDate', (_request, response) => {
      response.json(
        activitiesOf(service, memberOf(response)).flatMap(({ activity, participants }) =>
          participants.map((participant) => ({
            ...activity,
            status: participant.status,
            statusName: statusName(participant),
            relationship_type: participant.kind,
            relationship: participant.relation,
          })),
        ),
      );
    })
    .get('/client/activity/activeContent/:id', (request, response) => {
      const { id } = request.params;
      const actDefine = activities(service).find(({ defineId }) => String(defineId) === id);
      if (!actDefine) throw new Refusal(404, `There is no activity ${id}`);
      const { of, taken } = registrations(service);
      response.json({
        valid: true,
        remainNum: actDefine.places - taken(id),
        actDefine,
        reservations: of(memberOf(response))
          .filter(({ spot }) => spot === id)
          .map((participant) => ({
            id: participant.id,
            rType: participant.kind,
            rDesc: participant.relation,
            name: participant.name,
            status: participant.status,
            statusDesc: statusName(participant),
          })),
      });
    });
};

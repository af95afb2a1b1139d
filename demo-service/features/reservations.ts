import * as v from 'valibot';
import { registrations } from '../data/activities';
import { checkupBookings } from '../data/checkupBookings';
import { visits } from '../data/visits';
import { expectShape, type Feature, memberOf, Refusal } from '../service';

const UNREAD = 3;
const decision = v.strictObject({ id: v.number(), status: v.string() });

export const feature: Feature = ({ open, signedIn }, service) => {
  // What hospitals, health rooms and organisers decide.
  open.post('/demo/decide', (request, response) => {
    const { id, status } = expectShape(request.body, decision);
    const isDecided = [checkupBookings, visits, registrations].some((kind) => kind(service).decide(id, status));
    if (!isDecided) throw new Refusal(404, `No booking ${id} can become ${status}`);
    response.json({ id, status });
  });

  signedIn.get('/api/Notification/getAllUnreadCount', (_request, response) =>
    response.json(memberOf(response).accountId === 'demo' ? UNREAD : 0),
  );
};

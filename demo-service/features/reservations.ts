import * as v from 'valibot';
import { registrations } from '../data/registrations';
import { checkupBookings } from '../data/checkupBookings';
import { visits } from '../data/visits';
import { expectShape, type Feature, Refusal } from '../service';

const decision = v.strictObject({ id: v.number(), status: v.string() });

export const feature: Feature = ({ open }, service) => {
  // What hospitals, health rooms and organisers decide.
  open.post('/demo/decide', (request, response) => {
    const { id, status } = expectShape(request.body, decision);
    const isDecided = [checkupBookings, visits, registrations].some((kind) => kind(service).decide(id, status));
    if (!isDecided) throw new Refusal(404, `No booking ${id} can become ${status}`);
    response.json({ id, status });
  });
};

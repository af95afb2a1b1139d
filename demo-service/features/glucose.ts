/*
 * Records which glucose readings a member deletes: the id has to be among those delivered to them,
 * otherwise the answer is a 404.
 */
import * as v from 'valibot';
import { glucoseReadingsOf } from '../data/glucoseReadings';
import { expectShape, type Feature, memberOf, Refusal, sayOK } from '../service';

const removal = v.strictObject({ id: v.string(), isBloodGlucose: v.literal(true) });

/** The readings of the glucose diary that people delete. */
export const feature: Feature = ({ signedIn }) => {
  signedIn.post('/api/Glucose/remove/record', (request, response) => {
    const { id } = expectShape(request.body, removal);
    const { delivered, removed } = glucoseReadingsOf(memberOf(response));
    if (!delivered.has(id)) throw new Refusal(404, 'There is no such reading');
    // The reading itself isn't touched here; its id is just noted as removed.
    removed.add(id);
    sayOK(response);
  });
};

import * as v from 'valibot';
import { glucoseReadingsOf } from '../data/glucoseReadings';
import { expectShape, memberOf, type Feature } from '../service';
import { vitalSignsBetween } from '../vitalSigns/vitalSigns';

const MOST_DAYS = 100;
const whole = v.pipe(v.unknown(), v.toNumber(), v.integer());
const query = v.pipe(
  v.object({ from: whole, to: whole, offset: v.pipe(whole, v.minValue(-840), v.maxValue(840)) }),
  v.check(({ from, to }) => from <= to && to - from < MOST_DAYS, `from, to: 1 to ${MOST_DAYS} days`),
);

/** Plays the sync of health data; null for who doesn't agree to it. Days are counted since 1970. */
export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/demo/vitalSigns', (request, response) => {
    const span = expectShape(request.query, query);
    const member = memberOf(response);
    const { accountUID, weight, isIot } = member;
    if (!isIot) {
      response.json(null);
      return;
    }
    const person = { uid: accountUID, weight: Number(weight) || 65 };
    const tables = vitalSignsBetween(person, { ...span, now: Date.now() / 1000 });

    const { delivered, removed } = glucoseReadingsOf(member);
    const BloodGlucose = tables.BloodGlucose.filter(({ uuid }) => !removed.has(uuid));
    for (const { uuid } of BloodGlucose) delivered.add(uuid);
    response.json({ ...tables, BloodGlucose });
  });
};

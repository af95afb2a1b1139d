import * as v from 'valibot';
import { createGlucoseMessages } from '../data/glucoseMessages';
import { glucoseReadingsOf } from '../data/glucoseReadings';
import { expectShape, type Feature, memberOf, perMember, Refusal } from '../service';

const removal = v.strictObject({ id: v.string(), isBloodGlucose: v.literal(true) });
const time = v.nullable(v.number());
const filter = v.strictObject({ pushTitle: v.nullable(v.string()), startDate: time, endDate: time });

/** The glucose diary: its messages, and the readings that people delete. */
export const feature: Feature = ({ signedIn }) => {
  const messagesOf = perMember(createGlucoseMessages);

  signedIn
    .get('/api/Glucose/getUnreadCount', (_request, response) =>
      response.json(messagesOf(memberOf(response)).filter(({ isViewed }) => !isViewed).length),
    )
    .post('/api/Glucose/getPushMessages', (request, response) => {
      const { pushTitle, startDate, endDate } = expectShape(request.body, filter);
      const found = messagesOf(memberOf(response)).filter(
        ({ pushTitle: title, pushTime }) =>
          title.includes(pushTitle ?? '') &&
          Date.parse(pushTime) >= (startDate ?? -Infinity) &&
          Date.parse(pushTime) <= (endDate ?? Infinity),
      );
      response.json(found);
    })
    .post('/api/Glucose/remove/record', (request, response) => {
      const { id } = expectShape(request.body, removal);
      const { delivered, removed } = glucoseReadingsOf(memberOf(response));
      if (!delivered.has(id)) throw new Refusal(404, 'There is no such reading');
      removed.add(id);
      response.end();
    });
};

/*
 * Gives each member a list of five reminders, which can be switched on or off and given another
 * number. An update changes the member's own list, so the next request for it shows the new
 * values.
 */
import * as v from 'valibot';
import { expectShape, type Feature, memberOf, perMember, Refusal } from '../service';

/**
 * Other fields of a reminder may come along in the body, but only the id, the switch and the
 * number are used.
 */
const reminder = v.looseObject({
  id: v.number(),
  defType: v.string(),
  defValue: v.picklist(['Y', 'N']),
  num1Value: v.nullable(v.number()),
});

// The order is the service's own, and one of them is none that the app knows.
const remindersOf = perMember(() => [
  { id: 31, defGroup: 'PushMsg', defType: 'VisitDate', defValue: 'Y', num1Value: 1 },
  { id: 32, defGroup: 'PushMsg', defType: 'ActivityDate', defValue: 'N', num1Value: 3 },
  { id: 33, defGroup: 'PushMsg', defType: 'CheckupDate', defValue: 'Y', num1Value: 7 },
  { id: 34, defGroup: 'PushMsg', defType: 'Newsletter', defValue: 'N', num1Value: null },
  { id: 35, defGroup: 'PushMsg', defType: 'TeethClean', defValue: 'Y', num1Value: null },
]);

/** What the service reminds people of. */
export const feature: Feature = ({ signedIn }) => {
  signedIn
    .get('/api/pushMsgNotify/get', (_request, response) => response.json(remindersOf(memberOf(response))))
    .post('/api/pushMsgNotify/update', (request, response) => {
      const reminders = remindersOf(memberOf(response));
      // Merges the two values into the stored reminder and answers with that object, so its group
      // and type come from the store and not from the body.
      const stored = expectShape(request.body, v.array(reminder)).map(({ id, defValue, num1Value }) => {
        const found = reminders.find((each) => each.id === id);
        if (!found) throw new Refusal(404, `There is no reminder ${id}`);
        return Object.assign(found, { defValue, num1Value });
      });
      response.json(stored);
    });
};

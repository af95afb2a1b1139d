import * as v from 'valibot';
import { flag, givenList, text, value } from '../../core/http/fields';
import { get, path, post } from '../../core/http/service';

/** A reminder as the service keeps it. It goes back whole, with whatever else stands in it. */
const reminder = v.looseObject({
  /** What people are reminded of. */
  defType: text,
  /** "Y" or "N" */
  defValue: v.pipe(
    flag,
    v.transform((isOn) => (isOn ? 'Y' : 'N')),
  ),
  /** How many days before the date. */
  num1Value: v.optional(v.nullable(value)),
});
export type Reminder = v.InferOutput<typeof reminder>;

export const getPushMsgNotify = () => get(path`api/pushMsgNotify/get`, givenList(reminder));
/** Answers the reminders as they are stored. */
export const updatePushMsgNotify = (reminders: readonly Reminder[]) =>
  post(path`api/pushMsgNotify/update`, reminders, givenList(reminder));

export const getCleanTeethFlagService = () => get(path`api/getOnePersonalDefinedData/PushMsg/TeethClean`);
export const updateCleanTeethFlagService = (body: object) => post(path`api/updateSinglePersonalDefinedData`, body);

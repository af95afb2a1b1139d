/*
 * Keeps the relatives of a member and signs them up for activities. Saving and deleting work
 * directly on the array that `familyOf` gives. Validating and registering share `readFamily`,
 * which picks the chosen relatives and finds the reason for a refusal. Registering runs the same
 * checks again before it adds one booking per relative, so it doesn't depend on an earlier
 * validation.
 */
import dayjs from 'dayjs';
import * as v from 'valibot';
import type { Activity } from '../data/activities';
import { findActivity, refusalOf, resultOf } from '../data/activityRules';
import { familyOf, genderMap, RELATIONS } from '../data/family';
import type { Member } from '../data/members';
import { registrations, takesPart } from '../data/registrations';
import { expectShape, type Feature, memberOf, Refusal, sayOK } from '../service';

/**
 * Ids may arrive as numbers or as text, which is why comparisons below turn both sides into text.
 */
const id = v.union([v.string(), v.number()]);
/**
 * Entries of the list may carry further fields, such as a whole relative; nothing but their id is
 * read.
 */
const family = v.strictObject({ defineId: v.number(), list: v.array(v.looseObject({ id })) });
/**
 * A null id asks for a new relative, while another id must belong to one in the family. The
 * birthday needs the form 2015/03/09.
 */
const relative = v.looseObject({
  id: v.nullable(id),
  name: v.pipe(v.string(), v.minLength(1)),
  gender: v.picklist(['M', 'F']),
  govId: v.string(),
  birthday: v.pipe(v.string(), v.regex(/^\d{4}\/\d\d\/\d\d$/)),
  phone: v.string(),
  email: v.string(),
  relationship: v.string(),
});

/** The family of a member, and whom of them they take along. */
export const feature: Feature = ({ signedIn }, service) => {
  const bookings = registrations(service);

  signedIn
    .get('/client/activity/relationshipCodes', (_request, response) => {
      response.json({
        relationship: Object.entries(RELATIONS).map(([key, name]) => ({ key, name })),
        genderMap: genderMap(memberOf(response)),
      });
    })
    .get('/accountRelationship/dependents', (_request, response) => response.json(familyOf(memberOf(response))))
    .post('/accountRelationship/saveOrUpdate', (request, response) => {
      const member = memberOf(response);
      const {
        id: given,
        name,
        gender,
        govId,
        birthday,
        phone,
        email,
        relationship,
      } = expectShape(request.body, relative);
      // Fields are picked by name because the loose shape lets unknown ones through, and these
      // must not end up in the stored relative.
      const data = { name, gender, govId, birthday, phone, email, relationship };
      const relatives = familyOf(member);
      // A null id becomes 'null', which equals no numeric id, so it falls through to the creation
      // below.
      const known = relatives.find((one) => String(one.id) === String(given));
      // Changes the stored object in place; its id, creator and creation date stay as they were.
      if (known) Object.assign(known, data, { modifier: member.accountUID, modifyDate: Date.now() });
      else if (given !== null) throw new Refusal(404, `There is nobody with the number ${given} in the family`);
      else {
        // New numbers follow the highest one and start at 901: an empty family gives 901, and 901
        // with 904 gives 905. The 900 also keeps Math.max from returning -Infinity for an empty
        // list.
        const last = Math.max(900, ...relatives.map((one) => one.id));
        const { accountUID } = member;
        const created = { accountUid: accountUID, creator: accountUID, createDate: Date.now() };
        relatives.push({ id: last + 1, ...data, ...created, modifier: null, modifyDate: null });
      }
      // When nobody was known, the push above has just put the new relative at the end.
      response.json(known ?? relatives.at(-1));
    })
    .delete('/accountRelationship/accountRelationship/:id', (request, response) => {
      const relatives = familyOf(memberOf(response));
      const index = relatives.findIndex((one) => String(one.id) === request.params.id);
      if (index < 0) throw new Refusal(404, `There is nobody with the number ${request.params.id} in the family`);
      // Removes the relative from the array itself, so a copy from `familyOf` would leave the
      // family unchanged.
      relatives.splice(index, 1);
      sayOK(response);
    });

  // Gives the first reason against the whole group, or what the general rules in `refusalOf` say.
  // The order of the checks decides which message people see when several apply.
  const familyRefusalOf = (activity: Activity, member: Member, chosen: ReturnType<typeof familyOf>) => {
    // Bookings keep the activity as text in `spot`, hence the conversion of its number.
    const rows = bookings.of(member).filter(({ spot }) => spot === String(activity.defineId));
    // Bookings of relatives hold a name and no id, so a relative counts as registered when an
    // active row bears the same name.
    const known = chosen.find(({ name }) =>
      rows.some((row) => row.kind === 'dependents' && row.name === name && takesPart(row)),
    );
    // Counts completed years: with a minimum age of 6, a child born on 2018/06/10 is refused on
    // 2024/06/09 and accepted a day later. One child who is too young refuses the whole group.
    const isTooYoung = chosen.some(({ birthday }) => dayjs().diff(dayjs(birthday), 'year') < activity.minAge);
    if (activity.employeeFlag) return '僅限同仁報名';
    // The member's own booking is recognised by a kind other than 'dependents'.
    if (activity.selfFlag && !rows.some(({ kind }) => kind !== 'dependents')) return '請先完成本人報名';
    if (known) return `${known.name}已報名此活動`;
    if (isTooYoung) return `${activity.minAge} 歲以下眷屬無法參加`;
    return refusalOf(service, activity, member, chosen.length);
  };
  const readFamily = (body: unknown, member: Member) => {
    const { defineId, list } = expectShape(body, family);
    // Starts from the family instead of the list, so ids of strangers drop out and an id sent
    // twice counts once.
    const chosen = familyOf(member).filter((one) => list.some((given) => String(given.id) === String(one.id)));
    return { defineId, chosen, refusal: familyRefusalOf(findActivity(service, defineId), member, chosen) };
  };
  signedIn
    .post('/client/activity/validateFamily', (request, response) => {
      response.json(resultOf(readFamily(request.body, memberOf(response)).refusal));
    })
    .post('/client/activity/registerFamily', (request, response) => {
      const member = memberOf(response);
      const { defineId, chosen, refusal } = readFamily(request.body, member);
      // A refusal leaves nothing to loop over, so the group is booked as a whole or not at all.
      for (const { name, relationship } of refusal === null ? chosen : []) {
        bookings.add({
          member,
          status: 'ACTIVITY-WAIT',
          spot: String(defineId),
          kind: 'dependents',
          name,
          relation: RELATIONS[relationship] ?? relationship,
          inviter: null,
          answers: {},
        });
      }
      response.json(resultOf(refusal));
    });
};

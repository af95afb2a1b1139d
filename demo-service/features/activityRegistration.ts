/*
 * Changes who takes part in an activity: members register or cancel, invite colleagues, and
 * accept, decline or withdraw invitations. Each registration is a row in the service's bookings,
 * and after it is added only its status and answers change; no row is deleted here. What speaks
 * against a booking comes as a text, with null for nothing, and is sent back as an ordinary
 * result, while a call about an invitation that is no longer pending throws a Refusal. Checks come
 * before any write, so a refused call leaves the bookings as they were.
 */
import * as v from 'valibot';
import { findActivity, ownRefusalOf, refusalOf, resultOf } from '../data/activityRules';
import { contactOf } from '../data/contacts';
import type { Member } from '../data/members';
import { type Registration, registrations } from '../data/registrations';
import { expectShape, type Feature, memberOf, Refusal, sayOK } from '../service';

const id = v.union([v.string(), v.number()]);
const answers = {
  answer: v.nullable(v.record(v.string(), v.unknown())),
  answerHtml: v.nullish(v.string()),
  propertyJson: v.unknown(),
};
const ownRegistration = v.strictObject({ defineId: v.number(), ...answers });
const acceptance = v.strictObject({ resvId: id, ...answers });
/**
 * Only accountUID is needed. The entries are loose, unlike the object around them, so a whole
 * candidate from the search can be sent back.
 */
const colleagues = v.strictObject({ defineId: v.number(), list: v.array(v.looseObject({ accountUID: v.string() })) });
const search = v.strictObject({
  accId: v.string(),
  accName: v.string(),
  defineId: v.number(),
  deptCodes: v.array(v.string()),
  locationCodes: v.array(v.string()),
  roleCodes: v.array(v.string()),
});

/** People at work who have no account yet, for whoever looks for very many. */
const STRANGERS = Array.from({ length: 1000 }, (_value, index) => ({
  accountId: `e${10_000 + index}`,
  accountName: `同仁 ${index + 1}`,
  accountUID: `stranger-${index}`,
  companyId: 'demo',
  deptCode: 'DIG',
  deptName: '數位服務事業群',
  sectionName: '產品發展部',
  locationName: '臺北總公司',
  email: '',
  mobile: '',
}));

const candidateOf = (member: Member) => {
  const { deptCode, dept, section, location, emailOffice, mobile } = contactOf(member);
  return {
    accountId: member.accountId,
    accountName: member.accountName,
    accountUID: member.accountUID,
    companyId: member.companyId,
    deptCode,
    deptName: dept,
    sectionName: section,
    locationName: location,
    email: emailOffice,
    mobile,
  };
};

/** Who takes part: people themselves, and whom they invite at work. */
export const feature: Feature = ({ signedIn }, service) => {
  const bookings = registrations(service);
  const cancel = (row: Registration) => {
    row.status = 'ACTIVITY-CANCEL';
  };

  signedIn
    .post('/client/activity/registerSelf', (request, response) => {
      const member = memberOf(response);
      const { defineId, answer } = expectShape(request.body, ownRegistration);
      const activity = findActivity(service, defineId);
      // The first reason found is the one reported. The questionnaire comes last, so nobody is
      // asked to fill it in for an activity they can't join anyway.
      const refusal =
        ownRefusalOf(service, activity, member) ??
        refusalOf(service, activity, member, 1) ??
        (activity.preSurveyId && !answer ? '請先填寫前測問卷' : null);
      if (refusal === null) {
        bookings.add({
          member,
          status: 'ACTIVITY-WAIT',
          spot: String(defineId),
          kind: 'self',
          name: member.accountName,
          relation: null,
          inviter: null,
          answers: answer ? { pre: answer } : {},
        });
      }
      response.json(resultOf(refusal));
    })
    .delete('/client/activity/doCancel/:id', (request, response) => {
      cancel(bookings.find(memberOf(response), request.params.id));
      sayOK(response);
    });

  // Invitations between colleagues

  const invitationOf = (member: Member, given: string | number) => {
    const row = bookings.find(member, given);
    // An invitation can be declined or withdrawn only while it is pending; doing so twice, or
    // after it was accepted, gives a 409.
    if (row.status !== 'ACTIVITY-INVITE') throw new Refusal(409, `Nobody is invited by ${given} any more`);
    return row;
  };
  signedIn
    .post('/client/activity/doAccept', (request, response) => {
      const member = memberOf(response);
      const { resvId, answer } = expectShape(request.body, acceptance);
      const row = bookings.find(member, resvId);
      const activity = findActivity(service, row.spot);
      // Checks the status itself instead of using invitationOf, so a lapsed invitation comes back
      // as a message and not as a 409.
      const refusal =
        (row.status === 'ACTIVITY-INVITE' ? null : '此邀請已失效') ??
        ownRefusalOf(service, activity, member) ??
        refusalOf(service, activity, member, 1);
      if (refusal === null) {
        row.status = 'ACTIVITY-INVITEO';
        // Without an answer, the row keeps the ones it has.
        if (answer) row.answers.pre = answer;
      }
      response.json(resultOf(refusal));
    })
    .delete('/client/activity/doReject/:id', (request, response) => {
      invitationOf(memberOf(response), request.params.id).status = 'ACTIVITY-INVITEX';
      sayOK(response);
    })
    .delete('/client/activity/doCancleInvite/:id', (request, response) => {
      const row = bookings.get(request.params.id);
      // The row belongs to the colleague, so it is looked up by id alone and the inviter is
      // compared. An unknown id and a registration without an inviter both end here.
      if (row?.inviter !== memberOf(response)) throw new Refusal(404, `Nobody was invited by ${request.params.id}`);
      cancel(invitationOf(row.member, row.id));
      sayOK(response);
    });

  const companyOf = ({ companyId }: Member) => service.members.filter((member) => member.companyId === companyId);
  signedIn.post('/accountRelationship/findColleagues', (request, response) => {
    const member = memberOf(response);
    const { accId, accName, deptCodes } = expectShape(request.body, search);
    const candidates = [
      ...companyOf(member)
        .filter((other) => other !== member)
        .map(candidateOf),
      ...(member.accountId === 'large' ? STRANGERS : []),
    ];
    // All three conditions must hold. An empty text is part of every string and an empty list of
    // departments allows each, so an empty search finds everybody.
    response.json(
      candidates.filter(
        ({ accountId, accountName, deptCode }) =>
          accountId.toLowerCase().includes(accId.toLowerCase()) &&
          accountName.includes(accName) &&
          (deptCodes.length === 0 || deptCodes.includes(deptCode)),
      ),
    );
  });

  /** Whom a member wants to invite, and why that can't be. */
  const readInvitations = (body: unknown, member: Member) => {
    const { defineId, list } = expectShape(body, colleagues);
    const activity = findActivity(service, defineId);
    const invited = companyOf(member).filter(({ accountUID }) => list.some((one) => one.accountUID === accountUID));
    const isAsked = (other: Member) =>
      bookings.of(other).some(({ spot, inviter, status }) => {
        // Only a pending invitation by this same member counts; one that was declined or withdrawn
        // doesn't stop a new one here.
        return spot === String(defineId) && inviter === member && status === 'ACTIVITY-INVITE';
      });
    const refusals = invited.map((other) =>
      isAsked(other) ? `您已邀請${other.accountName}` : ownRefusalOf(service, activity, other),
    );
    // Counts first: if two are listed and only one has an account in the company, the whole
    // request is refused. A colleague listed twice is found once and has the same effect. Then
    // come reasons against single people, and last those against the activity.
    const refusal =
      invited.length < list.length
        ? '部分同仁尚未啟用帳號'
        : (refusals.find((reason) => reason !== null) ?? refusalOf(service, activity, member, 0));
    return { defineId, invited, refusal };
  };
  signedIn
    .post('/client/activity/validateColleagues', (request, response) => {
      response.json(resultOf(readInvitations(request.body, memberOf(response)).refusal));
    })
    .post('/client/activity/registerColleagues', (request, response) => {
      const inviter = memberOf(response);
      const { defineId, invited, refusal } = readInvitations(request.body, inviter);
      // All or nothing: if one of three colleagues is refused, the loop gets an empty list and
      // nobody is invited. The checks run again here, whatever validateColleagues answered before.
      for (const member of refusal === null ? invited : []) {
        bookings.add({
          member,
          status: 'ACTIVITY-INVITE',
          spot: String(defineId),
          kind: 'colleague',
          name: member.accountName,
          relation: null,
          inviter,
          answers: {},
        });
      }
      response.json(resultOf(refusal));
    });
};

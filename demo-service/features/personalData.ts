/*
 * Stores a member's personal details and health norms, and keeps the step at which the first setup
 * goes on. Both updates check the body and then call begin, which refuses data for another account
 * before a field is changed. Details go to the member and the contact, norms to an object of their
 * own that starts with defaults. The request for defined data puts the norms and the member's
 * details together in one answer.
 */
import * as v from 'valibot';
import { contactOf } from '../data/contacts';
import { type Member, SETUP_STEPS, type SetupStep } from '../data/members';
import { expectShape, memberOf, perMember, Refusal, sayOK, type Feature } from '../service';

const measure = v.union([v.number(), v.string()]);
/**
 * A switch comes as a boolean or as "0" or "1"; after the check it is a boolean in either case.
 */
const flag = v.union([
  v.boolean(),
  v.pipe(
    v.picklist(['0', '1']),
    v.transform((text) => text === '1'),
  ),
]);

/**
 * Each field may be missing, which leaves the stored value alone, but an unknown field is refused.
 * The birthday comes with dashes here and is stored with slashes.
 */
const partialData = v.strictObject({
  accountUid: v.optional(v.string()),
  updateType: v.optional(v.string()),
  isIot: v.optional(flag),
  email: v.optional(v.string()),
  mobile: v.optional(v.string()),
  birthday: v.optional(v.pipe(v.string(), v.regex(/^\d{4}-\d\d-\d\d$/))),
  govId: v.optional(v.string()),
  height: v.optional(measure),
  weight: v.optional(measure),
  editWeight: v.optional(measure),
  sHeight: v.optional(measure),
});

/**
 * Each name belongs to a norm, as systolicBlood1Type does to systolicBlood1, and goes out beside
 * its value.
 */
const TYPES = {
  diastolicBlood1Type: 'DiastolicLow',
  diastolicBlood2Type: 'DiastolicHigh',
  systolicBlood1Type: 'SystolicLow',
  systolicBlood2Type: 'SystolicHigh',
  heartrate1Type: 'HeartRateLow',
  heartrate2Type: 'HeartRateHigh',
  exerciseDefName: 'DailyStep',
  sleepDefName: 'SleepTime',
};
/**
 * Takes numbers and texts such as "120". An empty text turns into 0 and is refused, as are zero
 * and negative values.
 */
const bound = v.pipe(v.unknown(), v.toNumber(), v.gtValue(0));
/**
 * Unlike the strict shape above, this one lets unknown fields pass and drops them.
 */
const definedData = v.object({
  accountUid: v.optional(v.string()),
  updateType: v.optional(v.string()),
  diastolicLow: bound,
  diastolicHigh: bound,
  systolicLow: bound,
  systolicHigh: bound,
  heartRateLow: bound,
  heartRateHigh: bound,
  // Empty until the person has seen the step that asks for them.
  dailyStep: v.pipe(v.unknown(), v.toNumber(), v.minValue(0)),
  sleepTime: v.pipe(v.string(), v.regex(/^(\d\d?:\d\d?)?$/)),
});

const isStep = (name: string | undefined): name is SetupStep => SETUP_STEPS.some((step) => step === name);

/** Keeps where the first setup goes on. Other names come from the settings and mean nothing here. */
const begin = (member: Member, { accountUid, updateType }: { accountUid?: string; updateType?: string }) => {
  // The account id may be left out; only one that differs from the member's own is refused.
  if (accountUid !== undefined && accountUid !== member.accountUID) {
    throw new Refusal(403, 'accountUid: these data belong to another account');
  }
  if (isStep(updateType)) member.initSetting = updateType;
};

export const feature: Feature = ({ signedIn }, { members }) => {
  const normsOf = perMember(() => ({
    diastolicBlood1: 60,
    diastolicBlood2: 80,
    systolicBlood1: 90,
    systolicBlood2: 120,
    heartrate1: 60,
    heartrate2: 100,
    exercise: 8000,
    sleep: '23:00',
  }));
  const standardData = (member: Member) => ({
    ...normsOf(member),
    ...TYPES,
    birthday: member.birthday,
    govId: member.govId,
    isPersonalModify: member.isPersonalModify,
    weight: member.weight,
    height: member.height,
    initSetting: member.initSetting,
  });

  signedIn.post('/api/updatePersonalPartialData', (request, response) => {
    const member = memberOf(response);
    const given = expectShape(request.body, partialData);
    // Comes before any change, so a refused id leaves the member untouched. Sending one's own id
    // again is allowed, and an empty one is not compared.
    if (given.govId && members.some((other) => other !== member && other.govId === given.govId)) {
      response.json({ status: false, code: '3001', message: '此身分證字號已被其他帳號使用' });
      return;
    }
    begin(member, given);
    // The test is for a missing value and not for a false one, so switching isIot off is stored.
    // The same holds below: an empty text replaces what was there.
    member.isIot = given.isIot ?? member.isIot;
    const contact = contactOf(member);
    contact.emailOffice = given.email ?? contact.emailOffice;
    contact.mobile = given.mobile ?? contact.mobile;
    // Turns 1990-05-01 into 1990/05/01, the form that the check for a forgotten password expects.
    member.birthday = given.birthday?.replaceAll('-', '/') ?? member.birthday;
    member.govId = given.govId ?? member.govId;
    member.height = given.height ?? member.height;
    member.weight = given.weight ?? member.weight;
    const { emailOffice, mobile } = contact;
    const { height, weight, birthday, govId } = member;
    // Only who the person is comes back.
    if (given.govId) response.json({ status: true, weight, user: { emailOffice, mobile, height, birthday, govId } });
    else response.json({ status: true, code: '200' });
  });

  signedIn
    .get('/api/getPersonalDefinedData', (_request, response) => response.json(standardData(memberOf(response))))
    .post('/api/updatePersonalDefinedData', (request, response) => {
      const member = memberOf(response);
      const given = expectShape(request.body, definedData);
      begin(member, given);
      const norms = normsOf(member);
      // An empty dailyStep has become 0 and an empty sleepTime stays an empty text; both count as
      // not given and keep the earlier norm, at first 8000 steps and 23:00. The six bounds are
      // always replaced.
      Object.assign(norms, {
        diastolicBlood1: given.diastolicLow,
        diastolicBlood2: given.diastolicHigh,
        systolicBlood1: given.systolicLow,
        systolicBlood2: given.systolicHigh,
        heartrate1: given.heartRateLow,
        heartrate2: given.heartRateHigh,
        exercise: given.dailyStep || norms.exercise,
        sleep: given.sleepTime || norms.sleep,
      });
      sayOK(response);
    });
};

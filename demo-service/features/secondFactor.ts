import * as v from 'valibot';
import { contactOf } from '../data/contacts';
import { expectShape, memberOf, perMember, sessionOf, type Feature } from '../service';

/** The code of every SMS. */
const CODE = '123456';
const SENDS = 5;
const WAIT = 3 * 60_000;

const mobile = v.pipe(v.string(), v.regex(/^09\d{8}$/));
const receiver = v.strictObject({ phone: v.optional(mobile) });
const answer = v.strictObject({ verifyCode: v.string() });
const signature = v.strictObject({ signatureData: v.string() });
const registration = v.strictObject({
  type: v.picklist(['TOUCH_ID', 'FACE_ID', 'BIOMETRIC']),
  key: v.pipe(v.string(), v.nonEmpty()),
  signatureData: v.pipe(v.string(), v.nonEmpty()),
});

export const feature: Feature = ({ signedIn }, { log }) => {
  const sendsOf = perMember((): { times: number[] } => ({ times: [] }));

  signedIn.get('/api/authenticate/type', (_request, response) => {
    const { member, isVerified } = sessionOf(response);
    response.json({
      accountUid: member.accountUID,
      biometryType: member.biometrics?.type ?? null,
      validTfa: isVerified,
      phone: contactOf(member).mobile,
    });
  });

  signedIn.post('/api/authenticate/otp/send', (request, response) => {
    const member = memberOf(response);
    const { phone = contactOf(member).mobile } = expectShape(request.body, receiver);
    const sends = sendsOf(member);
    sends.times = sends.times.filter((time) => time > Date.now() - WAIT);
    if (!phone || sends.times.length === SENDS) {
      response.json(false);
      return;
    }
    sends.times.push(Date.now());
    log(`SMS to ${phone}: your code is ${CODE}`);
    response.json(true);
  });

  signedIn.post('/api/authenticate/otp/verify', (request, response) => {
    const isRight = expectShape(request.body, answer).verifyCode === CODE;
    if (isRight) sessionOf(response).isVerified = true;
    response.json(isRight);
  });

  signedIn.post('/api/authenticate/signature/verify', (request, response) => {
    const { signatureData } = expectShape(request.body, signature);
    const isRight = signatureData === memberOf(response).biometrics?.signatureData;
    if (isRight) sessionOf(response).isVerified = true;
    response.json(isRight);
  });

  signedIn.post('/api/authenticate/device/update', (request, response) => {
    memberOf(response).biometrics = expectShape(request.body, registration);
    response.json(true);
  });

  signedIn.delete('/api/authenticate/device/reset', (_request, response) => {
    memberOf(response).biometrics = null;
    response.end();
  });
};

/*
 * Covers the way into the service and what a client reads or confirms once it is in: company
 * look-up, login, a forgotten password, the current user, the privacy policy and logout. The open
 * routes find the member by company and account, while the signed-in ones take the member from the
 * response. Login accepts the usual or the temporary password, ties the account to the device and
 * opens a session. A login with the temporary password leaves a mark that the answer about the
 * current user passes on.
 */
import * as v from 'valibot';
import { COMPANIES, companyOf } from '../data/companies';
import { contactOf } from '../data/contacts';
import type { Member } from '../data/members';
import { expectShape, memberOf, readForm, sessionOf, type Feature, sayOK } from '../service';

const companyQuery = v.object({ companyId: v.string() });
const deviceQuery = v.object({
  companyId: v.string(),
  username: v.string(),
  deviceToken: v.pipe(v.string(), v.nonEmpty()),
});
/**
 * The device information arrives as JSON text inside a form field, so it is parsed first and its
 * fields are checked afterwards. A login without isForced set to true does not pass.
 */
const loginForm = v.strictObject({
  username: v.string(),
  password: v.string(),
  companyId: v.string(),
  deviceInfo: v.pipe(
    v.string(),
    v.transform((text): unknown => JSON.parse(text)),
    v.looseObject({ deviceToken: v.pipe(v.string(), v.nonEmpty()), appCode: v.string(), isForced: v.literal(true) }),
  ),
});
const deviceInfo = v.strictObject({ deviceToken: v.string(), platformId: v.nullish(v.string()) });
/**
 * The birthday has to come with slashes because mailPassword compares it as text with the stored
 * one.
 */
const forgotten = v.strictObject({
  accountId: v.string(),
  birthday: v.pipe(v.string(), v.regex(/^\d{4}\/\d\d\/\d\d$/)),
  companyId: v.string(),
});
const approval = v.strictObject({ updateType: v.literal('InitSetup') });

/**
 * Company and account ids match whatever their case, at login as well as for a forgotten password.
 */
const isSame = (one: string, other: string) => one.toLowerCase() === other.toLowerCase();

export const feature: Feature = ({ open, signedIn }, { members, sessions, log }) => {
  const find = (companyId: string, accountId: string) =>
    members.find((member) => isSame(member.companyId, companyId) && isSame(member.accountId, accountId));

  open.get('/api/company/getCompanyListByCompanyId', (request, response) => {
    const company = companyOf(expectShape(request.query, companyQuery).companyId);
    response.json({
      list: company ? [{ companyShortName: company.companyShortName, companyPhoto: company.companyPhoto }] : [],
    });
  });

  // The answer is true when the account has no device yet or already has this one, and false when
  // it is tied to another.
  open.post('/mobile/user/checkDeviceToken', (request, response) => {
    const { companyId, username, deviceToken } = expectShape(request.query, deviceQuery);
    const member = find(companyId, username);
    // An unknown account gets an empty answer.
    if (!member) response.end();
    else response.json([null, deviceToken].includes(member.deviceToken));
  });

  open.post('/login.html', async (request, response) => {
    const form = expectShape(await readForm(request), loginForm);
    const member = find(form.companyId, form.username);
    // An unknown account and a wrong password get the same answer. An unset temporary password
    // cannot match, since the form always holds a text.
    if (!member || ![member.password, member.temporaryPassword].includes(form.password)) {
      response.json({ success: false });
      return;
    }
    // The current user is then reported with status false.
    if (form.password === member.temporaryPassword) member.mustChangePassword = true;
    // Has to be read before the next line overwrites it. For a first device null becomes
    // undefined, and the field is missing from the answer.
    const preDeviceToken = member.deviceToken ?? undefined;
    member.deviceToken = form.deviceInfo.deviceToken;
    // The second argument is false only for a company with tfaFlag set. The key comes from the
    // member, not from the form, whose company id may differ in case.
    const token = sessions.open(member, !COMPANIES[member.companyId]?.tfaFlag);
    response.set('x-auth-token', token).cookie('visit', member.accountUID, { httpOnly: true, sameSite: 'lax' });
    response.json({ success: true, preDeviceToken });
  });

  // The checks run in order and the first that fails decides the message. An unknown member has no
  // birthday to match, so the answer is the same as for a wrong one. Only when all have passed is
  // the temporary password set and the mail logged.
  const mailPassword = (member: Member | undefined, birthday: string) => {
    if (member?.birthday !== birthday) return { status: false, message: 'userInfo.error.verificationFailed' };
    const { emailOffice } = contactOf(member);
    if (!emailOffice) return { status: false, message: 'userInfo.error.noEmail' };
    // A temporary password that is still set blocks another request, so the one already sent stays
    // valid.
    if (member.temporaryPassword) return { status: false, message: 'userInfo.error.tempNotExpired' };
    member.temporaryPassword = 'Renewed2026';
    log(`Mail to ${emailOffice}: your new password is ${member.temporaryPassword}`);
    return { status: true, message: `userInfo.send_success{{mail}}${emailOffice}` };
  };
  open.post('/forgetPassword', (request, response) => {
    const { companyId, accountId, birthday } = expectShape(request.body, forgotten);
    response.json(mailPassword(find(companyId, accountId), birthday));
  });

  signedIn.get('/currentUser', (_request, response) => {
    const member = memberOf(response);
    const { emailOffice, mobile, officeTelExt, locationCode } = contactOf(member);
    response.json({
      accountUID: member.accountUID,
      accountId: member.accountId,
      accountName: member.accountName,
      companyId: member.companyId,
      companyBasic: { tfaFlag: companyOf(member.companyId)?.tfaFlag },
      gender: member.gender,
      birthday: member.birthday,
      govId: member.govId,
      emailOffice,
      mobile,
      officeTelExt,
      location: locationCode,
      isIot: member.isIot,
      isKeyreport: member.hasReadKeyReport,
      glucose: true,
      mhbSdkVersion: '1',
      status: !member.mustChangePassword,
    });
  });

  signedIn.get('/api/setting', (_request, response) => response.json({ core: memberOf(response).navigators }));

  signedIn.post('/api/updateDeviceToken', (request, response) => {
    memberOf(response).deviceToken = expectShape(request.body, deviceInfo).deviceToken;
    sayOK(response);
  });

  // Confirms the call without changing anything.
  signedIn.put('/protobuf/sync/reset', (_request, response) => sayOK(response));

  signedIn.get('/isApprove', (_request, response) => {
    response.json({ status: memberOf(response).hasAcceptedPolicy, url: '/privacyPolicy.html' });
  });

  signedIn.post('/privacy/approveViaApp', (request, response) => {
    const member = memberOf(response);
    // The schema lets only InitSetup through, so accepting the policy also puts the member at that
    // step of the setup.
    member.initSetting = expectShape(request.body, approval).updateType;
    member.hasAcceptedPolicy = true;
    sayOK(response);
  });

  signedIn.post('/admin/sendMail/sendFirstLoginMail', (_request, response) => {
    log(`Mail to ${contactOf(memberOf(response)).emailOffice}: welcome`);
    sayOK(response);
  });

  signedIn.get('/api/company/info', (_request, response) => {
    // The empty object lets a member of an unknown company get an answer without either field
    // instead of an error.
    const { emergencyPhone, emergencyServiceHours } = companyOf(memberOf(response).companyId) ?? {};
    response.json({ emergencyPhone, emergencyServiceHours });
  });

  signedIn.post('/doLogout', (_request, response) => {
    sessions.close(sessionOf(response));
    sayOK(response);
  });
};

import * as v from 'valibot';
import { companyOf, COMPANIES } from '../data/companies';
import { contactOf } from '../data/contacts';
import type { Member } from '../data/members';
import { expectShape, memberOf, readForm, Refusal, type Feature } from '../service';

const RELATIONSHIPS = [
  { key: 'spouse', name: '配偶' },
  { key: 'family', name: '家人' },
  { key: 'friend', name: '朋友' },
  { key: 'colleague', name: '同事' },
];

const open = v.nullish(v.string(), '');
const contact = v.strictObject({
  active_flag: v.literal('Y'),
  emailOffice: v.string(),
  emailOther: open,
  phone: open,
  mobile: open,
  officeTelExt: open,
  Emp_PostalNo: open,
  Emp_address: open,
  emergencyName: open,
  emrRelationship: open,
  emergencyPhone: open,
});
const passwords = v.object({ password: v.string(), newPassword: v.string(), confirmPassword: v.string() });

const personOf = (member: Member) => {
  const company = companyOf(member.companyId) ?? COMPANIES.demo;
  const reached = contactOf(member);
  return {
    accountUID: member.accountUID,
    accountId: member.accountId,
    accountName: member.accountName,
    gender: member.gender,
    birthday: member.birthday,
    govId: member.govId,
    height: member.height,
    weight: member.weight,
    photo: member.photo,
    isIot: member.isIot ? '1' : '0',
    active_flag: 'Y',
    company: company?.companyShortName,
    companyPhoto: company?.companyPhoto,
    ...reached,
    emrRelationshipName: RELATIONSHIPS.find(({ key }) => key === reached.emrRelationship)?.name ?? '',
  };
};

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/getUserInfo', (_request, response) => response.json(personOf(memberOf(response))));

  signedIn.post('/api/updatePersonalData', (request, response) => {
    const member = memberOf(response);
    Object.assign(contactOf(member), expectShape(request.body, contact));
    response.json({ user: personOf(member) });
  });

  signedIn.put('/api/user/changePassword', (request, response) => {
    const member = memberOf(response);
    const { password, newPassword, confirmPassword } = expectShape(request.body, passwords);
    if (newPassword !== confirmPassword) throw new Refusal(400, 'confirmPassword: differs from newPassword');
    const isRight = [member.password, member.temporaryPassword].includes(password);
    if (isRight) Object.assign(member, { password: newPassword, temporaryPassword: null, mustChangePassword: false });
    response.json({ status: isRight });
  });

  signedIn.get('/api/user/emrRelationship', (_request, response) => response.json(RELATIONSHIPS));

  signedIn.post('/api/updatePhoto', async (request, response) => {
    const { photo } = await readForm(request);
    if (!(photo instanceof Blob)) throw new Refusal(400, 'photo: a file is expected');
    const member = memberOf(response);
    member.photo = Buffer.from(await photo.arrayBuffer()).toString('base64');
    response.json({ photo: member.photo });
  });

  signedIn.post('/api/deletePhoto', (_request, response) => {
    memberOf(response).photo = null;
    response.json({ photo: null });
  });
};

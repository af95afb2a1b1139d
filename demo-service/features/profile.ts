import { companyOf, COMPANIES } from '../data/companies';
import { contactOf } from '../data/contacts';
import { memberOf, readForm, Refusal, type Feature } from '../service';

const RELATIONSHIPS = [
  { key: 'spouse', name: '配偶' },
  { key: 'family', name: '家人' },
  { key: 'friend', name: '朋友' },
  { key: 'colleague', name: '同事' },
];

export const feature: Feature = ({ signedIn }) => {
  signedIn.get('/api/getUserInfo', (_request, response) => {
    const member = memberOf(response);
    const company = companyOf(member.companyId) ?? COMPANIES.demo;
    response.json({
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
      ...contactOf(member),
    });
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

import { waitFor } from '@testing-library/react-native';
import { AVATAR_SOURCE } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { configureStore } from '../../app/store/configureStore';
import { ask } from '../../test/app';
import { ok, playService } from '../../test/service';
import { updatePersonalData, updatePersonalDefinedData } from '../setup/initSetupActions';
import { deletePhoto, editPhoto, editProfile, getEmrRelationship, getPersonalInfo } from './profileActions';
import type { ContactForm } from './profileService';

const service = playService();
const store = configureStore();
const profile = () => store.getState().personProfile;

test('a profile may lack whatever is empty', async () => {
  service.answer('api/getUserInfo', { accountId: 'demo', height: null });
  await ask(store, getPersonalInfo());
  expect(profile().personalInfo).toMatchObject({ accountId: 'demo', height: '', mobile: '' });
});

test('the relationship to the emergency contact gets its name', async () => {
  service.answer('api/user/emrRelationship', [{ key: 'friend', name: 'Friend' }]);
  service.answer('api/getUserInfo', { emrRelationship: 'friend' });
  await ask(store, getEmrRelationship());
  expect(profile().data.emrRelationshipName).toBe('Friend');
});

test('a profile that comes after a save knows of it, whenever it was asked for', async () => {
  const before = { mobile: '0900000101', photo: 'Zm90bw==' };
  const after = { mobile: '0900000102', photo: null };
  service.answer('api/getUserInfo', before);
  service.answer('api/deletePhoto', {});
  service.answer('api/updatePersonalData', { user: after });
  const asked = service.count('api/getUserInfo');
  const release = service.hold('api/getUserInfo');
  const late = [getPersonalInfo(), getEmrRelationship()].map((question) => ask(store, question));
  await waitFor(() => expect(service.count('api/getUserInfo')).toBe(asked + 2));
  service.answer('api/getUserInfo', after);
  await ask(store, deletePhoto());
  await ask(store, editProfile(after as unknown as ContactForm));
  release();
  await Promise.all(late);
  expect(profile().personalInfo).toMatchObject(after);
  expect(AppGlobal.avatarSource).toBe(AVATAR_SOURCE);
});

test('a new photo shows everywhere until it is deleted', async () => {
  service.answer('api/updatePhoto', { photo: 'Zm90bw==' });
  service.answer('api/deletePhoto', {});
  await ask(store, editPhoto(new FormData()));
  expect(AppGlobal.avatarSource).toMatchObject({ uri: 'data:image/jpeg;base64,Zm90bw==' });
  await ask(store, deletePhoto());
  expect(AppGlobal.avatarSource).toBe(AVATAR_SOURCE);

  service.answer('api/updatePhoto', { photo: 'Zm90bw=="), url("https://elsewhere.example' });
  await ask(store, editPhoto(new FormData()));
  expect(AppGlobal.avatarSource).toBe(AVATAR_SOURCE);
});

test.each([
  ['a result code', { status: true, code: '200' }],
  ['a yes', true],
  ['an empty list', []],
  ['a text', ok],
])('a save is done when the service answers no more than %s', async (_name, reply) => {
  for (const [path, request] of [
    ['api/updatePersonalPartialData', updatePersonalData({ isIot: true })],
    ['api/updatePersonalDefinedData', updatePersonalDefinedData({ dailyStep: '9000' })],
    ['api/updatePersonalData', editProfile({ mobile: '0900000102' } as ContactForm)],
  ] as const) {
    service.answer(path, reply);
    expect((await ask(store, request)).type).toMatch(/SUCCESS$/);
  }
});

test('other forms begin with the contact data that were saved last', async () => {
  service.answer('api/updatePersonalData', {});
  const saved = { emailOffice: 'lin@example.com', mobile: '0900000102', officeTelExt: '2102' };
  await ask(store, editProfile(saved as ContactForm));
  const { mail, mobile, officeTelExt } = AppGlobal;
  expect({ emailOffice: mail, mobile, officeTelExt }).toEqual(saved);
});

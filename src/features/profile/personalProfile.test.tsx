import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { ask, renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { editProfile } from './profileActions';
import { CONTACT_FIELDS, type ContactForm } from './profileService';
import { ContactData } from './screens/ContactData';
import { EditProfile } from './screens/EditProfile';
import { PersonalProfile } from './screens/PersonalProfile';

test('a profile that cannot be had leaves the way to the password open', async () => {
  playService({ 'api/getUserInfo': status(500) });
  renderScreen(PersonalProfile);
  await screen.findByRole('button', { name: '再試一次' });
  screen.getByRole('button', { name: '密碼更改' });
});

const SAVE = 'api/updatePersonalData';
const person = { ...Object.fromEntries(CONTACT_FIELDS.map((field) => [field, 'a@b.example'])), photo: null };

test('contact data whose save was never answered are shown and changed as the service has them', async () => {
  const service = playService({ 'api/getUserInfo': person, 'api/user/emrRelationship': [], [SAVE]: status(503) });
  const { store, cover, comeBack } = renderScreen(ContactData);
  const edit = () => screen.getByRole('button', { name: '編輯' });
  await waitFor(() => expect(edit()).toBeEnabled());
  cover();
  await act(() => ask(store, editProfile({} as ContactForm)));
  service.answer('api/getUserInfo', { ...person, officeTelExt: '2108' });
  comeBack();
  expect(edit()).toBeDisabled();
  await screen.findByText('2108');
  expect(edit()).toBeEnabled();
});

test('whoever goes back while their contact data are saved can change them again once that has ended', async () => {
  const service = playService({ 'api/getUserInfo': person, 'api/user/emrRelationship': [], [SAVE]: {} });
  const form = renderScreen(EditProfile, { params: { userData: person, emrRelationships: [] } });
  fireEvent.changeText(screen.getByLabelText('緊急聯絡人'), 'Ann');
  const release = service.hold(SAVE);
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  await waitFor(() => expect(service.count(SAVE)).toBe(1));
  form.unmount();

  renderScreen(ContactData, { store: form.store });
  const edit = () => screen.getByRole('button', { name: '編輯' });
  await waitFor(() => expect(form.store.getState().personProfile.isLoading).toBe(false));
  expect(edit()).toBeDisabled();
  release();
  await screen.findByText('編輯成功');
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  expect(edit()).toBeEnabled();
});

import { waitFor } from '@testing-library/react-native';
import { AVATAR_SOURCE } from '../../core/appConstants';
import { AppGlobal } from '../../core/AppGlobal';
import { configureStore } from '../../core/store/configureStore';
import { deletePhoto, editPhoto, getEmrRelationship, getPersonalInfo } from './profileActions';

const fetched = jest.spyOn(globalThis, 'fetch');
const store = configureStore();
const send = async (request: Parameters<typeof store.dispatch>[0], ...answers: unknown[]) => {
  for (const answer of answers) fetched.mockResolvedValueOnce(new Response(JSON.stringify(answer)));
  store.dispatch(request);
  await waitFor(() => expect(store.getState().personProfile.isLoading).toBe(false));
  return store.getState().personProfile;
};

test('a profile may lack whatever is empty', async () => {
  const { state, personalInfo } = await send(getPersonalInfo(), { accountId: 'demo', height: null });
  expect(state).toBe('GET_PERSONPROFILE_PERSONALINFO_SUCCESS');
  expect(personalInfo).toMatchObject({ accountId: 'demo', height: '', mobile: '' });
});

test('the relationship to the emergency contact gets its name', async () => {
  const relationships = [{ key: 'friend', name: 'Friend' }];
  const { data } = await send(getEmrRelationship(), relationships, { emrRelationship: 'friend' });
  expect(data.emrRelationshipName).toBe('Friend');
});

test('a new photo shows everywhere until it is deleted', async () => {
  await send(editPhoto(new FormData()), { photo: 'Zm90bw==' });
  expect(AppGlobal.avatarSource).toEqual({ uri: 'data:image/jpeg;base64,Zm90bw==' });
  await send(deletePhoto(), {});
  expect(AppGlobal.avatarSource).toBe(AVATAR_SOURCE);
});

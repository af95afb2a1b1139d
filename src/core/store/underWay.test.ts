import { configureStore } from '../../app/store/configureStore';
import { updatePersonalDefinedData } from '../../features/setup/initSetupActions';
import { dropped, playService, status } from '../../test/service';
import { isUnderWay } from './underWay';

const SAVE = 'api/updatePersonalDefinedData';
const settle = () => new Promise((resolve) => setTimeout(resolve, 20));

test.each([
  ['is answered', {}],
  ['is refused', status(500)],
  ['is not answered in time', status(503)],
  ['breaks off', dropped],
  ['finds nobody logged in any more', status(401)],
])('nobody waits for a save that %s', async (_how, answer) => {
  playService({ [SAVE]: answer });
  const store = configureStore();
  const isSaving = () => isUnderWay(store.getState(), ['UPDATE_PERSONAL_DEFINE_REQUEST']);
  // The last save of the first setup is answered by the way home, and must not keep the norms closed for good.
  for (const updateType of [undefined, 'Finish'] as const) {
    store.dispatch(updatePersonalDefinedData({ updateType }));
    expect(isSaving()).toBe(true);
    await settle();
    expect(isSaving()).toBe(false);
  }
});

test('whoever logs in while a save of the person before is still out waits for nothing', async () => {
  const service = playService({ [SAVE]: {} });
  const release = service.hold(SAVE);
  const store = configureStore();
  const isSaving = () => isUnderWay(store.getState(), ['UPDATE_PERSONAL_DEFINE_REQUEST']);
  store.dispatch(updatePersonalDefinedData({}));
  store.dispatch({ type: 'LOGOUT' });
  expect(isSaving()).toBe(false);
  store.dispatch(updatePersonalDefinedData({}));
  release();
  await settle();
  expect(isSaving()).toBe(false);
});

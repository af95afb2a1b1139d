import { act, screen, waitFor } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { getBodyTempInfo, saveHealthStatement, saveTemperature } from './bodyTemperatureActions';
import type { HealthStatement } from './bodyTemperatureService';
import { BodyTemperature } from './screens/BodyTemperature';
import { BodyTemperatureStatement } from './screens/BodyTemperatureStatement';

const INFO = 'api/bodyTemp/getLatestQuestionnaire';

test.each([
  ['temperature', BodyTemperature, 'api/bodyTemp/save', saveTemperature({ checkTime: 0, valueTxt: '36.5' })],
  [
    'statement',
    BodyTemperatureStatement,
    'api/bodyTemp/saveHealthStatement',
    saveHealthStatement({ versionId: 7 } as HealthStatement),
  ],
])('nobody sends a %s again that is still on its way', async (_what, form, path, sent) => {
  const service = playService({ [INFO]: { versionInfo: { id: 7 }, signedUpFile: { id: 7 } }, [path]: 1 });
  const release = service.hold(path);
  const store = configureStore();
  store.dispatch(sent);
  renderScreen(form, { store, params: { isFromStatement: true } });
  // The screens read what there is to sign meanwhile, which ends their own wait.
  act(() => void store.dispatch(getBodyTempInfo({})));
  await waitFor(() => expect(store.getState().bodyTemperature.isLoading).toBe(false));
  const submit = () => screen.queryByRole('button', { name: '送出' });
  expect(submit()).toBeNull();
  release();
  await waitFor(() => expect(submit()).not.toBeNull());
});

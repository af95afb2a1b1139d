import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { StandardSetting } from './screens/StandardSetting';

const NORMS = 'api/updatePersonalDefinedData';
const BODY = 'api/updatePersonalPartialData';

test('whoever opens the norms again before they are saved waits, and begins with the new ones', async () => {
  const service = playService({
    'api/getUserInfo': { height: '170', weight: '60' },
    'api/getPersonalDefinedData': {
      ...{ systolicBlood1: 90, systolicBlood2: 120, diastolicBlood1: 60, diastolicBlood2: 80 },
      ...{ heartrate1: 61, heartrate2: 100, exercise: 8000, sleep: '22:30' },
    },
    [NORMS]: {},
    [BODY]: { status: true, weight: '60', user: { height: '170' } },
  });
  const release = service.hold(NORMS);
  const { store, unmount } = renderScreen(StandardSetting);
  fireEvent.changeText(await screen.findByDisplayValue('120'), '145');
  fireEvent.press(screen.getByRole('button', { name: '儲存' }));
  await waitFor(() => expect(service.count(BODY)).toBe(1));
  unmount();

  renderScreen(StandardSetting, { store });
  await waitFor(() => expect(store.getState().underWay).toMatchObject({ UPDATE_PERSONAL_DETAIL_REQUEST: 0 }));
  expect(screen.queryByDisplayValue('8000')).toBeNull();
  act(release);
  await screen.findByDisplayValue('145');
});

import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { attachFitnessService } from '../../core/ports/fitness';
import { attachSyncWorker, type SyncMessage } from '../../core/sync/syncWorker';
import { renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { DataSync } from './screens/DataSync';

jest.mock('../../core/deviceConstants', () => ({
  ...jest.requireActual<object>('../../core/deviceConstants'),
  PHONE_OS: 'android',
}));

const SAVE = 'api/updatePersonalPartialData';
const disconnect = jest.fn();
attachFitnessService({ isAvailable: () => Promise.resolve(true), authorize: jest.fn(), disconnect });
const delivered: SyncMessage[] = [];
attachSyncWorker(() => ({ deliver: (message) => void delivered.push(message) }));

const service = playService({ 'api/getUserInfo': { isIot: '1' } });
const consent = () => screen.findByRole('switch', { disabled: false });

beforeEach(() => {
  delivered.length = 0;
  disconnect.mockClear();
  AppGlobal.userOnlineLogin({ uid: 'amy', allowIot: true }, [], { tfaFlag: false });
});

test('a consent that could not be taken back stays on, and the phone hears of one that was', async () => {
  service.answer(SAVE, status(500));
  const visit = renderScreen(DataSync);
  fireEvent(await consent(), 'valueChange', false);
  await screen.findByText('儲存失敗');
  fireEvent.press(screen.getByRole('button', { name: '確認' }));
  expect((await consent()).props.value).toBe(true);
  expect(AppGlobal.allowIot).toBe(true);

  service.answer(SAVE, {});
  fireEvent(await consent(), 'valueChange', false);
  await screen.findByText('儲存成功!');
  expect(service.calls.at(-1)?.body).toEqual({ isIot: false });
  expect(delivered).toHaveLength(0);
  visit.unmount();
  await waitFor(() => expect(delivered).toMatchObject([{ task: 'execute', allowIot: false }]));
  expect(disconnect).toHaveBeenCalledTimes(1);
});

test('it hears of it, too, when the answer comes after people have left', async () => {
  service.answer(SAVE, {});
  const release = service.hold(SAVE);
  const visit = renderScreen(DataSync);
  fireEvent(await consent(), 'valueChange', false);
  visit.unmount();
  expect(disconnect).not.toHaveBeenCalled();
  release();
  await waitFor(() => expect(delivered).toMatchObject([{ task: 'execute', allowIot: false }]));
  expect(disconnect).toHaveBeenCalledTimes(1);
});

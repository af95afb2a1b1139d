import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { takeBackButton } from '../../core/ports/backButton';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { EditPassword } from './screens/EditPassword';

jest.mock('../../core/ports/backButton', () => ({ takeBackButton: jest.fn() }));
/** Whether the app takes the press of the phone's back button, which otherwise leads on. */
const pressBack = () => {
  let isTaken: boolean | undefined;
  act(() => {
    isTaken = jest.mocked(takeBackButton).mock.lastCall?.[0]();
  });
  return isTaken;
};

const confirm = () => fireEvent.press(screen.getByRole('button', { name: '確認' }));

test("the phone's back button stays at a password that has to be changed, and leads back afterwards", async () => {
  playService({ 'api/user/changePassword': { status: true } });
  AppGlobal.setNeedUpdatePassword(true);
  renderScreen(EditPassword);
  expect(pressBack()).toBe(true);
  screen.getByText('您的密碼強度不足，請變更密碼');
  confirm();

  fireEvent.changeText(screen.getByLabelText('舊密碼'), 'Health2026');
  fireEvent.changeText(screen.getByLabelText('新密碼'), 'Morning#2027');
  fireEvent.changeText(screen.getByLabelText('確認密碼'), 'Morning#2027');
  fireEvent.press(screen.getByRole('button', { name: '完成' }));
  await screen.findByText(/^密碼已更新/);
  confirm();
  await waitFor(() => expect(pressBack()).toBe(false));
});

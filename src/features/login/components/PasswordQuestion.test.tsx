import 'react-native-gesture-handler/jestSetup';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { OverlayHost } from '../../../components/overlay/OverlayHost';
import { AppGlobal } from '../../../core/AppGlobal';
import { configureStore } from '../../../app/store/configureStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootNavigator } from '../../../app/navigation/RootNavigator';
import { playService } from '../../../test/service';
import { PasswordQuestion } from './PasswordQuestion';

jest.mock('react-native-drawer-layout', () => ({ Drawer: ({ children }: { children: unknown }) => children }));
jest.mock('../../../app/navigation/screens', () => jest.requireActual<object>('../../../test/emptyScreens'));

const CONTENT = '您的密碼強度不足，請變更密碼';
const isAsked = () => screen.queryByText(CONTENT) !== null;
const { navigate } = navigationService;

test('until the password is changed the question returns over every screen but that of the change', () => {
  playService();
  const store = configureStore();
  render(
    <Provider store={store}>
      <OverlayHost>
        <RootNavigator />
        <PasswordQuestion />
      </OverlayHost>
    </Provider>,
  );
  AppGlobal.userOnlineLogin({ uid: 'amy' }, ['HomeNavigator'], { tfaFlag: false });
  AppGlobal.setNeedUpdatePassword(true);
  act(() => void navigate('InitSetup'));
  expect(isAsked()).toBe(false);

  act(() => void store.dispatch({ type: 'HOME', request: { type: 'LOGIN_REQUEST' } }));
  expect(isAsked()).toBe(true);
  fireEvent.press(screen.getByText('確認'));
  expect(navigationService.getTopLevelNavigator()?.getCurrentRoute()?.name).toBe('EditPassword');
  expect(isAsked()).toBe(false);
  act(() => void navigate('HomeNavigator'));
  expect(isAsked()).toBe(true);

  act(() => void navigate('EditPassword'));
  AppGlobal.setNeedUpdatePassword(false);
  act(() => void navigate('HomeNavigator'));
  expect(isAsked()).toBe(false);
});

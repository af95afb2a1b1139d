import 'react-native-gesture-handler/jestSetup';
import { act, render } from '@testing-library/react-native';
import { AccessibilityInfo } from 'react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { navigationService } from '../../navigation/navigationService';
import { titleOf } from '../../navigation/titleOf';
import { RootNavigator } from './RootNavigator';

jest.mock('react-native-drawer-layout', () => ({ Drawer: ({ children }: { children: unknown }) => children }));
jest.mock('./screens', () => jest.requireActual<object>('../../test/emptyScreens'));

const send = jest.spyOn(AccessibilityInfo, 'sendAccessibilityEvent').mockImplementation();
afterEach(() => jest.useRealTimers());

test('iPhones lead whoever can’t see to the title of each screen that comes', () => {
  jest.useFakeTimers();
  render(<RootNavigator />);
  AppGlobal.userOnlineLogin({}, ['HomeNavigator', 'PregnancyNavigator'], { tfaFlag: false });
  const titleAfter = (move: () => void) => {
    act(move);
    act(() => void jest.advanceTimersByTime(1000));
    return (send.mock.lastCall?.[0] as unknown as { props: { children: string } }).props.children;
  };
  const { navigate } = navigationService;
  expect(titleAfter(() => navigate('HeartRate'))).toBe(titleOf('HeartRate'));
  expect(titleAfter(() => navigate('PregnancyNavigator'))).toBe(titleOf('Pregnancy'));
  expect(titleAfter(() => navigate('PregnancyAdd'))).toBe(titleOf('PregnancyAdd'));
  expect(titleAfter(() => navigationService.getTopLevelNavigator()?.goBack())).toBe(titleOf('Pregnancy'));
});

import 'react-native-gesture-handler/jestSetup';
import { act, render } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import { navigationService } from '../../navigation/navigationService';
import { useAppNavigation } from '../../navigation/useAppNavigation';
import { RootNavigator } from './RootNavigator';

let form: ReturnType<typeof useAppNavigation>;
function MockForm() {
  form = useAppNavigation();
  return null;
}
jest.mock('react-native-drawer-layout', () => ({ Drawer: ({ children }: { children: unknown }) => children }));
jest.mock('./screens', () => ({
  screens: new Proxy(
    {},
    { get: (_screens, name: string) => ({ [name]: name === 'PregnancyAdd' ? MockForm : () => null }) },
  ),
  nextFeatures: [],
}));

const { navigate } = navigationService;
const screensOf = (drawer: string) =>
  navigationService
    .getRoutes()
    .find(({ name }) => name === drawer)
    ?.state?.routes.map(({ name }) => name);

test('a form leaves its stack while people look at something else, and changes nothing there once it has left', () => {
  render(<RootNavigator />);
  AppGlobal.userOnlineLogin({}, ['HomeNavigator', 'PregnancyNavigator'], { tfaFlag: false });
  const openForm = () => {
    act(() => void navigate('PregnancyNavigator'));
    act(() => void navigate('PregnancyAdd'));
  };
  openForm();
  act(() => navigationService.navigateRestStack('NotificationDetailNavigator', 'NotificationDetailByUser'));
  act(() => form.replaceStack('PregnancyDetail'));
  expect(screensOf('PregnancyNavigator')).toEqual(['PregnancyDetail']);
  expect(navigationService.activeDrawer()).toBe('NotificationDetailNavigator');

  openForm();
  act(() => form.goBack());
  act(() => form.replaceStack('PregnancyQuestionnaireList'));
  expect(screensOf('PregnancyNavigator')).toEqual(['PregnancyDetail']);
});

import 'react-native-gesture-handler/jestSetup';
import { act, render } from '@testing-library/react-native';
import { AppGlobal } from '../../core/AppGlobal';
import type { Action } from '../../core/store/Action';
import { navigationMiddleware } from '../../navigation/navigationMiddleware';
import { navigationService } from '../../navigation/navigationService';
import { RootNavigator } from './RootNavigator';

jest.mock('react-native-drawer-layout', () => ({ Drawer: ({ children }: { children: unknown }) => children }));
jest.mock('./screens', () => jest.requireActual<object>('../../test/emptyScreens'));

const next = jest.fn();
const send = (action: Action) => navigationMiddleware({ dispatch: jest.fn(), getState: jest.fn() })(next)(action);
const { navigate } = navigationService;

/** The section on show with its stack, and the params of the screen on top. */
const whereIsIt = () => {
  const state = navigationService.getTopLevelNavigator()?.getRootState();
  const section = state?.routes[state.index];
  const screens = section?.state?.routes ?? [];
  return [[section?.name, ...screens.map(({ name }) => name)].join(' > '), screens.at(-1)?.params];
};

test('the ways through the tree', () => {
  send({ type: 'HOME' });
  expect(next).toHaveBeenCalledTimes(1);

  render(<RootNavigator />);
  const allowed = ['HomeNavigator', 'KeyReportNavigator', 'BookingActivityNavigator'];
  AppGlobal.userOnlineLogin({}, allowed, { tfaFlag: false });
  const ways: [move: () => void, place: string, params?: object][] = [
    [() => send({ type: 'HOME' }), 'HomeNavigator > Home'],
    [() => navigate('HeartRate'), 'HomeNavigator > Home > HeartRate'],
    // Another section opens above its first screen, and the one that was left stays as it was.
    [() => navigate('EditPassword'), 'PersonalProfileNavigator > IntroAndSetting > EditPassword'],
    [() => navigate('HomeNavigator'), 'HomeNavigator > Home > HeartRate'],
    [
      () => send({ type: 'KEY_REPORT_SURVEY', params: { from: 'KeyReport' } }),
      'KeyReportNavigator > KeyReport > KeyReportSurvey',
      { from: 'KeyReport' },
    ],
    [() => navigate('ContactUs'), 'KeyReportNavigator > KeyReport > KeyReportSurvey > ContactUs'],
    [() => navigate('KeyReport'), 'KeyReportNavigator > KeyReport'],
    [
      () => send({ type: 'INITSETTING_BODYMEASUREMENT', payload: { dataFrom: 'unfinished' } }),
      'PrivacyNavigator > BodyMeasurement',
      { dataFrom: 'unfinished' },
    ],
    [
      () => send({ type: 'NOTIFICATION_DETAIL', params: { pushId: 12 } }),
      'NotificationDetailNavigator > NotificationDetailByUser',
      { pushId: 12 },
    ],
    [() => navigate('BookingActivityNavigator'), 'BookingActivityNavigator > BookingActivity'],
    [() => navigate('ActivityFamily'), 'BookingActivityNavigator > BookingActivity > ActivityFamily'],
    [() => send({ type: 'BACK_TO_BOOKING_ACTIVITY' }), 'BookingActivityNavigator > BookingActivity'],
    [() => send({ type: 'BACK_TO_BOOKING_ACTIVITY' }), 'BookingActivityNavigator > BookingActivity'],
    [() => send({ type: 'LOGOUT' }), 'OutsideNavigator > LoginIntroduction'],
    // Nothing is left of the former session.
    [() => navigate('HomeNavigator'), 'HomeNavigator > Home'],
  ];
  for (const [move, place, params] of ways) {
    act(move);
    expect(whereIsIt()).toEqual([place, params]);
  }
});

import { renderHook } from '@testing-library/react-native';
import { type Calendar, getCalendars } from 'expo-localization';
import { AppState, type AppStateStatus } from 'react-native';
import { restartApp } from '../../core/ports/restartApp';
import { useZoneChange } from './useZoneChange';

jest.mock('../../core/ports/restartApp', () => ({ restartApp: jest.fn() }));
jest.mock('expo-localization', () => ({
  getLocales: () => [],
  getCalendars: jest.fn(() => [{ timeZone: 'Asia/Taipei' }]),
}));

test('the app starts anew when people come back to it in another time zone, and only then', () => {
  const listen = jest.spyOn(AppState, 'addEventListener');
  renderHook(useZoneChange);
  const comeBack = () => {
    for (const state of ['background', 'active'] satisfies AppStateStatus[]) listen.mock.lastCall?.[1](state);
  };
  comeBack();
  expect(restartApp).not.toHaveBeenCalled();
  jest.mocked(getCalendars).mockReturnValue([{ timeZone: 'America/New_York' } as Calendar]);
  comeBack();
  expect(restartApp).toHaveBeenCalledTimes(1);
});

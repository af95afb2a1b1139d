import { isDrawerLocked } from './drawerLock';

const stack = (...names: string[]) => ({ index: names.length - 1, routes: names.map((name) => ({ name })) });

test.each([
  ['the login', 'OutsideNavigator', stack('LoginIntroduction'), true],
  ['a section never opened', 'HomeNavigator', undefined, false],
  ['its first screen', 'HomeNavigator', stack('Home'), false],
  ['a screen above it', 'HomeNavigator', stack('Home', 'HeartRate'), true],
  ['a later step of a booking', 'BookingHealthNavigator', stack('BookingSurvey'), true],
  ['the list of bookings', 'BookingHealthNavigator', stack('BookingList'), false],
  [
    'a screen that asks for it',
    'DicomNavigator',
    { routes: [{ name: 'Dicom', params: { drawerLockMode: 'locked-closed' } }] },
    true,
  ],
])('over %s', (_case, name, state, isLocked) => {
  expect(isDrawerLocked({ name, state })).toBe(isLocked);
});

import { RouteNames } from './routeNames';
import { drawerNames, stacks } from './routes';
import { findStartScreen, findTarget } from './target';

const HOME = ['HomeNavigator'];

test('the tables are complete', () => {
  expect(Object.keys(RouteNames)).toHaveLength(158);
  expect(drawerNames).toHaveLength(26);
  expect(new Set(Object.values(stacks).flat()).size).toBe(132);
});

test.each([
  ['the stack on show first', 'GlucoseNavigator', 'Notification', HOME, 'GlucoseNavigator/Notification'],
  ['a section by its name', 'HomeNavigator', 'DiaryNavigator', HOME, 'DiaryNavigator/'],
  ['else the first that holds it', 'DiaryNavigator', 'HeartRate', HOME, 'HomeNavigator/HeartRate'],
  [
    'which must be allowed',
    'DiaryNavigator',
    'HeartRate',
    ['HealthRecordNavigator'],
    'HealthRecordNavigator/HeartRate',
  ],
  ['the password change always', 'HomeNavigator', 'EditPassword', [], 'PersonalProfileNavigator/EditPassword'],
  ['the login always', 'HomeNavigator', 'TwoFactorAuthentication', [], 'OutsideNavigator/TwoFactorAuthentication'],
  [
    'an article of a push',
    'NotificationDetailNavigator',
    'NotificationArticle',
    HOME,
    'HomeNavigator/NotificationArticle',
  ],
  [
    'the same without Home',
    'NotificationDetailNavigator',
    'NotificationArticle',
    ['PushNotificationNavigator'],
    'NotificationDetailNavigator/NotificationArticleByUser',
  ],
  ['nowhere', 'NotificationDetailNavigator', 'BookingActivityDetail', [], null],
  ['the passbook within the showcase', 'DemoNavigator', 'HealthBook', HOME, 'DemoNavigator/HealthBook'],
  ['the passbook nowhere else yet', 'HomeNavigator', 'HealthBook', HOME, null],
] as const)('navigation finds %s', (_case, active, name, allowed, expected) => {
  const target = findTarget(active, name, allowed);
  expect(target && `${target.drawer}/${target.screen ?? ''}`).toBe(expected);
});

test.each([
  ['a key report that is due', ['KeyReportNavigator', 'HomeNavigator'], true, undefined, 'KeyReportNavigator'],
  ['no key report twice', ['KeyReportNavigator', 'HomeNavigator'], true, 1, 'HomeNavigator'],
  ['the menu order', ['MedicineNavigator', 'DicomNavigator'], false, undefined, 'DicomNavigator'],
  ['nothing to open', ['OrganAssessmentNavigator'], false, undefined, 'NonePage'],
])('the start screen follows %s', (_case, navigatorIncluded, isGoToKeyreport, isKeyreport, expected) => {
  expect(findStartScreen({ navigatorIncluded, isGoToKeyreport, isKeyreport })).toBe(expected);
});

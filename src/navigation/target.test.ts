import { RouteNames } from './routeNames';
import { stacks } from './routes';
import { findStartScreen, findTarget } from './target';

const HOME = ['HomeNavigator'];

test('every name in the table is a route, but for those that lead nowhere yet', () => {
  const routes: readonly string[] = Object.entries(stacks).flat(2);
  expect(Object.keys(RouteNames).filter((name) => !routes.includes(name))).toEqual([
    'OrganAssessmentNavigator',
    'PersonNavigator',
    'ArticleNavigator',
    'FeaturesIntroduceNavigator',
    'Article',
    'OrganAssessment',
    'Gene',
    'LOGOUT',
  ]);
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

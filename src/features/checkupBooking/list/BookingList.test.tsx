import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/app';
import { playService } from '../../../test/service';
import { BookingList } from './screens/BookingList';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test.each([
  ['that cannot be read is no reason to book another one', { crLevel: ['T'] }, '再試一次'],
  [
    'with an odd state, day, files and words is in the list',
    { status: {}, resvDate: {}, attachs: '-', subName: {} },
    /年度健檢/,
  ],
])('a checkup %s', async (_what, odd, name) => {
  const applied = { id: 7, status: 'CR-APPLY', progTypeDesc: '年度健檢', ...odd };
  playService({ 'client/booking/userResvList': [applied, { id: 5, status: 'CR-REJECT' }] });
  renderScreen(BookingList, { params: { model: { ruleId: 1 } } });
  await screen.findByRole('button', { name });
});

import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/app';
import { playService } from '../../../test/service';
import { BookingList } from './screens/BookingList';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

test('a checkup that cannot be read is no reason to book another one', async () => {
  const applied = { id: 7, status: 'CR-APPLY', attachs: 'odd' };
  playService({ 'client/booking/userResvList': [applied, { id: 5, status: 'CR-REJECT' }] });
  renderScreen(BookingList, { params: { model: { ruleId: 1 } } });
  await screen.findByRole('button', { name: '再試一次' });
});

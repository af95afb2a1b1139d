import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { EnterpriseEmergencyInfo } from './screens/EnterpriseEmergencyInfo';

test('the emergency number of the last visit stays on show when it cannot be had anew', async () => {
  const service = playService({ 'api/company/info': { emergencyPhone: '02-5550-0119' } });
  const visit = renderScreen(EnterpriseEmergencyInfo);
  await screen.findByText('02-5550-0119');
  visit.unmount();

  service.answer('api/company/info', status(500));
  for (const _visit of ['second', 'third']) {
    const { unmount } = renderScreen(EnterpriseEmergencyInfo, { store: visit.store });
    screen.getByText('02-5550-0119', { includeHiddenElements: true });
    fireEvent.press(await screen.findByRole('button', { name: '確認' }));
    screen.getByText('02-5550-0119');
    unmount();
  }
});

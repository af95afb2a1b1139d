import { screen } from '@testing-library/react-native';
import { I18n } from '../../../i18n/I18n';
import { renderScreen } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { KeyReport } from './KeyReport';

test('a map that could not be loaded never reads as nothing found', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  playService({ 'api/keyreport/newfindAllLatestKeyReport/HRA': status(500) });
  renderScreen(KeyReport);
  expect(await screen.findByText(I18n.t('common.error_getData'))).toBeOnTheScreen();
});

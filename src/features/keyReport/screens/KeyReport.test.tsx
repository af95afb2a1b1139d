import { screen } from '@testing-library/react-native';
import { I18n } from '../../../i18n/I18n';
import { renderScreen } from '../../../test/app';
import { playService, status } from '../../../test/service';
import { KeyReport } from './KeyReport';
import { KeyReportSymptomDescription } from './KeyReportSymptomDescription';

test('a map that could not be loaded never reads as nothing found', async () => {
  jest.spyOn(console, 'warn').mockImplementation();
  playService({ 'api/keyreport/newfindAllLatestKeyReport/HRA': status(500) });
  renderScreen(KeyReport);
  expect(await screen.findByText(I18n.t('common.error_getData'))).toBeOnTheScreen();
});

test.each([
  [null, 'keyReport.noData'],
  [[], 'keyReport.noData'],
  [status(500), 'common.error_getData'],
] as const)('an organ without a report says so, other than after a failure', async (answer, text) => {
  jest.spyOn(console, 'warn').mockImplementation();
  playService({ 'api/hraapi/getnewLastRunPreHRAReport/HRA/Brain': answer, 'api/km/search/keyReport/Brain': [] });
  renderScreen(KeyReportSymptomDescription, {
    params: { keyCode: 'Brain', severity: 'INFO', description: '', definition: '腦部', effect: '' },
  });
  expect(await screen.findByText(I18n.t(text))).toBeOnTheScreen();
});

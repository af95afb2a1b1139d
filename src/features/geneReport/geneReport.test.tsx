import { fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderScreen } from '../../test/app';
import { playService, status } from '../../test/service';
import { GeneReport } from './screens/GeneReport';

test('a late failure of one tab is not told as one of the other', async () => {
  const genes = 'api/geneReport/geneAnalysis';
  const service = playService({ [genes]: status(500), 'api/geneReport/symptomAnalysis': [] });
  const release = service.hold(genes);
  const { store } = renderScreen(GeneReport);
  fireEvent.press(screen.getByText('症狀檢視', { includeHiddenElements: true }));
  await waitFor(() => expect(store.getState().geneReport.state).toBe('GET_SYMPTOM_ANALYSIS_SUCCESS'));
  release();
  await waitFor(() => expect(store.getState().geneReport.state).toBe('GET_GENE_ANALYSIS_FAILURE'));
  screen.getByText('目前沒有資料');
  expect(screen.queryByText('取得資料失敗')).toBeNull();
});

test('screen readers say the light of each gene beside its symptom, which others see by its colour', async () => {
  const array = [
    { gene: 'LPA', light: 'red' },
    { gene: 'APOE', light: 'green' },
    { gene: 'FTO', light: '' },
  ];
  playService({
    'api/geneReport/geneAnalysis': [],
    'api/geneReport/symptomAnalysis': [{ symptomName: '動脈硬化', warning: true, array }],
  });
  renderScreen(GeneReport);
  fireEvent.press(screen.getByText('症狀檢視', { includeHiddenElements: true }));
  expect(await screen.findByLabelText('LPA 紅燈 APOE 綠燈 FTO')).toBeOnTheScreen();
});

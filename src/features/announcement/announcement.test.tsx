import { fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { AnnouncementList } from './screens/AnnouncementList';
import { AnnouncementSub } from './screens/AnnouncementSub';

jest.mock('react-native-webview', () => ({ WebView: () => null }));

const RECENT = 'client/article/recentBulletin';

test('whoever comes back to a related announcement finds that one, not the first', async () => {
  const article = (title: string, relatedList: object[] = []) => ({ article: { title }, files: [], relatedList });
  playService({
    [RECENT]: {},
    'client/article/activeArticle/1': article('Flu', [{ articleId: 2, title: 'Vaccines' }]),
    'client/article/activeArticle/2': article('Vaccines'),
  });
  const { leave, comeBack } = renderScreen(AnnouncementSub, { params: { model: { id: 1 } } });
  fireEvent.press(await screen.findByRole('link', { name: 'Vaccines' }));
  await screen.findByRole('header', { name: 'Vaccines' });
  leave();
  comeBack();
  await screen.findByRole('header', { name: 'Vaccines' });
});

test('whoever comes back to a deeper category finds that one, and the way up from it', async () => {
  playService({
    'client/article/articleList/1': [{ articleId: 11, title: 'Food', onlineDate: Date.parse('2026-03-05') }],
    'client/article/articleList/2': [{ articleId: 12, title: 'Breakfast' }],
  });
  const deeper = { id: 2, name: 'Mornings', level: 'L3', list: [] };
  const curObj = { id: 1, name: 'Eating', level: 'L2', list: [deeper] };
  const { leave, comeBack } = renderScreen(AnnouncementList, { params: { model: { preObj: { seq: 1 }, curObj } } });
  await screen.findByText('Food');
  screen.getByText('2026-03-05');
  fireEvent.press(screen.getByRole('link', { name: 'Mornings' }));
  await screen.findByText('Breakfast');
  leave();
  comeBack();
  await screen.findByText('Breakfast');
  fireEvent.press(screen.getByRole('button', { name: '返回' }));
  await screen.findByText('Food');
});

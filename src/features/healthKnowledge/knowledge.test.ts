import { act, fireEvent, screen } from '@testing-library/react-native';
import { configureStore } from '../../app/store/configureStore';
import { ask, renderScreen } from '../../test/app';
import { playService } from '../../test/service';
import { initPage, searchArticles } from './knowledgeActions';
import { getArticlesByCategoryId, searchByCategoryId, searchByWord } from './knowledgeService';
import { HealthArticleList } from './screens/HealthArticleList';
import { HealthArticleSearch } from './screens/HealthArticleSearch';

const PAGE = { data: { content: [], total: 0, pages: 0 } };

test('a search asks for exactly what was typed', async () => {
  const { calls } = playService({
    'api/km/search': PAGE,
    'api/km/article': PAGE,
    'api/km/popular': { data: { content: {} } },
  });
  await searchByWord('維生素 B+');
  await searchByWord('A&B', 2);
  await searchByCategoryId('', 3, 7);
  await searchByCategoryId('C#', 3, 7, 9, 4);
  expect(await getArticlesByCategoryId()).toEqual({ newArticles: [], hotArticles: [] });
  await getArticlesByCategoryId(12);
  expect(calls.map(({ path }) => path)).toEqual([
    'api/km/search?page=1&size=10&word=%E7%B6%AD%E7%94%9F%E7%B4%A0%20B%2B',
    'api/km/search?page=2&size=10&word=A%26B',
    'api/km/article?id1=3&page=1&size=10&id2=7',
    'api/km/article?id1=3&page=4&size=10&word=C%23&id2=7&id3=9',
    'api/km/popular',
    'api/km/popular?id1=12',
  ]);
});

test('a category whose types come after people have cleared the search is not chosen', async () => {
  const service = playService({
    'api/km/articlecategory/0': { data: [{ id: 3, name: 'Care' }] },
    'api/km/articlecategory/3': { data: [{ id: 7, name: 'Sleep' }] },
    'api/km/popular': { data: { content: {} } },
  });
  const store = configureStore();
  await ask(store, initPage());
  renderScreen(HealthArticleSearch, { store });
  const release = service.hold('api/km/articlecategory/3');
  fireEvent.press(screen.getByText('Care'));
  fireEvent.press(screen.getByText('清除'));
  release();
  await act(async () => void (await new Promise(setImmediate)));
  expect(screen.queryByText('Sleep')).toBeNull();

  fireEvent.press(screen.getByText('Care'));
  await screen.findByText('Sleep');
});

test('whoever comes back to what was found finds it from the first row on, and "more" goes on with that search', async () => {
  const article = (id: number) => ({ id, title: `Article ${id}` });
  const service = playService({
    'api/km/search?page=1&size=10&word=Flu': { data: { content: [article(1)], total: 30, pages: 3 } },
    'api/km/search?page=2&size=10&word=Flu': { data: { content: [article(2)], total: 30, pages: 3 } },
    'api/km/articlecategory/0': { data: [] },
    'api/km/popular': { data: { content: {} } },
  });
  const store = configureStore();
  const { level0, level1, level2, levels0, levels1, levels2 } = store.getState().healthKnowledge;
  const search = { keyword: 'Flu', level0, level1, level2, levels0, levels1, levels2, page: 1 };
  const answer = await ask(store, searchArticles(search));
  const { content: articles, total } = answer.payload as Awaited<ReturnType<typeof searchByWord>>;
  const { leave, comeBack } = renderScreen(HealthArticleList, { store, params: { search, articles, total } });
  const more = async () => {
    const end = { layoutMeasurement: { height: 800 }, contentOffset: { y: 200 }, contentSize: { height: 1000 } };
    fireEvent.scroll(screen.getByText('Article 1'), { nativeEvent: end });
    fireEvent.press(await screen.findByRole('button', { name: '看更多' }));
  };
  await more();
  await screen.findByText('Article 2');
  leave();
  // The library below begins anew, too.
  await ask(store, initPage());
  comeBack();
  await screen.findByText('Article 1');
  await more();
  await screen.findByText('Article 2');
  expect(service.calls.at(-1)?.path).toBe('api/km/search?page=2&size=10&word=Flu');
});

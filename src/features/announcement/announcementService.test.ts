import { playService } from '../../test/service';
import { getArticleMenus, getRecentBulletin } from './announcementService';

test('menus come with categories of any depth, whose last level has no list', async () => {
  const last = { id: 3, name: 'Sleep', level: 'L3' };
  const first = { id: 2, name: 'Body', level: 'L2' };
  playService({
    'client/article/articleMenus': [
      { id: 1, name: 'Health', seq: 1, list: [{ ...first, list: [last, { ...last, list: null }] }, first] },
      { id: 4, name: 'Sport' },
    ],
  });
  const [health, sport] = await getArticleMenus();
  expect(health?.list).toEqual([
    { ...first, list: [last, last].map((category) => ({ ...category, list: [] })) },
    { ...first, list: [] },
  ]);
  expect(sport?.list).toEqual([]);
});

test.each([
  [0, true],
  ['0', true],
  [false, true],
  [1, false],
  [true, false],
  ['N', true],
  [null, false],
])('of a bulletin that was read %j it is %s that it waits', async (isRead, isWaiting) => {
  playService({ 'client/article/recentBulletin/0': { unreadCount: 1, articles: [{ articleId: 1, isRead }] } });
  const { articles } = await getRecentBulletin(0);
  expect(articles.map((article) => article.isRead === false)).toEqual([isWaiting]);
});

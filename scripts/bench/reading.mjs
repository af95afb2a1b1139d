// Measures what people read: a menu of 500 announcements, and 300 articles that a search has found, page by page.
import { field, fling, longestTask, openApp, openSection, press } from './app.mjs';

const PAGES = 30;

/** How long it takes from the press on the last article in view until its screen stands, and how many frames. */
const openArticle = (page) =>
  page.evaluate(async () => {
    const screens = () => document.querySelectorAll('button[aria-label="返回"]').length;
    const before = screens();
    const row = [...document.querySelectorAll('[role="link"], a')].findLast((link) => link.checkVisibility());
    const start = performance.now();
    row.click();
    let frames = 0;
    for (; screens() === before && frames < 100; frames++) await new Promise(requestAnimationFrame);
    return { 'slowest (ms)': Math.round(performance.now() - start), 'most frames': frames };
  });

export async function measureReading(browser, origin) {
  const page = await openApp(browser, origin, 'large');
  const results = {};
  const watch = async (name, act) => {
    await page.waitForTimeout(800);
    await longestTask(page);
    const more = await act();
    await page.waitForTimeout(800);
    results[name] = { 'longest task (ms)': await longestTask(page), ...more };
  };

  await openSection(page, '公告');
  await page.getByRole('tab', { name: '健康飲食' }).click();
  await page.getByText('看更多').waitFor();
  await watch('500 announcements, all shown', () => press(page, '看更多'));
  await watch('500 announcements, scrolled', () => fling(page));

  await openSection(page, '健康知識');
  await press(page, '查詢');
  await field(page, '關鍵字').fill('起床');
  await press(page, '確定');
  const more = page.getByRole('button', { name: '看更多' });
  await page.mouse.move(200, 600);
  await watch(`300 articles, in ${PAGES} pages`, async () => {
    for (let turn = 1; turn < PAGES; turn++) {
      while (!(await more.isVisible())) {
        await page.mouse.wheel(0, 100_000);
        await page.waitForTimeout(100);
      }
      await more.click();
    }
  });
  await watch('300 articles, scrolled', () => fling(page));
  await watch('one of them, opened', () => openArticle(page));
  await page.close();
  return results;
}

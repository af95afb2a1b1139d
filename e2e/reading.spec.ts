/*
 * Follows a reader through announcements and through a searchable library, once per language,
 * while single requests fail on the way. A fault is set right before the action whose request it
 * should hit and counts for one time, so the next try gets through. Lists and titles are checked
 * in the app itself, the text of an article inside its iframe. The tests also watch what a reader
 * would lose: the unread mark, the article on screen, the place in the list.
 */
import type { Page } from '@playwright/test';
import {
  addFault,
  button,
  confirm,
  enter,
  expect,
  expectAccessible,
  heading,
  openSection,
  pressUntil,
  test,
} from './app';

/**
 * `back` and `toBoard` are apart because Chinese names the two buttons differently, 返回 and 返回公告,
 * though both are Back in English.
 */
const words = {
  'zh-TW': {
    back: '返回',
    tryAgain: '再試一次',
    failed: '取得資料失敗',
    board: '公告',
    toBoard: '返回公告',
    news: '健康快訊',
    unread: '有未讀',
    library: '健康知識',
    search: '查詢',
    keyword: '關鍵字',
    find: '確定',
    more: '看更多',
  },
  en: {
    back: 'Back',
    tryAgain: 'Try Again',
    failed: 'Failed to Get data',
    board: 'Bulletin Board',
    toBoard: 'Back',
    news: 'Health News',
    unread: 'unread',
    library: 'Health Knowledge',
    search: 'Search',
    keyword: 'Keyword',
    find: 'OK',
    more: 'More',
  },
} as const;

/**
 * Playwright refuses to click a locator that matches several links; `last()` settles on the last
 * one in the document.
 */
const row = (page: Page, name: string | RegExp) => page.getByRole('link', { name }).last();

for (const language of ['zh-TW', 'en'] as const) {
  const texts = words[language];
  const start = async (page: Page, section: string) => {
    await enter(page, 'demo', language);
    await openSection(page, section);
  };

  test(`announcements are read with their files until none is unread, in ${language}`, async ({ page }) => {
    // Set before the app is entered, so that the first request for the list is the one that fails.
    await addFault(page, { path: 'client/article/allBulletin', kind: 500, times: 1 });
    await start(page, texts.board);
    await button(page, texts.tryAgain).click();
    await row(page, /歲末健走/).click();
    await expect(page.getByRole('heading', { name: /歲末健走/ })).toBeVisible();
    await button(page, texts.back).click();
    await row(page, /健檢中心年節/).click();
    await expect(page.getByRole('heading', { name: /健檢中心年節/ })).toBeVisible();
    // What draws a file takes its time to start.
    await expect(page.frameLocator('iframe').locator('canvas').first()).toBeVisible({ timeout: 20_000 });
    await button(page, texts.back).click();
    await expect(button(page, `${texts.news}, ${texts.unread}`)).toBeVisible();
    await row(page, /流感疫苗第二梯次/).click();
    await expect(page.frameLocator('iframe').getByText('施打對象')).toBeVisible();

    // What stands below a title is its own, even when the next one can't be had at first.
    await addFault(page, { path: 'client/article/activeArticle', kind: 500, times: 1 });
    await row(page, '冬天洗手的五個時機').click();
    await confirm(page);
    await expect(page.getByRole('heading', { name: /流感疫苗第二梯次/ })).toBeVisible();
    await pressUntil(row(page, '冬天洗手的五個時機'), heading(page, '冬天洗手的五個時機'));
    await button(page, texts.back).click();
    await expect(button(page, texts.news)).toBeVisible();

    await page.getByRole('tab', { name: '健康飲食' }).click();
    await row(page, '外食族').click();
    await row(page, '早餐').click();
    await addFault(page, { path: 'client/article/articleList', kind: 'html', times: 1 });
    await row(page, '超商早餐').click();
    await expect(page.getByText(texts.failed)).toBeVisible();
    // The list that failed has taken a step in the history all the same, so one step back leads to
    // the level above it.
    await page.goBack();
    await expect(heading(page, '早餐')).toBeVisible();
    await button(page, texts.toBoard).click();
    await expect(heading(page, texts.board)).toBeVisible();
  });

  test(`articles are found page after page, and read from their place in the list, in ${language}`, async ({
    page,
  }) => {
    await start(page, texts.library);
    await button(page, texts.search).click();
    await expect(button(page, texts.find)).toBeDisabled();
    await page.getByRole('textbox', { name: texts.keyword }).fill('高血壓');
    await page.getByRole('checkbox', { name: '健康照護' }).click();
    await expect(page.getByRole('checkbox', { name: '慢性病' })).toBeVisible();
    await button(page, texts.find).click();
    await expect(row(page, /天冷起床慢一點/)).toBeVisible();

    const list = page.getByRole('link', { name: /高血壓/ });
    // Scrolls until the button for more shows, then presses it once. The short limit of 1500 ms
    // lets a try fail early and scroll again; the press stays outside the repeated part, so that
    // one call asks for one page.
    const goOn = async () => {
      await expect(async () => {
        await list.last().hover();
        await page.mouse.wheel(0, 20_000);
        await expect(button(page, texts.more)).toBeVisible({ timeout: 1500 });
      }).toPass();
      await button(page, texts.more).click();
    };
    const pages: string[] = [];
    // Notes the page number of each request from here on, after the first page has come. The
    // failed request for page 2 and its repetition give '2', '2', and the next press adds '3': no
    // page is skipped after a failure.
    page.on('request', (request) => {
      const asked = /km\/article\?.*&page=(\d+)/.exec(request.url())?.[1];
      if (asked) pages.push(asked);
    });
    await addFault(page, { path: 'api/km/article', kind: 500, times: 1 });
    await goOn();
    await confirm(page);
    // Nobody has to scroll up and down first.
    await expect(button(page, texts.more)).toBeVisible();
    await goOn();
    await expect.poll(() => pages).toEqual(['2', '2']);
    await goOn();
    await expect.poll(() => pages).toEqual(['2', '2', '3']);

    // The dot stops at a line break, so the title is cut off from whatever else the link says on
    // further lines.
    const [title = ''] = /高血壓：.*/.exec(await list.last().innerText()) ?? [];
    await row(page, title).click();
    await expect(page.frameLocator('iframe').getByText('起床先坐三分鐘')).toBeVisible();
    await expectAccessible(page, { hasPaleColours: true });
    await button(page, texts.back).click();
    // The row stood far down, beyond the first page, so a list that began again at its top would
    // leave it out of view.
    await expect(row(page, title)).toBeInViewport();
  });
}

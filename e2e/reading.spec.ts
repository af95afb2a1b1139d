import type { Page } from '@playwright/test';
import { addFault, expect, expectAccessible, heading, logIn, openSection, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name }).last();
const row = (page: Page, name: string | RegExp) => page.getByRole('link', { name }).last();

test('an unread announcement is read with its file, and every title stands over its own content', async ({ page }) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await addFault(page, { path: 'client/article/allBulletin', kind: 500, times: 1 });
  await openSection(page, '公告');
  await button(page, '再試一次').click();
  await expect(button(page, /健康快訊 有未讀/)).toBeVisible();
  await expectAccessible(page, { hasPaleColours: true });

  for (const title of [/歲末健走/, /健檢中心年節/, /流感疫苗第二梯次/]) {
    await row(page, title).click();
    await expect(page.getByRole('heading', { name: title })).toBeVisible();
    await button(page, '返回').click();
  }
  await row(page, /流感疫苗第二梯次/).click();
  await expect(page.frameLocator('iframe').getByText('施打對象')).toBeVisible();
  await addFault(page, { path: 'client/article/activeArticle', kind: 500, times: 1 });
  await row(page, '冬天洗手的五個時機').click();
  await page.getByRole('alertdialog').getByRole('button', { name: '確認' }).click();
  await expect(page.getByRole('heading', { name: /流感疫苗第二梯次/ })).toBeVisible();
  await button(page, '返回').click();

  await page.getByRole('tab', { name: '健康飲食' }).click();
  await row(page, '外食族').click();
  await row(page, '早餐').click();
  await addFault(page, { path: 'client/article/articleList', kind: 'html', times: 1 });
  await row(page, '超商早餐').click();
  await expect(page.getByText('取得資料失敗')).toBeVisible();
  await page.goBack();
  await expect(heading(page, '早餐')).toBeVisible();
  await button(page, '返回公告').click();
  await expect(heading(page, '公告')).toBeVisible();
});

test('articles are found by word and category, page after page, and read from their place in the list', async ({
  page,
}) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await openSection(page, '健康知識');
  await expect(heading(page, '熱門文章')).toBeVisible();
  await expectAccessible(page, { hasPaleColours: true });
  await button(page, '查詢').click();
  await expect(button(page, '確定')).toBeDisabled();
  await page.getByRole('textbox', { name: '關鍵字' }).fill('高血壓');
  await page.getByRole('checkbox', { name: '健康照護' }).click();
  await expect(page.getByRole('checkbox', { name: '慢性病' })).toBeVisible();
  await button(page, '確定').click();
  await expect(row(page, /天冷起床慢一點/)).toBeVisible();

  const list = page.getByRole('link', { name: /高血壓/ });
  const toEnd = async () => {
    await list.last().hover();
    await page.mouse.wheel(0, 20_000);
  };
  await expect(async () => {
    await toEnd();
    await expect(button(page, '看更多')).toBeVisible({ timeout: 1500 });
  }).toPass();
  await addFault(page, { path: 'api/km/article', kind: 500, times: 1 });
  const pages: string[] = [];
  page.on('request', (request) => {
    const asked = /km\/article\?.*&page=(\d+)/.exec(request.url())?.[1];
    if (asked) pages.push(asked);
  });
  await button(page, '看更多').click();
  await page.getByRole('alertdialog').getByRole('button', { name: '確認' }).click();
  for (const asked of [
    ['2', '2'],
    ['2', '2', '3'],
  ]) {
    await expect(async () => {
      await toEnd();
      await expect(button(page, '看更多')).toBeVisible({ timeout: 1500 });
    }).toPass();
    await button(page, '看更多').click();
    await expect.poll(() => pages).toEqual(asked);
  }

  await list.last().click();
  await expect(page.frameLocator('iframe').getByText('起床先坐三分鐘')).toBeVisible();
  await button(page, '返回').click();
  await expect(list.last()).toBeVisible();
});

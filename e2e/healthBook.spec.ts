import type { Page } from '@playwright/test';
import { addFault, button, dialog, enter, expect, field, test } from './app';

const openPassbook = async (page: Page, account: string) => {
  await enter(page, account);
  await button(page, '選單').waitFor();
  // Nothing else leads to the passbook yet.
  await page.evaluate(() => dispatchEvent(new Event('widgets')));
  await button(page, 'HealthBook').click();
};
const back = (page: Page) => button(page, '返回').click();

test('a visit leads to its results and its drugs, and a filter finds an older one', async ({ page }) => {
  await openPassbook(page, 'demo');
  await page
    .getByRole('link', { name: /西醫門診/ })
    .first()
    .click();
  await expect(page.getByText('J00 急性鼻咽炎（感冒）')).toBeVisible();

  const pages = page.getByRole('group', { name: '紀錄內容' });
  await addFault(page, { path: 'api/queryXmlDetaildata2', kind: 500, times: 1 });
  const failed = page.waitForResponse((response) => response.status() === 500);
  await pages.press('ArrowRight');
  await failed;
  // The results can't be had, so the visit comes back.
  await expect(page.getByRole('img', { name: '1 / 3' })).toBeVisible();
  await expect(page.getByText('J00 急性鼻咽炎（感冒）')).toBeVisible();
  await pages.press('ArrowRight');
  await expect(page.getByText('[08011C] 全血球計數')).toBeVisible();
  await pages.press('ArrowLeft');

  await page.getByRole('link', { name: /晴安胃錠/ }).click();
  await expect(page.getByText('緩解胃部不適、灼熱感及胃酸過多。')).toBeVisible();
  await back(page);
  await back(page);

  await button(page, '篩選').click();
  await page.getByRole('link', { name: '就診原因' }).click();
  await field(page, '查詢').fill('頸');
  await field(page, '查詢').press('Enter');
  await page.getByRole('checkbox', { name: 'M54.2 頸痛' }).click();
  await button(page, '確定').click();
  await button(page, '確定').click();
  await expect(page.getByRole('link', { name: /中醫門診/ })).toBeVisible();
  await expect(page.getByText('急性鼻咽炎')).toHaveCount(0);
});

test('a passbook of whole files shows their pages, closed off from the app', async ({ page }) => {
  await openPassbook(page, 'files');
  await page
    .getByRole('link', { name: /西醫門診/ })
    .first()
    .click();
  const frame = page.locator('iframe[title="紀錄內容"]');
  await expect(frame.contentFrame().getByText('晴安止痛錠 500 毫克')).toBeVisible();
  await expect(frame).toHaveAttribute('sandbox', 'allow-scripts');
  await back(page);

  await button(page, '篩選').click();
  await button(page, '確定').click();
  await expect(button(page, '篩選')).toBeVisible();

  // The list and the page above it both hear of a failure; people are told once.
  await button(page, '一步步取得您的健康存摺').click();
  await page.evaluate(() => dispatchEvent(new CustomEvent('onMHBScreenFailured', { detail: '202' })));
  await expect(page.getByText('202：上傳時間需間隔 60 秒，請稍候再試。')).toBeVisible();
  await button(page, '了解').click();
  await expect(dialog(page)).toHaveCount(0);
});

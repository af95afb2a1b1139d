import type { Page } from '@playwright/test';
import { expect, heading, logIn, test } from './app';

const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test.beforeEach(async ({ page }) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await expect(heading(page, '個人首頁')).toBeVisible();
  await page.evaluate(() => dispatchEvent(new Event('widgets')));
  await expect(heading(page, 'Demo')).toBeVisible();
});

test('a choice is made with the keyboard alone, and the focus comes back', async ({ page }) => {
  await button(page, '台北市').press('Enter');
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(button(page, '台北市')).toBeFocused();
  await page.keyboard.press('Enter');
  await sheet.getByText('台南市').click();
  await expect(button(page, '台南市')).toBeVisible();
});

test('alerts wait for each other, and only the topmost can be reached', async ({ page }) => {
  await button(page, 'Two alerts').click();
  await expect(page.getByRole('alertdialog')).toHaveCount(1);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(page.getByRole('alertdialog')).toContainText('您的資料尚未儲存');
  await page.goBack();
  await expect(page.getByRole('alertdialog')).toBeHidden();
  await expect(heading(page, 'Demo')).toBeVisible();
});

test('attachments open, and a damaged one says so', async ({ page }) => {
  await button(page, 'Attachments').click();
  await page.getByText('report.pdf').click();
  await expect(page.getByRole('dialog').frameLocator('iframe').locator('canvas').first()).toBeVisible();
  await button(page, '看更多').click();
  await page.getByText('damaged.pdf').click();
  await expect(page.getByText('附件檔案無法解析')).toBeVisible();
});

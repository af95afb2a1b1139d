import type { Page } from '@playwright/test';
import { addFault, button, confirm, enter, expect, expectAccessible, heading, openSection, test } from './app';

const openCalendar = async (page: Page, account = 'demo') => {
  await enter(page, account);
  await openSection(page, '健康行事曆');
};
const close = (page: Page) => button(page, '關閉').click();
const date = (page: Page) => page.getByRole('heading', { name: /^\d\d\/\d\d$/ });

test('somebody finds a record of nine years ago, whatever fails on the way', async ({ page }) => {
  await openCalendar(page);
  const year = String(new Date().getFullYear() - 9);
  await page.getByRole('tab', { name: year }).click();
  await expect(date(page).first()).toBeVisible();

  // The end of the first ten dates offers more; a failure takes none of them away.
  const more = button(page, '看更多');
  await page.mouse.move(200, 500);
  const toEnd = async () => {
    await page.mouse.wheel(0, 5000);
    await expect(more).toBeVisible();
  };
  await toEnd();
  await addFault(page, { path: 'calendar/dataList', kind: 500, times: 1 });
  await more.click();
  await confirm(page);
  await more.click();
  const visit = page.getByRole('link', { name: /西醫門診/ });
  // Its place in the year depends on today.
  await page.mouse.wheel(0, -20_000);
  await expect(async () => {
    await page.mouse.wheel(0, 300);
    if (await more.isVisible()) await more.click();
    await expect(visit.first()).toBeInViewport({ timeout: 300 });
  }).toPass();

  await addFault(page, { path: 'api/queryXmlDetaildata2', kind: 'empty', times: 1 });
  await visit.first().click();
  await expect(page.getByText('取得資料失敗')).toBeVisible();
  await close(page);
  await visit.first().click();
  await expect(page.getByText('J00 急性鼻咽炎（感冒）')).toBeVisible();
  await page.getByRole('group', { name: '紀錄內容' }).press('ArrowRight');
  await expect(page.getByText('[08011C] 全血球計數')).toBeVisible();
  await close(page);
  await expect(visit.first()).toBeInViewport();
});

test('a filter leaves what people look for, and each record opens', async ({ page }) => {
  await openCalendar(page);
  await expect(date(page).first()).toBeVisible();
  const confirm = button(page, '確定');
  await button(page, '篩選').click();
  await page.getByRole('switch', { name: '健檢' }).click();
  await button(page, '預約項目').click();
  await page.getByRole('checkbox', { name: '服務預約' }).click();
  await page.goBack();
  await expect(page.getByText('活動預約').last()).toBeVisible();
  await expectAccessible(page);
  await confirm.click();

  const walk = page.getByRole('link', { name: /週末河濱健走/ }).first();
  await page.getByRole('tab', { name: String(new Date().getFullYear() - 2) }).click();
  await expect(walk).toBeVisible();
  await expect(page.getByRole('link', { name: /家醫科|年度健康檢查/ })).toHaveCount(0);
  await expectAccessible(page);
  await walk.click();
  await expect(heading(page, '預約單內容')).toBeVisible();
  await expect(page.locator('iframe[title="活動說明"]').contentFrame().getByText('活動網頁')).toBeVisible();
  await close(page);
  await expect(walk).toBeVisible();
});

test('somebody without any record reads so, but never after a failure', async ({ page }) => {
  await enter(page, 'otherphone');
  await button(page, '確認').click();
  await button(page, '是').click();
  await openSection(page, '健康行事曆');
  await expect(page.getByText('目前沒有紀錄')).toBeVisible();

  await openSection(page, '個人首頁');
  await addFault(page, { path: 'calendar/dataYears', kind: 'html' });
  await openSection(page, '健康行事曆');
  await expect(page.getByText('取得資料失敗')).toBeVisible();
  await expect(page.getByText('目前沒有紀錄')).toHaveCount(0);
  await page.request.delete('/service/demo/fault');
  await button(page, '再試一次').click();
  await expect(page.getByText('目前沒有紀錄')).toBeVisible();
});

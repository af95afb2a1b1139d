import { addFault, button, buttons, confirm, dialog, enter, expect, field, heading, openSection, test } from './app';

test.beforeEach(async ({ page }) => {
  await enter(page);
});

test('a glucose value is written down, corrected and deleted, and stays when the service refuses', async ({ page }) => {
  await openSection(page, '血糖管理');
  // Opened during the first sync, it fills as soon as that ends.
  await expect(buttons(page, /mg\/dL/).first()).toBeVisible({ timeout: 30_000 });
  await button(page, '新增').click();
  await field(page, '血糖').fill('251');
  await button(page, '新增').dblclick();
  await confirm(page, '新增成功');

  // It stands in the footer, in the figures and once in the list.
  await expect(page.getByRole('link', { name: /最近一次量測.*251 mg\/dL/ })).toBeVisible();
  await expect(page.getByText('251', { exact: true })).toBeVisible();
  await page.getByRole('link', { name: '看更多' }).click();
  const value = button(page, /251 mg\/dL/);
  await expect(value.last()).toBeVisible();

  await value.last().click();
  await field(page, '血糖').fill('252');
  await button(page, '儲存').click();
  await confirm(page, '編輯成功');
  const changed = button(page, /252 mg\/dL/);
  await changed.click();

  await addFault(page, { path: 'api/Glucose/remove/record', kind: 500, times: 1 });
  await button(page, '刪除').click();
  await button(dialog(page, '確定要刪除嗎'), '確定').click();
  await confirm(page, '刪除失敗');
  await button(page, '取消').click();
  await expect(changed).toBeVisible();

  await changed.click();
  await button(page, '刪除').click();
  await button(dialog(page, '確定要刪除嗎'), '確定').click();
  await confirm(page, '删除成功');
  await expect(button(page, /252 mg\/dL/)).toHaveCount(0);
  await page.goBack();
  await expect(page.getByRole('link', { name: /252 mg\/dL/ })).toHaveCount(0);
});

test('without a network values are kept, and settings stay as they were', async ({ page, context }) => {
  await openSection(page, '血糖管理');
  await button(page, '資料設定').click();
  await expect(field(page, '高血糖')).toHaveValue('140');
  await context.setOffline(true);
  await field(page, '高血糖').fill('150');
  await button(page, '儲存').click();
  await expect(page.getByText('無法連線上網，請檢查網路狀態後再試一次').last()).toBeVisible();
  await button(page, '返回').click();
  await button(dialog(page, '資料尚未儲存'), '取消').click();

  await button(page, '新增').click();
  await field(page, '血糖').fill('145');
  await button(page, '新增').click();
  await confirm(page, '新增成功');
  await expect(page.getByRole('link', { name: /最近一次量測.*145 mg\/dL/ })).toBeVisible();
  await button(page, '資料設定').click();
  await expect(field(page, '高血糖')).toHaveValue('140');
});

test('a vital sign leads from its card to the single reading', async ({ page }) => {
  await openSection(page, '生活紀錄');
  // The sync fills the cards.
  await button(page, /^血壓 \d+/).click({ timeout: 30_000 });
  await expect(heading(page, '血壓')).toBeVisible();
  await page.getByRole('tab', { name: '年' }).click();
  await buttons(page, /^20\d\d\/\d\d\s*收縮壓/)
    .first()
    .click();
  const readings = page.getByRole('dialog', { name: '血壓紀錄' });
  await expect(readings.getByText(/^\d\d日 \d\d:\d\d$/).first()).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(readings).toBeHidden();
  await page.goBack();
  await expect(heading(page, '生活紀錄')).toBeVisible();
});

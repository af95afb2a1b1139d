import { addFault, button, dialog, enter, expect, heading, openSettings, test } from './app';

test.beforeEach(async ({ page }) => {
  await enter(page);
  await openSettings(page);
  await button(page, '語言').click();
  await page.getByRole('radio', { name: 'English' }).click();
  await button(page, '儲存').click();
});

const path = 'api/setLanguageCode';
const offline = '無法連線上網，請檢查網路狀態後再試一次';

for (const { kind, banner } of [
  { kind: 503, banner: '網路無法連接伺服器' },
  { kind: 'dropped', banner: offline },
  { kind: 'html', banner: null },
  { kind: 500, banner: null },
] as const) {
  test(`a service that answers with ${kind} changes nothing and says so`, async ({ page }) => {
    await addFault(page, { path, kind });
    await button(page, '確認').click();
    await expect(dialog(page, '儲存失敗')).toBeVisible();
    await button(page, '確認').click();
    if (banner) await expect(page.getByText(banner).last()).toBeVisible();
    await expect(page.getByRole('radio', { name: '繁體中文' })).toBeChecked();
    await page.reload();
    await expect(heading(page, '個人首頁')).toBeVisible();
  });
}

test('an empty answer is enough', async ({ page }) => {
  await addFault(page, { path, kind: 'empty' });
  await button(page, '確認').click();
  await expect(heading(page, 'Dashboard')).toBeVisible();
});

test('a refused token leads out, and a late answer changes nothing', async ({ page }) => {
  await addFault(page, { path, kind: 401, times: 1 });
  await button(page, '確認').click();
  await expect(button(page, '企業登入')).toBeVisible();
  await expect(dialog(page)).toBeHidden();
  await page.reload();
  await expect(button(page, '企業登入')).toBeVisible();
});

test('a service that never answers is given up', async ({ page }) => {
  await addFault(page, { path, kind: 'slow', ms: 60_000 });
  await page.clock.install();
  await button(page, '確認').click();
  await page.clock.runFor(31_000);
  await expect(dialog(page, '儲存失敗')).toBeVisible();
  await expect(page.getByText('服務回應逾時，請稍後再試').last()).toBeVisible();
});

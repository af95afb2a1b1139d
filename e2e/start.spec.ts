import { expect, heading, logIn, openSettings, test } from './app';

test('a section that was never opened needs the network, says so, and opens when it is back', async ({ page }) => {
  await page.goto('/');
  await logIn(page, { company: 'demo', account: 'demo' });
  await expect(heading(page, '個人首頁')).toBeVisible();
  await page.context().setOffline(true);
  await openSettings(page);
  await expect(page.getByRole('alert').filter({ hasText: '無法連線上網' })).toBeVisible();
  const again = page.getByRole('button', { name: '再試一次' });
  await again.click();
  await expect(again).toBeVisible();

  await page.context().setOffline(false);
  await expect(page.getByRole('button', { name: '語言' })).toBeVisible();
});

test('texts that come late delay the first screen, and nothing else', async ({ page }) => {
  let isMissing = true;
  await page.route('**/zh-TW-*.js', (route) => (isMissing ? route.abort() : route.continue()));
  await page.goto('/');
  await expect(page.getByText('無法連線上網，請檢查網路狀態')).toBeVisible();
  isMissing = false;
  await expect(page.getByRole('button', { name: '企業登入' })).toBeVisible();
  await expect(page.getByText('無法連線上網，請檢查網路狀態')).toBeHidden();
});

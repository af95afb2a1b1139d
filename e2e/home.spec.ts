import { addFault, button, buttons, confirm, dialog, enter, expect, field, heading, logIn, logOut, test } from './app';

test('home shows how the person is doing and what is coming up, whatever a part of the service answers', async ({
  page,
}) => {
  test.slow();
  await page.goto('/');
  await addFault(page, { path: 'client/visit', kind: 500, times: 1 });
  await addFault(page, { path: 'demo/vitalSigns', kind: 500, times: 1 });
  await logIn(page, { company: 'demo', account: 'demo' });

  // A first sync that failed doesn't look as if there were no data. The next one fills the empty charts by itself.
  const retry = buttons(page, '再試一次');
  await expect(retry).toHaveCount(2, { timeout: 60_000 });
  await retry.first().click();
  await expect(button(page, /^血壓 .* 收縮壓 \d+/)).toBeVisible({ timeout: 60_000 });
  const reservations = button(page, /週末河濱健走/);
  await expect(reservations).toBeVisible();
  // What is missing is said, and comes with another try.
  const visit = button(page, /家醫科/);
  await expect(page.getByText('取得資料失敗')).toBeVisible();
  await expect(visit).toHaveCount(0);
  await retry.click();
  await expect(visit).toBeVisible();
  await expect(page.getByText('取得資料失敗')).toHaveCount(0);

  await reservations.click();
  await expect(heading(page, '預約單內容')).toBeVisible();
  await expect(page.getByText('父親 - 申請中')).toBeVisible();
  await page.goBack();
  await expect(heading(page, '個人首頁')).toBeVisible();

  const range = buttons(page, /^\d{4}\/\d\d\/\d\d/).first();
  await page.getByRole('tab', { name: '週' }).click();
  const thisWeek = await range.textContent();
  await button(page, '上一頁').click();
  await expect(range).not.toHaveText(thisWeek ?? '');

  // A card leads to its vital sign, which begins with the card's range.
  const lastWeek = (await range.textContent()) ?? '';
  await button(page, /^血壓 \d/).click();
  await expect(heading(page, '血壓')).toBeVisible();
  await expect(page.getByRole('tab', { name: '週', selected: true })).toBeVisible();
  await expect(button(page, lastWeek)).toBeVisible();
  await page.goBack();

  // The next card brings its vital sign.
  await button(page, /^血壓 \d/).focus();
  await page.keyboard.press('ArrowRight');
  await page.getByRole('tab', { name: '7日' }).click();
  await button(page, /^血糖 \d/).click();
  await expect(heading(page, '血糖管理')).toBeVisible();
});

test('without a network the app opens from what the phone keeps, and goes online where people are', async ({
  page,
}) => {
  test.slow();
  await enter(page);
  await expect(button(page, /^血壓 .* 收縮壓 \d+/)).toBeVisible({ timeout: 60_000 });

  // The phone says that it has no network; the browser still needs one to load the app.
  const IS_AWAY = 'isAway';
  await page.addInitScript((key) => {
    Object.defineProperty(navigator, 'onLine', { get: () => !sessionStorage.getItem(key) });
  }, IS_AWAY);
  await page.evaluate((key) => sessionStorage.setItem(key, 'yes'), IS_AWAY);
  const calls: string[] = [];
  page.on('request', (request) => calls.push(request.url()));
  const called = (path: string) => calls.some((url) => url.includes(path));
  await page.reload();
  await button(page, '企業登入').click();
  await expect(button(page, /^血壓 .* 收縮壓 \d+/)).toBeVisible();
  await button(page, /^血壓 \d/).focus();
  await page.keyboard.press('ArrowRight');
  await expect(page.getByRole('tab', { name: '3日', selected: true })).toBeVisible();
  await button(page, /^血糖 \d/).click();
  await expect(heading(page, '血糖管理')).toBeVisible();
  await button(page.getByRole('alert'), '關閉').click();
  await page.getByRole('tab', { name: '7日' }).click();
  expect(called('authenticate') || called('client/')).toBe(false);

  await page.evaluate((key) => {
    sessionStorage.removeItem(key);
    dispatchEvent(new Event('online'));
  }, IS_AWAY);
  await expect.poll(() => called('api/getUserInfo')).toBe(true);
  await expect(page.getByRole('tab', { name: '7日', selected: true })).toBeVisible();
  await page.goBack();
  await expect(button(page, /^週末河濱健走/)).toBeVisible();

  await logOut(page);
  await page.evaluate((key) => {
    sessionStorage.setItem(key, 'yes');
    dispatchEvent(new Event('offline'));
  }, IS_AWAY);
  await button(page, '企業登入').click();
  await expect(field(page, '公司代碼')).toBeVisible();
});

test('a weak password has to be changed, whatever the login leads to', async ({ page }) => {
  await enter(page, 'password2');
  const question = dialog(page);
  await expect(question).toContainText('請變更密碼');
  await page.keyboard.press('Escape');
  await page.goBack();
  await confirm(page);
  await expect(heading(page, '密碼更改')).toBeVisible();
});

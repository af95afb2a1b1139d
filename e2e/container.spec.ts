import { addFault, appReady, button, dialog, enter, expect, heading, logIn, lookAway, openSettings, test } from './app';

const push = (notice: object) => window.dispatchEvent(new CustomEvent('push', { detail: notice }));
const notice = { message: '您的健檢報告已上傳', data: { pushId: 12 }, foreground: true, userInteraction: false };

test('a push message shows over the screen and opens with a tap, for whoever is logged in', async ({ page }) => {
  const banner = page.getByText(notice.message);
  await page.goto('/');
  await appReady(page);
  await page.evaluate(push, notice);
  await expect(banner).toBeHidden();

  await logIn(page, { company: 'demo', account: 'demo' });
  await expect(heading(page, '個人首頁')).toBeVisible();
  await page.evaluate(push, { ...notice, data: {} });
  await expect(banner).toBeHidden();
  await page.evaluate(push, notice);
  await banner.click();
  await expect(heading(page, '推播訊息')).toBeVisible();

  // It goes with them, and keeps nobody from the first setup.
  await button(page, '推播訊息列表').click();
  await openSettings(page);
  await button(page, '登出').click();
  await page.evaluate(push, notice);
  await expect(banner).toBeVisible();
  await button(dialog(page), '登出').click();
  await button(page, '企業登入').waitFor();
  expect(await banner.count()).toBe(0);
  await logIn(page, { company: 'demo', account: 'setup1' });
  await expect(heading(page, '數據同步')).toBeVisible();
  await page.evaluate(push, { ...notice, userInteraction: true });
  await button(page, '下一步').click();
  await expect(heading(page, '基本資料')).toBeVisible();
});

test("home's bell tells of a message that comes, until it was read on another phone", async ({ page }) => {
  let unread = 0;
  await page.route(/getAllUnreadCount/, (route) => route.fulfill({ json: unread }));
  await enter(page);
  const bell = button(page, /^推播訊息/);
  await expect(bell).toHaveAccessibleName('推播訊息');
  unread = 1;
  await page.evaluate(push, notice);
  await expect(bell).toHaveAccessibleName('推播訊息, 有未讀');
  unread = 0;
  await lookAway(page);
  await expect(bell).toHaveAccessibleName('推播訊息');
});

test('a push message that people open while they log in stays on show', async ({ page }) => {
  await page.goto('/');
  await addFault(page, { path: 'api/getPersonalDefinedData', kind: 'slow', ms: 2000, times: 1 });
  const lastStep = page.waitForRequest(/getPersonalDefinedData/);
  const end = page.waitForResponse(/api\/getUserInfo/);
  await logIn(page, { company: 'demo', account: 'demo' });
  await lastStep;
  await page.evaluate(push, { ...notice, data: { pushId: 801 }, userInteraction: true });
  await end;
  await expect(heading(page, '推播訊息')).toBeVisible();
  await expect(page.getByRole('heading', { name: /^流感疫苗施打/ })).toBeVisible();
});

test('a tap on a push message that opens the app leads to it, past home', async ({ page }) => {
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  await addFault(page, { path: 'api/authenticate/type', kind: 'slow', ms: 2000, times: 1 });
  const firstStep = page.waitForRequest(/api\/authenticate\/type/);
  await page.reload();
  await firstStep;
  await page.evaluate(push, { ...notice, data: { pushId: 801 }, foreground: false, userInteraction: true });
  await expect(page.getByRole('heading', { name: /^流感疫苗施打/ })).toBeVisible();
});

test('the health data belong to one tab, and the other one says so', async ({ page, context }) => {
  await page.goto('/');
  await appReady(page);
  const second = await context.newPage();
  await second.goto('/');
  await expect(second.getByRole('alertdialog', { name: /另一個分頁/ })).toBeVisible();
  await page.close();
  await second.reload();
  await logIn(second, { company: 'demo', account: 'demo' });
  await expect(heading(second, '個人首頁')).toBeVisible();
});

test('a damaged language list and damaged accounts cost nothing but themselves', async ({ page }) => {
  await page.addInitScript(() => {
    localStorage.setItem('texts/languages', '%%%');
    localStorage.setItem('loginInfo/1001', '{"encryptedData":"damaged"}');
  });
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test('damaged health data are fetched anew', async ({ page }) => {
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  await page.route('**/blank', (route) => route.fulfill({ contentType: 'text/html', body: '' }));
  await page.goto('/blank');
  // The former page lets go of its files a moment later.
  await expect(async () => {
    const damaged = await page.evaluate(async () => {
      const folder = await (await navigator.storage.getDirectory()).getDirectoryHandle('expo-sqlite');
      let count = 0;
      for await (const file of folder.values()) {
        if (file.kind !== 'file' || !(await (await file.getFile()).text()).startsWith('/tolvy.db\0')) continue;
        const writer = await file.createWritable({ keepExistingData: true });
        // What lies before is the browser's own.
        await writer.write({ type: 'write', position: 4096, data: new Uint8Array(4096).fill(7) });
        await writer.close();
        count += 1;
      }
      return count;
    });
    expect(damaged).toBe(1);
  }).toPass();
  const again = page.waitForRequest(/protobuf\/sync\/reset/);
  await page.goto('/');
  await expect(heading(page, '個人首頁')).toBeVisible();
  await again;
});

test('a wide window shows the app as a column, and nothing beside it', async ({ page }) => {
  await page.setViewportSize({ width: 1000, height: 800 });
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  const beside = await page.evaluate(() => [200, 800].map((x) => document.elementFromPoint(x, 150)?.tagName));
  expect(beside).toEqual(['HTML', 'HTML']);
});

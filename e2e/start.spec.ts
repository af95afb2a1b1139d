/*
 * Checks how the app starts when its scripts, its texts, its local database or the network come
 * late, broken or not at all. Routes stand between browser and server: they hold a request until a
 * promise resolves, abort it or change its body, and they have to be in place before the
 * navigation that needs them. `openPageOnly` holds back the scripts to test the first page alone
 * and the change to the app. `faults` supplies the broken replies for the tests of another try,
 * which remove the route before they press again.
 */
import type { Page, Route } from '@playwright/test';
import { button, enter, expect, field, heading, logIn, open, openSection, openSettings, test } from './app';

const demo = { company: 'demo', account: 'demo' };

/** Opens the page without the app, which comes when the test lets it. */
async function openPageOnly(page: Page) {
  // A promise runs its function at once, so `release` is already the real one when the routes wait
  // for it. Once it is called, later scripts pass without delay.
  let release: () => void = () => undefined;
  const released = new Promise<void>((resolve) => (release = resolve));
  await page.route('**/*.js', async (route) => {
    await released;
    await route.continue();
  });
  // With the scripts held back the page's load event would not come, so the navigation ends as
  // soon as the reply begins.
  await page.goto('/', { waitUntil: 'commit' });
  const companyLogin = button(page, '企業登入');
  // The app draws a button of the same name, which the locator would find as well. Keeping the
  // element itself tells the two apart: once it has left the document, the app has taken over.
  await companyLogin.evaluate((element) => Object.assign(window, { early: element }));
  return {
    companyLogin,
    bringApp: async () => {
      release();
      await page.waitForFunction(() => !(window as unknown as { early: Element }).early.isConnected);
    },
  };
}

for (const [width, height] of [
  [320, 568],
  [390, 844],
  [430, 932],
  [1200, 800],
] as const) {
  test(`nothing moves when the app takes the place of its first page, ${width} wide`, async ({ page }) => {
    await page.setViewportSize({ width, height });
    // The clock has to be in place before the page loads, or the page would set its timers on the
    // real one.
    await page.clock.install();
    const { bringApp } = await openPageOnly(page);
    // The slides turn by themselves.
    await page.clock.pauseAt(Date.now() + 5000);
    // A picture that finished loading between the two looks would count as a movement.
    await page.waitForFunction(() => [...document.images].every(({ complete }) => complete));
    // Compares both the pixels and the tree of roles and names, since either can change without
    // the other.
    const look = async () => [await page.screenshot(), await page.locator('#root').ariaSnapshot()];
    const before = await look();
    await bringApp();
    expect(await look()).toEqual(before);
  });
}

test('a press counts before the app is there', async ({ page }) => {
  const { companyLogin, bringApp } = await openPageOnly(page);
  // If both presses were carried out, one step back would still show the form.
  await companyLogin.click();
  await companyLogin.click();
  await bringApp();
  await expect(field(page, '公司代碼')).toBeVisible();
  await page.goBack();
  // It was carried out once.
  await expect(companyLogin).toBeVisible();
  await logIn(page, demo);
  await expect(heading(page, '個人首頁')).toBeVisible();
});

for (const isEarly of [true, false]) {
  test(`so does the keyboard, with Enter ${isEarly ? 'before' : 'after'} the app`, async ({ page }) => {
    const { companyLogin, bringApp } = await openPageOnly(page);
    // The first Tab stops at the slides, the second at the button.
    for (const _place of ['slides', 'button']) await page.keyboard.press('Tab');
    if (isEarly) await page.keyboard.press('Enter');
    await bringApp();
    if (!isEarly) {
      // The button that had the focus is gone by now, so the focus must have passed to the one in
      // its place.
      await expect(companyLogin).toBeFocused();
      await page.keyboard.press('Enter');
    }
    await expect(field(page, '公司代碼')).toBeVisible();
  });
}

test('whoever was here before sees nothing of the first page', async ({ page }) => {
  await page.route('**/*.js', (route) => route.abort());
  await open(page, 'en');
  await expect(page.getByRole('alert')).toContainText('Unable to connect to the Internet');
  // The alert shows while `#root` is empty, so it stands outside of it.
  await expect(page.locator('#root')).toBeEmpty();
});

test('a section that was never opened needs the network, says so, and opens when it is back', async ({ page }) => {
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  await page.context().setOffline(true);
  await openSettings(page);
  await expect(page.getByRole('alert').filter({ hasText: '無法連線上網' })).toBeVisible();
  const again = button(page, '再試一次');
  await again.click();
  await expect(again).toBeVisible();

  await page.context().setOffline(false);
  // Nothing is pressed once the network is back: the section has to open by itself.
  await expect(button(page, '語言')).toBeVisible();
});

test('a record that is opened without a network shows its way back', async ({ page }) => {
  await enter(page);
  await openSection(page, '健康行事曆');
  const record = page.getByRole('link', { name: /預約/ }).first();
  await expect(record).toBeVisible();
  await page.context().setOffline(true);
  await record.click();
  const banner = page.getByRole('alert').filter({ hasText: '無法連線上網' });
  // The banner goes first, because a search in the whole page would find its cross, too.
  for (const bar of [banner, page]) {
    const cross = button(bar, '關閉');
    const sign = cross.locator('img');
    // An image that couldn't be loaded has a natural width of 0, so this shows that the sign is
    // there without a network.
    await expect.poll(() => sign.evaluate((img: HTMLImageElement) => img.naturalWidth)).toBeGreaterThan(0);
    await cross.click();
  }
  await expect(record).toBeVisible();
});

test('texts that come late delay the first screen, and nothing else', async ({ page }) => {
  let isMissing = true;
  await page.route('**/zh-TW-*.js', (route) => (isMissing ? route.abort() : route.continue()));
  await page.goto('/');
  await expect(page.getByText('無法連線上網，請檢查網路狀態')).toBeVisible();
  // The route reads this flag at each request. No press follows, so the app itself has to ask for
  // the texts again.
  isMissing = false;
  await expect(button(page, '企業登入')).toBeVisible();
  await expect(page.getByText('無法連線上網，請檢查網路狀態')).toBeHidden();
});

test('a page that was open while a new app took the place of its scripts goes on with the new one', async ({
  page,
}) => {
  let isNew = false;
  // The same scripts under the names of a former app.
  await page.route('**/', async (route) => {
    const response = await route.fetch();
    const body = await response.text();
    // Turns `x.js" defer` into `x.js?former" defer`, so the open page names other scripts than the
    // document does once `isNew` is set.
    await route.fulfill({ response, body: isNew ? body : body.replaceAll('.js" defer', '.js?former" defer') });
  });
  await page.route('**/glucoseScreens-*.js', (route) => (isNew ? route.continue() : route.abort()));
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  await openSection(page, '血糖管理');
  await expect(page.getByRole('alert').filter({ hasText: '取得資料失敗' })).toBeVisible();

  isNew = true;
  await button(page, '再試一次').click();
  // The press leads to home and not into the section, which is why the section is opened a second
  // time.
  await expect(heading(page, '個人首頁')).toBeVisible();
  await openSection(page, '血糖管理');
  await expect(heading(page, '血糖管理')).toBeVisible();
});

const LATE = 3000;

for (const script of ['__common', 'zh-TW', 'loginScreens', 'homeScreens', 'featureEpics']) {
  test(`whoever presses at once gets in although ${script} comes late`, async ({ page }) => {
    // Delays each request for this one script, also after the reload below, while the others come
    // as usual.
    await page.route(`**/${script}-*.js`, async (route) => {
      await new Promise((next) => setTimeout(next, LATE));
      await route.continue();
    });
    await enter(page);
    await expect(heading(page, '個人首頁')).toBeVisible();
    // Now home is what opens first.
    await page.reload();
    await expect(heading(page, '個人首頁')).toBeVisible();
  });
}

test('whoever comes back is home before the local database, whose values follow', async ({ page }) => {
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  // Set after the first visit, so that only the return has to do without the database. Home must
  // show while this is still held back.
  await page.route('**/*.wasm', async (route) => {
    await released;
    await route.continue();
  });
  await page.reload();
  await expect(heading(page, '個人首頁')).toBeVisible();
  release();
  // The digits are the point: they are the values that had to wait for the database.
  await expect(button(page, /^血壓 .* 收縮壓 \d+/)).toBeVisible({ timeout: 30_000 });
});

test('a local database whose parts come at the second try keeps nobody out', async ({ page }) => {
  // Each route aborts one request and then steps aside, so the second try for either part
  // succeeds.
  for (const part of ['**/worker-*.js', '**/*.wasm']) await page.route(part, (route) => route.abort(), { times: 1 });
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
});

/**
 * Each key completes a test's title and each value is a handler for `page.route`: no reply at all,
 * a successful reply that holds HTML instead of a script, and a script that loads but throws.
 */
const faults = {
  'does not come': (route: Route) => route.abort(),
  'is a page of the network': (route: Route) => route.fulfill({ contentType: 'text/html', body: '<html></html>' }),
  'fails while it runs': async (route: Route) => {
    const response = await route.fetch();
    // The flag is read when the code runs, not when it is fetched, so even a copy that the browser
    // already holds works once `isWell` is set.
    const body = (await response.text()).replaceAll(
      '{"use strict";',
      '{"use strict";if(!window.isWell)throw Error("ill");',
    );
    await route.fulfill({ response, body });
  },
};

for (const [fault, answer] of Object.entries(faults)) {
  test(`another try helps when the app itself ${fault}`, async ({ page }) => {
    await page.route('**/index-*.js', answer);
    await page.goto('/');
    const again = button(page, '再試一次');
    await expect(again).toBeVisible();
    await page.unroute('**/index-*.js');
    // Sets the flag in documents that are still to load; `page.evaluate`, used further below,
    // reaches just the one that is open.
    await page.addInitScript(() => Object.assign(window, { isWell: true }));
    await again.click();
    await button(page, '企業登入').click();
    await expect(field(page, '公司代碼')).toBeVisible();
    await expect(again).toBeHidden();
  });
}

test('an app that comes late says so, and comes all the same', async ({ page }) => {
  await page.clock.install();
  const { companyLogin, bringApp } = await openPageOnly(page);
  const notice = page.getByRole('alert');
  await expect(notice).toBeHidden();
  // Fires the timers that are due within these 20 seconds without waiting for them.
  await page.clock.fastForward(20_000);
  await expect(notice).toBeVisible();
  await companyLogin.click();
  await bringApp();
  await expect(field(page, '公司代碼')).toBeVisible();
  await expect(notice).toBeHidden();
});

for (const script of ['__common', 'loginScreens']) {
  for (const [fault, answer] of Object.entries(faults)) {
    test(`another try helps when ${script} ${fault}`, async ({ page }) => {
      const pattern = `**/${script}-*.js`;
      await page.route(pattern, answer);
      await page.goto('/');
      await button(page, '企業登入').click();
      const again = button(page, '再試一次');
      await again.click();
      // By now the app has tried to fetch ahead, too.
      await page.waitForTimeout(2000);
      // While the fault lasts, a failed try must leave the button there for the next one.
      await expect(again).toBeVisible();

      await page.unroute(pattern);
      await page.evaluate(() => Object.assign(window, { isWell: true }));
      await again.click();
      await expect(field(page, '公司代碼')).toBeVisible();
      await page.goBack();
      await logIn(page, demo);
      await expect(heading(page, '個人首頁')).toBeVisible();
    });
  }
}

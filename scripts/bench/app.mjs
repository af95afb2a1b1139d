// The app in a browser that watches how long it is busy without a pause.

export const press = (page, name) => page.getByRole('button', { name }).last().click();
export const field = (page, name) => page.getByRole('textbox', { name, exact: true });

export async function openSection(page, name) {
  await press(page, '選單');
  await page.getByRole('link', { name }).click();
}

/** The longest task since the last question, in milliseconds; tasks under 50 aren't told. */
export const longestTask = (page) =>
  page.evaluate(() => {
    const longest = Math.max(0, ...globalThis.tasks);
    globalThis.tasks = [];
    return Math.round(longest);
  });

/** Logs a member of the demo company in. */
export async function openApp(browser, origin, account) {
  const page = await browser.newPage();
  await page.setViewportSize({ width: 390, height: 844 });
  await page.addInitScript(() => {
    globalThis.tasks = [];
    new PerformanceObserver((list) =>
      globalThis.tasks.push(...list.getEntries().map((entry) => entry.duration)),
    ).observe({ type: 'longtask' });
  });
  // The pages share a profile, in which somebody else may have been logged in.
  await page.addInitScript(() => {
    if (sessionStorage.getItem('isEmptied')) return;
    localStorage.clear();
    sessionStorage.setItem('isEmptied', 'yes');
  });
  // The first time the bundler is still at work.
  await page.goto(origin, { timeout: 180_000 });
  await press(page, '企業登入');
  await field(page, '公司代碼').fill('demo');
  await field(page, '公司代碼').press('Tab');
  await field(page, '帳號').fill(account);
  await field(page, '密碼').fill('Health2026');
  await page.getByRole('button', { name: '登入', exact: true }).click();
  await page.getByRole('button', { name: '選單' }).waitFor();
  return page;
}

/** Flings a list as a finger does. */
export async function fling(page) {
  const devtools = await page.context().newCDPSession(page);
  const swipe = { x: 200, y: 600, yDistance: -4000, speed: 3000, gestureSourceType: 'touch' };
  for (let turn = 0; turn < 4; turn++) await devtools.send('Input.synthesizeScrollGesture', swipe);
}

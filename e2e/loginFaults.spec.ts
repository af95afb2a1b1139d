/*
 * Tests logging in and the first setup while the service is slow or failing, a logout across tabs,
 * and how the app meets pages that frame it or post messages to it. addFault names a path and what
 * happens to it: a status code, or 'slow' with a delay. With times: 1 only the first call fails,
 * so the same test can go on to see the next try succeed. A fault has to be set before the step
 * that sends its request.
 */
import {
  addFault,
  button,
  confirm,
  dialog,
  expect,
  expectAccessible,
  field,
  heading,
  logIn,
  openSettings,
  pressUntil,
  test,
} from './app';

const demo = { company: 'demo', account: 'demo' };

test.beforeEach(({ page }) => page.goto('/'));

test('a remembered account gets in although the service was away when the form opened', async ({ page }) => {
  await button(page, '企業登入').click();
  await expectAccessible(page);
  await page.getByRole('switch', { name: '記住帳號密碼' }).press(' ');
  await field(page, '公司代碼').fill('demo');
  await field(page, '公司代碼').press('Tab');
  await field(page, '帳號').fill('demo');
  await field(page, '密碼').fill('Health2026');
  await button(page, '登入').click();
  await openSettings(page);
  await expectAccessible(page);
  await button(page, '登出').click();
  // Any call that succeeds closes the banner.
  const hasLeft = page.waitForResponse(/doLogout/);
  // The wait for the answer was set up before this press, since a quick answer could otherwise
  // slip by. It has to be over before the next fault, or it might close the very alert that is
  // checked.
  await button(dialog(page), '登出').click();
  await hasLeft;

  await addFault(page, { path: 'api/company', kind: 503, times: 1 });
  await button(page, '企業登入').click();
  await expect(page.getByRole('alert')).toHaveText('網路無法連接伺服器');
  await expect(button(page, '登入')).toBeDisabled();
  // Nothing is typed between the locked button and the open one. Going into the password field is
  // enough to have the company looked up again, and the single fault is used up by then.
  await field(page, '密碼').click();
  await button(page, '登入').click();
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test('a wrong password is told, whatever is pressed while the service thinks it over', async ({ page }) => {
  await addFault(page, { path: 'login.html', kind: 'slow', ms: 1500 });
  await logIn(page, { ...demo, password: 'wrong' });
  // Presses whatever lies at this spot and then goes back, both while the answer is held for 1.5
  // seconds. Neither may swallow the message that follows.
  await page.mouse.click(30, 22);
  await page.goBack();
  await expect(page.getByRole('alert')).toContainText('登入失敗，請確認帳號及密碼');
  await expectAccessible(page);
});

test('a setup whose pages and answers fail says so, and goes on at another try', async ({ page }) => {
  // Four faults are laid out in advance and met one after another: the policy's page, the consent,
  // the profile and the first save.
  await addFault(page, { path: 'privacyPolicy.html', kind: 500, times: 1 });
  await addFault(page, { path: 'privacy/approveViaApp', kind: 500, times: 1 });
  await addFault(page, { path: 'api/getUserInfo', kind: 500, times: 1 });
  await addFault(page, { path: 'api/updatePersonalPartialData', kind: 500, times: 1 });
  await logIn(page, { company: 'demo', account: 'policy' });
  await button(page, '再試一次').click();
  await expect(page.frameLocator('iframe').getByText('適用範圍')).toBeVisible();
  await expectAccessible(page);

  await page.getByRole('switch').click();
  await button(page, '同意').click();
  await expect(page.getByRole('alert')).toHaveText(/儲存失敗/);
  // The second consent gets through and leads to the next step, where the profile fails to load.
  // The message there is a button that loads it again.
  await pressUntil(button(page, '同意'), button(page, /取得資料失敗/));

  // Whoever has agreed to the sync before must not lose it by a profile that failed to load.
  const saved = page.waitForRequest(/updatePersonalPartialData/);
  await expect(page.getByRole('switch')).toBeHidden();
  await button(page, '下一步').click();
  // The key has to be missing altogether, because even false would count as an answer to a
  // question that was not on the screen.
  expect((await saved).postDataJSON()).not.toHaveProperty('isIot');
  await confirm(page, '儲存失敗');
  await button(page, /取得資料失敗/).click();
  await expect(page.getByRole('switch')).toBeChecked();
  await expectAccessible(page);
});

test('a logout in one tab ends the session in the others', async ({ page, context }) => {
  await logIn(page, demo);
  await openSettings(page);
  // Pages of one context share cookies and storage, so this tab is in the same session without a
  // login of its own.
  const other = await context.newPage();
  await other.goto('/');
  await dialog(other).getByRole('button').click();
  await expect(heading(other, '個人首頁')).toBeVisible();
  // What is on show there goes with the session.
  await other.reload();
  // The dialog is left unanswered this time, so the logout has to get past it to reach the start
  // page.
  await expect(other.getByRole('alertdialog')).toBeVisible();
  await button(page, '登出').click();
  await button(dialog(page), '登出').click();
  await expect(button(other, '企業登入')).toBeVisible();
});

test('the app shows in no page of somebody else', async ({ page, baseURL }) => {
  // The browser writes this to the console when a policy forbids the frame. The test has no other
  // check: without the message the wait runs into its time limit.
  const refusal = page.waitForEvent('console', (message) => message.text().includes('frame-ancestors'));
  await page.setContent(`<iframe src="${baseURL}"></iframe>`);
  await refusal;
});

test('nobody else can run a page in the name of the app', async ({ page }) => {
  await page.goto('/frame.html');
  await page.evaluate(() => {
    postMessage('<h1>Foreign</h1>', '*');
    // Gives a listener 200 ms to draw the heading; looked for at once, it would be missing in
    // either case.
    return new Promise((done) => setTimeout(done, 200));
  });
  await expect(page.getByRole('heading')).toHaveCount(0);
});

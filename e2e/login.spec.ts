/*
 * Drives the app from its start page through logging in and what lies around it: the session,
 * remembered accounts, rejected input, a second factor, the first setup, a forgotten password, the
 * language and the menu. Each test starts on a fresh load of '/', from where logIn takes over. The
 * account name picks the situation, such as 'policy' for a member who has yet to agree or 'setup5'
 * for one halfway through the setup. Within a test each step builds on the screen that the one
 * before left, so their order matters.
 */
import {
  addFault,
  button,
  confirm,
  dialog,
  expect,
  field,
  heading,
  logIn,
  logOut,
  openMenu,
  openSettings,
  pressUntil,
  test,
} from './app';

/**
 * Holds no password; a test that wants a wrong one spreads this object and adds it.
 */
const demo = { company: 'demo', account: 'demo' };

test.beforeEach(({ page }) => page.goto('/'));

test('one person goes in at once, stays in through a reload, and leaves nothing to the next', async ({ page }) => {
  // Triples the time limit, since this test logs in twice and may wait 30 seconds for a single
  // button.
  test.slow();
  await logIn(page, demo);
  await expect(heading(page, '個人首頁')).toBeVisible();
  // The closed menu knows both photos already: a swipe shows it as it was last drawn.
  await expect(page.locator('[role="navigation"] img[src^="data:"]')).toHaveCount(2);

  // The whole storage becomes one string, so a password or name kept under any key would be found.
  // That loginInfo is in it shows that the two checks after it look at a storage already filled.
  const stored = await page.evaluate(() => JSON.stringify(localStorage));
  expect(stored).toContain('loginInfo');
  expect(stored).not.toContain('Health2026');
  expect(stored).not.toContain('林家慧');

  // No login follows, so the start page has to come from the session the browser still holds.
  await page.reload();
  await expect(heading(page, '個人首頁')).toBeVisible();

  await logOut(page);
  await expect(button(page, '企業登入')).toBeVisible();
  await logIn(page, { company: 'demo', account: 'few' });
  await expect(heading(page, '生活紀錄')).toBeVisible();
  await expect(button(page, /^血壓 \d+/)).toBeVisible({ timeout: 30_000 });
  await button(page, '選單').click();
  await expect(page.getByRole('link', { name: '生活紀錄' })).toBeVisible();
  // This masked name belongs to the account that was here before. The menu is open by now, as its
  // link has just been seen, so the name is not hidden merely because the menu is closed.
  await expect(page.getByText('林*慧')).toBeHidden();
});

test('remembered accounts outlive the logout, and can be forgotten', async ({ page }) => {
  // The option is switched on and the form left again, because logIn starts from the page before
  // the form. The choice has to last until then.
  await button(page, '企業登入').click();
  await page.getByText('記住帳號密碼').click();
  await button(page, '返回').click();
  await logIn(page, demo);
  await expect(heading(page, '個人首頁')).toBeVisible();
  await logOut(page);

  await button(page, '企業登入').click();
  await expect(field(page, '密碼')).toHaveValue('Health2026');
  await button(page, '切換帳號').click();
  await button(page, '編輯').click();
  await button(page, '移除').click();
  // Two buttons bear this name, one in the list and one that confirms; looking inside the dialog
  // picks the second.
  await button(dialog(page), '移除').click();
  await expect(field(page, '密碼')).toHaveValue('');
  await expect(button(page, '切換帳號')).toBeHidden();
});

test.describe('what is wrong is said, and the form stays usable', () => {
  test('a password', async ({ page }) => {
    await logIn(page, { ...demo, password: 'wrong' });
    await expect(page.getByText('錯誤 登入失敗，請確認帳號及密碼')).toBeVisible();
    // Only the password is typed again; company and account have to be still in the form for the
    // next press to succeed.
    await field(page, '密碼').fill('Health2026');
    await pressUntil(button(page, '登入'), heading(page, '個人首頁'));
  });

  test('a company', async ({ page }) => {
    await button(page, '企業登入').click();
    // A blank code and an unknown one must both be refused once Tab leaves the field. Each round
    // closes its alert, or the second could pass on the message of the first.
    for (const code of ['', 'nobody']) {
      await field(page, '公司代碼').fill(code);
      await field(page, '公司代碼').press('Tab');
      await expect(page.getByRole('alert')).toContainText('公司');
      await button(page, '關閉').click();
    }
    await expect(button(page, '登入')).toBeDisabled();
  });
});

test('an account that lives on another phone is taken over only when asked', async ({ page }) => {
  await logIn(page, { company: 'demo', account: 'otherphone' });
  // Cancelling leads back to the filled form, so pressing login again brings the same question;
  // only its confirmation goes on.
  await button(page, '取消').click();
  await expect(dialog(page)).toBeHidden();
  await pressUntil(button(page, '登入'), dialog(page));
  await confirm(page);
  await expect(page.getByText('是否同意與「Google Fit」APP同步？')).toBeVisible();
  // The question about syncing is still unanswered here, so the reload has to bring it back for
  // the next press to find its button.
  await page.reload();
  await button(page, '是').click();
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test('a code by SMS opens the app; three wrong ones close the session', async ({ page }) => {
  const member = { company: 'secure', account: 'sms' };
  // A locator is looked up anew at each use, so both can be made before the login puts them on the
  // screen.
  const code = field(page, '請輸入驗證碼');
  const submit = button(page, '送出');
  await logIn(page, member);
  for (const wrong of ['1', '2', '3']) {
    await code.fill(wrong);
    await submit.click();
    // Keeps the presses more than two seconds apart, the span within which, as the password test
    // in profile.spec.ts notes, the header drops a second one.
    await page.waitForTimeout(2100);
  }
  // This is itself the check that the third wrong code ended the session: logIn needs the start
  // page and could not begin on the code screen.
  await logIn(page, member);
  await button(page, '發送驗證碼').click();
  // The pattern takes numbers from 100 to 199 only, so the look has to follow the press closely; a
  // button showing 99 would no longer match.
  await expect(button(page, /重新發送\(1\d\d\)/)).toBeDisabled();
  await code.fill('123456');
  await code.press('Enter');
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test("the phone's sensor takes the place of the code once it is enrolled", async ({ page }) => {
  const member = { company: 'secure', account: 'biometrics' };
  // Playwright dismisses the browser's own dialogs when nobody listens, which would turn the
  // enrolment down. The listener therefore has to be there before the first of them opens.
  page.on('dialog', (question) => void question.accept());
  await logIn(page, member);
  await field(page, '請輸入驗證碼').fill('123456');
  await button(page, '送出').click();
  await page.getByText('尚未設定[指紋/臉部辨識]').click();
  await button(page, '指紋/臉部辨識設定').click();
  await page.getByRole('switch').click();
  await expect(page.getByText('儲存成功!')).toBeVisible();
  await button(page, '返回').click();
  await logOut(page);

  // The same member as before, but no code is typed this time: the heading can only come if the
  // sensor has stood in for it.
  await logIn(page, member);
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test('a new member accepts the policy and goes through the setup', async ({ page }) => {
  await logIn(page, { company: 'demo', account: 'policy' });
  // The button stays locked until the statement is ticked below. The policy itself sits in an
  // iframe, which page.getByText would not look into.
  await expect(button(page, '同意')).toBeDisabled();
  await expect(page.frameLocator('iframe').getByText('適用範圍')).toBeVisible();
  await page.getByText('我已閱讀並了解隱私權聲明').click();
  await button(page, '同意').click();

  // One locator serves all steps of the setup, as it finds whichever button bears this name at the
  // moment.
  const next = button(page, '下一步');
  await expect(page.getByText('歡迎您，policy / 陳威廷')).toBeVisible();
  await next.click();

  await expect(page.getByLabel('e-Mail')).toHaveValue('policy@qingchuan.example');
  // Without an @ the step is not left: a dialog opens, and after confirming it the address is
  // corrected in the same field.
  await page.getByLabel('e-Mail').fill('no address');
  await page.getByLabel('行動電話').fill('0912345678');
  await next.click();
  await confirm(page);
  await page.getByLabel('e-Mail').fill('weiting@qingchuan.example');
  await pressUntil(next, page.getByLabel('身分證字號'));

  await page.getByLabel('身分證字號').fill('F100000024');
  // The picker is confirmed as it opens, so its preset day becomes the birthday.
  await button(page, /生日/).click();
  await button(page, '確定').click();
  await next.click();

  // The unit typed along with the number must not keep the step from going on.
  await page.getByLabel('身高').fill('175cm');
  const weight = page.getByLabel('體重');
  // Goes in key by key, as from a keyboard, and the field is then left: 62.4 has to end as 62.
  await weight.pressSequentially('62.4');
  await weight.blur();
  await expect(weight).toHaveValue('62');
  await next.click();

  await expect(page.getByLabel('收縮壓 ≥')).toHaveValue(/\d+/);
  // A lower bound of 120 above an upper bound of 90 contradicts itself, so the step answers with a
  // dialog. With 80 to 90 it goes on.
  await page.getByLabel('收縮壓 ≥').fill('120');
  await page.getByLabel('收縮壓 ≤').fill('90');
  await next.click();
  await confirm(page);
  await page.getByLabel('收縮壓 ≥').fill('80');
  await pressUntil(next, page.getByLabel('每日步數'));

  await page.getByLabel('每日步數').fill('9000');
  await button(page, /就寢時間/).click();
  // The slider moves by arrow keys, so no dragging is needed; exact keeps the name from matching
  // longer ones that contain this character.
  await page.getByRole('slider', { name: '時', exact: true }).press('ArrowUp');
  // The first press closes the time picker, the second ends the setup; both buttons bear the same
  // name.
  await button(page, '完成').click();
  await button(page, '完成').click();
  await expect(heading(page, '個人首頁')).toBeVisible();
  await openMenu(page);
  // The menu shows the address as changed during the setup, not the one it came with. Of "weiting"
  // three letters stay, followed by five stars for four hidden letters, so the stars do not tell
  // the length.
  await expect(page.getByText('wei*****@qingchuan.example')).toBeVisible();

  await page.reload();
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test('a setup left halfway goes on where it was, and back leads through its steps', async ({ page }) => {
  await logIn(page, { company: 'demo', account: 'setup5' });
  await expect(heading(page, '標準值')).toBeVisible();
  await expect(button(page, '返回')).toBeVisible();
  // The session began on the norms, so the steps before them were not visited in this run. The
  // browser's back and the app's own button must reach them all the same.
  await page.goBack();
  await expect(heading(page, '身體量測')).toBeVisible();
  await button(page, '返回').click();
  await expect(heading(page, '基本資料')).toBeVisible();
});

test('a forgotten password is mailed to whoever knows the birthday', async ({ page }) => {
  await button(page, '企業登入').click();
  await button(page, '忘記密碼').click();
  // Keyboards and pasting add blanks.
  await field(page, '公司代碼').fill('demo ');
  await field(page, '公司代碼').press('Tab');
  await page.getByRole('textbox').first().fill(' demo');
  await button(page, /生日/).click();
  await button(page, '確定').click();
  // Nobody turned the picker, so this day is its preset.
  await expect(button(page, '生日 1980/01/01')).toBeVisible();
  await button(page, /發送|寄送|送出/).click();
  await expect(dialog(page)).toBeVisible();
});

test('the settings lead to the language, by keyboard too', async ({ page }) => {
  await logIn(page, demo);
  await openSettings(page);
  await button(page, '語言').click();
  await expect(button(page, '儲存')).toBeDisabled();
  // English is picked but not saved. After going back and opening the screen again, the former
  // language has to be the one that is ticked.
  await page.getByRole('radio', { name: 'English' }).press(' ');
  await page.goBack();
  await expect(heading(page, '說明及設定')).toBeVisible();
  await button(page, '語言').press('Enter');
  await expect(page.getByRole('radio', { name: '繁體中文' })).toBeChecked();
  await page.getByRole('radio', { name: 'English' }).press(' ');
  await button(page, '儲存').click();
  await button(page, '確認').click();
  await expect(heading(page, 'Dashboard')).toBeVisible();
});

test('the menu takes the keyboard while it is open, and gives it back', async ({ page }) => {
  await logIn(page, demo);
  const opener = button(page, '選單');
  // The closed menu keeps its pictures in the page, as the first test shows, but getByRole passes
  // over what is hidden from assistive technology. A link found here would be one that Tab might
  // reach.
  await expect(page.getByRole('link')).toHaveCount(0);
  await opener.press('Enter');
  await expect(page.getByRole('link', { name: '個人首頁' })).toBeFocused();
  await page.keyboard.press('Escape');
  // Without this return of the focus, the next Enter would have to search for its button from the
  // top of the page.
  await expect(opener).toBeFocused();
  await opener.press('Enter');
  await page.getByRole('link', { name: '健康知識' }).press('Enter');
  await expect(heading(page, '健康知識')).toBeVisible();
});

test('who types goes on while the company is looked up, and logs in with Enter', async ({ page }) => {
  await addFault(page, { path: 'api/company', kind: 'slow', ms: 1000 });
  await button(page, '企業登入').click();
  await field(page, '公司代碼').focus();
  // Company, account and password, in the order of the fields. Tab follows the first two only, so
  // the focus is still in the password field when Enter is pressed.
  for (const text of ['demo', 'demo', 'Health2026']) {
    await page.keyboard.type(text);
    if (text !== 'Health2026') await page.keyboard.press('Tab');
  }
  // The lookup takes a second longer than the typing; the company's name shows that it has come
  // back and that the login can go out.
  await expect(page.getByText('晴川科技')).toBeVisible();
  await page.keyboard.press('Enter');
  await expect(heading(page, '個人首頁')).toBeVisible();
});

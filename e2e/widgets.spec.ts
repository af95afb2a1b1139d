/*
 * Tries out the app's widgets on a showcase screen, which a `widgets` event on the window brings
 * up. Each test starts at home, already entered, and finds its way by roles, names and focus, as a
 * user of keyboard or screen reader would. Many results are read from a button's own name, which
 * carries the current value, such as `Time 21:18` or `Settled: 33`. Sizes, clock and routes are
 * set within a test and end with its page.
 */
import type { Locator, Page } from '@playwright/test';
import { button, dialog, enter, expect, field, heading, openSettings, test } from './app';

/**
 * The app has to be running to hear the event, so callers wait for the home screen first, also
 * after a reload.
 */
async function openShowcase(page: Page) {
  await page.evaluate(() => dispatchEvent(new Event('widgets')));
  await expect(heading(page, 'Demo')).toBeVisible();
}

test.beforeEach(async ({ page }) => {
  await enter(page);
  await expect(heading(page, '個人首頁')).toBeVisible();
});

test('a choice is made with the keyboard alone, and the focus comes back', async ({ page }) => {
  await openShowcase(page);
  await button(page, '台北市').press('Enter');
  const sheet = page.getByRole('dialog');
  await expect(sheet).toBeVisible();
  await page.keyboard.press('Escape');
  await expect(sheet).toBeHidden();
  await expect(button(page, '台北市')).toBeFocused();
  // Goes to whatever has the focus, so the sheet opens again only if Escape gave the focus back to
  // the button.
  await page.keyboard.press('Enter');
  await sheet.getByText('台南市').click();
  await expect(button(page, '台南市')).toBeVisible();
});

test('alerts wait for each other, and only the topmost can be reached', async ({ page }) => {
  await openShowcase(page);
  const alert = dialog(page);
  await button(page, 'Two alerts').click();
  // Both alerts are asked for by one press, yet the second stays out of the document until the
  // first is answered.
  await expect(alert).toHaveCount(1);
  await page.keyboard.press('Tab');
  await page.keyboard.press('Enter');
  await expect(alert).toContainText('您的資料尚未儲存');
  // One step back closes the alert and must not leave the showcase as well.
  await page.goBack();
  await expect(alert).toBeHidden();
  await expect(heading(page, 'Demo')).toBeVisible();

  await button(page, 'DialogFunc').click();
  // This alert wants an answer: neither Escape nor a step back closes it, only its own button.
  await page.keyboard.press('Escape');
  await page.goBack();
  await expect(alert).toBeVisible();
  await button(alert, '取消').click();
  await expect(alert).toBeHidden();
});

test.describe('with fingers', () => {
  test.use({ hasTouch: true });

  test('the second of two quick taps presses nothing that has just come', async ({ page }) => {
    const tapTwice = async (target: Locator) => {
      // A trial click presses nothing but waits until the target stands still, so the box measured
      // next is where it stays.
      await target.click({ trial: true });
      const { x, y, width, height } = (await target.boundingBox())!;
      // Taps a point instead of the locator, which would look for its target again. The second tap
      // has to hit whatever lies there 120 ms later.
      await page.touchscreen.tap(x + width / 2, y + height / 2);
      await page.waitForTimeout(120);
      await page.touchscreen.tap(x + width / 2, y + height / 2);
    };
    await openSettings(page);
    await button(page, '語言').tap();
    // The language screen closes at the first tap. If the second one counted, it could press the
    // back button of the settings beneath and end at home.
    await tapTwice(button(page, '返回'));
    await expect(heading(page, '說明及設定')).toBeVisible();
    await expect(page.getByRole('link', { name: '個人首頁' })).toBeHidden();

    await openShowcase(page);
    await button(page, 'Two alerts').tap();
    const alert = dialog(page);
    // The second alert comes up where the first one was; it must still be there after the second
    // tap.
    await tapTwice(alert.getByRole('button').last());
    await expect(alert).toContainText('您的資料尚未儲存');
  });
});

test('a time is chosen by turning the wheels with mouse and keyboard', async ({ page }) => {
  await openShowcase(page);
  await button(page, 'Time 22:15').click();
  const [hour, minute] = [page.getByRole('slider', { name: '時' }), page.getByRole('slider', { name: '分' })];
  // From 22:15 the minute goes one row down to 16, and the hour one row up to 21, though the mouse
  // turns by 60 pixels and a row has 44. The later scroll by 88 pixels is two more rows, so 21:18
  // is confirmed.
  await minute.press('ArrowDown');
  await hour.hover();
  await page.mouse.wheel(0, -60);
  await expect(hour).toHaveAttribute('aria-valuetext', '21');
  // It rests on a row, not between two.
  await expect.poll(() => hour.evaluate((wheel) => wheel.scrollTop % 44)).toBe(0);
  // Whoever confirms at once gets what the wheel shows.
  await minute.evaluate((wheel) => wheel.scrollBy(0, 88));
  await button(page, '確定').click();
  await expect(button(page, 'Time 21:18')).toBeFocused();
});

test('days and periods are picked in calendars', async ({ page }) => {
  // Holds the date at a Tuesday while timers run on. With it the 21st is past, and the third month
  // from now is March 2027.
  await page.clock.setFixedTime(new Date('2026-12-22T15:00'));
  await openShowcase(page);
  const month = page.getByRole('region', { name: 'BookableMonth' });
  await button(month, '2026/12/24').click();
  await expect(button(month, '2026/12/24')).toHaveAttribute('aria-pressed', 'true');
  await expect(button(month, '2026/12/21')).toBeDisabled();
  await expect(button(month, /名額已滿/)).toBeDisabled();
  // The third month from now can't be loaded at first.
  for (let turned = 0; turned < 3; turned++) await button(month, '下一頁').click();
  await month.getByRole('alert').getByRole('button').click();
  await expect(month.getByText('本月沒有可預約的時段！')).toBeVisible();

  await button(page, 'Pick a week').click();
  const sheet = page.getByRole('dialog');
  await expect(button(sheet, '完成')).toBeDisabled();
  // One row up in the calendar is the same weekday a week before, the 15th. Its week runs from
  // Sunday the 13th to Saturday the 19th.
  await button(sheet, '2026/12/22 今天').press('ArrowUp');
  await page.keyboard.press('Enter');
  await button(sheet, '完成').click();
  await expect(page.getByText('2026/12/13 ~ 2026/12/19')).toBeVisible();
});

test('fields say what is wrong with a text', async ({ page }) => {
  await openShowcase(page);
  const email = page.getByRole('textbox', { name: 'E-mail' });
  const message = page.getByRole('region', { name: 'TolvyTextInputField' }).getByRole('alert');
  await email.fill('meihui.lin');
  await expect(message).toHaveText('e-Mail格式不正確');
  await expect(email).toHaveAttribute('aria-invalid', 'true');
  // Types on behind the text that is there, where `fill` would replace it.
  await email.pressSequentially('@example.com');
  await expect(message).toBeHidden();

  await button(page, 'Clear number').click();
  await expect(page.getByRole('textbox', { name: 'Number' })).toHaveValue('');
});

test('a form leads to what is missing, then to what is wrong', async ({ page }) => {
  // The low window keeps the address out of view at first; without that, the scrolling to it would
  // prove nothing.
  await page.setViewportSize({ width: 390, height: 500 });
  await openShowcase(page);
  await button(page, 'Reservation form').click();
  const [address, name] = [field(page, '郵寄地址'), field(page, '聯絡人姓名')];
  await expect(address).not.toBeInViewport();
  const apply = button(page, '申請');
  // The header's button takes no second press within two seconds.
  const press = async () => {
    await page.waitForTimeout(2100);
    await apply.click();
  };
  // Missing fields come before wrong ones: the address, then the name, and only when both are
  // filled the e-mail, whose text is there but not valid.
  await apply.click();
  await expect(address).toBeFocused();
  await expect(address).toBeInViewport({ ratio: 1 });
  await page.keyboard.type('臺北市信義區示範路 11 號');
  await press();
  await expect(name).toBeFocused();
  await page.keyboard.type('林國棟');
  await press();
  await expect(field(page, '其他e-Mail')).toBeFocused();
  await expect(field(page, '其他e-Mail')).toBeInViewport({ ratio: 1 });
  // Puts the caret behind the existing text, so that the ending completes it.
  await page.keyboard.press('End');
  await page.keyboard.type('.com');
  await expect(page.getByRole('alert')).toBeHidden();
});

test('a closed network banner comes back with the next failure', async ({ page }) => {
  await openShowcase(page);
  const banner = page.getByRole('alert').filter({ hasText: '無法連線上網' });
  // The second round shows that closing the banner counts for one failure and not for those to
  // come.
  for (const _ of ['first', 'second']) {
    await button(page, 'Network').click();
    await button(banner, '關閉').click();
    await expect(banner).toBeHidden();
  }
});

test('attachments open, and a damaged one says so', async ({ page }) => {
  await openShowcase(page);
  await button(page, 'Attachments').click();
  await page.getByText('report.pdf').click();
  const viewer = page.getByRole('dialog');
  // A PDF is drawn on a canvas and a picture shown as an image, both inside the viewer's frame.
  await expect(viewer.frameLocator('iframe').locator('canvas').first()).toBeVisible();
  await button(page, '看更多').click();
  await page.getByText('walk.jpg').click();
  await expect(viewer.frameLocator('iframe').locator('img')).toBeVisible();
  await button(page, '看更多').click();
  await page.getByText('damaged.pdf').click();
  await expect(page.getByText('附件檔案無法解析')).toBeVisible();
  await page.keyboard.press('Escape');
  // The focus returns to the button that opened the viewer, even after three files and a failure.
  await expect(button(page, 'Attachments')).toBeFocused();
});

/** What reaches beyond the sides of the window, but for pages and tabs that scroll sideways. */
const findOverhang = (page: Page) =>
  page
    .locator(':is([role=region], [role=dialog], [role=alertdialog]) :not([role=group] *, [role=tablist] *)')
    .evaluateAll((elements) =>
      elements
        .filter((element) => {
          const { left, right } = element.getBoundingClientRect();
          // One pixel of tolerance on either side absorbs rounding: at a width of 320 a right edge
          // of 321 passes, 321.5 doesn't.
          return left < -1 || right > innerWidth + 1;
        })
        .map((element) => element.outerHTML.slice(0, 200)),
    );

for (const language of ['繁體中文', 'English']) {
  test(`every widget fits into narrow and wide phones: ${language}`, async ({ page }) => {
    // Three widths with four sheets each take long, so this triples the time limit.
    test.slow();
    if (language === 'English') {
      await openSettings(page);
      await button(page, '語言').click();
      await page.getByRole('radio', { name: language }).click();
      await button(page, '儲存').click();
      await button(page, '確認').click();
      await expect(heading(page, 'Dashboard')).toBeVisible();
    }
    for (const width of [320, 390, 430]) {
      await page.setViewportSize({ width, height: 700 });
      // Lays the app out afresh at the new width. The showcase is gone after that and has to be
      // opened again, while the language stays.
      await page.reload();
      await expect(heading(page, language === 'English' ? 'Dashboard' : '個人首頁')).toBeVisible();
      await openShowcase(page);
      expect(await findOverhang(page)).toEqual([]);
      for (const name of ['Select Picker(SubTitle)', 'Date and time 2026/12/19 08:30', 'Pick a week', 'Question']) {
        await button(page, name).click();
        await expect(page.getByRole(/Question/.test(name) ? 'alertdialog' : 'dialog')).toBeVisible();
        expect(await findOverhang(page)).toEqual([]);
        await page.keyboard.press('Escape');
      }
    }
  });
}

test('a chosen tab comes into view with those beside it', async ({ page }) => {
  await openShowcase(page);
  const year = (name: string) => page.getByRole('tab', { name, exact: true });
  await expect(year('2020')).not.toBeInViewport();
  await year('2023').click();
  await expect(year('2020')).toBeInViewport();
  // The tabs run from the latest year to the earliest, so one step back from 2023 is 2024.
  // Choosing it must also bring 2025 into view, the one before it.
  await year('2023').press('Shift+Tab');
  await page.keyboard.press('Enter');
  await expect(year('2024')).toHaveAttribute('aria-selected', 'true');
  await expect(year('2025')).toBeInViewport({ ratio: 1 });
});

test('pages turn by keyboard, mouse and finger, and report each once they rest', async ({ page }) => {
  await openShowcase(page);
  const days = page.getByRole('group', { name: 'Days' });
  await days.press('ArrowRight');
  await expect(button(page, 'Settled: 2')).toBeVisible();
  // The button leads on to page 32, from where the drag below turns one page to 33.
  await button(page, 'Settled: 2').click();
  await expect(days.getByText('32', { exact: true })).toBeInViewport();

  const { x, y } = await days.evaluate((group) => group.getBoundingClientRect());
  await page.mouse.move(x + 200, y + 50);
  await page.mouse.down();
  // Several small moves make this a drag; 100 pixels to the left turn one page forward.
  await page.mouse.move(x + 100, y + 50, { steps: 5 });
  await page.mouse.up();
  await expect(button(page, 'Settled: 33')).toBeVisible();
});

test('HTML of a record shows whole, is called, and reaches neither storage nor app', async ({ page, context }) => {
  await openShowcase(page);
  const article = page.frameLocator('[title=Article]');
  await expect(article.getByText('Storage closed')).toBeVisible();
  await expect(article.getByText('{"type":"loadEnd"}')).toHaveCount(1);
  await button(page, 'handleMsg').click();
  await expect(article.getByText('{"action":"submit"}')).toBeInViewport({ ratio: 1 });

  await article.getByRole('link', { name: '內部頁面' }).click();
  await expect(article.getByText('Storage closed')).toBeVisible();
  // Set on the context, since the links open pages of their own, which a route on `page` would not
  // cover.
  await context.route('https://example.com/**', (route) => route.fulfill({ body: 'Another site' }));
  // Each key is also the path its link leads to, so a link that opens the wrong address fails by
  // name.
  const links = {
    pressure: article.getByRole('link', { name: '更多說明' }),
    pasted: article.getByRole('link', { name: '貼上的連結' }),
    room: article.getByRole('img', { name: '診間地圖' }),
    drawing: article.getByText('圖中連結'),
  };
  for (const [place, link] of Object.entries(links)) {
    const opened = context.waitForEvent('page');
    // The part of the picture that is pressed lies over it.
    await link.click({ force: true });
    await (await opened).waitForURL(`https://example.com/${place}`);
    // The article must still be in its frame after each link, or the next one could not be
    // pressed.
    await expect(article.getByText('Storage closed')).toBeVisible();
  }
});

test('HTML of a record is as high as its text at any width', async ({ page }) => {
  await openShowcase(page);
  const frame = page.locator('[title=Article]');
  const height = () => frame.evaluate(({ clientHeight }) => clientHeight);
  // This message shows once the record has loaded; a height measured earlier could be too small.
  await expect(frame.contentFrame().getByText('{"type":"loadEnd"}')).toBeVisible();
  const before = await height();
  await page.setViewportSize({ width: 320, height: 844 });
  // In a narrower frame the text breaks into more lines and needs more height.
  await expect.poll(height).toBeGreaterThan(before);
  await page.setViewportSize({ width: 390, height: 844 });
  // The height has to shrink again, not just grow. The exact match relies on the test having
  // started at a width of 390.
  await expect.poll(height).toBe(before);
});

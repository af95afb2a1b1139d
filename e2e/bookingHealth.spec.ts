import type { Page } from '@playwright/test';
import { addFault, button, confirm, dialog, expect, heading, openSection, pressUntil, readMessage, test } from './app';
import { answer, chooseBasicPackage, findMonth, freeDays, start } from './checkup';

/** Counts the calls whose path begins so. */
function countCalls(page: Page, path: string) {
  const calls: unknown[] = [];
  page.on('request', (request) => {
    if (request.url().includes(`/service/client/${path}`)) calls.push(request.postDataJSON());
  });
  return calls;
}

/** Presses a confirm button or a slot, and gives the id of the reservation that comes of it. */
async function book(page: Page, press: () => Promise<void>) {
  const answered = page.waitForResponse(/registerReservation/);
  await press();
  return ((await (await answered).json()) as { id: number }).id;
}

test('a checkup is booked, applied for, taken back, moved, confirmed, and gone once it is refused', async ({
  page,
}) => {
  test.slow();
  const inList = (text: string) => page.getByText(text, { exact: true });
  const decide = (id: number, status: string) => page.request.post('/service/demo/decide', { data: { id, status } });

  await start(page, 'yearly');
  await chooseBasicPackage(page);
  await freeDays(page).last().click();
  const registrations = countCalls(page, 'booking/registerReservation');
  const id = await book(page, () => button(page, '確認').dblclick());
  await expect(heading(page, '預約單資料')).toBeVisible();
  expect(registrations).toHaveLength(1);

  // What is missing comes into view, and a save keeps what was typed.
  await button(page, '申請').click();
  const address = page.getByRole('textbox', { name: /^郵寄地址/ });
  await expect(address).toBeFocused();
  await address.fill('臺北市信義區示範路 1 號');
  await button(page, '儲存').click();
  await expect(page.getByText('儲存成功!')).toBeVisible();
  await expect(button(page, '申請')).toBeDisabled();
  await expect(button(page, '申請')).toBeEnabled();
  const applications = countCalls(page, 'booking/apply');
  await button(page, '申請').click();
  await button(dialog(page), '確認').dblclick();
  await expect(page.getByText(/於 5 ?天內/)).toBeVisible();
  expect(applications).toMatchObject([{ contactAddr: '臺北市信義區示範路 1 號' }]);
  await confirm(page);
  await answer(page, '示範健檢中心檢查前問卷');
  await expect(inList('待確認')).toBeVisible();
  await openSection(page, '個人首頁');
  await expect(button(page, /^基本方案/)).toBeVisible();

  // Only what was taken back can be moved.
  await openSection(page, '健檢預約');
  await inList('待確認').click();
  await button(page, '撤回').click();
  await confirm(page);
  await inList('未送出').click();
  const day = button(page, /^預約日期/);
  const before = await day.textContent();
  await page.getByRole('textbox', { name: /^備註/ }).fill('素食');
  await page.keyboard.press('Enter');
  await day.click();
  await expect(button(page, '變更預約日期')).toBeDisabled();
  await freeDays(page).first().click();
  await button(page, '變更預約日期').click();
  await expect(day).not.toHaveText(before ?? '');
  await expect(page.getByRole('textbox', { name: /^備註/ })).toHaveValue('素食');
  await button(page, '申請').click();
  await confirm(page);
  await confirm(page);
  await button(page, '返回').click();

  await decide(id, 'CR-APPROVE');
  await expect(inList('已確認')).toBeVisible();
  await decide(id, 'CR-REJECT');
  await openSection(page, '個人首頁');
  await openSection(page, '健檢預約');
  await expect(button(page, /^已知悉/)).toBeVisible();
});

test('of two people who want the last place one gets it, and the other reads that the day is full', async ({
  page,
  other,
}) => {
  test.slow();
  await Promise.all([start(page, 'yearly'), start(other, 'yearly2')]);
  for (const person of [page, other]) {
    await chooseBasicPackage(person);
    await freeDays(person).first().click();
  }
  await button(page, '確認').click();
  await expect(heading(page, '預約單資料')).toBeVisible();
  const left = await freeDays(other).count();
  await button(other, '確認').click();
  await expect(other.getByRole('alertdialog', { name: /名額已滿/ })).toBeVisible();
  await confirm(other);
  await expect(freeDays(other)).toHaveCount(left - 1);
  await expect(button(other, '確認')).toBeDisabled();
});

test('a booking whose answer never came is taken up at the next press, with its questionnaire', async ({ page }) => {
  test.slow();
  await start(page, 'yearly');
  await chooseBasicPackage(page);
  await freeDays(page).last().click();
  await addFault(page, { path: 'client/booking/registerReservation', kind: 'slow', ms: 500, times: 1 });
  const links = countCalls(page, 'questionnaire/saveOrUpdateQuestionnaire');
  const registrations = countCalls(page, 'booking/registerReservation');
  await page.clock.install();
  await button(page, '確認').click();
  await page.clock.runFor(31_000);
  await expect(page.getByText('服務回應逾時，請稍後再試').last()).toBeVisible();
  await page.clock.resume();
  await button(page, '確認').click();
  await expect(heading(page, '預約單資料')).toBeVisible();
  expect([registrations.length, links.length]).toEqual([2, 1]);
});

test('a questionnaire that could not be tied to a booking on tour is the first to follow at the next press', async ({
  page,
}) => {
  test.slow();
  await start(page, 'tour');
  await answer(page, '健檢前健康問卷');
  await expect(page.frameLocator('iframe').getByRole('heading', { name: '噪音作業問卷' })).toBeVisible();
  // A message that people read meanwhile asks for nothing again.
  await readMessage(page, '健檢預約');
  for (const title of ['噪音作業問卷', '粉塵作業問卷']) await answer(page, title);
  await findMonth(page);
  await freeDays(page).last().click();

  const registrations = countCalls(page, 'booking/registerReservation');
  const links = countCalls(page, 'questionnaire/saveOrUpdateQuestionnaire') as { dnoteId: string }[];
  await page.route(/saveOrUpdateQuestionnaire/, (route) =>
    links.length === 2 ? route.fulfill({ status: 500 }) : route.continue(),
  );
  await button(page, /^南港園區 13:30/).click();
  await expect(dialog(page, '儲存失敗')).toBeVisible();
  await confirm(page);
  await pressUntil(button(page, /^臺北總公司 13:30/), heading(page, '預約單資料'));
  await expect(page.getByText('南港園區')).toBeVisible();
  expect(registrations).toHaveLength(1);
  expect(links.map(({ dnoteId }) => dnoteId)).toEqual(['CK-company', 'CK-noise', 'CK-noise', 'CK-dust']);
});

test('a questionnaire that could not be tied before people left is tied before they apply', async ({ page }) => {
  test.slow();
  await start(page, 'yearly');
  await chooseBasicPackage(page);
  await freeDays(page).last().click();
  await addFault(page, { path: 'client/questionnaire/saveOrUpdateQuestionnaire', kind: 500, times: 2 });
  const calls: string[] = [];
  page.on('request', (request) => {
    const [call] = /saveOrUpdateQuestionnaire|booking\/apply/.exec(request.url()) ?? [];
    if (call) calls.push(call);
  });
  await button(page, '確認').click();
  await expect(dialog(page, '儲存失敗')).toBeVisible();
  await confirm(page);
  await button(page, '取消').click();

  await page.getByText('未送出', { exact: true }).click();
  await page.getByRole('textbox', { name: /^郵寄地址/ }).fill('臺北市信義區示範路 1 號');
  await button(page, '申請').click();
  await confirm(page);
  await expect(dialog(page, /健檢前健康問卷\s儲存失敗\s申請預約失敗/)).toBeVisible();
  await confirm(page);
  await pressUntil(button(page, '申請'), dialog(page, /請確認您填寫的資料/));
  await confirm(page);
  await expect(page.getByText(/於 5 ?天內/)).toBeVisible();
  const link = 'saveOrUpdateQuestionnaire';
  expect(calls).toEqual([link, link, link, 'booking/apply']);
});

/** Holds the calls of a path back, and gives what lets them go on. */
async function hold(page: Page, path: string) {
  let release = () => {};
  const released = new Promise<void>((resolve) => (release = resolve));
  const url = new RegExp(path);
  await page.route(url, async (route) => {
    await released;
    await route.continue();
  });
  return async () => {
    release();
    // The route stays: where it ends, Playwright may miss the request that follows.
    await page.waitForResponse(url);
  };
}

test('whoever is back at the calendar before their day is booked goes on with the form', async ({ page }) => {
  test.slow();
  await start(page, 'yearly');
  await chooseBasicPackage(page);
  await freeDays(page).last().click();
  const release = await hold(page, 'registerReservation');
  await button(page, '確認').click();
  await readMessage(page, '健檢預約');
  await expect(heading(page, '預約日期')).toBeVisible();
  await release();
  await expect(heading(page, '預約單資料')).toBeVisible();
  await expect(dialog(page)).toHaveCount(0);
});

test('whoever is back before their day is booked, and before its questionnaire fails, is shown what they have', async ({
  page,
}) => {
  test.slow();
  await start(page, 'yearly');
  await chooseBasicPackage(page);
  const day = freeDays(page).last();
  const date = (await day.getAttribute('aria-label')) ?? '';
  await day.click();
  await addFault(page, { path: 'client/questionnaire/saveOrUpdateQuestionnaire', kind: 500, times: 1 });
  const release = await hold(page, 'registerReservation');
  await button(page, '確認').click();
  await readMessage(page, '健檢預約');
  await release();
  await expect(dialog(page, /健檢前健康問卷\s儲存失敗/)).toBeVisible();
  await confirm(page);
  await expect(page.getByText(date)).toBeVisible();
  await page.getByText('未送出', { exact: true }).click();
  await expect(heading(page, '預約單資料')).toBeVisible();
});

test('whoever leaves while something is on its way hears or sees how it ended, and nothing is sent twice', async ({
  page,
}) => {
  test.slow();
  const inList = (text: string) => page.getByText(text, { exact: true });
  const back = button(page, '返回');

  // A day that is booked
  await start(page, 'yearly');
  await chooseBasicPackage(page);
  await freeDays(page).last().click();
  const registrations = countCalls(page, 'booking/registerReservation');
  let release = await hold(page, 'registerReservation');
  await button(page, '確認').click();
  await button(page, '取消').click();
  await expect(heading(page, '選擇套餐細項')).toBeVisible();
  await release();
  await button(dialog(page, /示範健檢中心[^]*請填寫資料並點選「申請」/), '關閉').click();
  await button(page, '選擇日期 基本方案').click();
  await inList('未送出').click();
  await expect(heading(page, '預約單資料')).toBeVisible();
  expect(registrations).toHaveLength(1);

  // A save that fails
  await addFault(page, { path: 'client/booking/reservation', kind: 500, times: 1 });
  release = await hold(page, 'booking/reservation$');
  await button(page, '儲存').click();
  await back.click();
  await expect(inList('未送出')).toBeVisible();
  await release();
  await expect(dialog(page, /示範健檢中心\s儲存失敗/)).toBeVisible();
  await confirm(page);
  await inList('未送出').click();

  // An application, with the hospital's questionnaire
  const applications = countCalls(page, 'booking/apply');
  await page.getByRole('textbox', { name: /^郵寄地址/ }).fill('臺北市信義區示範路 1 號');
  release = await hold(page, 'booking/apply');
  await button(page, '申請').click();
  await confirm(page);
  await expect(button(page, '刪除')).toBeDisabled();
  await back.click();
  await inList('未送出').click();
  await expect(heading(page, '預約單資料')).toBeVisible();
  await expect(button(page, '申請')).toBeHidden();
  await release();
  await expect(dialog(page, /示範健檢中心[^]*預約申請已送出/)).toBeVisible();
  await confirm(page);
  await expect(dialog(page, /填寫問卷/)).toBeVisible();
  await confirm(page);
  expect(applications).toHaveLength(1);

  const answers = countCalls(page, 'questionnaire/createQuestionnaire');
  await addFault(page, { path: 'client/questionnaire/createQuestionnaire', kind: 500, times: 1 });
  release = await hold(page, 'createQuestionnaire');
  await answer(page, '示範健檢中心檢查前問卷');
  await expect.poll(() => answers.length).toBe(1);
  await back.click();
  await expect(inList('待確認')).toBeVisible();
  await release();
  await button(dialog(page, /示範健檢中心檢查前問卷[^]*儲存失敗/), '再試一次').click();
  await expect(dialog(page, /示範健檢中心檢查前問卷[^]*儲存成功/)).toBeVisible();
  await confirm(page);
  expect(answers[1]).toEqual(answers[0]);

  // A rollback, and a reservation that is deleted
  const reopened = countCalls(page, 'questionnaire/updateStatusByResvId');
  await inList('待確認').click();
  release = await hold(page, 'booking/rollback');
  await button(page, '撤回').click();
  await confirm(page);
  await back.click();
  await expect(inList('待確認')).toBeVisible();
  await release();
  await inList('未送出').click();
  await expect.poll(() => reopened).toMatchObject([{ isFinished: '0' }]);
  release = await hold(page, 'booking/reservation/');
  await button(page, '刪除').click();
  await confirm(page);
  await back.click();
  await expect(inList('未送出')).toBeVisible();
  await release();
  await expect(button(page, /^已知悉/)).toBeVisible();
});

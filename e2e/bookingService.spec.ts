import type { Page } from '@playwright/test';
import {
  addFault,
  answer,
  button,
  buttons,
  confirm,
  dialog,
  enter,
  expect,
  expectAccessible,
  field,
  heading,
  logIn,
  openSection,
  test,
} from './app';
import { freeDays } from './checkup';

/** From the choice of a subject to the last step, with the slot that has a single place. Gives the name of its day. */
async function chooseLastPlace(page: Page) {
  await button(page, '下一步').click();
  await expect(heading(page, '選擇日期及時段')).toBeVisible();
  await button(page, '下一頁').click();
  const day = freeDays(page).last();
  await day.click();
  const date = await day.getAttribute('aria-label');
  await button(page, /^09:30.*王醫師/).click();
  await button(page, '下一步').click();
  await expect(heading(page, '預約資訊')).toBeVisible();
  await page.getByText('我已閱讀注意事項').click();
  return date ?? '';
}

async function apply(page: Page) {
  await button(page, '申請').dblclick();
  await button(dialog(page), '確定').dblclick();
}

test('two people want the last place, and a cancelled visit gives it back', async ({ page, other }) => {
  test.slow();
  await enter(page);
  await openSection(page, '服務預約');
  await button(page, '新增預約').click();
  const date = await chooseLastPlace(page);
  await other.goto('/');
  await logIn(other, { company: 'demo', account: 'visitor' });
  // Whoever begins before the answer that there is no visit yet isn't taken back to the first step by it.
  const days = other.waitForResponse(/resvQuantityForDay/);
  await other.route(/resvInfoThisYear/, async (route) => {
    await days;
    await route.continue();
  });
  await openSection(other, '服務預約');
  await button(other, '新增預約').click();
  await chooseLastPlace(other);

  const booked: string[] = [];
  page.on('request', (request) => {
    if (/registerResv|doCancel/.test(request.url())) booked.push(request.url());
  });
  // Whoever leaves before the answer sees the booked visit, too.
  await addFault(page, { path: 'client/visit/registerResv', kind: 'slow', ms: 4000, times: 1 });
  const answered = page.waitForResponse(/registerResv/);
  await apply(page);
  await button(page, '返回').click();
  await answered;
  await expect(heading(page, '服務預約')).toBeVisible();
  expect(booked).toHaveLength(1);

  await apply(other);
  await expect(other.getByRole('alertdialog', { name: /此時段已額滿/ })).toBeVisible();
  await confirm(other);
  await expect(button(other, /^09:30.*王醫師/)).toBeDisabled();

  await page.request.post('/service/demo/decide', { data: { id: 401, status: 'VISIT-CHECKED' } });
  await page.getByRole('tab').last().click();
  const cancel = button(page, `取消 家醫科 ${date.replaceAll('/', '-')}`);
  await cancel.click();
  await button(dialog(page), '確定').dblclick();
  await expect(cancel).toHaveCount(0);
  expect(booked).toHaveLength(2);
  await freeDays(other).first().click();
  await freeDays(other).last().click();
  await expect(button(other, /^09:30.*王醫師/)).toBeEnabled();

  // A visit that has taken place asks how it was.
  const dayAfterTomorrow = new Date(Date.now() + 2 * 86_400_000);
  await page.getByRole('tab', { name: String(dayAfterTomorrow.getFullYear()) }).click();
  const survey = (state: string) => button(page, `滿意度問卷 家醫科 ${state}`);
  const opened = page.waitForEvent('popup');
  await survey('未完成').click();
  await answer(await opened, page);
  await expect(survey('未完成')).toHaveCount(0);
});

test('after a time-out the visit is booked once, and everything typed is still there', async ({ page }) => {
  // Home asks for the visits, too.
  const homeHasAsked = page.waitForResponse(/resvInfoThisYear/);
  await enter(page, 'visitor');
  await homeHasAsked;
  // An empty answer doesn't say that there are no visits.
  await addFault(page, { path: 'client/visit/resvInfoThisYear', kind: 'empty', times: 1 });
  await addFault(page, { path: 'client/visit/visitMenu', kind: 500, times: 1 });
  await openSection(page, '服務預約');
  await button(page, '再試一次').click();
  await expect(heading(page, '新增預約')).toBeVisible();
  await button(page, '再試一次').click();
  await chooseLastPlace(page);
  await expectAccessible(page);
  await field(page, '行動電話').fill('0911222333');
  await page.clock.install();
  await addFault(page, { path: 'client/visit/registerResv', kind: 'slow', ms: 1000, times: 1 });
  await apply(page);
  await page.clock.runFor(31_000);
  await expect(page.getByText('服務回應逾時，請稍後再試').last()).toBeVisible();
  await expect(field(page, '行動電話')).toHaveValue('0911222333');
  // The service goes on without anybody waiting.
  await page.waitForTimeout(1500);
  await page.clock.resume();
  await apply(page);
  await expect(dialog(page, /您已預約此時段/)).toBeVisible();
  await confirm(page);
  await button(page, '返回').click();
  await expect(heading(page, '服務預約')).toBeVisible();
  await expect(buttons(page, /^取消 家醫科/)).toHaveCount(1);
});

test('a visit whose booking was never answered is in the list', async ({ page }) => {
  await enter(page);
  await openSection(page, '服務預約');
  await button(page, '新增預約').click();
  const date = await chooseLastPlace(page);
  await page.route(/registerResv/, async (route) => {
    await route.fetch();
    await route.abort();
  });
  await apply(page);
  await expect(page.getByText(/^無法連線上網/).last()).toBeVisible();
  for (const title of ['選擇日期及時段', '新增預約', '服務預約']) {
    await button(page, '返回').click();
    await expect(heading(page, title)).toBeVisible();
  }
  await page.getByRole('tab').last().click();
  await expect(button(page, `取消 家醫科 ${date.replaceAll('/', '-')}`)).toBeVisible();
});

test('without any visit the first step is there at every return, and a refusal keeps what was chosen', async ({
  page,
}) => {
  test.slow();
  const subject = (name: string) => page.getByRole('radio', { name, exact: true });
  await enter(page, 'visitor');
  await openSection(page, '服務預約');
  await expect(subject('家醫科')).toBeChecked();
  const menus: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('/visitMenu')) menus.push(request.url());
  });
  for (const _ of ['first', 'second']) {
    await openSection(page, '個人首頁');
    await expect(heading(page, '個人首頁')).toBeVisible();
    await openSection(page, '服務預約');
    await expect(subject('家醫科')).toBeChecked();
  }
  expect(menus).toHaveLength(2);

  await subject('戒菸門診').click();
  await chooseLastPlace(page);
  await apply(page);
  await expect(dialog(page, '此門診僅限轉介')).toBeVisible();
  await confirm(page);
  await expect(heading(page, '選擇日期及時段')).toBeVisible();
  await button(page, '返回').click();
  await expect(subject('戒菸門診')).toBeChecked();
});

import type { Page } from '@playwright/test';
import { button, buttons, enter, expect, heading, openSection } from './app';

/** The days of a calendar's month that can be booked. */
export const freeDays = (page: Page) => page.getByRole('button', { name: /^20\d\d\/\d\d\/\d\d/, disabled: false });

/** Logs in and starts to book a checkup. */
export async function start(page: Page, account: string, onRule = async () => {}) {
  await enter(page, account);
  await openSection(page, '健檢預約');
  await expect(button(page, /^已知悉/)).toBeVisible();
  await onRule();
  await button(page, /^已知悉/).click();
}

/** Answers no to everything, and hands the questionnaire in. */
export async function answer(page: Page, title: string) {
  const survey = page.frameLocator('iframe');
  await expect(survey.getByRole('heading', { name: title })).toBeVisible();
  for (const no of await survey.getByRole('radio', { name: /^不抽$|^否$/ }).all()) await no.check();
  const none = survey.getByRole('checkbox', { name: '以上皆無' });
  if (await none.count()) await none.check();
  const hours = survey.getByRole('textbox', { name: /時間/ });
  if (await hours.count()) await hours.fill('6');
  await button(page, '送出回覆').click();
}

/** Opens the first month with days to choose from: the one that is about to end may have a single one left. */
export async function findMonth(page: Page) {
  await expect(heading(page, '預約日期')).toBeVisible();
  await expect(async () => {
    if ((await freeDays(page).count()) < 2) await button(page, '下一頁').click();
    await expect(freeDays(page).nth(1)).toBeVisible({ timeout: 1000 });
  }).toPass();
}

export async function chooseBasicPackage(page: Page) {
  await answer(page, '健檢前健康問卷');
  await buttons(page, /^示範健檢中心\(A級\)/)
    .first()
    .click();
  await button(page, '選擇日期 基本方案').click();
  await findMonth(page);
}

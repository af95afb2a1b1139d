import type { AddressInfo } from 'node:net';
import { AxeBuilder } from '@axe-core/playwright';
import { test as base, expect, type Page } from '@playwright/test';
import { serve } from '../demo-service/serve';
import { en } from '../src/i18n/en';
import { type TextKey, zhTW } from '../src/i18n/zh-TW';

export { expect };

/** Each test has a demo service of its own, so that none sees what another one saved. */
export const test = base.extend({
  baseURL: async ({}, provide) => {
    const server = await serve({ port: 0, dist: 'dist/web', log: () => undefined });
    await provide(`http://localhost:${(server.address() as AddressInfo).port}/`);
    server.closeAllConnections();
    server.close();
  },
});

interface Account {
  company: string;
  account: string;
  password?: string;
}

const PASSWORD = 'Health2026';

/** A text field of the screen on top; those below it stay in the page. */
export const field = (page: Page, name: string) => page.getByRole('textbox', { name, exact: true });

const TEXTS = { 'zh-TW': zhTW, en };
export type Language = keyof typeof TEXTS;

/** Reads the app's texts as the page shows them, on one line. */
export const textsIn = (language: Language) => (key: TextKey) => TEXTS[language][key].replace(/\s+/g, ' ');

/** Logs in from the first screen, as a person does. */
export async function logIn(
  page: Page,
  { company, account, password = PASSWORD }: Account,
  language: Language = 'zh-TW',
) {
  const t = textsIn(language);
  await page.getByRole('button', { name: t('login.companyLogin') }).click();
  await field(page, t('login.companyCode')).fill(company);
  await field(page, t('login.companyCode')).press('Tab');
  await field(page, t('common.accountId')).fill(account);
  await field(page, t('login.password')).fill(password);
  await page.getByRole('button', { name: t('login.login'), exact: true }).click();
}

/** The page brings the first screen before the app is there; this waits for the app itself. */
export const appReady = (page: Page) => expect(page.locator('#notice')).not.toBeAttached();

/** Opens the app where somebody has chosen the language before. */
export async function open(page: Page, language: Language) {
  const chosen = [{ languageCode: language === 'en' ? 'en_US' : 'zh_TW' }];
  await page.addInitScript((list) => localStorage.setItem('texts/languages', btoa(list)), JSON.stringify(chosen));
  await page.goto('/');
}

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

export async function openSection(page: Page, name: string) {
  await page.getByRole('button', { name: '選單' }).click();
  await page.getByRole('link', { name, exact: true }).click();
}
export const openSettings = (page: Page) => openSection(page, '說明及設定');

/** Chooses English in the settings, which starts the app anew. */
export async function speakEnglish(page: Page) {
  // Half of a journey's time can be over by then.
  test.slow();
  await openSettings(page);
  await page.getByRole('button', { name: '語言' }).click();
  await page.getByRole('radio', { name: 'English' }).click();
  await page.getByRole('button', { name: '儲存', exact: true }).click();
  await page.getByRole('button', { name: '確認', exact: true }).click();
}

/** Opens a push message that comes while people are busy. "推播訊息列表" leads on from there. */
export async function openPushMessage(page: Page) {
  const detail = { foreground: true, message: '健康講座', data: { pushId: 801 } };
  await page.evaluate((push) => dispatchEvent(new CustomEvent('push', { detail: push })), detail);
  await page.getByRole('button', { name: /健康講座/ }).click();
}

export async function logOut(page: Page) {
  await openSettings(page);
  await page.getByRole('button', { name: '登出' }).click();
  await page.getByRole('alertdialog').getByRole('button', { name: '登出' }).click();
}

/** Fills in a questionnaire on a page of its own, and comes back to the app. */
export async function answer(questionnaire: Page, app: Page) {
  await questionnaire.getByRole('radio', { name: '良好' }).check();
  await questionnaire.getByRole('button', { name: '送出' }).click();
  await expect(questionnaire.getByText('已收到您的回答')).toBeVisible();
  await questionnaire.close();
  // The test's browser shows all pages at once.
  await app.evaluate(() => {
    const show = (state: string) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    show('hidden');
    show('visible');
  });
}

interface Fault {
  path: string;
  kind: 'slow' | 'empty' | 'html' | 'dropped' | number;
  ms?: number;
  times?: number;
}

/** Makes calls of this test's service fail. */
export const addFault = (page: Page, fault: Fault) => page.request.post('/service/demo/fault', { data: fault });

interface Sight {
  /** Charts and bands have the colours of their design, some of them pale. */
  hasPaleColours?: boolean;
}

/**
 * Fails with what keeps people who can't see or use a mouse from using the screen on show. Call it once the screen stands
 * still. Pages of the service within it are not the app's.
 */
export async function expectAccessible(page: Page, { hasPaleColours = false }: Sight = {}) {
  const axe = new AxeBuilder({ page }).exclude('iframe');
  if (hasPaleColours) axe.disableRules('color-contrast');
  const { violations } = await axe.analyze();
  expect(violations.map(({ id, nodes }) => ({ id, elements: nodes.map(({ html }) => html) }))).toEqual([]);
}

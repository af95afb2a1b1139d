import type { AddressInfo } from 'node:net';
import { AxeBuilder } from '@axe-core/playwright';
import { test as base, expect, type Locator, type Page } from '@playwright/test';
import dayjs from 'dayjs';
import { serve } from '../demo-service/serve';
import { en } from '../src/i18n/en';
import { type TextKey, zhTW } from '../src/i18n/zh-TW';

export { expect };

/** Playwright waits for what lies over a button, but not for what lies over the frame that holds it. */
async function waitWhileFresh(page: Page) {
  const fresh = page.getByTestId('fresh').first();
  // A test that holds the clock would wait for good.
  const wait = () => fresh.waitFor({ state: 'hidden', timeout: 1000 }).catch(() => undefined);
  await page.addLocatorHandler(fresh, wait, { noWaitAfter: true });
}

interface People {
  /** Somebody else, on a phone of their own. */
  other: Page;
}

/** Each test has a demo service of its own, so that none sees what another one saved. */
export const test = base.extend<People>({
  page: async ({ page }, provide) => {
    await waitWhileFresh(page);
    await provide(page);
  },
  other: async ({ browser, baseURL }, provide) => {
    const other = await browser.newPage({ baseURL });
    await waitWhileFresh(other);
    await provide(other);
    await other.close();
  },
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

/** All buttons of a name that people see. A text is the whole name. */
export const buttons = (place: Page | Locator, name: string | RegExp) =>
  place.getByRole('button', { name, exact: typeof name === 'string' }).filter({ visible: true });

/** The button of the screen on top; those below it stay in the page. */
export const button = (place: Page | Locator, name: string | RegExp) => buttons(place, name).last();

/** A dialog by some of its words. */
export const dialog = (page: Page, words?: string | RegExp) => page.getByRole('alertdialog', { name: words });

/** Agrees to a dialog. */
export const confirm = (page: Page, words?: string | RegExp) => button(dialog(page, words), /^(確認|Confirm)$/).click();

/** Presses until something shows: buttons that send drop a second press that follows soon. */
export const pressUntil = (pressed: Locator, result: Locator) =>
  expect(async () => {
    if (await result.isHidden()) await pressed.click({ timeout: 1000 });
    await expect(result).toBeVisible({ timeout: 1000 });
  }).toPass();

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
  await button(page, t('login.companyLogin')).click();
  await field(page, t('login.companyCode')).fill(company);
  await field(page, t('login.companyCode')).press('Tab');
  await field(page, t('common.accountId')).fill(account);
  await field(page, t('login.password')).fill(password);
  await button(page, t('login.login')).click();
}

/** The page brings the first screen before the app is there; this waits for the app itself. */
export const appReady = (page: Page) => expect(page.locator('#notice')).not.toBeAttached();

/** Opens the app in the browser's language, or in another one that somebody has chosen before. */
export async function open(page: Page, language: Language = 'zh-TW') {
  const chosen = btoa(JSON.stringify([{ languageCode: 'en_US' }]));
  if (language === 'en') await page.addInitScript((list) => localStorage.setItem('texts/languages', list), chosen);
  await page.goto('/');
}

/** Opens the app, and logs in to the demo company. */
export async function enter(page: Page, account = 'demo', language?: Language) {
  await open(page, language);
  await logIn(page, { company: 'demo', account }, language);
}

export const heading = (page: Page, name: string) => page.getByRole('heading', { name, exact: true });

export const openMenu = (page: Page) => button(page, /^(選單|Menu)$/).click();

export async function openSection(page: Page, name: string | RegExp) {
  await openMenu(page);
  await page.getByRole('link', { name, exact: typeof name === 'string' }).click();
}
export const openSettings = (page: Page) => openSection(page, /^(說明及設定|Setting)$/);

/** Opens the year in which something lies that begins in so many days. */
export const chooseYear = (page: Page, days: number) =>
  page
    .getByRole('tab', { name: String(dayjs().add(days, 'day').year()) })
    .filter({ visible: true })
    .last()
    .click();

/** Opens a push message that comes while people are busy. "推播訊息列表" leads on from there. */
export async function openPushMessage(page: Page) {
  const detail = { foreground: true, message: '健康講座', data: { pushId: 801 } };
  await page.evaluate((push) => dispatchEvent(new CustomEvent('push', { detail: push })), detail);
  await button(page, /健康講座/).click();
}

/** Reads a push message that comes while people are busy, and goes back to their section, whose screens begin anew. */
export async function readMessage(page: Page, section: string) {
  await openPushMessage(page);
  await button(page, /^(推播訊息列表|List of Push Messages)$/).click();
  await openSection(page, section);
}

/** A finger: the browser makes all events of it, and takes the touch away where the page scrolls. */
export async function fingerOn(page: Page) {
  const session = await page.context().newCDPSession(page);
  const send = (type: 'touchStart' | 'touchMove' | 'touchEnd', ...touchPoints: { x: number; y: number }[]) =>
    session.send('Input.dispatchTouchEvent', { type, touchPoints });
  return {
    down: (x: number, y: number) => send('touchStart', { x, y }),
    move: (x: number, y: number) => send('touchMove', { x, y }),
    up: () => send('touchEnd'),
  };
}

export async function logOut(page: Page) {
  await openSettings(page);
  await button(page, '登出').click();
  await button(dialog(page), '登出').click();
}

/** Leaves the app for another page, and comes back. The test's browser shows all pages at once. */
export const lookAway = (app: Page) =>
  app.evaluate(() => {
    const show = (state: string) => {
      Object.defineProperty(document, 'visibilityState', { configurable: true, value: state });
      document.dispatchEvent(new Event('visibilitychange'));
    };
    show('hidden');
    show('visible');
  });

/** Fills in a questionnaire on a page of its own, and comes back to the app. */
export async function answer(questionnaire: Page, app: Page) {
  await questionnaire.getByRole('radio', { name: '良好' }).check();
  await questionnaire.getByRole('button', { name: '送出' }).click();
  await expect(questionnaire.getByText('已收到您的回答')).toBeVisible();
  await questionnaire.close();
  await lookAway(app);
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
  // Without pages within the page nothing is put together in a second tab, which takes two thirds of the time.
  const axe = new AxeBuilder({ page }).exclude('iframe').setLegacyMode();
  if (hasPaleColours) axe.disableRules('color-contrast');
  const { violations } = await axe.analyze();
  expect(violations.map(({ id, nodes }) => ({ id, elements: nodes.map(({ html }) => html) }))).toEqual([]);
}

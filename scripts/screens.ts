// Takes the strip of screens at the top of the README anew, from the demo service: `npm run screens`.
import type { AddressInfo } from 'node:net';
import { chromium, type Page } from '@playwright/test';
import { serve } from '../demo-service/serve';
import { button, enter, heading, openSection } from '../e2e/app';
import { EVENING } from '../e2e/evening';
import { browserPath } from './browser.mjs';

const FILE = 'docs/screens.png';
const PHONE = { width: 390, height: 780 };
const SHOWN_WIDTH = 300;

/** Each leads to a screen from the one before. */
const ways: readonly ((page: Page) => Promise<void>)[] = [
  async (page) => {
    await button(page, /^Blood Pressure .*Systolic \d/).waitFor({ timeout: 60_000 });
    await page.getByRole('tab', { name: 'Week' }).click();
  },
  async (page) => {
    await button(page, /^Blood Pressure .*Systolic \d/).click();
    await page.getByRole('tab', { name: 'Month' }).click();
  },
  async (page) => {
    await page.goBack();
    await openSection(page, 'Checkup Report');
  },
  (page) => openSection(page, 'Enroll in Event'),
  async (page) => {
    await openSection(page, 'Health Diary');
    await heading(page, 'Health Diary').waitFor();
    await button(page, 'Earlier').click();
  },
];

async function takeScreens() {
  process.env.TZ = EVENING;
  const server = await serve({ port: 0, dist: 'dist/web', log: () => undefined });
  const browser = await chromium.launch({ executablePath: browserPath() });
  const page = await browser.newPage({
    baseURL: `http://localhost:${(server.address() as AddressInfo).port}`,
    viewport: PHONE,
    deviceScaleFactor: 2,
    timezoneId: EVENING,
    reducedMotion: 'reduce',
  });
  await enter(page, 'demo', 'en');
  const pictures: string[] = [];
  for (const go of ways) {
    await go(page);
    await page.waitForLoadState('networkidle');
    await page.waitForTimeout(2000);
    pictures.push((await page.screenshot()).toString('base64'));
  }
  await page.setContent(`<style>
    main { display: flex; gap: 20px; width: max-content; padding: 12px; }
    img { width: ${SHOWN_WIDTH}px; border-radius: 20px; box-shadow: 0 1px 8px #0005; }
  </style><main>${pictures.map((picture) => `<img src="data:image/png;base64,${picture}">`).join('')}</main>`);
  await page.locator('main').screenshot({ path: FILE, omitBackground: true });
  await browser.close();
  server.closeAllConnections();
  server.close();
}

void takeScreens();

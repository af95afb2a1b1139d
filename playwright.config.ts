import { defineConfig } from '@playwright/test';
import { EVENING } from './e2e/evening';
import { browserPath } from './scripts/browser.mjs';

process.env.TZ = EVENING;

export default defineConfig({
  testDir: 'e2e',
  timeout: 45_000,
  expect: { timeout: 8_000 },
  fullyParallel: true,
  workers: 4,
  // On a busy machine a step may come late. What passes only now and then is listed as flaky.
  retries: 1,
  forbidOnly: Boolean(process.env.CI),
  reporter: 'list',
  use: {
    viewport: { width: 390, height: 844 },
    locale: 'zh-TW',
    timezoneId: EVENING,
    // What leaves would be found beside what comes.
    contextOptions: { reducedMotion: 'reduce' },
    // Machines for tests have no graphics card, and its emulation is slow.
    launchOptions: { executablePath: browserPath(), args: ['--disable-gpu'] },
    screenshot: 'only-on-failure',
  },
});

import { defineConfig } from '@playwright/test';
import { browserPath } from './scripts/browser.mjs';

// In the night there are no readings of the day yet, so the journeys take place where it is eight in the evening. The demo
// service counts its days there, too.
const hoursWest = ((new Date().getUTCHours() + 16) % 24) - 12;
const TIME_ZONE = `Etc/GMT${hoursWest < 0 ? '' : '+'}${hoursWest}`;
process.env.TZ = TIME_ZONE;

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
    timezoneId: TIME_ZONE,
    // What leaves would be found beside what comes.
    contextOptions: { reducedMotion: 'reduce' },
    // Machines for tests have no graphics card, and its emulation is slow.
    launchOptions: { executablePath: browserPath(), args: ['--disable-gpu'] },
    screenshot: 'only-on-failure',
  },
});

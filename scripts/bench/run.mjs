// Measures in a browser: the way to the first screen, home, the health charts and their queries on ten years of hourly
// rows, the longest reports and image series, the longest lists, what people read, and the health diary.
import { spawn } from 'node:child_process';
import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { chromium } from '@playwright/test';
import { browserPath } from '../browser.mjs';
import { measureDiary } from './diary.mjs';
import { dragCharts } from './dragCharts.mjs';
import { measureHome } from './home.mjs';
import { measureLists } from './lists.mjs';
import { measureReading } from './reading.mjs';
import { measureReports } from './reports.mjs';
import { measureStart } from './start.mjs';

const port = process.env.PORT ?? '8187';
const origin = `http://localhost:${port}`;
const server = spawn(
  process.execPath,
  ['node_modules/expo/bin/cli', 'start', '--web', '--no-dev', '--minify', '--port', port],
  {
    stdio: ['ignore', 'ignore', 'inherit'],
    env: { ...process.env, CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: 'none' },
  },
);
// A profile on disk: a private window keeps its files elsewhere, which is far slower.
const profile = mkdtempSync(join(tmpdir(), 'bench-'));

try {
  const isUp = () =>
    fetch(`${origin}/status`).then(
      ({ ok }) => ok,
      () => false,
    );
  while (!(await isUp())) {
    if (server.exitCode !== null) throw new Error('The bundler has stopped');
    await new Promise((resolve) => setTimeout(resolve, 200));
  }
  console.table(await measureStart(origin));
  const browser = await chromium.launchPersistentContext(profile, {
    executablePath: browserPath(),
    chromiumSandbox: false,
    viewport: { width: 390, height: 844 },
    hasTouch: true,
  });
  const page = await browser.newPage();
  page.on('pageerror', (error) => console.error(error));
  const script = '/scripts/bench/entry.bundle?platform=web&dev=false&minify=true&lazy=true';
  await page.route('**/bench', (route) =>
    route.fulfill({ contentType: 'text/html', body: `<body style="margin: 0"><script src="${script}"></script>` }),
  );
  await page.goto(`${origin}/bench`);
  await page.waitForFunction(() => 'results' in globalThis);
  console.table(await page.evaluate(() => globalThis.results));
  console.table(await page.evaluate(() => globalThis.charts.measureDrawings()));
  console.table(await page.evaluate(() => globalThis.charts.measureRanges()));
  console.log(await dragCharts(page));
  await page.close();
  console.table(await measureHome(browser));
  console.table(await measureReports(browser, origin));
  console.table(await measureLists(browser, origin));
  console.table(await measureReading(browser, origin));
  console.table(await measureDiary(browser, origin));
  await browser.close();
} finally {
  server.kill();
  rmSync(profile, { recursive: true, force: true });
}

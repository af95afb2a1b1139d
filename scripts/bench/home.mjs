// Measures the home screen with a year of health data: from the login's last answer, and from a press on a range.
import { require as requireTs } from 'tsx/cjs/api';
import { openApp } from './app.mjs';

const { serve } = requireTs('../../demo-service/serve.ts', import.meta.url);

const TURNS = 5;
const LAST_ANSWERS = ['api/getUserAccountInfo', 'api/getPersonalDefinedData'];
const median = (times) => Math.round(times.sort((a, b) => a - b)[(TURNS - 1) / 2]);

/** The first sync brings a year. */
const filled = (page) => page.getByRole('button', { name: /^血壓 .* 收縮壓 \d/ }).waitFor({ timeout: 180_000 });

/** Notes when card and chart are painted for the first time. */
const watchHome = () => {
  const look = () => {
    const isDrawn = document.querySelector('[aria-label^="血壓"][aria-label*="收縮壓"]:not([aria-label*="- -"])');
    if (isDrawn && document.querySelector('svg')) setTimeout(() => (globalThis.homeTime = performance.now()));
    else requestAnimationFrame(look);
  };
  look();
};

const readHome = (paths) => {
  const answers = performance.getEntriesByType('resource');
  const ends = paths.map((path) => answers.find(({ name }) => name.includes(path)).responseEnd);
  return globalThis.homeTime - Math.max(...ends);
};

/** From the press on a range to its painted chart. */
const turnTo = (name) =>
  new Promise((resolve) => {
    const tab = [...document.querySelectorAll('[role="tab"]')].find(({ textContent }) => textContent === name);
    const start = performance.now();
    const look = () => {
      if (tab.ariaSelected === 'true') setTimeout(() => resolve(performance.now() - start));
      else requestAnimationFrame(look);
    };
    tab.click();
    look();
  });

/** Takes the app as `measureStart` has built it: what it loads while the screen opens counts, too. */
export async function measureHome(browser) {
  const server = await serve({ port: 0, dist: 'dist/web', log: () => undefined });
  const page = await openApp(browser, `http://localhost:${server.address().port}`, 'demo');
  await filled(page);
  await page.addInitScript(watchHome);
  const times = { 'home after the login': [], 日: [], 週: [], 月: [], 年: [] };
  for (let turn = 0; turn < TURNS; turn++) {
    await page.reload();
    await filled(page);
    await page.waitForFunction(() => globalThis.homeTime > 0);
    times['home after the login'].push(await page.evaluate(readHome, LAST_ANSWERS));
    // Later the sync takes its turns at the database, too.
    await page.getByRole('button', { name: 'IoT應用' }).waitFor();
    for (const range of ['年', '日', '月', '週']) times[range].push(await page.evaluate(turnTo, range));
  }
  await page.close();
  server.closeAllConnections();
  server.close();
  return Object.fromEntries(Object.entries(times).map(([name, all]) => [name, { 'painted after (ms)': median(all) }]));
}

// Measures the way to the first screen on a processor slowed to a quarter, beside an empty page of the same tools.
import { execSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { chromium } from '@playwright/test';
import { require as requireTs } from 'tsx/cjs/api';
import { browserPath } from '../browser.mjs';

const { serve } = requireTs('../../demo-service/serve.ts', import.meta.url);
const EMPTY = 'dist/empty';
const TURNS = 9;

async function buildPages(origin) {
  execSync('npm run bundle:web', { stdio: ['ignore', 'ignore', 'inherit'] });
  const script = await fetch(`${origin}/scripts/bench/empty.bundle?platform=web&dev=false&minify=true`);
  if (!script.ok) throw new Error(await script.text());
  mkdirSync(EMPTY, { recursive: true });
  writeFileSync(`${EMPTY}/empty.js`, await script.text());
  writeFileSync(`${EMPTY}/index.html`, '<!doctype html><div id="root"></div><script src="/empty.js"></script>');
}

/** When something was drawn for the first time, and how much script had come by then. */
const readStart = async () => {
  const [{ startTime }] = performance.getEntriesByName('first-contentful-paint');
  const size = performance
    .getEntriesByType('resource')
    .filter(({ initiatorType, responseEnd }) => initiatorType === 'script' && responseEnd < startTime)
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  return { time: startTime, size };
};

async function openOnce(browser, url) {
  // Each turn begins without a cache.
  const context = await browser.newContext({ viewport: { width: 390, height: 844 }, locale: 'zh-TW' });
  const page = await context.newPage();
  const devtools = await context.newCDPSession(page);
  await devtools.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.goto(url);
  await page.waitForFunction(() => performance.getEntriesByName('first-contentful-paint').length > 0);
  const start = await page.evaluate(readStart);
  await context.close();
  return start;
}

export async function measureStart(origin) {
  await buildPages(origin);
  const browser = await chromium.launch({ executablePath: browserPath(), chromiumSandbox: false });
  const starts = { 'empty page': [], 'first screen': [] };
  const servers = await Promise.all([EMPTY, 'dist/web'].map((dist) => serve({ port: 0, dist, log: () => undefined })));
  // One after the other, so that a busy machine slows both.
  for (let turn = 0; turn < TURNS; turn++) {
    for (const [at, turns] of Object.values(starts).entries()) {
      turns.push(await openOnce(browser, `http://localhost:${servers[at].address().port}/`));
    }
  }
  await browser.close();
  for (const server of servers) {
    server.closeAllConnections();
    server.close();
  }

  const medianOf = (turns) => turns.map(({ time }) => time).sort((a, b) => a - b)[(TURNS - 1) / 2];
  const empty = medianOf(starts['empty page']);
  return Object.fromEntries(
    Object.entries(starts).map(([name, turns]) => [
      name,
      {
        'script (KB)': Math.round(turns[0].size / 1024),
        'median (ms)': Math.round(medianOf(turns)),
        'times the empty page': Number((medianOf(turns) / empty).toFixed(2)),
      },
    ]),
  );
}

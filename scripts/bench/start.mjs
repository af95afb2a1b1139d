// Measures the way to the first screen on a processor slowed to a quarter, beside an empty page of the same tools.
import { execSync } from 'node:child_process';
import { mkdirSync, writeFileSync } from 'node:fs';
import { require as requireTs } from 'tsx/cjs/api';
import { launchPlain } from './plainBrowser.mjs';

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

/** Lets the browser time the first words: a spinner or an empty ground is no screen yet. */
const watchWords = () => {
  const observer = new MutationObserver(() => {
    const root = document.getElementById('root');
    const words = root && document.createTreeWalker(root, NodeFilter.SHOW_TEXT).nextNode();
    if (!words) return;
    observer.disconnect();
    words.parentElement.setAttribute('elementtiming', 'words');
  });
  observer.observe(document, { childList: true, subtree: true });
  new PerformanceObserver((list) => (globalThis.wordsDrawn = list.getEntries()[0].renderTime)).observe({
    type: 'element',
  });
};

/** When they were drawn, and how much script had come by then; null before. */
const readStart = () => {
  const time = globalThis.wordsDrawn;
  if (!time) return null;
  const size = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < time)
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  return { time, size };
};

async function openOnce(browser, url) {
  // Each turn begins without a cache.
  const page = await browser.newPage({ width: 390, height: 844 });
  await page.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.send('Page.enable');
  await page.send('Page.addScriptToEvaluateOnNewDocument', { source: `(${watchWords})()` });
  await page.send('Page.navigate', { url });
  for (const end = Date.now() + 30_000; Date.now() < end;) {
    await new Promise((resolve) => setTimeout(resolve, 100));
    const { result } = await page.send('Runtime.evaluate', { expression: `(${readStart})()`, returnByValue: true });
    if (!result.value) continue;
    await page.close();
    return result.value;
  }
  throw new Error(`${url} drew nothing within 30 seconds`);
}

export async function measureStart(origin) {
  await buildPages(origin);
  const browser = launchPlain();
  const starts = { 'empty page': [], 'first screen': [] };
  const servers = await Promise.all([EMPTY, 'dist/web'].map((dist) => serve({ port: 0, dist, log: () => undefined })));
  // One after the other, so that a busy machine slows both.
  for (let turn = 0; turn < TURNS; turn++) {
    for (const [at, turns] of Object.values(starts).entries()) {
      turns.push(await openOnce(browser, `http://localhost:${servers[at].address().port}/`));
    }
  }
  browser.close();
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

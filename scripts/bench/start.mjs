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

/**
 * Lets the browser time the first words: a spinner or an empty ground is no screen yet. As soon as they stand this presses
 * the button, if there is one, and waits for the form that it leads to.
 */
const watchStart = () => {
  globalThis.moments = {};
  const observer = new MutationObserver(() => {
    const root = document.getElementById('root');
    const words = root && document.createTreeWalker(root, NodeFilter.SHOW_TEXT).nextNode();
    if (!words) return;
    observer.disconnect();
    words.parentElement.setAttribute('elementtiming', 'words');
  });
  observer.observe(document, { childList: true, subtree: true });
  const lookForForm = () => {
    if (document.querySelector('input')) setTimeout(() => (globalThis.moments.form = performance.now()));
    else requestAnimationFrame(lookForForm);
  };
  new PerformanceObserver((list) => {
    globalThis.moments.words = list.getEntries()[0].renderTime;
    document.querySelector('#root button')?.click();
    lookForForm();
  }).observe({ type: 'element' });
};

/** When it came, and how much script had come by then; null before. */
const readMoment = (moment) => {
  const time = globalThis.moments[moment];
  if (!time) return null;
  const size = performance
    .getEntriesByType('resource')
    .filter(({ name, responseEnd }) => name.endsWith('.js') && responseEnd < time)
    .reduce((sum, { decodedBodySize }) => sum + decodedBodySize, 0);
  return { time, size };
};

async function openOnce(browser, url, moments) {
  // Each turn begins without a cache.
  const page = await browser.newPage({ width: 390, height: 844 });
  await page.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  await page.send('Page.enable');
  await page.send('Page.addScriptToEvaluateOnNewDocument', { source: `(${watchStart})()` });
  await page.send('Page.navigate', { url });
  const found = [];
  for (const end = Date.now() + 30_000; found.length < moments.length;) {
    if (Date.now() > end) throw new Error(`${url} got no further than ${found.length} of ${moments} within 30 seconds`);
    await new Promise((resolve) => setTimeout(resolve, 100));
    const expression = `(${readMoment})('${moments[found.length]}')`;
    const { result } = await page.send('Runtime.evaluate', { expression, returnByValue: true });
    if (result.value) found.push(result.value);
  }
  await page.close();
  return found;
}

export async function measureStart(origin) {
  await buildPages(origin);
  const browser = launchPlain();
  const servers = await Promise.all([EMPTY, 'dist/web'].map((dist) => serve({ port: 0, dist, log: () => undefined })));
  const [emptyPage, app] = servers.map((server) => `http://localhost:${server.address().port}/`);
  // One after the other, so that a busy machine slows both.
  const turns = [];
  for (let turn = 0; turn < TURNS; turn++) {
    turns.push([
      ...(await openOnce(browser, emptyPage, ['words'])),
      ...(await openOnce(browser, app, ['words', 'form'])),
    ]);
  }
  browser.close();
  for (const server of servers) {
    server.closeAllConnections();
    server.close();
  }

  const medians = turns[0].map((_, at) => turns.map((turn) => turn[at].time).sort((a, b) => a - b)[(TURNS - 1) / 2]);
  const names = ['empty page', 'first screen', 'login form, its button pressed at once'];
  return Object.fromEntries(
    names.map((name, at) => [
      name,
      {
        'script (KB)': Math.round(turns[0][at].size / 1024),
        'median (ms)': Math.round(medians[at]),
        'times the empty page': Number((medians[at] / medians[0]).toFixed(2)),
      },
    ]),
  );
}

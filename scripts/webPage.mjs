// Five things that the bundler leaves undone in the page for browsers.
import { createHash } from 'node:crypto';
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { drawFirstPage } from './firstPage/build.mjs';

const file = 'dist/web/index.html';
let page = readFileSync(file, 'utf8');
const change = (part, substitute) => {
  if (!page.match(part)) throw new Error(`${file} has no ${part}`);
  page = page.replace(part, substitute);
};

// The bundler has the page load what any two features share before the first screen, which would be slower with each
// new feature. This leaves it for later: `src/core/ports/sharedScript.web.ts` loads it with the first feature.
change(/<script src="([^"]*\/__common-[^"]*)" defer><\/script>/, '<meta name="shared-script" content="$1" />');

// Browsers read scripts side by side, each on a core of its own, so the app's own becomes several, cut between modules.
const PARTS = 3;
change(/<script src="([^"]*\/index-[^"]*)" defer><\/script>/, (tag, address) => {
  const script = readFileSync(`dist/web${address}`, 'utf8');
  const parts = Array.from({ length: PARTS }, () => '');
  // Emptied before anything is in it, the bundler's list of modules can be had: `src/core/ports/loadScript.web.ts`.
  parts[0] = 'var __modules=__c();';
  let length = 0;
  for (const code of script.split(/^(?=__d\()/m)) {
    parts[Math.floor((length / script.length) * PARTS)] += code;
    length += code.length;
  }
  rmSync(`dist/web${address}`);
  return parts
    .map((part, at) => {
      const name = address.replace(/\.js$/, `-${at}.js`);
      writeFileSync(`dist/web${name}`, part);
      return tag.replace(address, name);
    })
    .join('');
});

// The first visit is in this language. Asked for by the app, its texts would come a moment after everything else.
const texts = readdirSync('dist/web/_expo/static/js/web').find((name) => name.startsWith('zh-TW-'));
change('<script', `<link rel="preload" as="script" href="/_expo/static/js/web/${texts}" /><script`);

// People see the first screen at once, and the app takes its place.
const { html, css } = await drawFirstPage('dist/web');
const early = readFileSync(new URL('./firstPage/early.js', import.meta.url), 'utf8');
change('<style>', () => `<style id="react-native-stylesheet">${css}</style><style>`);
change('<div id="root"></div>', () => `${html}<script>${early}</script>`);
const earlyHash = createHash('sha256').update(early).digest('base64');

// Scripts come from the app's own address alone, and none but this one stands in a text. Articles and their pictures may
// lie anywhere; only a service on trial does without encryption.
const service = process.env.EXPO_PUBLIC_SERVICE_URL;
const elsewhere = ['https:', ...(service ? [new URL(service).origin] : [])].join(' ');
const rules = [
  "default-src 'self'",
  `script-src 'self' 'wasm-unsafe-eval' 'sha256-${earlyHash}'`,
  "style-src 'self' 'unsafe-inline'",
  `img-src 'self' data: blob: ${elsewhere}`,
  `connect-src 'self' data: blob: ${elsewhere}`,
  `frame-src 'self' ${elsewhere}`,
  "worker-src 'self' blob:",
  "object-src 'none'",
  "base-uri 'none'",
  "form-action 'none'",
];
change('<head>', `<head>\n    <meta http-equiv="Content-Security-Policy" content="${rules.join('; ')}" />`);

writeFileSync(file, page);

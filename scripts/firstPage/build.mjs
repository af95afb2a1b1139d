// Draws the first screen with the app's own component, so that browsers can show it before they have the app.
import { createRequire } from 'node:module';
import { mkdtempSync, readdirSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, parse, relative } from 'node:path';
import { build } from 'esbuild';

// What the app asks of a browser as it starts. Without a document the toolkit knows that it's none.
const BROWSER = `Object.assign(globalThis, {
  window: { location: new URL('http://localhost/') },
  localStorage: { getItem: () => null, setItem: () => undefined },
  navigator: { language: 'zh-TW', userAgent: '' },
});`;
const root = join(import.meta.dirname, '../..');

const filesIn = (dist, folder) => readdirSync(join(dist, 'assets', folder)).map((name) => `/assets/${folder}/${name}`);

/** The pictures as the bundler has named them. */
const pictures = (dist) => ({
  name: 'pictures',
  setup: ({ onLoad }) =>
    onLoad({ filter: /\.svg$/ }, ({ path }) => {
      const { dir, name, ext } = parse(relative(root, path));
      const uri = filesIn(dist, dir).find((file) => file.startsWith(`/assets/${dir}/${name}.`) && file.endsWith(ext));
      return { contents: `module.exports = ${JSON.stringify({ uri })}`, loader: 'js' };
    }),
});

export async function drawFirstPage(dist) {
  const folder = mkdtempSync(join(tmpdir(), 'first-page-'));
  const outfile = join(folder, 'page.cjs');
  await build({
    entryPoints: [join(import.meta.dirname, 'page.tsx')],
    bundle: true,
    platform: 'node',
    format: 'cjs',
    outfile,
    jsx: 'automatic',
    logLevel: 'error',
    drop: ['console'],
    banner: { js: BROWSER },
    mainFields: ['module', 'main'],
    conditions: ['browser'],
    alias: { 'react-native': 'react-native-web' },
    resolveExtensions: ['.web.tsx', '.web.ts', '.tsx', '.ts', '.web.js', '.mjs', '.js', '.json'],
    loader: { '.js': 'jsx' },
    define: {
      __DEV__: 'false',
      'process.env.NODE_ENV': '"production"',
      'process.env.EXPO_OS': '"web"',
      PICTURES: JSON.stringify(filesIn(dist, 'src/images/login')),
    },
    plugins: [pictures(dist)],
  });
  const { page } = createRequire(import.meta.url)(outfile);
  rmSync(folder, { recursive: true });
  return page;
}

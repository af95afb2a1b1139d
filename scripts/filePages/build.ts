// Writes the pages that show people's files, each as one text that needs nothing else. Every installation does it;
// after a change here `npm run file-pages` does.
import { readdirSync, readFileSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { build } from 'esbuild';

const library = dirname(require.resolve('pdfjs-dist/package.json'));
const target = join(__dirname, '../../src/components/files/filePages');

const readerFiles = [
  ['cmaps', /CNS|GB|B5|HK/],
  ['standard_fonts', /Symbol|Dingbats/],
  ['wasm', /(jbig2|openjpeg)\.wasm/],
] as const;

const READER_FILES = Object.fromEntries(
  readerFiles.flatMap(([folder, names]) =>
    readdirSync(join(library, folder))
      .filter((name) => names.test(name) && !/UTF(8|32)/.test(name))
      .map((name) => [name, readFileSync(join(library, folder, name), 'base64')]),
  ),
);

// Whatever a file does to the page, it reaches nothing outside.
const RULES =
  "default-src 'none'; script-src 'unsafe-inline' 'wasm-unsafe-eval'; style-src 'unsafe-inline'; img-src blob: data:; font-src blob: data:";

// Keys reach the page itself, to scroll it.
const FOCUS = 'body:focus-visible{outline:2px solid #3B6D99;outline-offset:-2px}';

async function writePage(name: string, viewport: string, style: string) {
  const { outputFiles } = await build({
    entryPoints: [join(__dirname, `${name}.ts`)],
    bundle: true,
    minify: true,
    write: false,
    format: 'iife',
    target: ['chrome109', 'safari16'],
    legalComments: 'inline',
    define: { READER_FILES: JSON.stringify(READER_FILES), 'import.meta.url': '"about:blank"' },
    external: ['node:*', 'fs', 'module', 'url', '@napi-rs/canvas'],
  });
  // Inside a script element only its end tag could end it early.
  const script = outputFiles.map(({ text }) => text.replaceAll('</script', '<\\/script')).join('');
  const html = `<!doctype html><meta charset="utf-8"><meta http-equiv="Content-Security-Policy" content="${RULES}"><meta name="viewport" content="width=device-width, ${viewport}"><style>${style}${FOCUS}</style><body tabindex="0"><script>${script}</script>`;
  writeFileSync(join(target, `${name}.json`), `${JSON.stringify({ html }, null, 2)}\n`);
  console.log(`${name}: ${Math.round(html.length / 1024)} kB`);
}

const licences = [
  'LICENSE',
  'cmaps/LICENSE',
  'standard_fonts/LICENSE_FOXIT',
  'wasm/LICENSE_JBIG2',
  'wasm/LICENSE_OPENJPEG',
];
writeFileSync(
  join(target, 'LICENSES.txt'),
  licences.map((name) => `pdfjs-dist/${name}\n\n${readFileSync(join(library, name), 'utf8').trim()}\n`).join('\n\n'),
);

void Promise.all([
  writePage(
    'imagePage',
    'initial-scale=0.3, maximum-scale=2.0, minimum-scale=0.1, user-scalable=yes',
    'html{display:table;width:100%;height:100%}body{display:table-cell;vertical-align:middle;text-align:center}',
  ),
  writePage(
    'pdfPage',
    'initial-scale=1, maximum-scale=4, user-scalable=yes',
    'body{margin:0}section{margin-bottom:8px;background:#fff}canvas{display:block;width:100%}',
  ),
]);

// The bundler has the page load what any two features share before the first screen, which would be slower with each
// new feature. This leaves it for later: `src/core/ports/sharedScript.web.ts` loads it with the first feature.
import { readFileSync, writeFileSync } from 'node:fs';

const file = 'dist/web/index.html';
const page = readFileSync(file, 'utf8');
const script = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
if (!script.test(page)) throw new Error(`${file} has no script that features share`);
writeFileSync(file, page.replace(script, '<link rel="prefetch" as="script" href="$1" />'));

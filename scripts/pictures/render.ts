import { mkdirSync, readdirSync, rmSync, writeFileSync } from 'node:fs';
import { dirname, join } from 'node:path';
import { Resvg } from '@resvg/resvg-js';
import { appIcons } from './appIcons';
import { aliases, manifest } from './manifest';
import { palettePng } from './png';
import type { Picture } from './svg';

/*
 * `npm run pictures` draws every picture of the app and writes the table by which the code finds them. Nothing in
 * `assets` and `src/images` but the licences is made by hand: change the manifest and run it again.
 */

const root = join(__dirname, '../..');
const written = new Set<string>();

function write(path: string, content: Buffer | string) {
  mkdirSync(dirname(join(root, path)), { recursive: true });
  writeFileSync(join(root, path), content);
  written.add(path);
}

/** Without a ratio of its own, for the screen says how a picture fills its place. */
const svg = ({ width, height, body }: Picture) =>
  `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="0 0 ${width} ${height}" preserveAspectRatio="none">${body}</svg>`;

function png(picture: Picture, scale = 1): Buffer {
  const options = { fitTo: { mode: 'zoom', value: scale }, font: { loadSystemFonts: false } } as const;
  const image = new Resvg(svg(picture), options).render();
  // Rounded colours would draw steps into a gradient.
  const isSmooth = picture.body.includes('<linearGradient');
  return palettePng(image.width, image.height, image.pixels, !isSmooth) ?? image.asPng();
}

/** How the table finds a picture on phones and in browsers. */
interface Entry {
  phone: string;
  browser: string;
}

/** The signs of bars, banners and dialogs come to browsers with the code: a way back must show without a network, too. */
const neededOffline = ['navigation', 'common'];

const withinCode = (picture: Picture) => {
  const uri = `data:image/svg+xml,${svg(picture).replaceAll('"', "'").replaceAll('%', '%25').replaceAll('#', '%23')}`;
  return `{ uri: "${uri}", width: ${picture.width}, height: ${picture.height} }`;
};

const table = new Map<string, Entry>();
for (const [group, pictures] of Object.entries(manifest)) {
  for (const [name, picture] of Object.entries(pictures)) {
    if (table.has(name)) throw new Error(`Two pictures are called ${name}.`);
    const isWithinCode = neededOffline.includes(group);
    if (!isWithinCode) write(`src/images/${group}/${name}.svg`, svg(picture));
    table.set(name, {
      phone: `require('./${group}/${name}.png')`,
      browser: isWithinCode ? withinCode(picture) : `require('./${group}/${name}.svg')`,
    });
    for (const scale of [1, 2, 3]) {
      write(`src/images/${group}/${name}${scale > 1 ? `@${scale}x` : ''}.png`, png(picture, scale));
    }
  }
}
for (const [alias, name] of Object.entries(aliases)) {
  const entry = table.get(name);
  if (!entry) throw new Error(`${alias} stands for ${name}, which is no picture.`);
  table.set(alias, entry);
}

const code = (platform: keyof Entry) => `// Made by \`npm run pictures\`.
/* eslint-disable @typescript-eslint/no-unsafe-assignment -- the bundler's require has no type */
import type { ImageSourcePropType } from 'react-native';

// prettier-ignore
const table = {
${[...table].map(([name, entry]) => `  ${name}: ${entry[platform]},`).join('\n')}
};

/** Every picture of the app by the name of its file. */
export const images: Record<keyof typeof table, ImageSourcePropType> = table;
`;
write('src/images/images.ts', code('phone'));
// Browsers draw the pictures themselves, sharp at every ratio; they would get the files of ratio 1 alone.
write('src/images/images.web.ts', code('browser'));

write(
  'src/images/groups.ts',
  `// Made by \`npm run pictures\`.
import type { images } from './images';

/** The names of the pictures by their folders. */
// prettier-ignore
export const pictureGroups: Record<string, readonly (keyof typeof images)[]> = {
${Object.entries(manifest)
  .map(([folder, pictures]) => `  ${folder}: ['${Object.keys(pictures).join("', '")}'],`)
  .join('\n')}
};
`,
);

for (const [name, picture] of Object.entries(appIcons)) write(`assets/${name}.png`, png(picture));

for (const folder of ['assets', 'src/images']) {
  for (const path of readdirSync(join(root, folder), { recursive: true, encoding: 'utf8' })) {
    const file = join(folder, path);
    if (/\.(png|svg)$/.test(file) && !written.has(file)) rmSync(join(root, file));
  }
}
console.log(`${written.size} files`);

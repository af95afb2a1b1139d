// Opens the app's screens with the code of phones, lays them out as phones do, and fails where people can't press a
// button or see what they type: `npm run phone`.
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { mkdtempSync, readdirSync, readFileSync, rmSync } from 'node:fs';
import type { AddressInfo } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { serve } from '../../demo-service/serve';
import { type Box, createLayout } from './layout';
import { type Drawn, phones, type State, type Task } from './phones';

/** Each phone is walked through by so many at a time. */
const PARTS = 3;
/** So much of a thing may be covered: a background reaches to the edge. */
const SHARE = 1 / 4;

async function walk(task: Omit<Task, 'url'>) {
  // Nobody sees what another one has changed.
  const server = await serve({ port: 0, dist: '.', log: () => undefined });
  const url = `http://localhost:${(server.address() as AddressInfo).port}/service/`;
  const runner = spawn(
    process.execPath,
    ['node_modules/jest/bin/jest.js', '-i', '-c', 'scripts/phone/jest.config.js'],
    {
      env: { ...process.env, TZ: 'Asia/Taipei', PHONE: JSON.stringify({ ...task, url }) },
      stdio: ['ignore', 'ignore', 'pipe'],
    },
  );
  process.on('exit', () => runner.kill());
  let said = '';
  runner.stderr.on('data', (text) => (said += String(text)));
  const [code] = (await once(runner, 'close')) as [number];
  server.close();
  server.closeAllConnections();
  if (code !== 0) throw new Error(said);
}

const wordsOf = (node: Drawn | string): string =>
  typeof node === 'string' ? node : (node.label ?? node.children.map(wordsOf).join(' '));

const isLetters = ({ type }: Drawn) => type === 'Text' || type === 'TextInput';

const nameOf = (box: Box) => wordsOf(box).trim().slice(0, 40) || box.type;

/** What stays below `edge`, however far its page is scrolled. */
const coveredBy = (edge: number, width: number, boxes: Box[]) =>
  boxes
    .filter((box) => box.x < width && box.x + box.width > 0)
    .filter(({ y, height, reach }) => Math.min(height, y + height - reach - edge) > height * SHARE);

async function main() {
  const folder = mkdtempSync(join(tmpdir(), 'phone-'));
  const names = Object.keys(phones) as Task['os'][];
  // A walk that was ended may still write.
  process.on('exit', () => rmSync(folder, { recursive: true, maxRetries: 5 }));
  const found = new Set<string>();
  const parts = Array.from({ length: PARTS }, (_, part) => part);
  await Promise.all(names.flatMap((os) => parts.map((part) => walk({ os, part, parts: PARTS, folder }))));
  const layOut = await createLayout();
  const files = readdirSync(folder);
  for (const file of files) {
    const os = names.find((name) => file.startsWith(name)) ?? 'android';
    const { width, height, bar, keyboard } = phones[os];
    const { name, tree, withKeyboard = [] } = JSON.parse(readFileSync(join(folder, file), 'utf8')) as State;
    const tell = (what: string, things: Box[]) =>
      things.forEach((box) => found.add(`${os}: ${name}: ${nameOf(box)} ${what}`));
    const boxes = layOut(tree, phones[os]);
    const stray = boxes.filter((box) => !isLetters(box) && box.children.some((child) => typeof child === 'string'));
    tell('stands outside of Text, which ends the app', stray);
    const content = boxes.filter((box) => box.canPress || box.type === 'Image' || isLetters(box));
    tell('lies under the bar', coveredBy(height - bar, width, content));
    // On Android the app makes room itself.
    const edge = height - keyboard;
    const fields = layOut(withKeyboard, phones[os], os === 'ios' ? edge : undefined).filter(({ isField }) => isField);
    tell('lies under the keyboard', coveredBy(edge, width, fields));
  }
  console.log([...found, `${files.length} screens, ${found.size} things that people can't reach`].join('\n'));
  process.exitCode = found.size > 0 ? 1 : 0;
}

main().catch((error: unknown) => {
  console.error(error);
  process.exit(1);
});

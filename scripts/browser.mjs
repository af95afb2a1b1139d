// Finds the browser for the tests and, where there is none, installs one.
import { execFileSync, execSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import { chromium } from '@playwright/test';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable'];

const isRunnable = (path) => {
  try {
    accessSync(path, constants.X_OK);
    return true;
  } catch {
    return false;
  }
};

const find = () =>
  [
    process.env.CHROMIUM_PATH,
    ...(process.env.PATH ?? '').split(delimiter).flatMap((folder) => NAMES.map((name) => join(folder, name))),
    chromium.executablePath(),
  ].find((path) => path && isRunnable(path));

export function browserPath() {
  const found = find();
  if (found) return found;
  console.error('Installing a browser for the tests …');
  const options = { stdio: ['ignore', 2, 2] };
  if (process.platform === 'linux' && process.getuid?.() === 0) {
    execSync('apt-get update -qq && apt-get install -y -qq chromium fonts-noto-cjk', options);
  } else {
    execFileSync('npx', ['playwright', 'install', 'chromium'], options);
  }
  const installed = find();
  if (!installed) throw new Error('No browser found: install Chromium or name one in CHROMIUM_PATH');
  return installed;
}

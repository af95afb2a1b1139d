// Installs what is missing before the first start and after each change of the lock file.
import { execSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';

const MARK = 'node_modules/.installed-from';
const lock = readFileSync('package-lock.json', 'utf8');
if (!existsSync(MARK) || readFileSync(MARK, 'utf8') !== lock) {
  console.log('Installing packages …');
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' });
  writeFileSync(MARK, lock);
}

// Installs what is missing before the first start and after each change of the lock file.
import { execSync } from 'node:child_process';
import { statSync } from 'node:fs';

const timeOf = (file) => statSync(file, { throwIfNoEntry: false })?.mtimeMs ?? 0;
// An installation writes both files within a moment.
const MOMENT = 60_000;
if (timeOf('node_modules/.package-lock.json') + MOMENT < timeOf('package-lock.json')) {
  console.log('Installing packages …');
  execSync('npm ci --no-audit --no-fund', { stdio: 'inherit' });
}

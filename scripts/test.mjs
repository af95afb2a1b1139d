// All checks and tests, cheapest first. `npm test -- --quick` leaves the browser out.
import { spawnSync } from 'node:child_process';

const isQuick = process.argv.includes('--quick');
const run = (command) => {
  console.log(`\n> ${command}`);
  const { status } = spawnSync(command, { shell: true, stdio: 'inherit' });
  if (status !== 0) process.exit(status ?? 1);
};

run('npm run check');
run('npx jest');
if (!isQuick) run('npm run test:browser');

// Serves the app in the browser with the demo service beside it.
import { spawn } from 'node:child_process';

const port = process.env.PORT ?? '8081';
console.log(`
  The app:       http://localhost:${port}
  Demo account:  company demo, account demo, password Health2026
`);
const expo = ['node_modules/expo/bin/cli', 'start', '--web', '--port', port, ...process.argv.slice(2)];
const server = spawn(process.execPath, expo, {
  stdio: 'inherit',
  env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', BROWSER: process.env.BROWSER ?? 'none' },
});
server.on('exit', (code) => process.exit(code ?? 0));
for (const signal of ['SIGINT', 'SIGTERM']) process.on(signal, () => server.kill(signal));

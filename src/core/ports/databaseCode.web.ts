/** The bundler's: gives the address of an asset or a worker. */
declare const require: { (asset: string): string; unstable_resolveWorker: (script: string) => string };

const worker = require.unstable_resolveWorker('../../../node_modules/expo-sqlite/web/worker');
const program = require('../../../node_modules/expo-sqlite/web/wa-sqlite/wa-sqlite.wasm');

async function fetchAhead(address: string) {
  // People wait for what they press, not for these.
  const answer = await fetch(address, { priority: 'low' });
  if (!answer.ok) throw new Error(`${address} did not come`);
  await answer.arrayBuffer();
}

/** The toolkit never notices that the worker behind the database didn't come, and never tries again. */
export async function fetchDatabaseCode() {
  const code = await import('expo-sqlite');
  await Promise.all([fetchAhead(worker), fetchAhead(program)]);
  return code;
}

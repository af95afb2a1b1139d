/*
 * Reads the port and the web folder from the command line, starts the service, and turns a failed
 * start into exit code 1.
 */
import { parseArgs } from 'node:util';
import { serve } from './serve';

const { values } = parseArgs({
  options: { port: { type: 'string', default: '8090' }, dist: { type: 'string', default: 'dist/web' } },
});

serve({ port: Number(values.port), dist: values.dist }).then(
  () => console.log(`The app with its demo service: http://localhost:${values.port}`),
  (error: unknown) => {
    console.error(error);
    process.exitCode = 1;
  },
);

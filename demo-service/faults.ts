import { setTimeout as wait } from 'node:timers/promises';
import { json, Router, type RequestHandler } from 'express';
import * as v from 'valibot';
import { expectShape } from './service';

const fault = v.strictObject({
  path: v.pipe(
    v.string(),
    v.transform((path) => path.replace(/^\//, '')),
  ),
  kind: v.union([
    v.picklist(['slow', 'empty', 'html', 'dropped']),
    v.pipe(v.number(), v.integer(), v.minValue(200), v.maxValue(599)),
  ]),
  /** How slow. */
  ms: v.optional(v.pipe(v.number(), v.gtValue(0)), 3000),
  times: v.optional(v.pipe(v.number(), v.integer(), v.gtValue(0))),
});
type Fault = v.InferOutput<typeof fault>;

/**
 * Makes calls fail on demand, for tests and for trying things out. A fault holds for every path that begins with its
 * own, `times` times or until the faults are cleared.
 */
export function createFaults() {
  const readBody = json({ strict: false, limit: '20mb' });
  let faults: Fault[] = [];

  const switches = Router();
  switches
    .route('/demo/fault')
    .get((_request, response) => response.json(faults))
    .post(json(), (request, response) => {
      faults.push(expectShape(request.body, fault));
      response.json(faults);
    })
    .delete((_request, response) => {
      faults = [];
      response.json(faults);
    });

  const apply: RequestHandler = async (request, response, next) => {
    const path = request.path.slice(1);
    for (const found of faults.filter((candidate) => path.startsWith(candidate.path))) {
      if (found.times !== undefined) {
        found.times -= 1;
        if (!found.times) faults = faults.filter((candidate) => candidate !== found);
      }
      const { kind } = found;
      if (kind === 'slow') {
        // The service does what it was asked for also when nobody waits for it any more.
        await new Promise((resolve) => readBody(request, response, resolve));
        await wait(found.ms);
      }
      // Browsers send a request again when a connection merely ends, but not after an answer that is no HTTP.
      else if (kind === 'dropped') return request.socket.end('dropped\n');
      else if (kind === 'empty') return response.end();
      else if (kind === 'html') return response.send('<!doctype html><title>Sign in to the network</title>');
      else return response.status(kind).type('text').send(`A fault was asked for: ${kind}`);
    }
    return next();
  };

  return { switches, apply };
}

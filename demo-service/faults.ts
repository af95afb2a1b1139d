import { setTimeout as wait } from 'node:timers/promises';
import { json, Router, type RequestHandler } from 'express';
import { z } from 'zod';
import { expectShape } from './service';

const fault = z.union([
  z.strictObject({
    path: z.string(),
    kind: z.literal('slow'),
    ms: z.number().positive(),
    times: z.number().int().positive().optional(),
  }),
  z.strictObject({
    path: z.string(),
    kind: z.union([z.enum(['empty', 'html', 'dropped']), z.number().int().min(200).max(599)]),
    times: z.number().int().positive().optional(),
  }),
]);
type Fault = z.infer<typeof fault>;

/**
 * Makes calls fail on demand, for tests and for trying things out. A fault holds for every path that begins with its
 * own, `times` times or until the faults are cleared.
 */
export function createFaults() {
  let faults: Fault[] = [];

  const switches = Router();
  switches
    .route('/demo/fault')
    .get((_request, response) => response.json(faults))
    .post(json(), (request, response) => {
      const { path, ...rest } = expectShape(request.body, fault);
      faults.push({ ...rest, path: path.replace(/^\//, '') });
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
      if (kind === 'slow') await wait(found.ms);
      else if (kind === 'dropped') return request.socket.destroy();
      else if (kind === 'empty') return response.end();
      else if (kind === 'html') return response.send('<!doctype html><title>Sign in to the network</title>');
      else return response.status(kind).type('text').send(`A fault was asked for: ${kind}`);
    }
    return next();
  };

  return { switches, apply };
}

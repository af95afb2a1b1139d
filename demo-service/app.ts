import { readdirSync } from 'node:fs';
import { join } from 'node:path';
import express, { type ErrorRequestHandler, type RequestHandler, Router } from 'express';
import { createMembers } from './data/members';
import { chooseInEnglish, speakEnglish } from './english';
import { createFaults } from './faults';
import { type DemoService, type Feature, Refusal } from './service';
import { Sessions } from './sessions';

const FEATURES = join(__dirname, 'features');
const features = readdirSync(FEATURES)
  .filter((file) => /^\w+\.ts$/.test(file))
  .map((file) => (require(join(FEATURES, file)) as { feature: Feature }).feature);

/** All that may be called between the password and the second factor. */
const BEFORE_FACTOR = /^\/(api\/authenticate\/(type|otp|signature)|doLogout$)/;

const demandToken =
  ({ sessions }: DemoService): RequestHandler =>
  (request, response, next) => {
    const token = request.get('x-auth-token');
    const session = sessions.find(token);
    if (!session) throw new Refusal(401, token ? 'This token names no open session' : 'The x-auth-token is missing');
    if (!session.isVerified && !BEFORE_FACTOR.test(request.path)) {
      throw new Refusal(401, 'The second factor is still missing');
    }
    response.locals.session = session;
    const renewed = sessions.renew(session);
    if (renewed) response.set('x-auth-token', renewed);
    next();
  };

const answerFailure =
  ({ log }: DemoService): ErrorRequestHandler =>
  (error: Error & { status?: number }, request, response, next) => {
    const { status = 500, message, stack } = error;
    log(`${request.method} ${request.originalUrl}: ${status} ${status === 500 ? stack : message}`);
    if (response.headersSent) next(error);
    else response.status(status).type('text').send(message);
  };

/**
 * The whole service below `/service/`, played from sample data. Everything that is saved can be read back, for as long as
 * this instance lives. Requests to other paths are passed on.
 */
export function createDemoService({ log = (line: string) => console.log(`[service] ${line}`) } = {}) {
  const service: DemoService = { members: createMembers(), sessions: new Sessions(), log };
  const faults = createFaults();
  const open = Router();
  const signedIn = Router();
  signedIn.use(['/api/healthReport', '/api/hraapi', '/api/keyreport'], speakEnglish);
  signedIn.use(['/accountRelationship', '/calendar', '/client/activity', '/client/booking'], chooseInEnglish);
  signedIn.use(['/client/visit', '/api/diary', '/api/getUserInfo', '/api/user'], chooseInEnglish);
  for (const add of features) add({ open, signedIn }, service);

  const unknown: RequestHandler = (request) => {
    throw new Refusal(404, `The demo service has no call ${request.method} ${request.path.slice(1)}`);
  };
  const uncached: RequestHandler = (_request, response, next) => {
    response.set('Cache-Control', 'no-store');
    next();
  };
  const app = express().disable('x-powered-by').disable('etag');
  app.use(
    '/service',
    uncached,
    // What has arrived is done, even if the app gives up waiting for a slow answer.
    express.json({ strict: false, limit: '20mb' }),
    faults.switches,
    faults.apply,
    open,
    demandToken(service),
    signedIn,
    unknown,
    answerFailure(service),
  );
  return app;
}

/** @jest-environment node */
import { createServer, request, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { text } from 'node:stream/consumers';
import { createDemoService } from './app';

interface Sent {
  method?: string;
  headers?: Record<string, string>;
  body?: string;
}

interface Call {
  token?: string;
  language?: string;
  body?: object;
  method?: string;
}

const servers: Server[] = [];
const start = async () => {
  const server = createServer(createDemoService({ log: () => undefined })).listen(0);
  servers.push(server);
  await new Promise((resolve) => server.once('listening', resolve));
  const { port } = server.address() as AddressInfo;

  // The tests' `fetch` is that of a phone, and no phone is there.
  const send = (path: string, { body, method = body ? 'POST' : 'GET', headers }: Sent) =>
    new Promise<{ status?: number; text: string; token: string }>((resolve, reject) => {
      request({ port, path: `/service/${path}`, method, headers }, (response) => {
        const token = String(response.headers['x-auth-token'] ?? '');
        text(response).then((answer) => resolve({ status: response.statusCode, text: answer, token }), reject);
      })
        .on('error', reject)
        .end(body);
    });
  const call = (path: string, { token = '', language = 'zh-TW', ...sent }: Call = {}) =>
    send(path, {
      method: sent.method,
      headers: { 'x-auth-token': token, 'accept-language': language, 'content-type': 'application/json' },
      body: sent.body && JSON.stringify(sent.body),
    });
  const login = async (companyId: string, username: string, password = 'Health2026') => {
    const deviceInfo = JSON.stringify({ deviceToken: 'phone', appCode: 'TOLVY-app', isForced: true });
    const parts = Object.entries({ username, password, companyId, deviceInfo }).map(
      ([name, value]) => `--part\r\nContent-Disposition: form-data; name="${name}"\r\n\r\n${value}\r\n`,
    );
    const headers = { 'content-type': 'multipart/form-data; boundary=part' };
    return (await send('login.html', { headers, body: `${parts.join('')}--part--\r\n` })).token;
  };
  return { call, login };
};

afterEach(() => {
  for (const server of servers.splice(0)) {
    server.closeAllConnections();
    server.close();
  }
});

test('a session keeps its older tokens until the logout ends them all', async () => {
  const { call, login } = await start();
  expect(await login('demo', 'demo', 'guess')).toBe('');
  const first = await login('demo', 'demo');
  let renewed = '';
  for (let calls = 0; calls < 20; calls++) renewed ||= (await call('currentUser', { token: first })).token;
  expect(renewed).not.toBe('');
  expect((await call('currentUser', { token: renewed })).text).toContain('林家慧');
  expect((await call('currentUser', { token: first })).status).toBe(200);

  await call('doLogout', { token: renewed, body: {} });
  for (const token of [first, renewed, 'unknown', '']) expect((await call('currentUser', { token })).status).toBe(401);
});

test('nothing but the second factor is open before it is passed', async () => {
  const { call, login } = await start();
  const token = await login('secure', 'sms');
  expect((await call('currentUser', { token })).status).toBe(401);
  expect((await call('api/authenticate/device/update', { token, body: {} })).status).toBe(401);
  const enter = (verifyCode: string) => call('api/authenticate/otp/verify', { token, body: { verifyCode } });
  expect((await enter('000000')).text).toBe('false');
  expect((await call('currentUser', { token })).status).toBe(401);
  expect((await enter('123456')).text).toBe('true');
  expect((await call('currentUser', { token })).status).toBe(200);
});

test('a fault hits its own paths, as often as asked, on one service alone', async () => {
  const [service, other] = await Promise.all([start(), start()]);
  const version = async ({ call } = service) => (await call('appVersion/Google')).status;
  const ask = (body: object) => service.call('demo/fault', { body });

  await ask({ path: 'appVersion', kind: 503, times: 2 });
  expect([await version(other), await version(), await version(), await version()]).toEqual([200, 503, 503, 200]);
  await ask({ path: 'api/', kind: 500 });
  expect(await version()).toBe(200);
  await ask({ path: 'appVersion', kind: 'dropped' });
  await expect(version()).rejects.toThrow();
  await service.call('demo/fault', { method: 'DELETE' });
  expect(await version()).toBe(200);
});

test('what is decided about a booking shows wherever it stands, on one service alone', async () => {
  const [service, other] = await Promise.all([start(), start()]);
  const statusOf = async ({ call, login } = service) => {
    const token = await login('demo', 'demo');
    const list = JSON.parse((await call('client/booking/userResvList', { token })).text) as { id: number }[];
    expect((await call('calendar/chkReservation/304', { token })).text).toBe(
      JSON.stringify(list.find(({ id }) => id === 304)),
    );
    return list.find(({ id }) => id === 304);
  };
  const decide = async (body: object) => (await service.call('demo/decide', { body })).status;

  expect(await decide({ id: 304, status: 'CR-APPROVE' })).toBe(200);
  expect(await statusOf()).toMatchObject({ status: 'CR-APPROVE', statusDesc: '已確認' });
  expect(await statusOf(other)).toMatchObject({ status: 'CR-APPLY' });
  expect(await decide({ id: 401, status: 'VISIT-FINISH' })).toBe(200);
  expect(await decide({ id: 603, status: 'ACTIVITY-APPROVE' })).toBe(200);
  expect(await decide({ id: 304, status: 'VISIT-FINISH' })).toBe(404);
  expect(await decide({ id: 304, status: 'toString' })).toBe(404);
});

test('reports, risks and choices are told in the language of the app', async () => {
  const { call, login } = await start();
  const token = await login('demo', 'demo');
  const paths = [
    'api/healthReport/reportContent/9000',
    'api/healthReport/basicOrgan',
    'api/hraapi/runId/9000',
    'api/hraapi/getnewLastRunPreHRAReport/PRE/stroke',
    'api/keyreport/newfindAllLatestKeyReport/HRA',
    'api/diary/queryDiaryItem',
    'api/user/emrRelationship',
    'client/activity/relationshipCodes',
    ...['stroke', 'RespiratorySystem', 'ACS', 'LiverDisease', 'allergy', 'metabolicSyndrome', 'BoneDisease'].map(
      (organ) => `api/hraapi/getnewLastRunPreHRAReport/HRA/${organ}`,
    ),
  ];
  for (const path of paths) {
    expect((await call(path, { token })).text).toMatch(/\p{Script=Han}/u);
    const { text: answer } = await call(path, { token, language: 'en' });
    // Clinics keep their names.
    const rest = answer.replace(/示範(健檢中心|醫院(北院)?)/g, '').match(/[\p{Script=Han}，、：；]+/gu);
    expect([path, rest]).toEqual([path, null]);
  }
});

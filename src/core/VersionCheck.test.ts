import { playService, status } from '../test/service';
import { appConfig } from './appConfig';
import { APP_INFO } from './appConstants';
import { AppGlobal } from './AppGlobal';
import { getParamsFromStorage, setParamsFromStorage } from './storage/storage';
import { VersionCheck } from './VersionCheck';
import { versionCompare } from './versionCompare';

const service = playService();
const serve = (answer: unknown) => service.answer(`appVersion/${appConfig.installSourceId}`, answer);

beforeEach(() => jest.spyOn(console, 'warn').mockImplementation());

test('the first check brings back what was stored with the last one', async () => {
  await setParamsFromStorage(APP_INFO, { versionCheckTime: Date.now() - 60_000, logTimes: 5, dicomCheckDate: 7 });
  await expect(VersionCheck.isExecuteVersionCheck()).resolves.toBe(false);
  expect(AppGlobal.getAppInfo()).toMatchObject({ logTimes: 5, dicomCheckDate: 7 });
});

test.each([
  ['a newer version', { version: '1.74' }, true],
  [
    'the same, released a minute after this build',
    { version: '1.73.5', modifyDate: '2026-04-28T16:01:00+08:00' },
    true,
  ],
  ['the same, of the minute of this build', { version: '1.73.5', modifyDate: '2026-04-28T16:00:00+08:00' }, false],
  ['no text for a version', { version: 2, content: 3 }, false],
])('the service names %s', async (_name, versionInfo, isNeeded) => {
  serve({ versionInfo });
  await expect(VersionCheck.needUpdate()).resolves.toMatchObject({ isNeeded, version: versionInfo.version });
});

test('without an answer nothing is needed, and the time of the check is kept all the same', async () => {
  AppGlobal.setVersionCheckTime(1);
  serve({});
  await expect(VersionCheck.needUpdate()).resolves.toEqual({ isNeeded: false });
  serve(status(500));
  await expect(VersionCheck.needUpdate()).resolves.toEqual({ isNeeded: false });
  const { versionCheckTime } = AppGlobal.getAppInfo();
  expect(versionCheckTime).toBeGreaterThan(1);
  await expect(getParamsFromStorage(APP_INFO)).resolves.toMatchObject({ versionCheckTime });
});

test.each([
  ['1.74', '1.73.5', 1],
  ['1.73', '1.73.5', -1],
  ['1.73.0', '1.73', 0],
  ['1.8', '1.10', -1],
])('%s against %s gives %s', (a, b, result) => expect(versionCompare(a, b)).toBe(result));

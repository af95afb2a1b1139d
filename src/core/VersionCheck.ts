import dayjs from 'dayjs';
import * as v from 'valibot';
import { appConfig } from './appConfig';
import { APP_INFO } from './appConstants';
import { AppGlobal } from './AppGlobal';
import { TIMEOUT, within } from './http/appService';
import { readTime } from './http/readTime';
import { parse } from './parse';
import { appStore } from './ports/appStore';
import { getParamsFromStorage, setParamsFromStorage } from './storage/storage';
import { versionCompare } from './versionCompare';

const HOUR = 3_600_000;

const versionInfo = v.looseObject({
  version: v.optional(v.unknown()),
  modifyDate: v.optional(v.unknown()),
  content: v.fallback(v.nullish(v.string()), null),
});
const versionAnswer = v.looseObject({ versionInfo });
export type VersionState = Partial<v.InferOutput<typeof versionInfo>> & { isNeeded: boolean };

const storedAppInfo = v.looseObject({
  versionCheckTime: v.fallback(v.nullish(v.number()), null),
  logTimes: v.fallback(v.optional(v.pipe(v.number(), v.integer())), undefined),
  dicomCheckDate: v.fallback(v.nullish(v.number()), null),
});

/** Seconds don't count: a release of the same minute is this one. */
const buildTime = dayjs(readTime(appConfig.modifiedTime)).startOf('minute');
const isReleasedLater = (modifyDate: unknown) => buildTime.isBefore(readTime(modifyDate) ?? 0);

/** The first one who asks in a run brings back what lies with the time of the last check. */
export async function takeStoredAppInfo() {
  if (AppGlobal.getVersionCheckTime()) return;
  try {
    const info = parse(storedAppInfo, await getParamsFromStorage(APP_INFO));
    if (info.versionCheckTime) AppGlobal.setVersionCheckTime(info.versionCheckTime);
    if (AppGlobal.getLogTimes() === -1 && info.logTimes !== undefined) AppGlobal.setLogTimes(info.logTimes);
    if (info.dicomCheckDate) AppGlobal.setDicomCheckDate(info.dicomCheckDate);
  } catch (error) {
    console.log('[isExecuteVersionCheck] error -', error instanceof Error ? error.message : error);
  }
}

export const VersionCheck = {
  getCurrentVersion: () => appConfig.checkedVersion,

  /** Whether more than an hour has passed since the last check. */
  async isExecuteVersionCheck() {
    await takeStoredAppInfo();
    const last = AppGlobal.getVersionCheckTime();
    if (!last) return true;
    const passed = Date.now() - last;
    console.log('[isExecuteVersionCheck] latestVersionCheckTime:', dayjs(last).format(), ' , diffTime:', passed);
    return passed > HOUR;
  },

  setVersionCheckTime() {
    AppGlobal.setVersionCheckTime(Date.now());
    void setParamsFromStorage(APP_INFO, AppGlobal.getAppInfo());
  },

  async checkAppVersion() {
    try {
      console.log('VersionCheck.getPackageName: ', appStore.getPackageName());
      console.log('VersionCheck.getCurrentBuildNumber: ', appStore.getCurrentBuildNumber());
      console.log('VersionCheck.getCurrentVersion: ', appStore.getCurrentVersion());
      const answer = await appStore.needUpdate();
      console.log('VersionCheck.checkAppVersion: ', JSON.stringify(answer));
      return answer.isNeeded;
    } catch (error) {
      console.warn('VersionCheck.checkAppVersion error:', error);
      return false;
    }
  },

  /** Asks the service, or else the store, whether the app should be renewed. Never fails. */
  async needUpdate(): Promise<VersionState> {
    console.log('[needUpdate] isExecuteCheck: ', await VersionCheck.isExecuteVersionCheck());
    try {
      // Sent bare and to the build's own service: it concerns the app, whoever uses it.
      const call = new AbortController();
      const address = `${appConfig.url}appVersion/${appConfig.installSourceId}`;
      const response = await within(TIMEOUT, fetch(address, { signal: call.signal }), call);
      if (!response.ok) throw new Error(`Status ${response.status}`);
      const { versionInfo: served } = parse(versionAnswer, await within(TIMEOUT, response.json(), call));
      const isNewer = versionCompare(served.version, appConfig.checkedVersion) === 1;
      return { ...served, isNeeded: isNewer || isReleasedLater(served.modifyDate) };
    } catch (error) {
      console.warn('VersionCheck.needUpdate error:', error);
      return { isNeeded: await VersionCheck.checkAppVersion() };
    } finally {
      VersionCheck.setVersionCheckTime();
    }
  },
};

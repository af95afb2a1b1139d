import { AppGlobal } from '../../core/AppGlobal';

const INTERVAL = 10_800_000;

/** Whether it is time to ask the service again if the person has a key report to read. */
export const isKeyReportCheckDue = (now: number) => {
  const last = AppGlobal.isGoToKeyreportCheckDataTime;
  return Boolean(last) && AppGlobal.navigatorIncluded.includes('KeyReportNavigator') && now - (last ?? 0) >= INTERVAL;
};

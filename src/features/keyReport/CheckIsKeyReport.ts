import { AppGlobal } from '../../core/AppGlobal';
import { flagOrNull } from '../../core/http/fields';
import { get, path } from '../../core/http/service';

const getIsKeyReportService = () => get(path`api/isKeyreport`, flagOrNull);

export const CheckIsKeyReport = {
  /** Calls back when the service says that the person has a key report to read. */
  async check(onDue: () => void) {
    console.log('appGlobal.isGoToKeyreportCheckDataTime:', AppGlobal.isGoToKeyreportCheckDataTime);
    try {
      const isDone = await getIsKeyReportService();
      console.log('CheckIsKeyReport check:', isDone);
      if (isDone === false) onDue();
    } catch (error) {
      console.warn('db CheckIsKeyReport.check error: ', error);
    }
  },
};

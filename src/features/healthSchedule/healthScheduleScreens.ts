import type { FileNameMap } from '../healthBook/healthBookReducer';
import type { Kinds } from './calendarKinds';

export { HealthSchedule } from './screens/HealthSchedule';
export { HealthScheduleBook } from './screens/HealthScheduleBook';
export { HealthScheduleFilter } from './screens/HealthScheduleFilter';
export { HealthScheduleReport } from './screens/HealthScheduleReport';
export { HealthScheduleResv } from './screens/HealthScheduleResv';

declare module '../../navigation/params' {
  interface RouteParams {
    HealthScheduleFilter: { model: Kinds };
    HealthScheduleBook: {
      selectedMainId: string;
      mhbType: string;
      /** The vaccinations of one day, of which the first one opens. */
      ref009: readonly string[];
      /** What the types of records are called. */
      fileNameMapData: FileNameMap;
    };
    /** `checkDate` is "YYYY-MM-DD". */
    HealthScheduleReport: { id: string; formName: string; hospitalName: string; checkDate: string };
    HealthScheduleResv: { model: { id: string; dataType: string } };
  }
}

import type { KindItem } from './calendarKinds';
import type { CalendarQuery } from './healthScheduleService';

/** Asks for the types of passbook records. All kinds are on again when they come. */
export const getReportType = () => ({ type: 'SCHEDULE_GET_REPORT_TYPE_REQUEST' }) as const;

/** Puts into force which kinds the calendar shows. */
export const resetReportType = (
  bookData: readonly KindItem[],
  checkData: readonly KindItem[],
  resvData: readonly KindItem[],
  healthCheck: boolean,
  healthBook: boolean,
  resvItem: boolean,
) =>
  ({
    type: 'SCHEDULE_RESET_REPORT_TYPE',
    bookData,
    checkData,
    resvData,
    healthCheck,
    healthBook,
    resvItem,
  }) as const;

/** Asks on which dates there are records. */
export const getDataYearsAction = (body: CalendarQuery) => ({ type: 'SCHEDULE_GET_DATA_YEARS_REQUEST', body }) as const;
/** Asks for the records of some dates. */
export const getDataListAction = (body: CalendarQuery) => ({ type: 'SCHEDULE_GET_DATA_LIST_REQUEST', body }) as const;

export const getActivityAction = (id: string) => ({ type: 'SCHEDULE_GET_ACTIVITY_REQUEST', id }) as const;
export const getServiceAction = (id: string) => ({ type: 'SCHEDULE_GET_SERVICE_REQUEST', id }) as const;
export const getHealthAction = (id: string) => ({ type: 'SCHEDULE_GET_HEALTH_REQUEST', id }) as const;

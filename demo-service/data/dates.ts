import dayjs from 'dayjs';

/** Sample dates count from today, so that they never grow old. "YYYY-MM-DD" */
export const daysAgo = (days: number) => dayjs().subtract(days, 'day').format('YYYY-MM-DD');

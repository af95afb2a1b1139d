import dayjs from 'dayjs';

/** A day counted back from today, "YYYY-MM-DD" unless another form is asked for. */
export const daysAgo = (days: number, format = 'YYYY-MM-DD') => dayjs().subtract(days, 'day').format(format);
/** The same, counted on from today. */
export const inDays = (days: number, format?: string) => daysAgo(-days, format);

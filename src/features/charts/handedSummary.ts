import type { RangeSummary } from './rangeSummary';

/** A summary as text, for route params: they hold no dates. */
export type HandedSummary = string & { readonly holds?: RangeSummary };

/** What a vital sign is opened with: the range, the series and the figures of its card. */
export interface CardParams {
  summary: HandedSummary;
}

const DATE = /^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/;
const withDates = (_key: string, value: unknown) =>
  typeof value === 'string' && DATE.test(value) ? new Date(value) : value;

export const handOver = (summary: RangeSummary): HandedSummary => JSON.stringify(summary);
export const takeOver = (summary: HandedSummary) => JSON.parse(summary, withDates) as RangeSummary;

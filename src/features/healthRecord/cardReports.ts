import { completeSummary } from '../charts/completeSummary';
import type { RangeSummary } from '../charts/rangeSummary';
import type { TypeIndex } from '../charts/vitalSigns';

/** What the charts of the cards have reported since they were last built. */
export interface CardReports {
  /** Counts how often they were built. */
  build: number;
  reported: number;
  /** Of a sign without data there is none. */
  summaries: Partial<Record<TypeIndex, RangeSummary>>;
  isEmpty: boolean;
}

export const NO_REPORTS: CardReports = { build: 0, reported: 0, summaries: {}, isEmpty: false };

/** Nothing is known to be empty until the new charts say so; until then the cards keep their figures. */
export const buildAnew = ({ build, summaries }: CardReports): CardReports => ({
  ...NO_REPORTS,
  build: build + 1,
  summaries,
});

/** Takes the report of one card of `count`. All are empty when the last to report has nothing, like the others. */
export function takeReport(
  reports: CardReports,
  summary: RangeSummary | null,
  typeIndex: TypeIndex,
  count: number,
): CardReports {
  const reported = reports.reported + 1;
  const summaries = { ...reports.summaries, [typeIndex]: summary ?? undefined };
  const hasData = Object.values(summaries).some((each) => each?.dataSize);
  return { ...reports, reported, summaries, isEmpty: reports.isEmpty || (reported === count && !summary && !hasData) };
}

/** All figures of a card, whatever is known. */
export const figuresOf = ({ summaries }: CardReports, typeIndex: TypeIndex) => completeSummary(summaries[typeIndex]);

import type { GeneResultRow } from '../healthReport/healthReportService';

/** Rows that share one light; most stand alone. */
export interface GeneBlock {
  rows: readonly GeneResultRow[];
  isMerged: boolean;
}

/**
 * The rows of a group as the table shows them. A merged block stands where its last row stands. One that is never closed
 * stands at the end: it holds somebody's results.
 */
export function geneBlocks(rows: readonly GeneResultRow[]): GeneBlock[] {
  const blocks: GeneBlock[] = [];
  let pending: GeneResultRow[] = [];
  for (const row of rows) {
    if (!row.merge) {
      blocks.push({ rows: [row], isMerged: false });
      continue;
    }
    pending.push(row);
    if (row.mergeIndex === row.mergeCount) {
      blocks.push({ rows: pending, isMerged: true });
      pending = [];
    }
  }
  return pending.length > 0 ? [...blocks, { rows: pending, isMerged: true }] : blocks;
}

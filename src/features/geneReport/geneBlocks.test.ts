import type { GeneResultRow } from '../healthReport/healthReportService';
import { geneBlocks } from './geneBlocks';

const row = (gene: string, mergeIndex?: unknown, mergeCount?: unknown) =>
  ({ gene, merge: mergeIndex !== undefined, mergeIndex, mergeCount }) as GeneResultRow;
const names = (...rows: GeneResultRow[]) =>
  geneBlocks(rows).map((block) => block.rows.map(({ gene }) => gene).join('+'));

test('a merged block stands where its last row stands', () => {
  expect(names(row('A', 1, 2), row('B'), row('C', 2, 2), row('D'))).toEqual(['B', 'A+C', 'D']);
  expect(names(row('A', 1, 2), row('B', 2, 2), row('C', 1, 1))).toEqual(['A+B', 'C']);
});

test('a block that is never closed stands at the end', () => {
  expect(names(row('A', 1, 2), row('B'))).toEqual(['B', 'A']);
  expect(names(row('A', 1, '2'), row('B', 2, '2'), row('C'))).toEqual(['C', 'A+B']);
});

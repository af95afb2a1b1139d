import { type FormRow, isNameless } from './formRows';

/** How a row meets its neighbours: there is exactly one line wherever two of them touch, and none within a pair. */
export interface RowLines {
  isTop: boolean;
  isBottom: boolean;
  hasLine: boolean;
  /** A text without a name of its own, below the white row that names it. */
  isJoined: boolean;
}

const isGround = (row?: FormRow) => row?.kind === 'notice' || row?.kind === 'gap';
const isWhite = (row?: FormRow) => row !== undefined && row.kind !== 'section' && !isGround(row);

export function linesOf(rows: readonly FormRow[], at: number): RowLines {
  const [before, row, next] = [rows[at - 1], rows[at], rows[at + 1]];
  const isBottom = !isWhite(next);
  return {
    isTop: isGround(before),
    isBottom,
    hasLine: !isBottom && !(next && isNameless(next)),
    isJoined: row !== undefined && isNameless(row) && isWhite(before),
  };
}

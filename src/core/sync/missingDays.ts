const YEAR = 365;
const PIECE = 30;

type Piece = [from: number, to: number];

/**
 * The days that a sync has yet to fetch, in pieces: first what is new since the last known day, then back to a year ago.
 * Wherever a sync is interrupted, the days it has written stay without a gap. Days are plain numbers.
 */
export function missingDays(today: number, known: { first: number; last: number } | null): Piece[] {
  const pieces: Piece[] = [];
  // The last known day was not over yet.
  for (let from = known?.last ?? today + 1; from <= today; from += PIECE) {
    pieces.push([from, Math.min(from + PIECE - 1, today)]);
  }
  const begin = today - YEAR + 1;
  for (let to = (known?.first ?? today + 1) - 1; to >= begin; to -= PIECE) {
    pieces.push([Math.max(to - PIECE + 1, begin), to]);
  }
  return pieces;
}

import { missingDays } from './missingDays';

test.each([
  ['a new phone', null],
  ['all there but today', { first: 636, last: 999 }],
  ['interrupted on the way back', { first: 971, last: 1000 }],
  ['away for months', { first: 500, last: 900 }],
  ['away for years', { first: 1, last: 300 }],
])('%s: every missing day comes once, next to what is known', (_name, known) => {
  const covered = new Set<number>();
  for (let day = known?.first ?? 1; day < (known?.last ?? 0); day++) covered.add(day);
  for (const [from, to] of missingDays(1000, known)) {
    expect(to - from).toBeLessThan(31);
    // Without a gap to the days before, should this piece be the last one.
    expect(!covered.size || covered.has(from - 1) || covered.has(to + 1)).toBe(true);
    for (let day = from; day <= to; day++) {
      expect(covered.has(day)).toBe(false);
      covered.add(day);
    }
  }
  for (let day = 636; day <= 1000; day++) expect(covered).toContain(day);
});

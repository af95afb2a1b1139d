/** 1 for a newer `a`, -1 for an older one, 0 for the same; false when one of them is no text. */
export function versionCompare(a: unknown, b: unknown): 1 | 0 | -1 | false {
  if (typeof a !== 'string' || typeof b !== 'string') return false;
  const [left, right] = [a.split('.'), b.split('.')];
  for (let at = 0; at < Math.max(left.length, right.length); at += 1) {
    // A missing part counts as 0; one without digits tells nothing.
    const difference = parseInt(left[at] || '0', 10) - parseInt(right[at] || '0', 10);
    if (difference > 0) return 1;
    if (difference < 0) return -1;
  }
  return 0;
}

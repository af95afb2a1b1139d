/** A number for a text, the same each time (FNV-1a). */
export function hash(text: string) {
  let value = 0x811c9dc5;
  for (let index = 0; index < text.length; index++) value = Math.imul(value ^ text.charCodeAt(index), 0x01000193);
  return value >>> 0;
}

/** Chance that repeats itself: the same words give the same row of numbers from 0 to 1. */
export function chance(...words: (string | number)[]) {
  let state = hash(words.join(' '));
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let value = Math.imul(state ^ (state >>> 15), 1 | state);
    value = (value + Math.imul(value ^ (value >>> 7), 61 | value)) ^ value;
    return ((value ^ (value >>> 14)) >>> 0) / 2 ** 32;
  };
  return {
    next,
    between: (low: number, high: number) => low + next() * (high - low),
    /** Mostly near 0, at most `width` away. */
    about: (width: number) => ((next() + next() + next()) / 1.5 - 1) * width,
    happens: (share: number) => next() < share,
  };
}

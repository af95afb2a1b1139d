import { useState } from 'react';

/** A value that is made anew when one of its keys is another one than before, and by nothing else. */
export function useKept<Value>(keys: readonly unknown[], make: () => Value): Value {
  const [kept, setKept] = useState(() => ({ keys, value: make() }));
  if (keys.every((key, index) => Object.is(key, kept.keys[index]))) return kept.value;
  const next = { keys, value: make() };
  setKept(next);
  return next.value;
}

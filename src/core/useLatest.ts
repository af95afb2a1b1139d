import { useEffect, useRef } from 'react';

/** Holds what the last drawing was given, for whatever happens between two drawings. */
export function useLatest<Value>(value: Value) {
  const latest = useRef(value);
  useEffect(() => {
    latest.current = value;
  });
  return latest;
}

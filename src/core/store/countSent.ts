import type { Action, RequestStem } from './Action';

/** Counts what was sent of the given names and isn't answered yet. In a slice it outlives the screens that have sent it. */
export const countSent = (names: readonly RequestStem[]) => {
  const changes = new Map<string, number>(
    names.flatMap((name) => [
      [`${name}_REQUEST`, 1],
      [`${name}_SUCCESS`, -1],
      [`${name}_FAILURE`, -1],
    ]),
  );
  return (count: number, { type }: Action) => count + (changes.get(type) ?? 0);
};

/** Runs it at once: on phones nobody waits for it. */
export const whenDrawn = (work: () => void) => work();

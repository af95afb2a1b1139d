type Step = readonly [name: string, run: () => unknown];

/** Runs steps one after the other. One that fails is logged, and the next one runs all the same. */
export async function runInTurn(steps: readonly Step[]) {
  for (const [name, run] of steps) {
    try {
      await run();
    } catch (error) {
      console.error(`[startUp] ${name} error:`, error);
    }
  }
}

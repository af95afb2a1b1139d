const PAUSE = 3000;

/** Fetches a part of the app that nobody can ask for once more, and so tries until it comes. */
export async function untilLoaded<Part>(load: () => Promise<Part>): Promise<Part> {
  try {
    return await load();
  } catch (error) {
    console.warn('A part of the app was not loaded:', error);
    await new Promise((next) => setTimeout(next, PAUSE));
    return untilLoaded(load);
  }
}

/** Runs it when the browser has shown what was drawn last, and answers to presses. */
export const whenDrawn = (work: () => void) => void requestAnimationFrame(() => setTimeout(work));

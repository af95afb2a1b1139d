declare global {
  /** Whether people have pressed the button before the app was there; set where the page shows it: `early.js`. */
  var isPressedEarly: boolean | undefined;
}

/** The first screen as it comes with the page, for whoever opens the app for the first time: `scripts/firstPage`. */
export const firstPage = {
  get isShown() {
    return globalThis.isPressedEarly !== undefined;
  },
  /** From now on the app's own counts. Tells whether the button of the page was pressed. */
  end() {
    const wasPressed = globalThis.isPressedEarly === true;
    globalThis.isPressedEarly = undefined;
    return wasPressed;
  },
};

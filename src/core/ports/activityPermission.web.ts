/** Browsers count no steps, so there is nothing to ask for. */
export const requestActivityPermission = () => Promise.resolve(true);

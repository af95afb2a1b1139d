/** Browsers keep downloaded images in a cache of their own. */
export const dicomFolder = { delete: () => undefined };

/** Browsers hear it from the option of each request; the header would ask the service for leave first. */
export const UNCACHED: Record<string, string> = {};

/** Only the service can take back what it has given a browser. */
export const clearCookies = () => undefined;

/** Stands for all screens where a test is about the ways between them. */
export const screens = new Proxy({}, { get: (_screens, name: string) => ({ [name]: () => null }) });
export const nextFeatures = [];

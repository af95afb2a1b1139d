/** Browsers wake no page. */
export const backgroundTask = {
  configure: (_wakeUp: () => Promise<void>) => Promise.resolve(),
  getStatus: () => Promise.resolve('restricted'),
};

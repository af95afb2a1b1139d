declare global {
  /** Fetches a script of the app, and at a second call gives the first one's promise unless it has failed. */
  var __loadBundleAsync: ((path: string) => Promise<void>) | undefined;
}

// What several features share lies in a script of its own, which `scripts/webPage.mjs` takes off the first screen's way.
const shared = document.querySelector('link[rel="prefetch"][as="script"]')?.getAttribute('href');
const load = globalThis.__loadBundleAsync;

if (shared && load) {
  globalThis.__loadBundleAsync = async (path) => {
    await Promise.all([load(shared), load(path)]);
  };
}

import { whenDrawn } from './whenDrawn';

// What several features share lies in a script of its own, which `scripts/webPage.mjs` takes off the first screen's way.
// A feature that runs without it fails, so its own script is no more than fetched until the shared one is there.
const shared = document.querySelector<HTMLMetaElement>('meta[name="shared-script"]')?.content;
const load = globalThis.__loadBundleAsync;
const modules = globalThis.__modules;

const fetchAhead = (href: string) =>
  document.head.append(Object.assign(document.createElement('link'), { rel: 'preload', as: 'script', href }));

if (shared && load && modules) {
  let isThere = false;
  // The first screen needs the network and the processor for itself.
  whenDrawn(() => fetchAhead(shared));

  const loadShared = async () => {
    const { size } = modules;
    await load(shared);
    // A page of the network may have come in its place.
    isThere ||= modules.size > size;
    if (!isThere) throw new Error(`${shared} brought nothing`);
  };

  globalThis.__loadBundleAsync = async (path) => {
    if (!isThere) {
      fetchAhead(path);
      await loadShared();
    }
    await load(path);
  };
}

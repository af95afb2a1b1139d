/** What the bundler knows of a module. One that has failed it never runs again. */
interface Module {
  hasError: boolean;
  publicModule: { exports: unknown };
}

declare global {
  /** All modules by number, in the built app alone: `scripts/webPage.mjs`. */
  var __modules: ReadonlyMap<number, Module> | undefined;
  /** Fetches and runs a script of the app. Each `import()` calls it that can't have its module at once. */
  var __loadBundleAsync: ((path: string) => Promise<void>) | undefined;
}

const modules = globalThis.__modules;
const underWay = new Map<string, Promise<void>>();

const run = (path: string) =>
  new Promise<void>((done, fail) => {
    const script = document.createElement('script');
    script.src = path;
    script.onload = () => done();
    script.onerror = () => fail(new Error(`${path} did not come`));
    document.head.append(script);
  });

const NEWEST = 'newestApp';

/**
 * A new app takes the scripts of the former one with it, and pages that are still open get no further. So whatever didn't
 * come at the first try leads to the new app, if there is one. For each that happens once: a page that the network keeps
 * would come back again and again.
 */
async function openNewerApp() {
  const page = await fetch(location.href, { cache: 'no-store' }).then(
    (answer) => answer.text(),
    () => '',
  );
  const [script] = /[^"]+\/index-[^"]+\.js/.exec(page) ?? [];
  if (!script || document.querySelector(`script[src="${script}"]`) || sessionStorage.getItem(NEWEST) === script) return;
  sessionStorage.setItem(NEWEST, script);
  location.reload();
  await new Promise(() => undefined);
}

const tried = new Set<string>();
const load = async (path: string) => {
  if (tried.has(path)) await openNewerApp();
  tried.add(path);
  await run(path);
};

// For the bundler's own loader a page of the network that came in a script's place is the script, and what has failed
// once fails for good. With this one another try begins anew.
if (modules) {
  globalThis.__loadBundleAsync = (path) => {
    for (const module of modules.values()) {
      if (!module.hasError) continue;
      module.hasError = false;
      module.publicModule.exports = {};
    }
    const running = underWay.get(path) ?? load(path).finally(() => underWay.delete(path));
    underWay.set(path, running);
    return running;
  };
}

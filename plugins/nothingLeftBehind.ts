/*
 * Adds Swift code to the AppDelegate of the iPhone project as Expo generates it. The code goes
 * right before one known line of the start, so cache and folders are set before the delegate is
 * made.
 */
import { type ConfigPlugin, withAppDelegate } from 'expo/config-plugins';

const START = '    let delegate = ReactNativeDelegate()\n';

/**
 * `replace` gives `$` a meaning in its second argument, so take care with that sign here.
 */
const FIRST = `    // No answer of the service stays in a cache: it may be somebody's health. All calls share this one.
    URLCache.shared = URLCache(memoryCapacity: 0, diskCapacity: 0)
    // Health data and passwords stay on this phone, out of its backups, and so do the notes on logins.
    for name in ["SQLite", "texts"] {
      var folder = URL.documentsDirectory.appending(path: name, directoryHint: .isDirectory)
      var values = URLResourceValues()
      values.isExcludedFromBackup = true
      try? FileManager.default.createDirectory(at: folder, withIntermediateDirectories: true)
      try? folder.setResourceValues(values)
    }

`;

/** Keeps people's health out of what an iPhone caches and backs up. Android is told by its manifest. */
const nothingLeftBehind: ConfigPlugin = (config) =>
  withAppDelegate(config, (app) => {
    const { contents } = app.modResults;
    // Otherwise `replace` would find nothing, and the app would be built without the protection
    // and without a word.
    if (!contents.includes(START)) throw new Error('The start of the iPhone app has changed: see nothingLeftBehind.ts');
    // A second run over the same file finds the block and leaves it alone.
    if (!contents.includes(FIRST)) app.modResults.contents = contents.replace(START, FIRST + START);
    return app;
  });

export default nothingLeftBehind;

// Makes the native projects of both phones as a build does, and fails where the app would ask people for something else
// or keep less to itself than it should: `npm run native`.
import { deepStrictEqual } from 'node:assert';
import { execFileSync } from 'node:child_process';
import { cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join, resolve } from 'node:path';

/** What an iPhone asks people for, each with the reason that the app gives. */
const ASKED = ['NSCameraUsageDescription', 'NSFaceIDUsageDescription', 'NSPhotoLibraryUsageDescription'];

const expected = {
  android: {
    // The store names them to people, also those that only a package asks for.
    permissions: [
      'ACCESS_NETWORK_STATE',
      'ACCESS_WIFI_STATE',
      'ACTIVITY_RECOGNITION',
      'CAMERA',
      'INTERNET',
      'POST_NOTIFICATIONS',
      'READ_EXTERNAL_STORAGE',
      'RECEIVE_BOOT_COMPLETED',
      'USE_BIOMETRIC',
      'USE_FINGERPRINT',
      'VIBRATE',
      'WRITE_EXTERNAL_STORAGE',
    ],
    allowBackup: 'false',
    // What goes straight from phone to phone is no backup. These rules leave out all files.
    dataExtractionRules: '@xml/secure_store_data_extraction_rules',
    hasPushFile: true,
  },
  ios: {
    reasons: {
      'Info.plist': ASKED,
      'Supporting/zh-Hant.lproj/InfoPlist.strings': ASKED,
      'Supporting/zh-Hans.lproj/InfoPlist.strings': ASKED,
      'Supporting/en.lproj/InfoPlist.strings': ASKED,
    },
    backgroundModes: ['fetch', 'processing'],
    entitlements: ['aps-environment'],
    startsWithoutCacheAndBackups: true,
  },
};

const EXPO = resolve('node_modules/expo/bin');
// The checkout may hold projects that somebody works on.
const folder = mkdtempSync(join(tmpdir(), 'native-'));
process.on('exit', () => rmSync(folder, { recursive: true }));

function makeProjects() {
  for (const name of ['app.config.ts', 'assets', 'package.json', 'plugins']) {
    cpSync(name, join(folder, name), { recursive: true });
  }
  symlinkSync(resolve('node_modules'), join(folder, 'node_modules'));
  writeFileSync(join(folder, 'push.json'), '{}');
  execFileSync(process.execPath, [join(EXPO, 'cli'), 'prebuild', '--no-install', '--platform', 'all'], {
    cwd: folder,
    env: { ...process.env, EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1', GOOGLE_SERVICES_FILE: './push.json' },
    stdio: 'inherit',
  });
}

const read = (...path: string[]) => readFileSync(join(folder, ...path), 'utf8');
const all = (text: string, pattern: RegExp) => [...text.matchAll(pattern)].map(([, part = '']) => part).sort();

/** The manifests of all packages that become part of the Android app. */
function packageManifests() {
  const files: string[] = [];
  for (const kind of ['resolve', 'react-native-config']) {
    const command = [join(EXPO, 'autolinking'), kind, '--platform', 'android', '--json'];
    JSON.parse(execFileSync(process.execPath, command, { encoding: 'utf8' }), (key, value: unknown) => {
      if (key === 'sourceDir') files.push(join(String(value), 'src/main/AndroidManifest.xml'));
      return value;
    });
  }
  return files.filter((file) => existsSync(file)).map((file) => readFileSync(file, 'utf8'));
}

function readAndroid(): typeof expected.android {
  const manifest = read('android/app/src/main/AndroidManifest.xml');
  const removed = all(manifest, /<uses-permission android:name="([^"]+)" tools:node="remove"/g);
  const asked = [manifest, ...packageManifests()].flatMap((text) =>
    all(text, /<uses-permission[^>]+android:name="([^"]+)"/g),
  );
  return {
    permissions: [...new Set(asked)]
      .filter((name) => !removed.includes(name))
      .map((name) => name.replace('android.permission.', ''))
      .sort(),
    allowBackup: all(manifest, /android:allowBackup="(.+?)"/g).join(),
    dataExtractionRules: all(manifest, /android:dataExtractionRules="(.+?)"/g).join(),
    hasPushFile: existsSync(join(folder, 'android/app/google-services.json')),
  };
}

function readIos(): typeof expected.ios {
  const inApp = (file: string) => read('ios/TOLVYMobile', file);
  const reasonsIn = (file: string) => [file, all(inApp(file), /(NS\w+UsageDescription)/g)];
  const [modes = ''] = all(inApp('Info.plist'), /<key>UIBackgroundModes<\/key>\s*<array>([^]*?)<\/array>/g);
  return {
    reasons: Object.fromEntries(Object.keys(expected.ios.reasons).map(reasonsIn)) as typeof expected.ios.reasons,
    backgroundModes: all(modes, /<string>(.+?)</g),
    entitlements: all(inApp('TOLVYMobile.entitlements'), /<key>(.+?)</g),
    startsWithoutCacheAndBackups:
      /URLCache\(memoryCapacity: 0, diskCapacity: 0\)[^]+isExcludedFromBackup = true[^]+startReactNative/.test(
        inApp('AppDelegate.swift'),
      ),
  };
}

makeProjects();
deepStrictEqual({ android: readAndroid(), ios: readIos() }, expected);

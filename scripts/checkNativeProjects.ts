/** Makes sure that the native projects come out as intended, in a copy that leaves this folder as it is. */
import {cpSync, existsSync, mkdtempSync, readFileSync, rmSync, symlinkSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';
import {expo} from '../app.json';
import {runTool} from './lib/tools';

/** What must stand in the generated files. */
const expected: Record<string, RegExp[]> = {
  'android/app/build.gradle': [/versionCode \d{5}/],
  'android/app/src/main/AndroidManifest.xml': [
    // The stores ask why an app wants to see all photos. This one doesn't.
    /READ_MEDIA_IMAGES" tools:node="remove"/,
    /READ_MEDIA_VIDEO" tools:node="remove"/,
    ...['fontScale', 'density', 'navigation', 'keyboard'].map(
      (change) => new RegExp(`configChanges="([^"]+\\|)?${change}[|"]`),
    ),
    /usesCleartextTraffic="true"/,
  ],
  'ios/Podfile': [],
  [`ios/${expo.name}/Info.plist`]: [
    new RegExp(`CFBundleVersion</key>\\s*<string>${expo.version}<`),
    /NSAllowsArbitraryLoads<\/key>\s*<true/,
    /UISceneDelegateClassName/, // built with Xcode 27, the app would end at its launch
    /NSCameraUsageDescription/,
    /NSPhotoLibraryAddUsageDescription/,
    /NSLocalNetworkUsageDescription/,
  ],
};

/** The classes of modules/ that start with the app. */
const linked = {android: 'app.network.NetworkPackage', apple: 'NetworkSubscriber'};

async function main() {
  const copy = mkdtempSync(join(tmpdir(), 'native-'));
  try {
    for (const path of ['app.json', 'app.config.js', 'package.json', 'src/assets']) {
      cpSync(path, join(copy, path), {recursive: true});
    }
    symlinkSync(resolve('node_modules'), join(copy, 'node_modules'), 'junction');
    const {ok} = await runTool('expo/bin/cli', ['prebuild', '--no-install', copy], {
      show: true,
      env: {CI: '1', EXPO_OFFLINE: '1'}, // asks nothing, of the user or the network
    });
    const faults = [...findMissing(copy), ...(await findUnlinked())];
    for (const fault of faults) console.error(fault);
    process.exitCode = ok && faults.length === 0 ? 0 : 1;
  } finally {
    rmSync(copy, {recursive: true, force: true});
  }
}

function findMissing(folder: string) {
  return Object.entries(expected).flatMap(([path, patterns]) => {
    const file = join(folder, path);
    if (!existsSync(file)) return [`Not generated: ${path}`];
    const text = readFileSync(file, 'utf8');
    return patterns.filter((pattern) => !pattern.test(text)).map((pattern) => `Not in ${path}: ${pattern}`);
  });
}

async function findUnlinked() {
  const faults: string[] = [];
  for (const [platform, name] of Object.entries(linked)) {
    const tool = 'expo-modules-autolinking/bin/expo-modules-autolinking.js';
    const {output} = await runTool(tool, ['resolve', '--platform', platform, '--json']);
    if (!output.includes(`"${name}"`)) faults.push(`Not linked on ${platform}: ${name}`);
  }
  return faults;
}

void main();

/** Makes sure that the native projects can be generated, in a copy that leaves this folder as it is. */
import {cpSync, existsSync, mkdtempSync, rmSync, symlinkSync} from 'node:fs';
import {tmpdir} from 'node:os';
import {join, resolve} from 'node:path';
import {runTool} from './lib/tools';

const expected = ['android/app/build.gradle', 'ios/Podfile'];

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
    const missing = expected.filter((path) => !existsSync(join(copy, path)));
    if (missing.length > 0) console.error(`Not generated: ${missing.join(', ')}`);
    process.exitCode = ok && missing.length === 0 ? 0 : 1;
  } finally {
    rmSync(copy, {recursive: true, force: true});
  }
}

void main();

/** Writes the browser build to dist/web: static files that work at any address. */
import {rmSync} from 'node:fs';
import {runTool} from './lib/tools';

const folder = 'dist/web';

async function main() {
  rmSync(folder, {recursive: true, force: true});
  const args = ['export', '--platform', 'web', '--output-dir', folder];
  const {ok} = await runTool('expo/bin/cli', args, {show: true, env: {WEB_BASE_URL: '.'}});
  process.exitCode = ok ? 0 : 1;
}

void main();

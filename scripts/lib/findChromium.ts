import {spawnSync} from 'node:child_process';
import {existsSync} from 'node:fs';
import {delimiter, join} from 'node:path';
import {chromium} from '@playwright/test';
import {runTool} from './tools';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome'];

/** The browser for tests and measurements: the one that CHROMIUM names, one on PATH, or Playwright's own. */
export function findChromium() {
  const {CHROMIUM, PATH = ''} = process.env;
  if (CHROMIUM) return CHROMIUM;
  const onPath = PATH.split(delimiter).flatMap((folder: string) => names.map((name) => join(folder, name)));
  return [...onPath, chromium.executablePath()].find(existsSync);
}

/**
 * Where there is no browser, installs Playwright's own, or Debian's package if that can't be had or can't run. What they
 * say is shown only if both fail.
 */
export async function installChromium() {
  if (findChromium()) return;
  console.log('Installing Chromium for the browser tests, which can take some minutes …');
  const {ok, output} = await runTool('@playwright/test/cli.js', ['install', '--no-shell', 'chromium'], {
    env: {PLAYWRIGHT_DOWNLOAD_CONNECTION_TIMEOUT: '10000'}, // it tries five times
  });
  const said = [output];
  const run = (command: string) => {
    const {status, stdout, stderr} = spawnSync(command, {shell: true, encoding: 'utf8'});
    said.push(stdout, stderr);
    return status === 0;
  };
  if (ok && run(`"${chromium.executablePath()}" --version`)) return;
  const isRoot = process.getuid?.() === 0;
  const install = 'DEBIAN_FRONTEND=noninteractive apt-get install -y chromium fonts-noto-cjk';
  if (isRoot && run(`apt-get update && ${install}`)) return;
  said.push('The browser tests need Chromium or Chrome: install one, or name it in CHROMIUM.');
  throw new Error(said.join('\n'));
}

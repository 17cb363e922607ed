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

const run = (command: string) => spawnSync(command, {shell: true, stdio: 'inherit'}).status === 0;

/** Where there is no browser, installs Playwright's own, or Debian's package if that can't be had or can't run. */
export async function installChromium() {
  if (findChromium()) return;
  console.log('Installing Chromium for the browser tests …');
  const {ok} = await runTool('@playwright/test/cli.js', ['install', '--no-shell', 'chromium'], {
    show: true,
    env: {PLAYWRIGHT_DOWNLOAD_CONNECTION_TIMEOUT: '10000'}, // it tries five times
  });
  if (ok && run(`"${chromium.executablePath()}" --version`)) return;
  const isRoot = process.getuid?.() === 0;
  if (isRoot && run('apt-get update && apt-get install -y chromium fonts-noto-cjk')) return;
  throw new Error('The browser tests need Chromium or Chrome: install one, or name it in CHROMIUM.');
}

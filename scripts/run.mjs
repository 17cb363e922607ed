/**
 * Installs what is missing, then runs a script: `node scripts/run.mjs scripts/start.ts`.
 * In a fresh clone this file has nothing but Node and npm.
 */
import {spawnSync} from 'node:child_process';
import {readFileSync} from 'node:fs';
import {resolve} from 'node:path';
import {fileURLToPath, pathToFileURL} from 'node:url';

const [major, minor] = process.versions.node.split('.').map(Number);
if (major < 20 || (major === 20 && minor < 19)) {
  console.error(`This needs Node 20.19 or newer, and this is ${process.version}.`);
  process.exit(1);
}

function readPackages(lockFile) {
  try {
    return JSON.parse(readFileSync(lockFile, 'utf8')).packages;
  } catch {
    return {};
  }
}

/** npm notes in node_modules what it has put there. Packages for other systems are optional and absent. */
function isInstalled() {
  const installed = readPackages('node_modules/.package-lock.json');
  return Object.entries(readPackages('package-lock.json')).every(([path, {version, optional}]) =>
    path in installed ? installed[path].version === version : !path || optional,
  );
}

process.chdir(fileURLToPath(new URL('..', import.meta.url)));
if (!isInstalled()) {
  console.log('Installing the packages …');
  const {status} = spawnSync('npm ci --no-audit --no-fund', {shell: true, stdio: 'inherit'});
  if (status !== 0) process.exit(status ?? 1);
}
await import('tsx');
await import(pathToFileURL(resolve(process.argv[2])));

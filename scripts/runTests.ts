/**
 * Checks types, lint and formatting, and runs all tests; with `--quick` it leaves out the tests. With `--native` it also
 * makes sure that the app can be built for phones. What failed is named at the end, and the last line reads
 * "N passed, N failed".
 */
import {mkdirSync, rmSync} from 'node:fs';
import {installChromium} from './lib/findChromium';
import {readBrowserTests, readUnitTests, type Outcome} from './lib/testResults';
import {runTool} from './lib/tools';

type Check = {
  name: string;
  tool: string;
  args: string[];
  /** Reads what became of each test. Without it the check counts as one. */
  read?: () => Outcome;
};

const folder = '.cache/test';
const script = 'tsx/dist/cli.mjs';

const types = {name: 'types', tool: 'typescript/bin/tsc', args: ['--noEmit']};
const lint = {
  name: 'lint',
  tool: 'oxlint/bin/oxlint',
  args: ['-c', 'oxlint.config.mjs', '--type-aware', '--deny-warnings'],
};
const formatting = {name: 'formatting', tool: 'prettier/bin/prettier.cjs', args: ['--check', '.']};
const quickChecks = [types, lint, formatting];
const browserBuild = {name: 'browser build', tool: script, args: ['scripts/buildWeb.ts']};
const unitTests = {
  name: 'unit tests',
  tool: 'jest/bin/jest.js',
  args: ['--json', `--outputFile=${folder}/unit.json`],
  read: () => readUnitTests(`${folder}/unit.json`),
};
const browserTests = {
  name: 'browser tests',
  tool: '@playwright/test/cli.js',
  args: ['test'],
  read: () => readBrowserTests(`${folder}/browser.json`),
};
const phoneBundles = {
  name: 'bundles for Android and iOS',
  tool: 'expo/bin/cli',
  args: ['export', '--platform', 'android', '--platform', 'ios', '--output-dir', `${folder}/phones`],
};
const nativeProjects = {name: 'native projects', tool: script, args: ['scripts/checkNativeProjects.ts']};

async function run({name, tool, args, read}: Check, show: boolean): Promise<Outcome> {
  const start = Date.now();
  const {ok, output} = await runTool(tool, args, {show});
  const seconds = Math.round((Date.now() - start) / 1000);
  console.log(`${ok ? '✓' : '✗'} ${name} (${seconds} s)`);
  if (!ok) console.log(output);
  const {passed, failures} = read?.() ?? {passed: ok ? 1 : 0, failures: []};
  return {passed, failures: ok || failures.length > 0 ? failures : [name]};
}

/** Side by side these would be hard to read, so they speak only when they fail. */
const runTogether = (checks: Check[]) => Promise.all(checks.map((check) => run(check, false)));

/**
 * Babel takes long for the whole app, and tests have time limits. This one makes it compile most of the app, once for all.
 * Should it fail, it is reported where it runs among the others.
 */
const compileForUnitTests = () =>
  runTool('jest/bin/jest.js', ['src/app/editing.test.tsx', '--runInBand', '--testTimeout=600000']);

async function runAll() {
  rmSync(folder, {recursive: true, force: true});
  mkdirSync(folder, {recursive: true});
  await installChromium().catch((error: Error) => console.error(error.message)); // the browser tests will fail

  const [outcomes] = await Promise.all([runTogether([...quickChecks, browserBuild]), compileForUnitTests()]);
  const isNative = process.argv.includes('--native');
  for (const check of [unitTests, browserTests, ...(isNative ? [phoneBundles, nativeProjects] : [])]) {
    outcomes.push(await run(check, true));
  }
  return outcomes;
}

async function main() {
  const outcomes = await (process.argv.includes('--quick') ? runTogether(quickChecks) : runAll());

  const failures = outcomes.flatMap((outcome) => outcome.failures);
  const passed = outcomes.reduce((sum, outcome) => sum + outcome.passed, 0);
  if (failures.length > 0) console.log(['\nFailed:', ...failures].join('\n  '));
  console.log(`\n${passed} passed, ${failures.length} failed`);
  process.exitCode = failures.length > 0 ? 1 : 0;
}

void main();

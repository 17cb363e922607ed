/**
 * Compares the app with the bare one beside this file, in a browser whose processor is four times slower: what the
 * ratio has above 1 is our own doing.
 */
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {chromium} from '@playwright/test';
import {startSampleServer} from '../sample-server/startSampleServer';
import {findChromium, installChromium} from '../scripts/lib/findChromium';
import {serveFiles} from '../scripts/lib/serveFiles';
import {runTool} from '../scripts/lib/tools';
import {agreedToPolicy, enterServer, storageWith} from '../tests/browser/steps';
import {documentRows} from './documentRows';
import {listRows} from './listRows';
import type {Row, Subject} from './page';
import {startRows} from './startRows';

const bareFolder = '.cache/bench';

async function build(tool: string, args: string[]) {
  const {ok} = await runTool(tool, args, {show: true});
  if (!ok) throw new Error('Not measured: the build has failed.');
}

async function buildBoth() {
  await build('tsx/dist/cli.mjs', ['scripts/buildWeb.ts']);
  mkdirSync(bareFolder, {recursive: true});
  const page = readFileSync('dist/web/index.html', 'utf8');
  writeFileSync(`${bareFolder}/index.html`, page.replace(/src="[^"]*"/, 'src="index.js"'));
  const files = ['--entry-file', 'bench/bare/index.tsx', '--bundle-output', `${bareFolder}/index.js`];
  await build('expo/bin/cli', ['export:embed', '--platform', 'web', '--dev', 'false', ...files]);
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

async function main() {
  await installChromium();
  await buildBoth();
  const company = await startSampleServer({webPort: 0, apiPort: 0});
  const [appFiles, bareFiles] = await Promise.all([serveFiles('dist/web'), serveFiles(bareFolder)]);
  const browser = await chromium.launch({executablePath: findChromium()});

  const measureOnce = async (measure: Row['measure'], subject: Subject) => {
    const context = await browser.newContext({
      locale: 'en-US',
      storageState: storageWith(agreedToPolicy, subject.url),
    });
    const value = await measure(await context.newPage(), subject);
    await context.close();
    return value;
  };
  const app: Subject = {
    url: appFiles.url,
    enterServer: (page) => enterServer(page, company.webPort),
    ways: {
      list: ['Workbench', 'Warehouse Entry'],
      order: ['Workbench', 'Business Management', 'YW1 Lamp'],
      form: ['Workbench', 'Warehouse Entry', 'New Warehouse Entry'],
    },
  };
  const bare: Subject = {
    url: bareFiles.url,
    enterServer: async () => {},
    ways: {list: ['Home'], order: ['Home'], form: ['Form']},
  };
  const table: Record<string, object> = {};
  for (const {title, unit, runs = 1, measure} of [...startRows, ...listRows, ...documentRows]) {
    const values = {app: [] as number[], bare: [] as number[]};
    for (let run = 0; run < runs; run++) {
      values.app.push(await measureOnce(measure, app));
      values.bare.push(await measureOnce(measure, bare));
    }
    const [ours, least] = [median(values.app), median(values.bare)];
    table[`${title} (${unit})`] = {
      app: Math.round(ours),
      bare: Math.round(least),
      ratio: +(ours / least).toFixed(2),
    };
  }
  console.table(table);

  await browser.close();
  await company.close();
  appFiles.close();
  bareFiles.close();
}

main().catch((error: Error) => {
  console.error(error);
  process.exit(1);
});

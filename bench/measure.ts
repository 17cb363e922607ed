/**
 * Compares the app with the bare one beside this file, in a browser whose processor is four times slower: what ours needs
 * more is our own doing. `npm run bench 16 charts` measures only the rows whose title has "16 charts".
 */
import {mkdirSync, readFileSync, writeFileSync} from 'node:fs';
import {chromium} from '@playwright/test';
import {startSampleServer} from '../sample-server/startSampleServer';
import {findChromium, installChromium} from '../scripts/lib/findChromium';
import {serveFiles} from '../scripts/lib/serveFiles';
import {runTool} from '../scripts/lib/tools';
import {agreedToPolicy, enterServer, press, storageWith} from '../tests/browser/steps';
import {documentRows} from './documentRows';
import {listRows} from './listRows';
import type {Row, Subject} from './page';
import {phoneRows} from './phoneRows';
import {routeRows} from './routeRows';
import {startRows} from './startRows';

const folder = '.cache/bench';
const bareEntry = 'bench/bare/index.tsx';

async function build(tool: string, args: string[]) {
  const {ok} = await runTool(tool, args, {show: true});
  if (!ok) throw new Error('Not measured: the build has failed.');
}

const bundle = (platform: 'web' | 'android', entry: string, output: string, ...more: string[]) => {
  const files = ['--entry-file', entry, '--bundle-output', `${folder}/${output}`];
  return build('expo/bin/cli', ['export:embed', '--platform', platform, '--dev', 'false', ...files, ...more]);
};

async function buildForBrowsers() {
  await build('tsx/dist/cli.mjs', ['scripts/buildWeb.ts']);
  const page = readFileSync('dist/web/index.html', 'utf8');
  writeFileSync(`${folder}/index.html`, page.replace(/src="[^"]*"/, 'src="index.js"'));
  await bundle('web', bareEntry, 'index.js');
}

async function buildForPhones() {
  await bundle('android', 'index.ts', 'app.android.js', '--minify', 'false');
  await bundle('android', bareEntry, 'bare.android.js', '--minify', 'false');
}

const wanted = process.argv.slice(3).join(' ');
const isWanted = ({title}: {title: string}) => title.includes(wanted);

const table: Record<string, object> = {};

function note(title: string, unit: string, app: number, bare: number) {
  table[`${title} (${unit})`] = {
    app: Math.round(app),
    bare: Math.round(bare),
    more: Math.round(app - bare),
  };
}

const median = (values: number[]) => values.toSorted((a, b) => a - b)[values.length >> 1] ?? NaN;

async function main() {
  await installChromium();
  mkdirSync(folder, {recursive: true});
  await Promise.all([buildForBrowsers(), buildForPhones()]);
  for (const {title, unit, measure} of phoneRows.filter(isWanted)) {
    note(title, unit, await measure(`${folder}/app.android.js`), await measure(`${folder}/bare.android.js`));
  }

  const company = await startSampleServer({webPort: 0, apiPort: 0});
  const [appFiles, bareFiles] = await Promise.all([serveFiles('dist/web'), serveFiles(folder)]);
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
  const toRoute = ['Charts', 'My Delivery Tasks', 'Harbour 60'];
  const app: Subject = {
    url: appFiles.url,
    enterServer: (page) => enterServer(page, company.webPort),
    ways: {
      home: ['Home'],
      list: ['Workbench', 'Warehouse Entry'],
      order: ['Workbench', 'Business Management', 'YW1 Lamp'],
      orderForm: ['Workbench', 'Business Management', 'YW1 Lamp', 'Edit'],
      route: toRoute,
      reversedRoute: [...toRoute, 'Sort: Picking Order'],
    },
    async fillItem(page) {
      await press(page, 'Select from Standard Price');
      await page.getByRole('button', {name: /Sign 61/}).click();
      await page.getByRole('textbox', {name: 'Quantity'}).fill('3');
    },
  };
  const bare: Subject = {
    url: bareFiles.url,
    enterServer: async () => {},
    ways: {
      home: ['Home'],
      list: ['Home'],
      order: ['Home'],
      orderForm: ['Form'],
      route: ['Home'],
      reversedRoute: ['Home', 'Reverse'],
    },
    fillItem: (page) => press(page, 'Add'),
  };
  const rows = [...startRows, ...listRows, ...documentRows, ...routeRows];
  for (const {title, unit, runs = 1, measure} of rows.filter(isWanted)) {
    const values = {app: [] as number[], bare: [] as number[]};
    for (let run = 0; run < runs; run++) {
      values.app.push(await measureOnce(measure, app));
      values.bare.push(await measureOnce(measure, bare));
    }
    note(title, unit, median(values.app), median(values.bare));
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

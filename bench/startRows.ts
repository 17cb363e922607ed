import type {Page} from '@playwright/test';
import {press} from '../tests/browser/steps';
import {fillLogin, slowDown, timeFromPress, timeOf, type Row} from './page';

/** From opening the app to its home screen, each time on a new page. */
export const startRows: Row[] = [
  {
    title: 'Opening to login screen',
    unit: 'ms',
    runs: 3,
    async measure(page, {url}) {
      await slowDown(page);
      await page.goto(url, {waitUntil: 'commit'});
      return timeOf(page, 'input');
    },
  },
  {
    title: 'Pressing login to home screen',
    unit: 'ms',
    runs: 3,
    async measure(page, subject) {
      await fillLogin(page, subject);
      await slowDown(page);
      return timeFromPress(page, 'Log In', HOME);
    },
  },
  {
    title: 'Script run until login screen',
    unit: 'KB',
    async measure(page, {url}) {
      await page.coverage.startJSCoverage();
      await page.goto(url);
      await timeOf(page, 'input');
      return scriptRun(page);
    },
  },
  {
    title: 'Script run until home screen', // of the boss, who holds all modules: it grows with their number
    unit: 'KB',
    async measure(page, subject) {
      await page.coverage.startJSCoverage();
      await fillLogin(page, subject);
      await press(page, 'Log In');
      await timeOf(page, HOME);
      return scriptRun(page);
    },
  },
];

const HOME = '[role="tablist"]';

async function scriptRun(page: Page) {
  const scripts = await page.coverage.stopJSCoverage();
  return scripts.reduce((sum, script) => sum + countRun(script), 0) / 1000;
}

type Script = Awaited<ReturnType<Page['coverage']['stopJSCoverage']>>[number];

/** The characters of code that ran. Code within other code comes after it and decides for itself. */
function countRun({source = '', functions}: Script) {
  const ran = new Uint8Array(source.length);
  for (const {startOffset, endOffset, count} of functions.flatMap(({ranges}) => ranges)) {
    ran.fill(count > 0 ? 1 : 0, startOffset, endOffset);
  }
  return ran.reduce((sum, one) => sum + one, 0);
}

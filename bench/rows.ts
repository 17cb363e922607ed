import type {Page} from '@playwright/test';
import {enterAccount} from '../tests/browser/steps';

/** One of the two apps that are compared. `enterServer` does what must precede a login. */
export type Subject = {url: string; enterServer: (page: Page) => Promise<void>};

type Row = {title: string; unit: string; measure: (page: Page, subject: Subject) => Promise<number>};

/** What is measured, each time on a new page. */
export const rows: Row[] = [
  {
    title: 'Opening to login screen',
    unit: 'ms',
    async measure(page, {url}) {
      await slowDown(page);
      await page.goto(url, {waitUntil: 'commit'});
      return timeOf(page, 'input');
    },
  },
  {
    title: 'Pressing login to home screen',
    unit: 'ms',
    async measure(page, {url, enterServer}) {
      await page.goto(url);
      await enterServer(page);
      await enterAccount(page, 'boss');
      await slowDown(page);
      const pressed = page.evaluate(
        () =>
          new Promise<number>((resolve) =>
            addEventListener('click', ({timeStamp}) => resolve(timeStamp), {capture: true}),
          ),
      );
      await page.getByRole('button', {name: 'Log In'}).click();
      return (await timeOf(page, '[role="tablist"]')) - (await pressed);
    },
  },
  {
    title: 'Script run until login screen',
    unit: 'KB',
    async measure(page, {url}) {
      await page.coverage.startJSCoverage();
      await page.goto(url);
      await timeOf(page, 'input');
      const scripts = await page.coverage.stopJSCoverage();
      return scripts.reduce((sum, script) => sum + countRun(script), 0) / 1000;
    },
  },
];

async function slowDown(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('Emulation.setCPUThrottlingRate', {rate: 4});
}

/** When the page shows such an element and is free to draw, in milliseconds since it was opened. */
async function timeOf(page: Page, selector: string) {
  const time = await page.waitForFunction((s) => document.querySelector(s) && performance.now(), selector);
  return Number(await time.jsonValue());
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

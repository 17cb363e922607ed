import type {Page} from '@playwright/test';
import {press} from '../tests/browser/steps';
import {goNear, goTo, slowDown, timeFromPress, type Row} from './page';

const COUNT = 5000;
/** As many as are drawn at once. */
const FEW = 100;
const rows = Array.from({length: COUNT}, (_, index) => ({
  id: index + 1,
  billCode: `RK${index + 1}`,
  inDate: '2026-12-01',
  storehouseName: 'Main warehouse',
  inTypeName: 'Purchase',
  cost: index * 3,
  examined: index % 3 ? 'Y' : 'N',
  enabled: 'Y',
}));

/** A list of thousands of documents, beside one of the same library with plain rows. */
export const listRows: Row[] = [
  {
    title: 'Pressing a module to its first rows',
    unit: 'ms',
    runs: 3,
    async measure(page, subject) {
      await answerRows(page, 10);
      const last = await goNear(page, subject, 'list');
      await slowDown(page);
      return timeFromPress(page, last, FIRST_ROW);
    },
  },
  {
    title: 'Views of one row',
    unit: 'views',
    async measure(page, subject) {
      await answerRows(page, 1);
      await goTo(page, subject, 'list');
      return countViews(page, FIRST_ROW);
    },
  },
  {
    title: 'Memory of 1,000 rows',
    unit: 'KB',
    async measure(page, subject) {
      await answerRows(page, FEW);
      const last = await goNear(page, subject, 'list');
      const open = async () => {
        await press(page, last);
        await page.waitForSelector(FIRST_ROW);
        await page.waitForTimeout(1000); // further rows are drawn beyond the screen
        return memoryOf(page);
      };
      const withFew = await open();
      await press(page, 'Back');
      await answerRows(page, COUNT);
      return ((await open()) - withFew) / (COUNT - FEW); // bytes of one are kilobytes of a thousand
    },
  },
  {
    title: `Frames in time while ${COUNT} rows scroll`,
    unit: '%',
    async measure(page, subject) {
      await answerRows(page, COUNT);
      await goTo(page, subject, 'list');
      await page.waitForSelector(FIRST_ROW);
      await slowDown(page);
      return framesInTime(page);
    },
  },
  {
    title: 'Frames in time while 16 charts scroll', // of the boss's home screen, beside a list of plain rows
    unit: '%',
    async measure(page, subject) {
      await answerRows(page, FEW);
      await goTo(page, subject, 'home');
      await slowDown(page);
      return framesInTime(page);
    },
  },
];

/** Rows are named after their document. */
const FIRST_ROW = '[aria-label^="RK1"]';

async function answerRows(page: Page, count: number) {
  const answer = {code: 200, msg: '', data: {rows: rows.slice(0, count), hasNextPage: false}};
  await page.route(/\/in\/bill\/list\/page|\/rows\.json/, (route) => route.fulfill({json: answer}));
}

/** On phones too a text is one view, whatever parts it has. Theirs leave out some that only place others. */
async function countViews(page: Page, selector: string) {
  const row = page.locator(selector).first();
  await row.waitFor();
  return 1 + (await row.locator('*:not([dir] *)').count());
}

async function memoryOf(page: Page) {
  const devTools = await page.context().newCDPSession(page);
  await devTools.send('HeapProfiler.collectGarbage');
  const {usedSize} = await devTools.send('Runtime.getHeapUsage');
  return usedSize;
}

/** The share of frames drawn within a sixtieth of a second while the user flicks through the list. */
async function framesInTime(page: Page) {
  const share = page.evaluate(async () => {
    const gaps: number[] = [];
    let last = performance.now();
    while (gaps.length < 200) {
      const now = await new Promise<number>(requestAnimationFrame);
      gaps.push(now - last);
      last = now;
    }
    return (100 * gaps.filter((gap) => gap < 17).length) / gaps.length;
  });
  await page.mouse.move(200, 400);
  for (let flick = 0; flick < 40; flick++) {
    await page.mouse.wheel(0, 250);
    await page.waitForTimeout(60);
  }
  return share;
}

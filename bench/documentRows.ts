import type {Page} from '@playwright/test';
import {goNear, goTo, slowDown, timeFromPress, type Row} from './page';

const picture = {imageSmall: 'http://picture.test/small.png', imageBig: 'http://picture.test/big.png'};
const items = Array.from({length: 60}, (_, index) => ({
  id: index + 1,
  billCode: `Sign ${index + 1}`, // what the bare app shows of a row
  makeTypeName: `Sign ${index + 1}`,
  finishedContent: 'Letters and a frame',
  specification: '600×120cm',
  priceType: 'AREA',
  amount: 3,
  squareNum: 21.6,
  unitPrice: 360,
  cost: 7776,
  ...picture,
}));
const order = {id: 1, billCode: 'YW1', customerName: 'Lamp', examined: 'N', items};

/** A large document: opened, typed into and added to. */
export const documentRows: Row[] = [
  {
    title: 'Pressing an order to its 60 items',
    unit: 'ms',
    runs: 3,
    async measure(page, subject) {
      await answerOrder(page);
      await answer(page, /rows\.json/, {rows: items});
      const last = await goNear(page, subject, 'order');
      await slowDown(page);
      return timeFromPress(page, last, '[aria-label*="Sign 1"]');
    },
  },
  {
    title: 'A letter typed in an order of 60 items',
    unit: 'ms',
    async measure(page, subject) {
      await answerOrder(page);
      await goTo(page, subject, 'orderForm');
      await page.getByRole('textbox', {name: 'Remarks'}).click();
      await slowDown(page);
      const delays = timesFromLetterToDrawing(page);
      await page.keyboard.type('the quick brown fox jumps over it', {delay: 60});
      return (await delays).toSorted((a, b) => a - b)[LETTERS >> 1] ?? NaN;
    },
  },
  {
    title: 'Adding an item to an order of 60',
    unit: 'ms',
    runs: 3,
    async measure(page, subject) {
      await answerOrder(page);
      await goTo(page, subject, 'orderForm');
      await subject.fillItem(page);
      await slowDown(page);
      return timeFromPress(page, 'Submit', '[aria-label="Clear Sign 61"]');
    },
  },
];

/** The order, and the one price from which another item can be made. */
async function answerOrder(page: Page) {
  const price = {id: 1, makeTypeName: 'Sign 61', quotType: 'AMOUNT', unit: 'pcs', price: 9};
  await answer(page, /business\/bill\/list\/page/, {rows: [order], hasNextPage: false});
  await answer(page, /business\/bill\/detail/, order);
  await answer(page, /est\/price\/list\/page/, {rows: [price], hasNextPage: false});
  await page.route(/picture\.test/, (route) => route.abort());
}

const LETTERS = 30;

export const answer = (page: Page, path: RegExp, data: object) =>
  page.route(path, (route) => route.fulfill({json: {code: 200, msg: '', data}}));

function timesFromLetterToDrawing(page: Page) {
  return page.evaluate(async (count) => {
    const delays: number[] = [];
    while (delays.length < count) {
      const letter = await new Promise<Event>((resolve) =>
        addEventListener('keydown', resolve, {capture: true, once: true}),
      );
      await new Promise(requestAnimationFrame);
      await new Promise((resolve) => setTimeout(resolve));
      delays.push(performance.now() - letter.timeStamp);
    }
    return delays;
  }, LETTERS);
}

import type {Page} from '@playwright/test';
import {answer} from './documentRows';
import {goNear, slowDown, timeFromPress, type Row} from './page';

const stops = Array.from({length: 60}, (_, index) => ({
  id: index + 1,
  routeId: 1,
  orderNum: index + 1,
  customerName: `Customer ${index + 1}`,
  billCode: `Customer ${index + 1}`, // what the bare app shows of a row
  address: 'Harbour Road 1',
  distance: '2 km',
  duration: '5 min',
  items: [{id: index + 1, billCode: `SH${index + 1}`, pick: 'N', signed: 'N'}],
}));

/** The last stop comes first: it is the first to go into the van. */
async function answerRoute(page: Page) {
  const area = {id: 1, areaName: 'Harbour', deliverTaskCount: stops.length};
  await answer(page, /my\/deliver\/task/, {tasks: [area]});
  await answer(page, /delivery\/route\/task/, {deliType: 'SELF', doingRoute: {routeId: 1, lists: stops}});
  await answer(page, /rows\.json/, {rows: stops.toReversed()});
}

const FIRST = '[aria-label$="Customer 1"]';

/** A long delivery route. */
export const routeRows: Row[] = [
  {
    title: 'Pressing an area to its route of 60 stops',
    unit: 'ms',
    runs: 3,
    async measure(page, subject) {
      await answerRoute(page);
      const last = await goNear(page, subject, 'route');
      await slowDown(page);
      return timeFromPress(page, last, '[aria-label$="Customer 60"]');
    },
  },
  {
    title: 'Turning that route round',
    unit: 'ms',
    runs: 3,
    async measure(page, subject) {
      await answerRoute(page);
      const last = await goNear(page, subject, 'reversedRoute');
      await page.waitForTimeout(1000); // further stops are drawn beyond the screen
      await slowDown(page);
      return timeFromPress(page, last, FIRST, `${FIRST}, [aria-label$="Customer 60"]`);
    },
  },
];

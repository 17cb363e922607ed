import {Company} from '../../sample-server/company/Company';
import type {Fields} from '../../sample-server/documents/KindData';
import {yeWu} from '../../sample-server/documents/yeWu';
import {expect, test} from './fixtures';
import {filmCode} from './filmCode';
import {logIn, press} from './steps';

/** Orders that a single work centre makes: the same in every company of the day. */
const codes = yeWu
  .rows(new Company())
  .filter(({items, examined}) => {
    const wcIds = new Set((items as Fields[]).map(({wcId}) => wcId));
    return examined === 'Y' && wcIds.size === 1;
  })
  .map(({billCode}) => String(billCode))
  .slice(0, 3);

/** The browser looks at it anew each time the camera is switched on. */
const film = '.cache/test/orders.y4m';

test.use({
  launchOptions: async ({launchOptions}, provide) => {
    await filmCode(film, codes[0]!);
    const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`];
    await provide({...launchOptions, args});
  },
});

test('the work on a stack of orders is started without touching the screen, on each once', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await page.context().grantPermissions(['camera']);
  await logIn(page, company.webPort);
  await page.getByRole('tab', {name: 'Create'}).click();
  await press(page, 'Scan Start');
  const countStarts = () => company.requests('/v1/api/scan/code/start/work').length;
  for (const [place, next] of [...codes.slice(1), undefined].entries()) {
    await expect.poll(countStarts, {intervals: [100], timeout: 15_000}).toBe(place + 1);
    if (next) await filmCode(film, next);
  }
  await page.waitForTimeout(4000); // the last sheet still lies there
  const lookUps = company.requests('/v1/api/business/bill/detail').map(({query}) => query.billCode);
  expect(lookUps).toEqual(codes);
  expect(countStarts()).toBe(codes.length);
});

import type {Locator, Page} from '@playwright/test';
import {Company} from '../../sample-server/company/Company';
import type {Fields} from '../../sample-server/documents/KindData';
import {yeWu} from '../../sample-server/documents/yeWu';
import {expect, test} from './fixtures';
import {logIn, openModule, press} from './steps';

/** The second click of a double click comes when the first has opened something: over that, if it lies there. */
async function doubleClick(page: Page, control: Locator, opened: Locator) {
  await control.click();
  await opened.waitFor();
  await page.mouse.down({clickCount: 2});
  await page.mouse.up({clickCount: 2});
}

test('a double click opens the tasks and presses none of them; the next press counts at once', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'worker');
  const task = page.getByRole('button', {name: /^YW/}).first();
  await page.getByRole('tab', {name: 'Workbench'}).click();
  await doubleClick(page, page.getByRole('button', {name: 'My Tasks', exact: true}), task);
  await page.getByRole('button', {name: 'Select'}).click();
  await expect(page.getByRole('checkbox', {name: /^YW/}).first()).toBeVisible();
});

test('a double click on a work centre registers nothing in the quick mode', async ({openApp, company}) => {
  const order = yeWu.rows(new Company()).find(({items, examined}) => {
    const wcIds = new Set((items as Fields[]).map(({wcId}) => wcId));
    return examined === 'Y' && wcIds.size > 1;
  });
  const page = await openApp();
  await logIn(page, company.webPort, 'worker');
  await page.getByRole('tab', {name: 'My', exact: true}).click();
  await page.getByRole('button', {name: /^Registration Mode/}).click();
  await page.getByRole('checkbox', {name: /^Quick mode/}).click();
  await page.getByRole('tab', {name: 'Create'}).click();
  await press(page, 'Scan Output Registration');
  await page.getByText('Input Manually').click();
  await page.getByRole('textbox').last().fill(String(order?.billCode));
  await press(page, 'Submit');
  const process = page.getByRole('button', {name: /0%/});
  await doubleClick(page, page.getByRole('button', {name: 'Printing'}), process.first());
  await process.nth(1).click();
  await expect(page.getByRole('button', {name: /100%/})).toHaveCount(1);
  expect(company.requests('/v1/api/scan/code/registration/output')).toHaveLength(1);
});

test('a slow double click pauses an order and does not resume it', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Business Management');
  await page.getByRole('button', {name: /^YW/}).first().click();
  const resume = page.getByRole('button', {name: 'Resume'});
  await page.getByRole('button', {name: 'Pause'}).click();
  await resume.click({trial: true}); // no overlay lies over it any more
  await page.mouse.down({clickCount: 2});
  await page.mouse.up({clickCount: 2});
  await resume.click();
  await page.getByRole('button', {name: 'Pause'}).waitFor();
  expect(company.requests().filter(({path}) => path.includes('/bill/stop/'))).toHaveLength(2);
});

test('nor does one on "Start Receiving" stop the tasks again', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'worker');
  const [start, stop] = ['Start Receiving', 'Stop Receiving'].map((name) => page.getByRole('button', {name}));
  await doubleClick(page, start!, stop!);
  await stop!.click();
  await start!.waitFor();
  expect(company.requests('/v1/api/staffer/task/execute/set/procstat')).toHaveLength(2);
});

test('quick clicks choose one favorite after the other', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Choose Favorites');
  await page.getByRole('checkbox', {checked: false}).nth(1).click({clickCount: 3});
  await expect(page.getByRole('checkbox', {checked: true})).toHaveCount(3);
});

import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {goBackByKey, logIn, openModule, press} from './steps';

/** What the app says and shows when stock-ins are saved, but the answers are late, wrong or lost. */

const PATH = '/v1/api/in/bill';
const [SAVE, LIST] = [`${PATH}/saveOrUpdate`, `${PATH}/list/page`];

const cards = (page: Page) => page.getByRole('button', {name: /^RK/});

/** Gives the number of the newest stock-in. */
async function openList(page: Page, port: number) {
  await logIn(page, port, 'warehouse');
  await openModule(page, 'Warehouse Entry');
  return (await cards(page).first().getAttribute('aria-label')) ?? '';
}

async function fillNewStockIn(page: Page) {
  await press(page, 'New Warehouse Entry');
  await press(page, 'Manual Add');
  await page.getByRole('checkbox', {name: /^CL/}).first().click();
  await page.getByRole('textbox', {name: 'Quantity'}).fill('3');
  await press(page, 'Submit');
}

const faults = [
  ['a gateway answers in its place', {status: 504}],
  ['the answer breaks off', {drop: true}],
] as const;

for (const [what, fault] of faults) {
  test(`a new stock-in counts when ${what}, and the list shows it`, async ({openApp, company}) => {
    const page = await openApp();
    const newest = await openList(page, company.webPort);
    await fillNewStockIn(page);
    company.addFault({path: SAVE, isCarriedOut: true, ...fault});
    await press(page, 'Save');
    await page.getByRole('button', {name: 'Void', exact: true}).waitFor();
    await press(page, 'Back');
    await expect(cards(page).nth(1)).toHaveAccessibleName(newest);
    expect(company.requests(SAVE)).toHaveLength(1);
  });

  test(`an edit counts when ${what}, and the next one too`, async ({openApp, company}) => {
    const page = await openApp();
    await openList(page, company.webPort);
    await cards(page).filter({hasText: 'Not Examined'}).first().click();
    company.addFault({path: SAVE, isCarriedOut: true, ...fault});
    for (const remark of ['Counted', 'Counted twice']) {
      await press(page, 'Edit');
      await page.getByRole('textbox', {name: 'Remark'}).fill(remark);
      await press(page, 'Save');
      await expect(page.getByText(remark, {exact: true})).toBeVisible();
    }
    expect(company.requests(SAVE)).toHaveLength(2);
  });
}

test('what is done to a new stock-in at once shows in the list', async ({openApp, company}) => {
  const page = await openApp();
  const newest = await openList(page, company.webPort);
  await fillNewStockIn(page);
  await press(page, 'Save');
  await press(page, 'Unexamine');
  await expect(page.getByRole('button', {name: 'Examine', exact: true})).toBeVisible();
  await press(page, 'Back');
  await expect(cards(page).nth(1)).toHaveAccessibleName(newest);
  await expect(cards(page).first()).toContainText('Not Examined');
  expect(company.requests(LIST)).toHaveLength(4); // twice for the form
});

test('who goes back while a stock-in is saved is told, and finds it in the list', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  const newest = await openList(page, company.webPort);
  await fillNewStockIn(page);
  company.addFault({path: SAVE, delayMs: 1500});
  await press(page, 'Save');
  await page.getByText('Saving').waitFor();
  await goBackByKey(page); // the work goes on
  await press(page, 'Back');
  await expect(cards(page).first()).toHaveAccessibleName(newest);
  await expect(page.getByText('Examine Successful')).toBeVisible();
  await expect(cards(page).nth(1)).toHaveAccessibleName(newest);
});

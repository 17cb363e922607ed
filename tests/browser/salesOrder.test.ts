import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {logIn, press} from './steps';

/** A salesman writes an order at the customer's counter, and changes it, also where answers are lost. */

const SAVE = '/v1/api/business/bill/saveOrUpdate';

const type = (page: Page, name: RegExp, text: string) =>
  page.getByRole('textbox', {name}).filter({visible: true}).fill(text);

async function addNewItem(page: Page) {
  await press(page, 'Add New');
  await page.getByRole('checkbox', {name: '亚克力灯箱'}).click(); // priced by its area
  await type(page, /Width$/, '3');
  await type(page, /Height$/, '2');
  await press(page, 'Next Step');
  await type(page, /^Quantity/, '4');
  await type(page, /^Unit Price/, '55');
  await press(page, 'Next Step');
  await press(page, 'Submit');
}

async function addFromPriceBook(page: Page) {
  await press(page, 'Select from Standard Price');
  await page
    .getByRole('button', {name: /不锈钢发光字/})
    .first()
    .click();
  await type(page, /^Quantity/, '2');
  await press(page, 'Submit');
}

async function addFromHistory(page: Page) {
  await press(page, 'Select from History');
  await page.getByRole('checkbox').first().click();
  await press(page, 'Confirm');
}

test('items come from everywhere into one order, and an edit counts without an answer', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'sales');
  await page.getByRole('tab', {name: 'Create'}).click();
  await press(page, 'New Business Order');
  await page.getByRole('button', {name: /^KH/}).nth(2).click();
  await addNewItem(page);
  await addFromPriceBook(page);
  await addFromHistory(page);
  await type(page, /^Discount/, '60');
  await press(page, 'Save');
  await press(page, 'Edit');

  await press(page, 'Clear 不锈钢发光字');
  await page.getByRole('button', {name: '亚克力灯箱', exact: true}).first().click();
  await type(page, /^Quantity/, '5');
  await press(page, 'Submit');
  company.addFault({path: SAVE, isCarriedOut: true, drop: true});
  await press(page, 'Save');
  await expect(page.getByText('¥1650')).toBeVisible();

  const bodies = company.requests(SAVE).map(({body}) => body as {items: object[]; favCost: number});
  expect(bodies).toMatchObject([
    {favCost: 60, items: [{amount: 4, width: 3, price: 55}, {amount: 2, price: 420}, {operType: 'NEW'}]},
    {favCost: 60, items: [{amount: 5, operType: 'EDIT'}, {operType: 'EDIT'}, {operType: 'DELETE'}]},
  ]);
});

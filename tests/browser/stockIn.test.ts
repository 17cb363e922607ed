import {expect, test} from './fixtures';
import {fillStockIn, logIn, openModule, press} from './steps';

const PATH = '/v1/api/in/bill';

test('a warehouse keeper examines a stock-in, and the list behind it shows so without asking again', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await openModule(page, 'Warehouse Entry');
  const card = page.getByRole('button', {name: /^RK/}).filter({hasText: 'Not Examined'}).first();
  const code = (await card.getAttribute('aria-label')) ?? '';
  await card.click();
  await press(page, 'Examine');
  await expect(page.getByRole('button', {name: 'Unexamine'})).toBeVisible();
  await press(page, 'Back');
  await expect(page.getByRole('button', {name: code}).getByText('Examined', {exact: true})).toBeVisible();
  expect(company.requests(`${PATH}/list/page`)).toHaveLength(1);
});

test('a new stock-in is booked once, also when the network breaks after it was saved, and is in the list', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await fillStockIn(page);

  company.addFault({path: `${PATH}/saveOrUpdate`, delayMs: 300});
  company.addFault({path: `${PATH}/to/examine`, drop: true});
  await page.getByRole('button', {name: 'Save'}).dblclick();
  await press(page, 'OK');
  await expect(page.getByRole('button', {name: 'Examine', exact: true})).toBeVisible();
  expect(company.requests(`${PATH}/saveOrUpdate`)).toHaveLength(1);

  const copyCode = page.getByRole('button', {name: /^Copy RK/}).last();
  const code = ((await copyCode.textContent()) ?? '').replace(/\W/g, '');
  await press(page, 'Back');
  await expect(page.getByRole('button', {name: code, exact: true})).toBeVisible();
  expect(company.requests(`${PATH}/list/page`)).toHaveLength(4); // twice for the form
});

test('a tap that closes the news of an edit presses nothing on the screen below', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await openModule(page, 'Warehouse Entry');
  await page.getByRole('button', {name: /^RK/}).filter({hasText: 'Not Examined'}).first().click();
  const examine = page.getByRole('button', {name: 'Examine', exact: true});
  await examine.waitFor();
  const {x = 0, y = 0} = (await examine.boundingBox()) ?? {};
  await press(page, 'Edit');
  await page.getByRole('textbox', {name: 'Remark'}).fill('Counted');
  company.addFault({path: `${PATH}/saveOrUpdate`, delayMs: 300}); // else it would be a double tap
  await press(page, 'Save');
  await page.getByText('Saved', {exact: true}).waitFor();
  await page.touchscreen.tap(x + 5, y + 5);
  await expect(page.getByText('Counted', {exact: true})).toBeVisible();
  expect(company.requests(`${PATH}/to/examine`)).toEqual([]);
  await expect(examine).toBeVisible();
});

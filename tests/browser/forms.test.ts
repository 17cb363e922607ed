import {expect, test} from './fixtures';
import {logIn, press} from './steps';

test('a row can be picked while the search box above it has the keyboard', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await page.getByRole('tab', {name: 'Workbench'}).click();
  await press(page, 'Warehouse Entry');
  await press(page, 'New Warehouse Entry');
  await page.getByRole('button', {name: /^Warehouse /}).click();
  await page.getByRole('textbox', {name: 'Warehouse Name'}).click(); // once left, it loads the list anew
  await page.getByRole('checkbox').last().click();
  await expect(page.getByRole('button', {name: 'Save'})).toBeVisible();
});

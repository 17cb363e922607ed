import type {Page} from '@playwright/test';
import {anZhuang} from '../../sample-server/documents/anZhuang';
import type {Fields, Row} from '../../sample-server/documents/KindData';
import {yeWu} from '../../sample-server/documents/yeWu';
import {expect, test} from './fixtures';
import {logIn, openModule, press} from './steps';

async function openNewStockIn(page: Page, port: number) {
  await logIn(page, port, 'warehouse');
  await openModule(page, 'Warehouse Entry');
  await press(page, 'New Warehouse Entry');
}

test('a row can be picked while the search box above it has the keyboard', async ({openApp, company}) => {
  const page = await openApp();
  await openNewStockIn(page, company.webPort);
  await page.getByRole('button', {name: /^Warehouse /}).click();
  await page.getByRole('textbox', {name: 'Warehouse Name'}).click(); // once left, it loads the list anew
  await page.getByRole('checkbox').last().click();
  await expect(page.getByRole('button', {name: 'Save'})).toBeVisible();
});

test('the second tap on a picked value presses nothing on the form below', async ({openApp, company}) => {
  const page = await openApp();
  await openNewStockIn(page, company.webPort);
  const row = page.getByRole('button', {name: /^Warehouse /});
  const {x, y, height} = (await row.boundingBox())!;
  await row.click();
  await page.getByRole('checkbox').first().waitFor();
  await page.mouse.dblclick(x + 20, y + height / 2); // a value lies where the row does
  await expect(page.getByRole('button', {name: 'Save'})).toBeVisible();
});

test('a refused form scrolls to its first faulty row', async ({openApp, company}) => {
  const page = await openApp();
  await openNewStockIn(page, company.webPort);
  await press(page, 'Clear Stock-in Date');
  await page.setViewportSize({width: 390, height: 420});
  await page.getByRole('button', {name: /^Billing Account Set/}).scrollIntoViewIfNeeded();
  await press(page, 'Save');
  await expect(page.getByText('This field is required!')).toBeInViewport();
});

const repeatItem = ({items}: Row, count: number, change: (place: number) => Fields = () => ({})) =>
  Array.from({length: count}, (_, place) => ({...(items as Fields[])[0], id: undefined, ...change(place)}));

test('a refused form also scrolls past hundreds of items', async ({openApp, company}) => {
  const order = yeWu.rows(company.company).findLast(({examined}) => examined === 'N')!;
  yeWu.change(company.company, order.id, () => ({checkDate: null, items: repeatItem(order, 300)}));
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Business Management');
  await page.getByRole('button', {name: RegExp(`^${String(order.billCode)}`)}).click();
  await press(page, 'Edit');
  await press(page, 'Save');
  await expect(page.getByText('This field is required!')).toBeInViewport();
});

test('a refused form scrolls to the faulty item among its items', async ({openApp, company}) => {
  company.company.config.scanSetuImg = 'Y';
  const isOpen = ({examined, comp}: Row) => examined === 'Y' && comp === 'N';
  const installation = anZhuang.rows(company.company).findLast(isOpen)!;
  const photo = {id: 1, fileName: 'a.jpg', filePath: '/a.jpg'};
  const addPhotos = (place: number) => ({completionImages: place === 20 ? [] : [photo]});
  anZhuang.change(company.company, installation.id, () => ({items: repeatItem(installation, 30, addPhotos)}));
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Installation Management');
  await page.getByRole('button', {name: RegExp(`^${String(installation.setupBillCode)}`)}).click();
  await press(page, 'Complete');
  await press(page, 'Save and Complete');
  await expect(page.getByText('Completion Images cannot be empty').first()).toBeInViewport();
});

test('a long text shows its beginning once another screen has covered it', async ({openApp, company}) => {
  const page = await openApp();
  await openNewStockIn(page, company.webPort);
  const remarks = page.getByRole('textbox', {name: 'Remarks'});
  await remarks.click();
  await remarks.pressSequentially('Left over from the order for the new branch by the river');
  await page.getByRole('button', {name: /^Warehouse /}).click();
  await page.getByRole('checkbox').first().click();
  await expect(remarks).toBeVisible();
  await expect(remarks).toHaveJSProperty('scrollLeft', 0);
});

test('the return key ends a text whose box has several lines', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Warehouse Entry');
  await page.getByRole('button', {name: /^RK/}).first().click();
  await press(page, 'Void');
  const reason = page.getByRole('textbox', {name: 'Reason'});
  await reason.fill('Entered twice');
  await reason.press('Enter');
  await expect(reason).not.toBeFocused();
  await expect(reason).toHaveValue('Entered twice');
});

test('a wide digit that a Chinese keyboard composes is written once', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Expense Management');
  await press(page, 'Filter');
  const amount = page.getByRole('textbox', {name: /Min Amount$/});
  await amount.click();
  const keyboard = await page.context().newCDPSession(page);
  await keyboard.send('Input.imeSetComposition', {text: '５', selectionStart: 1, selectionEnd: 1});
  await keyboard.send('Input.insertText', {text: '５'});
  await expect(amount).toHaveValue('５');
});

test('a search in a scrolled list begins at its first result', async ({openApp, company}) => {
  const page = await openApp();
  await openNewStockIn(page, company.webPort);
  await press(page, 'Manual Add');
  await page.getByText('CL0020').scrollIntoViewIfNeeded();
  const search = page.getByRole('textbox', {name: 'Search', exact: true});
  await search.fill('CL00');
  await search.press('Enter');
  await expect(page.getByText('CL0001')).toBeInViewport();
});

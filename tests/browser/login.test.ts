import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {enterAccount, enterServer, goBackByKey, home, logIn, pocketPhone, press} from './steps';

const DAY = 86_400_000;

const account = (page: Page) => page.getByRole('textbox', {name: 'Account'});

test('the first start asks for agreement, also after the policy was read, and only once', async ({
  openApp,
}) => {
  const page = await openApp({stored: {}});
  const dialog = page.getByRole('dialog', {name: 'Privacy Policy'});
  await dialog.getByRole('link').click();
  await expect(page.frameLocator('iframe').getByRole('heading', {level: 1})).toContainText('Orvanta');
  await press(page, 'Back');
  await dialog.getByRole('button', {name: 'Disagree'}).click();
  await page.getByRole('button', {name: 'Server Settings'}).click();
  await expect(
    page.getByText('You need to agree to the Privacy Policy before setting up the server'),
  ).toBeVisible();
  await page.reload();
  await expect(account(page)).toBeVisible();
  await expect(dialog).toBeHidden();
});

test('a pasted address leads to the server, and from there to a login', async ({openApp, company}) => {
  const page = await openApp();
  await enterAccount(page, 'boss');
  await press(page, 'Log In');
  await expect(page.getByText('Server not set!')).toBeVisible();
  await press(page, 'OK');
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await page.evaluate(
    (address) => navigator.clipboard.writeText(address),
    ` http://127.0.0.1:${company.webPort}/web/index.html?user=1\n`,
  );
  await press(page, 'Paste & Parse Server Address');
  await expect(page.getByRole('textbox', {name: 'IP Address/Domain'})).toHaveValue('127.0.0.1');
  await press(page, 'Verify and Save');
  await expect(page.getByText(/\| kalo/)).toBeVisible();
  await expect(account(page)).toHaveValue('boss');
  await press(page, 'Log In');
  await expect(home(page)).toBeVisible();
  expect(company.requests('/v1/api/login')).toHaveLength(1);
  expect(company.requests('/v1/api/verify/server/address')).toHaveLength(1);
});

test('a server that does not answer is not kept; one in the history needs a tap only', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await enterServer(page, company.webPort);
  company.addFault({path: '/*', status: 502});
  await page.getByRole('button', {name: 'Server Settings'}).click();
  await press(page, `127.0.0.1:${company.webPort}`);
  await expect(page.getByText('Unable to connect to the current server')).toBeVisible();
  await press(page, 'OK');
  company.clearFaults();
  await press(page, `127.0.0.1:${company.webPort}`);
  await expect(account(page)).toBeVisible();
});

test('a whole address typed as the host is taken apart', async ({openApp, company}) => {
  const page = await openApp();
  await page.getByRole('button', {name: 'Server Settings'}).click();
  await page.getByRole('textbox', {name: 'IP Address/Domain'}).fill(`127.0.0.1:${company.webPort}`);
  await press(page, 'Verify and Save');
  await expect(page.getByText(/\| kalo/)).toBeVisible();
});

test('the return key leads from the account to the password, and then logs in', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await enterServer(page, company.webPort);
  await account(page).fill('boss');
  await page.keyboard.press('Enter');
  await page.keyboard.type('123456');
  await page.keyboard.press('Enter');
  await expect(home(page)).toBeVisible();
  expect(company.requests('/v1/api/login')).toHaveLength(1);
});

test('a server that answers after the user has left does not take the place of another', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  company.addFault({path: '/*', delayMs: 1000, times: 2});
  await page.getByRole('button', {name: 'Server Settings'}).click();
  await page.getByRole('textbox', {name: 'IP Address/Domain'}).fill('127.0.0.1');
  await page.getByRole('textbox', {name: 'Port'}).fill(String(company.webPort));
  await press(page, 'Verify and Save');
  await goBackByKey(page);
  await press(page, 'Back');
  await expect.poll(() => company.requests('/v1/api/verify/server/address').length).toBe(1);
  await enterAccount(page, 'boss');
  await press(page, 'Log In');
  await expect(page.getByText('Server not set!')).toBeVisible();
});

test('a wrong password is refused, and what was typed stays', async ({openApp, company}) => {
  const page = await openApp();
  await enterServer(page, company.webPort);
  await enterAccount(page, 'boss', 'wrong');
  await press(page, 'Log In');
  await expect(page.getByText('Wrong account or password')).toBeVisible();
  await press(page, 'OK');
  await expect(account(page)).toHaveValue('boss');
  await expect(page.getByRole('textbox', {name: 'Password'})).toHaveValue('wrong');
});

test('an app that is too old for the server says so', async ({openApp, company}) => {
  company.changeServer({info: {app2Code: '1.5.2'}});
  const page = await openApp();
  await enterServer(page, company.webPort);
  await enterAccount(page, 'boss');
  await press(page, 'Log In');
  await expect(page.getByText('Server Rejected Login')).toBeVisible();
  await expect(page.getByText(/1\.5\.2/)).toBeVisible();
});

test('a remembered login survives a restart; logging out leads back to the filled form', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await page.reload();
  await page.getByRole('tab', {name: 'My'}).click();
  await press(page, 'Log Out');
  await press(page, 'Confirm');
  await expect(account(page)).toHaveValue('boss');
  await expect.poll(() => company.requests('/v1/api/logout').length).toBe(1);
  await page.reload();
  await expect(account(page)).toBeVisible();
});

test('who logs in after somebody whose rights were taken finds nothing of theirs', async ({
  openApp,
  company,
}) => {
  const settings = '/v1/api/setting/list/page';
  company.addFault({path: settings, envelope: {code: 200, data: [{id: 1, name: 'Secret Store'}]}});
  const page = await openApp();
  await logIn(page, company.webPort, 'boss');
  await page.getByRole('tab', {name: 'My'}).click();
  const warehouse = page.getByRole('button', {name: /^Scan Warehouse/});
  await expect(warehouse).toContainText('Secret Store');

  company.changeAccount({userName: 'boss', roles: []});
  await pocketPhone(page);
  await enterAccount(page, 'production');
  company.clearFaults();
  company.addFault({path: settings, delayMs: 20_000});
  await press(page, 'Log In');
  await page.getByRole('tab', {name: 'My'}).click();
  await expect(warehouse).toContainText('Not Set');
});

test('each tab of a browser has a login of its own', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'partner');
  const other = await page.context().newPage();
  await other.goto(page.url());
  await logIn(other, company.webPort, 'boss');
  await page.reload();
  await expect(page.getByRole('button', {name: '林雪梅(Boss)'})).toBeVisible();
});

test('an app that starts with an expired token renews it', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await page.clock.install({time: Date.now() + DAY});
  await page.reload();
  await expect(home(page)).toBeVisible();
  expect(company.requests('/v1/api/login')).toHaveLength(2);
});

test('when the server is silent then, a button renews it later', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await page.clock.install({time: Date.now() + DAY});
  company.addFault({path: '/*', delayMs: 20_000});
  await page.reload();
  await expect(page.getByText('Your current login has expired')).toBeVisible({timeout: 10_000});
  company.clearFaults();
  await press(page, 'Restore Login');
  await expect(home(page)).toBeVisible();
});

test('a login that the server has ended is restored, on the second try too', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  company.changeServer({restart: true});
  await page.reload();
  await expect(page.getByText('Your current login has expired')).toBeVisible();
  company.addFault({path: '/*', drop: true});
  await press(page, 'Restore Login');
  await expect(page.getByRole('alert')).toBeVisible();
  company.clearFaults();
  await press(page, 'Restore Login');
  await expect(home(page)).toBeVisible();
});

test('the drawer switches the role, and the choice outlives a restart', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'partner');
  await press(page, '林雪梅(Boss)');
  await page.getByRole('menuitem', {name: 'Finance Officer'}).click();
  const financeApp = page.getByRole('button', {name: 'Customer Receivables'});
  await expect(financeApp).toBeVisible();
  await page.reload();
  await expect(financeApp).toBeVisible();
  await expect(page.getByRole('button', {name: '林雪梅(Finance Officer)'})).toBeVisible();
});

test('after a change of language the home screen shows the words of the server in the new one', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await page.setViewportSize({width: 390, height: 1600});
  await logIn(page, company.webPort, 'production');
  await expect(page.getByRole('button', {name: /Workshop$/})).toBeVisible();
  await expect(page.getByText(/\(Printing Workshop\)/).first()).toBeVisible();
  await page.getByRole('tab', {name: 'My'}).click();
  await press(page, 'Settings');
  await page.getByRole('button', {name: /^Language/}).click();
  await page.getByRole('checkbox', {name: '中文'}).click();
  await press(page, '返回');
  await page.getByRole('tab', {name: '首页'}).click();
  await expect(page.getByRole('button', {name: /制作部$/})).toBeVisible();
  await expect(page.getByText(/\(喷绘写真车间\)/).first()).toBeVisible();
  await expect(page.getByText(/Workshop/)).toHaveCount(0);
});

test('a tab goes when the server takes its last module away', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'purchaser');
  await expect(page.getByRole('tab', {name: 'Charts'})).toBeVisible();
  company.changeAccount({userName: 'purchaser', privileges: {UN_PAY_SEAR: 'N'}});
  await page.reload();
  await expect(page.getByRole('tab', {name: 'Charts'})).toBeHidden();
  await expect(home(page)).toBeVisible();
});

test('the tab of the browser has the title of the screen; a tab of the app opens no page there', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await expect(page).toHaveTitle('Orvanta');
  await logIn(page, company.webPort);
  await page.getByRole('tab', {name: 'Workbench'}).click({modifiers: ['Control']});
  await expect(page).toHaveTitle('Workbench');
  await press(page, 'Warehouse Entry');
  await expect(page).toHaveTitle('Stock-in Order');
  await press(page, 'Back');
  await expect(page).toHaveTitle('Workbench');
  expect(page.context().pages()).toHaveLength(1);
});

import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {fillStockIn, home, logIn, openModule, pocketPhone, press} from './steps';

const LOGIN = '/v1/api/login';

/** Of two bookings, the second would have the second number of the day. */
const booked = (page: Page) => page.getByRole('button', {name: /^Copy RK\d+0001$/});

test('a stock-in half typed outlives its login, and is booked once', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await fillStockIn(page);
  company.changeServer({expire: true});
  await pocketPhone(page);
  await press(page, 'Save');
  await expect(booked(page)).toBeVisible();
  expect(company.requests(LOGIN)).toHaveLength(2);
});

test('without a network it waits below the offline screen until the login is restored', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await fillStockIn(page);
  company.changeServer({expire: true});
  for (const path of ['/v1/api/app2/*', '/app2/*']) company.addFault({path, delayMs: 20_000});
  await press(page, 'Save');
  await press(page, 'OK');
  await expect(page.getByText('Your current login has expired')).toBeVisible();
  company.clearFaults();
  await press(page, 'Restore Login');
  await press(page, 'Save');
  await expect(booked(page)).toBeVisible();
});

for (const [wrong, hours] of [
  ['three hours slow', -3],
  ['three hours fast', 3],
  ['three days fast', 72],
] as const) {
  test(`a phone whose clock is ${wrong} logs in once`, async ({openApp, company}) => {
    company.changeServer({tokenLife: 7_200_000});
    const page = await openApp();
    await page.clock.install({time: Date.now() + hours * 3_600_000});
    await page.reload();
    await logIn(page, company.webPort);
    await page.reload();
    await expect(home(page)).toBeVisible();
    await page.waitForLoadState('networkidle');
    expect(company.requests(LOGIN)).toHaveLength(1);
  });
}

test('a server that always refuses one path keeps nobody from working', async ({openApp, company}) => {
  company.addFault({
    path: '/v1/api/in/bill/list/page',
    status: 401,
    envelope: {code: 401, msg: 'Not for you'},
  });
  const page = await openApp();
  await logIn(page, company.webPort, 'warehouse');
  await openModule(page, 'Warehouse Entry');
  await expect(page.getByText('Not for you')).toBeVisible();
  await press(page, 'Back');
  await expect(home(page)).toBeVisible();
  expect(company.requests(LOGIN)).toHaveLength(1);
});

test('a server that takes no token any more ends at a screen with a way out', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  for (const path of ['/v1/api/common/system/config', '/v1/api/user/*']) {
    company.addFault({path, status: 401, envelope: {code: 401}});
  }
  await pocketPhone(page);
  await expect.poll(() => company.requests(LOGIN).length).toBe(2);
  await page.waitForLoadState('networkidle');
  await pocketPhone(page);
  await press(page, 'Exit');
  await expect(page.getByRole('textbox', {name: 'Account'})).toHaveValue('boss');
  expect(company.requests(LOGIN)).toHaveLength(2);
});

import {expect, test} from './fixtures';
import {logIn} from './steps';

test('the documents behind a counter scroll, and load as the user gets to them', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await page.getByRole('button', {name: /^Overdue Incomplete/}).click();
  const first = page.getByRole('button', {name: /^Copy YW/}).first();
  await expect(first).toBeInViewport();
  const loads = () => company.requests('/v1/api/business/bill/make/list/page').length;
  expect(loads()).toBe(1);
  await page.mouse.move(200, 600);
  await expect(async () => {
    await page.mouse.wheel(0, 1000);
    expect(loads()).toBe(2);
  }).toPass();
  await expect(first).not.toBeInViewport();
});

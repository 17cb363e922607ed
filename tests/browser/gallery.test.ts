import type {Page} from '@playwright/test';
import {expect, test} from './fixtures';
import {logIn, press} from './steps';

async function swipe(page: Page, x: number, y: number) {
  const {width, height} = page.viewportSize() ?? {width: 0, height: 0};
  await page.mouse.move(width / 2, height / 2);
  await page.mouse.down();
  await page.mouse.move(width / 2 + x, height / 2 + y, {steps: 10});
  await page.mouse.up();
}

test('photos are swiped from side to side, and away', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await page.evaluate(() => (location.hash = 'Playground/Gallery'));
  await page.reload();
  await press(page, 'Five photos, from the third');
  const counter = page.getByText(/^\d\/5$/);
  await expect(counter).toHaveText('3/5');
  await swipe(page, -200, 0);
  await expect(counter).toHaveText('4/5');
  await swipe(page, 20, 0); // too short to turn the page
  await swipe(page, 200, 0);
  await expect(counter).toHaveText('3/5');
  await swipe(page, 0, 200);
  await expect(counter).toHaveCount(0);
});

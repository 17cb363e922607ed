import {expect, test} from './fixtures';
import {logIn, openModule} from './steps';

test('an arrow leads to the operations that a card has no room for', async ({openApp, company}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'production');
  await openModule(page, 'Auto Task Assignment');
  await page.getByRole('button', {name: 'More operations'}).first().click();
  const operations = page.getByRole('toolbar').last();
  const arrow = operations.locator('[tabindex="-1"]');
  const lastOperation = operations.getByRole('button').last();
  await expect(lastOperation).not.toBeInViewport();
  await arrow.click();
  await expect(lastOperation).toBeInViewport({ratio: 0.9});
  await expect(arrow).toBeHidden();
});

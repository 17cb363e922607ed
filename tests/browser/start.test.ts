import {expect, test} from './fixtures';

test('opens on the login screen', async ({openApp}) => {
  const page = await openApp();
  await expect(page.getByText('TarselErpApp')).toBeVisible();
});

import {expect, test} from './fixtures';
import {filmCode} from './filmCode';
import {logIn, press} from './steps';

test.use({
  launchOptions: async ({launchOptions}, provide) => {
    const film = '.cache/test/code.y4m';
    await filmCode(film, 'SF 1234/广州');
    const args = ['--use-fake-device-for-media-stream', `--use-file-for-fake-video-capture=${film}`];
    await provide({...launchOptions, args});
  },
});

test('the camera reads a code into a form; what reads it comes from our own server, and only then', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  const readers: string[] = [];
  page.on('request', (request) => {
    if (request.url().endsWith('.wasm')) readers.push(new URL(request.url()).hostname);
  });
  await page.context().grantPermissions(['camera']);
  await logIn(page, company.webPort);
  await page.evaluate(() => (location.hash = 'Playground/Scanner'));
  await page.reload();
  const row = page.getByRole('textbox', {name: 'Tracking Number'});
  await row.waitFor();
  expect(readers).toEqual([]);
  await press(page, 'Scan Tracking Number');
  await expect(row).toHaveValue('SF 1234/广州');
  expect(readers).toEqual(['localhost']);
});

import type {Page} from '@playwright/test';
import {ServerEndpoints} from '../../src/core/net/ServerEndpoints';
import {drawPicture} from '../../sample-server/pictures/drawPicture';
import {expect, test} from './fixtures';
import {logIn, openModule, press} from './steps';

const path = ServerEndpoints.UploadFile3;

const sign = {name: 'sign.png', mimeType: 'image/png', buffer: drawPicture('/sign')}; // 640 × 480

/** A photo as large as a phone's. */
async function takePhoto(page: Page) {
  const url = await page.evaluate(() => {
    const canvas = Object.assign(document.createElement('canvas'), {width: 4000, height: 3000});
    canvas.getContext('2d')?.fillRect(500, 500, 3000, 2000);
    return canvas.toDataURL('image/jpeg');
  });
  return {name: 'IMG_1.JPG', mimeType: 'image/jpeg', buffer: Buffer.from(url.split(',')[1] ?? '', 'base64')};
}

test('photos are brought to size and uploaded; after a cancel only the rest is sent', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort);
  await page.evaluate(() => (location.hash = 'Playground/Photos'));
  await page.reload();

  const choose = async (button: string, ...files: (typeof sign)[]) => {
    const chooser = page.waitForEvent('filechooser');
    await press(page, button);
    await (await chooser).setFiles(files);
  };
  await choose('Choose several', sign, await takePhoto(page));
  await expect(page.getByText(/^640 × 480, /)).toBeVisible();
  await expect(page.getByText(/^1280 × 960, /)).toBeVisible();
  await choose('Crop one to 320 × 160', sign);
  await expect(page.getByText(/^320 × 160, /)).toBeVisible();

  company.addFault({path, times: 1}); // lets the first one through
  company.addFault({path, delayMs: 1000});
  await press(page, 'Upload');
  await page.getByText('Uploading photo (2/3)...').waitFor();
  await page.waitForTimeout(300); // sooner it would be the second tap of a double tap on "Upload"
  await press(page, 'Cancel');
  await expect(page.getByText('Cancelled.')).toBeVisible();
  await press(page, 'OK');
  company.clearFaults();
  await press(page, 'Upload');
  await expect(page.getByRole('button', {name: 'Save to album'})).toHaveCount(3);
  const types = company.requests(path).map(({body}) => (body as {file: {type: string}}).file.type);
  expect(types).toEqual(['image/png', 'image/jpeg', 'image/jpeg', 'image/png']);

  const download = page.waitForEvent('download');
  await page.getByRole('button', {name: 'Save to album'}).first().click();
  expect((await download).suggestedFilename()).toMatch(/\.png$/);
});

test('who turns back from opening the file on a card has not pressed the card', async ({
  openApp,
  company,
}) => {
  const rows = [{id: 1, imageSmall: '/files/contract.pdf'}];
  company.addFault({path: ServerEndpoints.priceListPage, envelope: {code: 200, data: {rows}}});
  const page = await openApp();
  await logIn(page, company.webPort);
  await openModule(page, 'Price Manual');
  for (const name of ['Standard Price Book', 'Printing']) await page.getByText(name).click();
  await press(page, 'contract.pdf');
  await page.getByText('Redirect Prompt').waitFor();
  await page.mouse.click(200, 800); // beside the question
  await page.waitForTimeout(300); // another screen would have come
  await expect(page.getByRole('heading', {name: 'Printing'})).toBeVisible();
});

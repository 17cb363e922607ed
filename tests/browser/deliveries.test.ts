import {ServerEndpoints} from '../../src/core/net/ServerEndpoints';
import {drawPicture} from '../../sample-server/pictures/drawPicture';
import {expect, test} from './fixtures';
import {logIn, press} from './steps';

const photo = (name: string) => ({name, mimeType: 'image/png', buffer: drawPicture(`/${name}`)});

test('a driver picks a delivery and has the customer sign for it, though the connection breaks', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  const addPhotos = async (...names: string[]) => {
    const chooser = page.waitForEvent('filechooser');
    await page.getByRole('button', {name: /Album/}).last().click();
    await (await chooser).setFiles(names.map(photo));
  };
  await logIn(page, company.webPort, 'delivery');
  await press(page, 'My Delivery Orders');
  const card = page.getByRole('button', {name: /^SH/}).filter({hasText: 'Not Picked'}).first();
  const name = (await card.getAttribute('aria-label')) ?? '';
  await card.click();

  await press(page, 'Pick');
  await addPhotos('parcel.png');
  await press(page, 'Submit');
  await press(page, 'Sign');
  await addPhotos('door.png', 'van.png');
  company.addFault({path: ServerEndpoints.songHuoQianShou, isCarriedOut: true, drop: true});
  await page.getByRole('button', {name: 'Sign', exact: true}).last().click();
  await expect(page.getByRole('button', {name: 'Edit Signing'})).toBeVisible();
  await press(page, 'Back');
  await expect(
    page.getByRole('button', {name, exact: true}).getByText('Signed', {exact: true}),
  ).toBeVisible();
  expect(company.requests(ServerEndpoints.songHuoQianShou)).toHaveLength(1);
});

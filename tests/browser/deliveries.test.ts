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

test('drivers plan a route, and have it in the order that they drag the stops into', async ({
  openApp,
  company,
}) => {
  const page = await openApp();
  await logIn(page, company.webPort, 'delivery');
  await page.getByRole('button', {name: /Morning/}).click();
  await page.getByRole('checkbox', {name: /^SH/}).first().click();
  await press(page, 'Generate Delivery Route');
  await expect(page.getByText('Unjoined Delivery Route: 1')).toBeAttached();

  await press(page, 'Adjust Sequence');
  const stops = page.getByText(/^上海市/).filter({visible: true}); // every stop has its address
  const order = () => stops.allTextContents();
  await expect(stops).toHaveCount(8);
  const [first, second, third, ...rest] = await order();
  const row = await stops.first().boundingBox();
  const next = await stops.nth(2).boundingBox();
  if (!row || !next) throw new Error('The stops are not on the screen');
  await page.mouse.move(row.x, row.y);
  await page.mouse.down();
  await page.waitForTimeout(400); // lifts the row
  await page.mouse.move(row.x, next.y, {steps: 5});
  await page.mouse.up();
  await expect.poll(order).toEqual([second, third, first, ...rest]);
  await press(page, 'Save');

  await page.getByRole('button', {name: /^Sort: Picking Order/}).click();
  await expect(page.getByText(second ?? '').first()).toBeInViewport();
  expect((await order()).slice(0, 3)).toEqual([second, third, first]);
});

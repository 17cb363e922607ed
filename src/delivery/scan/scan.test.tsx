import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import {songHuo, yeWu} from '../../../tests/sampleDocuments';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import type {TLImageDataLocal} from '@/core/files/TLImageDataLocal';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {changedDocuments} from '../../../tests/changedDocuments';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press} from '../../../tests/renderScreen';
import {scanCode} from '../../../tests/scanCode';
import {takenPhoto} from '../../../tests/takenPhoto';
import {SaoMaQianShouModule, SaoMaSongHuoModule} from './scanModules';

const DELIVER = ServerEndpoints.saoMaSongHuo;
const company = sampleCompany();
const changed = changedDocuments();
phoneUploads();
const openCamera = jest.spyOn(ImageCropPickerUtils, 'openCamera');
beforeEach(async () => {
  openCamera.mockReset().mockResolvedValue([takenPhoto('box.jpg')]);
  await logIn(company());
});

const findOrder = () => {
  const order = yeWu.rows(company().company).find(({delivered}) => delivered === 'N');
  return {id: Number(order?.id), billCode: String(order?.billCode), tallySetId: order?.tallySetId};
};
const sent = () =>
  company()
    .requests(DELIVER)
    .map(({body}) => body);

test('where the company wants no photos, the delivery is recorded without a tap', async () => {
  SystemConfigService.data = {...SystemConfigService.data, scanDeliImg: 'N'};
  const {billCode, tallySetId} = findOrder();
  const goOn = scanCode(SaoMaSongHuoModule, billCode);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(openCamera).not.toHaveBeenCalled();
  expect(sent()).toMatchObject([{businessBillCode: billCode, tallySetId, accessories: []}]);
  expect(changed).toMatchObject([{billCode}]);
});

test('unless it says so, the camera opens, and its photo goes along', async () => {
  SystemConfigService.data = {};
  const goOn = scanCode(SaoMaSongHuoModule, findOrder().billCode);
  await screen.findByRole('button', {name: /^Photo 1/});
  await press('button', 'Submit');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()).toMatchObject([{accessories: [{fileName: 'box.jpg'}]}]);
  expect(sent()[0]).not.toHaveProperty('deliCode');
});

test('nothing can be typed that the photo would wipe once it is small enough', async () => {
  SystemConfigService.data = {};
  let finish: (photos: [TLImageDataLocal]) => void = () => {};
  openCamera.mockImplementation(({onChosen}) => {
    onChosen?.();
    return new Promise((resolve) => (finish = resolve));
  });
  scanCode(SaoMaSongHuoModule, findOrder().billCode);
  await waitFor(() => expect(openCamera).toHaveBeenCalled());
  expect(screen.queryByLabelText('Tracking No.')).toBeNull();
  await act(async () => finish([takenPhoto('box.jpg')]));
  expect(screen.getByRole('button', {name: /^Photo 1/})).toBeVisible();
});

test('a refused form keeps what was typed and photographed for another try', async () => {
  company().addFault({path: DELIVER, envelope: {code: 500, msg: 'The server is busy'}, times: 1});
  SystemConfigService.data = {};
  const goOn = scanCode(SaoMaSongHuoModule, findOrder().billCode);
  await screen.findByRole('button', {name: /^Photo 1/});
  const number = screen.getByLabelText('Tracking No.');
  fireEvent.changeText(number, 'SF1');
  fireEvent(number, 'blur');
  await press('button', 'Submit');
  expect(await screen.findByText('The server is busy')).toBeVisible();
  await press('button', 'OK');
  expect(goOn).not.toHaveBeenCalled();
  await press('button', 'Submit');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()[1]).toMatchObject({deliCode: 'SF1', accessories: [{fileName: 'box.jpg'}]});
  expect(company().requests(ServerEndpoints.UploadFile3)).toHaveLength(1);
});

test('a delivery that was recorded counts, also when the answer got lost', async () => {
  company().addFault({path: DELIVER, isCarriedOut: true, drop: true});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const goOn = scanCode(SaoMaSongHuoModule, findOrder().billCode);
  expect(await screen.findByText('Delivery Scan Successful')).toBeVisible();
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()).toHaveLength(1);
});

test('nor is it recorded twice when the sheet is scanned again, for nobody could look', async () => {
  company().addFault({path: DELIVER, isCarriedOut: true, drop: true, times: 1});
  company().addFault({path: `${ServerEndpoints.YeWuDanDetail}/*`, drop: true, times: 1});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const {billCode} = findOrder();
  scanCode(SaoMaSongHuoModule, billCode);
  expect(await screen.findByText(/nothing is done twice/)).toBeVisible();
  await press('button', 'OK');
  const goOn = scanCode(SaoMaSongHuoModule, billCode);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()).toHaveLength(1);
});

test.each([
  ['which comes after the order', false],
  ['which comes before the order, for the whole line is slow', true],
])('nor when it is scanned again while the answer is on its way, %s', async (_, isLineSlow) => {
  const answer = company().hold({path: DELIVER, isCarriedOut: true, times: 1});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const {id, billCode} = findOrder();
  scanCode(SaoMaSongHuoModule, billCode);
  await waitFor(() => expect(yeWu.get(company().company, id)?.delivered).toBe('Y'));
  screen.unmount();
  const find = company().hold({path: ServerEndpoints.YeWuDanDetail, isCarriedOut: true, times: 1});
  const goOn = scanCode(SaoMaSongHuoModule, billCode);
  const [first, second] = isLineSlow ? [answer, find] : [find, answer];
  first();
  setTimeout(second, 300);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()).toHaveLength(1);
});

/** A colleague records it. */
const deliverHalfOf = (id: number) => {
  const items = yeWu.get(company().company, id)?.items as {amount: number}[];
  yeWu.change(company().company, id, () => ({
    items: items.map((item) => ({...item, deliAmount: item.amount / 2})),
  }));
};

test.each([
  ['a delivery', () => {}],
  ['what is left after another one', deliverHalfOf],
])('%s that has not come through can be recorded again', async (_, deliverMeanwhile) => {
  const fail = company().hold({path: DELIVER, drop: true, times: 1});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const {id, billCode} = findOrder();
  scanCode(SaoMaSongHuoModule, billCode);
  await waitFor(() => expect(sent()).toHaveLength(1));
  deliverMeanwhile(id);
  fail();
  expect(await screen.findByText(/no change so far. You can try again/)).toBeVisible();
  await press('button', 'OK');
  const goOn = scanCode(SaoMaSongHuoModule, billCode);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()).toHaveLength(2);
});

test('what is left of an order is recorded after a lost answer, also where a part has gone out meanwhile', async () => {
  company().addFault({path: DELIVER, drop: true, times: 1});
  company().addFault({path: `${ServerEndpoints.YeWuDanDetail}/*`, drop: true, times: 1});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const {id, billCode} = findOrder();
  scanCode(SaoMaSongHuoModule, billCode);
  await screen.findByText(/nothing is done twice/);
  await press('button', 'OK');
  deliverHalfOf(id);
  const goOn = scanCode(SaoMaSongHuoModule, billCode);
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(sent()).toHaveLength(2);
});

test('an order that had gone out before is not called delivered once more for want of an answer', async () => {
  company().addFault({path: DELIVER, drop: true, times: 1});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const {billCode} = yeWu.rows(company().company).find(({delivered}) => delivered === 'Y')!;
  scanCode(SaoMaSongHuoModule, String(billCode));
  await screen.findByText(/may have done it all the same/);
  await press('button', 'OK');
  scanCode(SaoMaSongHuoModule, String(billCode));
  expect(await screen.findByText('The order has already been delivered')).toBeVisible();
});

test('where nothing was entered, a refused delivery says why, and the next code follows', async () => {
  company().addFault({path: DELIVER, envelope: {code: 500, msg: 'Delivered before'}});
  SystemConfigService.data = {scanDeliImg: 'N'};
  const goOn = scanCode(SaoMaSongHuoModule, findOrder().billCode);
  expect(await screen.findByText('Delivered before')).toBeVisible();
  expect(goOn).not.toHaveBeenCalled();
  await press('button', 'OK');
  expect(goOn).toHaveBeenCalledTimes(1);
});

test('a code that stands for one delivery leads to its signature', async () => {
  const deliveries = songHuo.rows(company().company);
  const open = deliveries.find(({examined, signed}) => examined === 'Y' && signed === 'N');
  scanCode(SaoMaQianShouModule, String(open?.billCode));
  expect(await screen.findByText('Sign Description')).toBeVisible();
});

test('one for several leads to a choice, with what can be done to each', async () => {
  const deliveries = songHuo.rows(company().company);
  const signed = deliveries.find((delivery) => delivery.signed === 'Y')!;
  deliveries.push({...signed, id: 99_999, billCode: 'SH99', signed: 'N'});
  scanCode(SaoMaQianShouModule, String(signed.businessBillCode));
  expect(await screen.findByText('Edit Signing')).toBeVisible();
  expect(screen.getByText('Sign')).toBeVisible();
  expect(screen.queryByText('Sign Description')).toBeNull();
});

import {screen, userEvent, waitFor} from '@testing-library/react-native';
import type {ReactNode} from 'react';
import {Linking} from 'react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import type {MapType} from '@/core/maps/MapUtils';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {NotificationDocumentOperationSuccess, type Notification} from '@/core/notifications/notifications';
import {NotificationService} from '@/core/notifications/NotificationService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {formRoutes} from '@/forms/routes';
import {changedDocuments} from '../../../tests/changedDocuments';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {songHuo} from '../../../tests/sampleDocuments';
import {takenPhoto} from '../../../tests/takenPhoto';
import {SongHuoList} from '../lists/SongHuoList';
import type {SongHuoDanModel} from '../songHuo/SongHuoDanModel';
import {JianHuoScreen} from './JianHuoScreen';
import {SongHuoDaoHangOperation} from './SongHuoDaoHangOperation';
import {SongHuoQianShouScreen} from './SongHuoQianShouScreen';
import {SongHuoQianShouView} from './SongHuoQianShouView';
import {SongHuoWuLiuDanHaoScreen} from './SongHuoWuLiuDanHaoScreen';

const {
  SongHuoDanDetail: DETAIL,
  songHuoQianShou: SIGN,
  songHuoQianShouUpdate: SIGN_AGAIN,
  songHuoQianShouSaoMa: SIGN_SCANNED,
  deliveryBillPick: PICK,
  songHuoDanCheck: CHECK,
  businessBillCompleteImageLastProcess: COMPLETED,
} = ServerEndpoints;

const company = sampleCompany();
const changed = changedDocuments();
phoneUploads();

/** The first delivery of the list that fits, signed for and with its photos unless told otherwise. */
async function find(params: Params = {signed: 'Y'}) {
  await logIn(company());
  const {data} = await new SongHuoList().getListData(params).promise;
  return data[0]!;
}

/** A photo of a colleague's. */
const theirs = {fileName: 'theirs.jpg', filePath: '/theirs.jpg'};

const announced: DocumentRecord[] = [];
const listen = (notification: Notification) => {
  if (notification instanceof NotificationDocumentOperationSuccess) {
    announced.push(notification.updatedDocument);
  }
};
beforeAll(() => NotificationService.addListener('notification', listen));
beforeEach(() => void announced.splice(0));
afterAll(() => NotificationService.removeListener('notification', listen));

/** How far the server has got with a delivery, whatever its list said. */
const set = ({id}: SongHuoDanModel, signed: 'Y' | 'N') =>
  songHuo.change(company().company, id, () => ({signed, signMark: ''}));

test.each([
  ['the first time', 'N', false, SIGN],
  ['after a scan', 'N', true, SIGN_SCANNED],
  ['again', 'Y', false, SIGN_AGAIN],
  ['again after a scan', 'Y', true, SIGN_AGAIN],
] as const)('a delivery is signed for %s', async (_, signed, isFromScanQrCode, path) => {
  const delivery = await find();
  set(delivery, signed);
  renderScreen(<SongHuoQianShouView billData={{...delivery, signed}} isFromScanQrCode={isFromScanQrCode} />);
  await press('button', 'Sign');
  await waitFor(() => expect(company().requests(path)).toHaveLength(1));
  expect(company().requests(path)[0]?.body).toMatchObject({
    id: delivery.id,
    accessories: [{fileName: 'Signed.png'}],
  });
});

test('where a delivery is signed already, those who offer to sign it learn that, and the signature is edited', async () => {
  const delivery = {...(await find()), signed: 'N' as const, documentKey: '5_ROUTE'};
  renderScreen(<SongHuoQianShouView billData={delivery} operationType="update" />);
  await screen.findByRole('button', {name: 'Sign'});
  expect(announced).toMatchObject([{signed: 'Y', documentKey: '5_ROUTE'}]);
  await press('button', 'Sign');
  await waitFor(() => expect(company().requests(SIGN_AGAIN)).toHaveLength(1));
});

test('a colleague who signs first keeps their photos, and so does the user for another try', async () => {
  const delivery = await find();
  set(delivery, 'N');
  renderScreen(
    <SongHuoQianShouView billData={{...delivery, signed: 'N'}} operationType="update" />,
    formRoutes,
  );
  await screen.findByRole('button', {name: 'Sign'});
  await createHTTPTask(SIGN, {id: delivery.id, mark: 'Left at the gate', accessories: [theirs]}).promise;
  await press('button', 'Sign');
  expect(await screen.findByText('The delivery has already been signed for')).toBeVisible();
  expect(announced).toMatchObject([{id: delivery.id, signed: 'Y'}]);
  for (const name of ['OK', 'Sign']) await press('button', name);
  await waitFor(() => expect(announced).toHaveLength(2));
  expect(company().requests(SIGN_AGAIN)[0]?.body).toMatchObject({
    mark: 'Left at the gate',
    accessories: [theirs, {fileName: 'Signed.png'}],
  });
});

test('a signature whose answer is lost counts, and the lists show it', async () => {
  const delivery = {...(await find()), documentKey: '5_ROUTE'};
  company().addFault({path: SIGN_AGAIN, isCarriedOut: true, drop: true});
  renderScreen(<SongHuoQianShouView billData={delivery} operationType="update" />);
  await press('button', 'Sign');
  await waitFor(() => expect(announced).toMatchObject([{id: delivery.id, documentKey: '5_ROUTE'}]));
  expect(company().requests(SIGN_AGAIN)).toHaveLength(1);
});

test('a remark that got lost is not called saved, though the delivery is signed for', async () => {
  const delivery = await find();
  company().addFault({path: SIGN_AGAIN, drop: true});
  renderScreen(<SongHuoQianShouView billData={delivery} operationType="update" />, formRoutes);
  await userEvent.type(await screen.findByLabelText(/^Sign Description/), ' One box is open');
  await press('button', 'Sign');
  expect(await screen.findByText('Sign Failed!')).toBeVisible();
  expect(announced).toEqual([]);
});

test('after a signature the scanner goes on at once: nobody waits to see the delivery', async () => {
  const delivery = await find();
  set(delivery, 'N');
  const goOn = jest.fn();
  renderScreen(<SongHuoQianShouView billData={delivery} isFromScanQrCode onPressContineScan={goOn} />);
  await press('button', 'Sign');
  await waitFor(() => expect(goOn).toHaveBeenCalledTimes(1));
  expect(company().requests(`${DETAIL}/${delivery.id}`)).toHaveLength(1);
  expect([announced, changed]).toMatchObject([[], [{id: delivery.id}]]);
});

type ScreenOf<Params> = (props: {route: {params: Params}}) => ReactNode;
const show = <Params,>(Screen: unknown, params: Params) => {
  const Shown = Screen as ScreenOf<Params>;
  renderScreen(<Shown route={{params}} />, formRoutes);
};

test('the photos of a picking that a colleague has begun stay, and can be compared with those of the workshop', async () => {
  const target = {...(await find({pick: 'Y'})), pick: 'N'};
  show(JianHuoScreen, {target, operationType: 'update'});
  await press('button', 'View Completed Images');
  await waitFor(() => expect(screen.getAllByRole('button', {name: /^Photo 1/})).toHaveLength(2));
  expect(company().requests(`${COMPLETED}/${target.id}`)).toHaveLength(1);
  await press('button', 'Submit');
  await waitFor(() => expect(announced).toMatchObject([{id: target.id, pick: 'Y'}]));
  expect(company().requests(PICK)[0]?.body).toMatchObject({
    id: target.id,
    accessories: [{fileName: 'Picked.png'}],
  });
});

const toPick = [JianHuoScreen, 'Submit', PICK, ['box.jpg', 'Picked.png']] as const; // one that a colleague has stored
const toSign = [SongHuoQianShouScreen, 'Sign', SIGN, ['box.jpg']] as const;

test.each([
  ['in a cellar', 'picked', {drop: true}, ...toPick],
  ['in a cellar', 'signed for', {drop: true}, ...toSign],
  ['while a gateway lets no more through', 'signed for', {status: 429, body: '<html>'}, ...toSign],
])(
  '%s a delivery can be photographed, to be %s once there is a connection',
  async (_place, _done, fault, Screen, button, path, photos) => {
    jest.spyOn(ImageCropPickerUtils, 'openPicker').mockResolvedValue([takenPhoto('box.jpg')]);
    const delivery = await find();
    set(delivery, 'N');
    company().addFault({path: `${DETAIL}/*`, ...fault});
    show(Screen, {target: {...delivery, pick: 'N', signed: 'N'}, operationType: 'update'});
    await press('button', 'Album');
    await screen.findByRole('button', {name: /^Photo 1/});
    company().clearFaults();
    await press('button', button);
    await waitFor(() => expect(announced).toHaveLength(1));
    const accessories = photos.map((fileName) => ({fileName}));
    expect(company().requests(path)[0]?.body).toMatchObject({accessories});
  },
);

test('photos that colleagues add to a signature or take out while it is edited stay so, also after a lost answer', async () => {
  const delivery = await find();
  const store = (...signImages: object[]) =>
    songHuo.change(company().company, delivery.id, () => ({signImages}));
  const [kept, removed] = ['kept.jpg', 'removed.jpg'].map((name) => ({fileName: name, filePath: `/${name}`}));
  store(kept!, removed!);
  company().addFault({path: SIGN_AGAIN, isCarriedOut: true, drop: true});
  renderScreen(<SongHuoQianShouView billData={delivery} operationType="update" />);
  await screen.findByRole('button', {name: 'Sign'});
  store(kept!, theirs);
  await press('button', 'Sign');
  await waitFor(() => expect(announced).toHaveLength(1));
  expect(company().requests(SIGN_AGAIN)).toMatchObject([{body: {accessories: [kept, theirs]}}]);
});

test('a parcel keeps what its delivery says by now, whatever its number', async () => {
  const target = (await find({deliverAreaId: 6})) as DocumentRecord<SongHuoDanModel>;
  show(SongHuoWuLiuDanHaoScreen, {target, autoOpenScanner: true});
  const box = await screen.findByLabelText(/^Tracking No/);
  songHuo.change(company().company, target.id, () => ({remark: 'Call first', logiImages: [theirs]}));
  await userEvent.clear(box);
  await userEvent.type(box, 'SF42');
  await press('button', 'Submit');
  await waitFor(() => expect(announced).toMatchObject([{deliCode: 'SF42', address: target.address}]));
  expect(company().requests(CHECK)[0]?.body).toMatchObject({
    eventType: 'DELIVER_UPDATE_LOGI',
    deliverDate: target.deliverDate,
    areaId: 6,
    remark: 'Call first',
    accessories: [theirs],
  });
});

describe('the way to the customer', () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  const start = async (defaultMapType?: MapType) => {
    const target = await find();
    await TLCustomDataService.setCustomData({defaultMapType});
    const operation = new SongHuoDaoHangOperation();
    const View = operation.getDocumentOperationView();
    const onRequestClose = jest.fn();
    renderScreen(
      <View documentName="" operation={operation} targets={[target]} onRequestClose={onRequestClose} />,
    );
    return onRequestClose;
  };
  beforeEach(() => openURL.mockClear());

  test('shows in the map app that the user always takes', async () => {
    const onRequestClose = await start('AMap');
    expect(openURL).toHaveBeenCalledWith(expect.stringContaining('uri.amap.com/navigation'));
    expect(onRequestClose).toHaveBeenCalled();
  });

  test('asks for the app first, and stays until it has opened', async () => {
    const onRequestClose = await start();
    expect(onRequestClose).not.toHaveBeenCalled();
    await press('button', 'Tencent');
    await waitFor(() => expect(onRequestClose).toHaveBeenCalledTimes(1));
    expect(openURL).toHaveBeenCalledWith(expect.stringContaining('qqmap://map/routeplan'));
  });
});

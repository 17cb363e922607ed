import {act, fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';
import {RefreshControl} from 'react-native';
import {ImageCropPickerUtils} from '@/core/files/ImageCropPickerUtils';
import {PermissionService} from '@/core/files/PermissionService';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Params} from '@/core/net/SimpleHTTPService';
import {TLCustomDataService} from '@/core/state/TLCustomDataService';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {changedDocuments} from '../../../tests/changedDocuments';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {takenPhoto} from '../../../tests/takenPhoto';
import {NativeAudioPlayer} from '../NativeAudioPlayer';
import {getInputError, isRegistered, toEntry, type InputErrorTexts} from './RegisterEntry';
import type {RegisterInfo} from './RegisterInfo';
import {TLDengJiChanLiang} from './TLDengJiChanLiang';

const REGISTER = '/v1/api/scan/code/registration/output';
const INFO = '/v1/api/scan/code/registration/info';
const company = sampleCompany();
const changed = changedDocuments();
phoneUploads();

let playAudio: jest.SpyInstance;
beforeEach(() => {
  playAudio = jest.spyOn(NativeAudioPlayer, 'playAudio').mockReturnValue(undefined);
  jest.spyOn(PermissionService, 'check').mockResolvedValue('granted');
  jest
    .spyOn(ImageCropPickerUtils, 'openPicker')
    .mockResolvedValueOnce(['a.jpg', 'b.jpg'].map(takenPhoto))
    .mockResolvedValueOnce([takenPhoto('c.jpg')]);
});
afterEach(() => jest.restoreAllMocks());

/** Two light boxes, which the welders make in two processes, and a poster that is printed and laminated. */
async function open(
  mode: 'CGMS' | 'KJMS' | 'HHMS',
  {sysCode = 'kalo', ...props}: Partial<Parameters<typeof TLDengJiChanLiang>[0]> & {sysCode?: string} = {},
) {
  company().company.info.sysCode = sysCode;
  await logIn(company());
  await TLCustomDataService.setCustomData({registeredOutputCode: mode});
  const box = {makeTypeName: 'Light box', priceType: 'AMOUNT', unit: 'pcs', amount: 4, price: 10, wcId: 3};
  const items = [box, {...box, makeTypeName: 'Large box'}, {...box, makeTypeName: 'Poster', wcId: 1}];
  const order = {customerId: 1, taxCost: 0, favCost: 0, innerBusi: 'N', items};
  const saved = createHTTPTask<BusinessOrder>(ServerEndpoints.saveOrUpdateYeWu, order);
  const businessBill = await saved.promise;
  renderScreen(<TLDengJiChanLiang businessBill={businessBill} {...props} />);
  return businessBill;
}

async function register() {
  await screen.findByLabelText(/^Current/); // until then there is nothing to register
  await press('button', 'Register Output');
}

const registrations = () =>
  company()
    .requests(REGISTER)
    .map(({body}) => body as Record<string, string>);

describe('what is entered', () => {
  const texts: InputErrorTexts = {
    percentExceed: 'too much',
    amountExceed: (amount) => `more than ${amount}`,
    noPhoto: 'no photo',
    photosExceed: 'too many photos',
  };
  const photo = {imgBig: '/a.jpg', imgBigB: '/b.jpg', imgBigC: '/c.jpg'};
  const quantity = {outpType: 'AMOUNT', total: '8'};

  test.each<[string, RegisterInfo & {outpType?: string}, string, object]>([
    ['a whole process', {}, '100', {}],
    ['more than the process', {}, '100.5', {value: 'too much'}],
    ['all pieces', quantity, '8', {}],
    ['more than there are', quantity, '8.5', {value: 'more than 8'}],
    ['nothing', {}, '0', {value: 'missing'}],
    ['less than nothing', {}, '-5', {value: 'missing'}],
    ['what is no number', quantity, '1,200', {value: 'Please enter a number'}],
    ['no photo where one is needed', {compImg: 'Y'}, '5', {photos: 'no photo'}],
    ['the photo of an earlier registration', {compImg: 'Y', ...photo}, '5', {}],
  ])('%s', async (_, {outpType = 'PERCENT', ...info}, value, expected) => {
    company().company.config.outpType = outpType;
    await logIn(company());
    const entry = {...toEntry(info), value};
    expect(getInputError(entry, {...texts, noValue: 'missing'})).toEqual(expected);
    if (Number(value) <= 0) expect(getInputError({...entry, photos: []}, texts, true)).toEqual({});
    const photos = [...toEntry(photo).photos, ...toEntry(photo).photos];
    if (Number(value) > 0) {
      expect(getInputError({...entry, photos}, texts)).toMatchObject({photos: 'too many photos'});
    }
  });
});

test('one process of one item: after a refusal nothing typed is lost and no photo is sent twice', async () => {
  const onSuccess = jest.fn();
  const {id} = await open('CGMS', {onSuccess});
  await press('button', 'Light box');
  await press('button', '06 Fit Lights');
  await register();
  expect(await screen.findByText('Photos are required!')).toBeVisible();
  await press('button', 'Album');
  await press('button', '30%');
  await userEvent.type(screen.getByLabelText('Remarks'), 'left; right');

  company().addFault({path: REGISTER, envelope: {code: 500, msg: 'The day is closed'}, times: 1});
  await press('button', 'Register Output');
  expect(await screen.findByText('The day is closed')).toBeVisible();
  await press('button', 'OK');
  const button = screen.getByRole('button', {name: 'Register Output'});
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  expect(await screen.findByText('Progress: 30%')).toBeVisible();

  const [refused, accepted, ...more] = registrations();
  expect(more).toEqual([]);
  expect(accepted).toEqual(refused);
  expect(accepted).toMatchObject({
    roType: 'NORMAL',
    loginType: 'OLD_COMMON',
    billId: id,
    itemIds: `${id * 100 + 1}`,
    procIds: '6',
    wcIds: '3',
    op: '30',
    mark: 'left; right',
    imgBig: expect.stringMatching(/^\/upload/),
    imgBigB: expect.stringMatching(/^\/upload/),
    imgBigC: '',
  });
  expect(company().requests(ServerEndpoints.UploadFile3)).toHaveLength(2);
  expect(onSuccess).toHaveBeenCalledTimes(1);
  expect(playAudio).not.toHaveBeenCalled();
});

test('a work centre that was chosen for all items is forgotten with them', async () => {
  company().company.config.outpType = 'AMOUNT'; // all items together go by percentage all the same
  const {id} = await open('CGMS');
  await screen.findByText(/^Poster/);
  await press('button', 'Register in Batch');
  await press('button', 'Printing');
  await press('button', '01 Print');
  await register();
  await screen.findByText('Progress: 100%');
  await press('button', 'Previous Step');
  await press('button', 'Light box');
  await press('button', '05 Frame Welding');
  await register();
  await screen.findByText('Progress: 100%');
  expect(registrations()).toMatchObject([
    {roType: 'NORMAL_MULT', wcIds: '1', op: '100'},
    {roType: 'NORMAL', wcIds: '3', op: '4', itemIds: `${id * 100 + 1}`},
  ]);
  expect(registrations()[0]).not.toHaveProperty('itemIds');
});

describe('without an answer', () => {
  const lost = {path: REGISTER, drop: true, times: 1};

  test.each([
    ['20', 'it counts', '40', true],
    ['20', 'it counts, as a rounded share', '40.2', true],
    ['20', 'a colleague may have registered 21', '39', undefined],
    ['0.1', 'a colleague may have registered 0.15', '59.85', undefined],
    ['20', 'it does not count', '60', false],
  ])('%s of 60 pieces: %s where %s are left', (value, _, rema, expected) => {
    const entry = {...toEntry({rema: '60'}), value};
    expect(isRegistered([entry], [{rema}])).toBe(expected);
  });

  test('output that counts is not registered again', async () => {
    const onSuccess = jest.fn();
    await open('CGMS', {onSuccess});
    await press('button', 'Light box');
    await press('button', '05 Frame Welding');
    await press('button', '30%');
    company().addFault({...lost, isCarriedOut: true});
    await press('button', 'Register Output');
    expect(await screen.findByText('Progress: 30%')).toBeVisible();
    expect(registrations()).toHaveLength(1);
    expect(onSuccess).toHaveBeenCalledTimes(1);
  });

  test('output that does not count can be registered as it was entered', async () => {
    await open('HHMS', {initialWcId: 3});
    await press('checkbox', '\\[05\\]');
    await press('button', 'Confirm');
    await press('button', '30%');
    company().addFault(lost);
    await press('button', 'Register Output');
    expect(await screen.findByText(/no change so far/)).toBeVisible();
    await press('button', 'OK');
    await press('button', 'Register Output');
    expect(await screen.findByText('65%')).toBeVisible();
    expect(registrations()).toMatchObject([{op: '100;30'}, {op: '100;30'}]);
  });

  test('a process that one tap has registered is done', async () => {
    await open('KJMS', {initialWcId: 3});
    company().addFault({...lost, isCarriedOut: true});
    await press('button', '\\[05\\]');
    expect(await screen.findByText('100%')).toBeVisible();
    await waitFor(() => expect(screen.queryByText(/all the same/)).not.toBeOnTheScreen());
    expect(registrations()).toHaveLength(1);
  });
});

test('with one tap, and one tap only', async () => {
  const onPressScan = jest.fn();
  await open('KJMS', {onPressScan});
  await press('button', 'Light Box Welding');
  const process = await screen.findByRole('button', {name: /Frame Welding/});
  act(() => {
    fireEvent.press(process);
    fireEvent.press(process);
  });
  expect(await screen.findByText('100%')).toBeVisible();
  expect(registrations()).toMatchObject([{roType: 'FAST', wcIds: '3', procIds: '5'}]);
  expect(playAudio).toHaveBeenCalledWith('scan_ov_success');
  expect(changed).toHaveLength(1);
  await press('button', 'Continue Scanning');
  expect(onPressScan).toHaveBeenCalled();
});

test('where tasks are received first, a tap asks what to do until all of them are', async () => {
  await open('KJMS', {sysCode: 'quornext', initialWcId: 3});
  await press('button', '\\[05\\]');
  expect(await screen.findByRole('button', {name: 'Register Production'})).toBeVisible();
  await press('button', 'Receive Task');
  await waitFor(() => expect(company().requests(ServerEndpoints.processTaskReceive)).toHaveLength(1));
  expect(registrations()).toEqual([]);
  await press('button', '\\[05\\]');
  expect(await screen.findByText('100%')).toBeVisible();
});

test('a task that is not received yet can be received here, or left alone', async () => {
  await open('CGMS', {sysCode: 'quornext', onPressScan: jest.fn()});
  await press('button', 'Large box');
  await press('button', '05 Frame Welding');
  expect(await screen.findByText(/^Task not received/)).toBeVisible();
  await press('button', 'Cancel');
  await press('button', '05 Frame Welding');
  await screen.findByText(/^Task not received/);
  await press('button', 'OK');
  await waitFor(() => expect(screen.queryByText(/^Task not received/)).not.toBeOnTheScreen());
  await register();
  expect(await screen.findByText('Progress: 100%')).toBeVisible();
  expect(playAudio.mock.calls).toEqual([['proc_rece_success'], ['scan_ov_success']]);
});

test('many at once: each remark stays with its item, and what has no value is left out', async () => {
  const {id} = await open('HHMS');
  await press('checkbox', 'Light Box Welding');
  await press('checkbox', 'Printing');
  await press('button', 'Confirm');
  await press('checkbox', '\\[05\\]');
  await press('checkbox', '\\[01\\]');
  await press('button', 'Confirm');
  const [, , last] = await screen.findAllByLabelText('Remark');
  await userEvent.type(last!, 'front; back');
  const [, second] = screen.getAllByLabelText('Current Percentage');
  await userEvent.type(second!, '1');
  await press('button', 'Register Output');
  expect(await screen.findByText('Percentage cannot exceed 100%!')).toBeVisible();
  expect(screen.getByRole('button', {name: 'Register Output'})).toBeEnabled(); // it leads to the next faulty row
  await userEvent.clear(second!);
  await press('button', 'Register Output');
  await screen.findAllByText('100%');
  const [first, third] = [id * 100 + 3, id * 100 + 2];
  expect(registrations()).toMatchObject([
    {roType: 'MULT', itemIds: `${first};${third}`, procIds: '1;5', op: '100;100', mark: ';front； back'},
  ]);
  expect(registrations()[0]).toMatchObject({imgBig: ';', imgSmallC: ';'});
});

test('what was entered stays when another task is received', async () => {
  await open('HHMS', {sysCode: 'quornext', initialWcId: 3});
  await press('checkbox', '\\[05\\]');
  await press('checkbox', '\\[06\\]');
  await press('button', 'Confirm');
  const fields = (await screen.findAllByLabelText('Remark')).length;
  await userEvent.type(screen.getAllByLabelText('Remark')[0]!, 'left side');
  await press('button', 'Receive Task');
  await waitFor(() => expect(screen.getAllByLabelText('Remark').length).toBe(fields + 1));
  expect(screen.getByDisplayValue('left side')).toBeVisible();
});

test('what was entered for an item stays with it when a colleague has finished the one before', async () => {
  await open('HHMS', {initialWcId: 3});
  await press('checkbox', '\\[05\\]');
  await press('button', 'Confirm');
  await screen.findAllByLabelText('Remark');
  await userEvent.type(screen.getAllByLabelText('Remark').at(-1)!, 'left side');
  const [asked] = company().requests(INFO);
  const [, ...left] = await createHTTPTask<object[]>(INFO, asked?.body as Params).promise;
  company().addFault({path: INFO, envelope: {code: 200, data: left}});
  const count = screen.getAllByLabelText('Remark').length;
  await act(async () => screen.UNSAFE_getByType(RefreshControl).props.onRefresh());
  await waitFor(() => expect(screen.getAllByLabelText('Remark').length).toBe(count - 1));
  expect(screen.getByDisplayValue('left side')).toBeVisible();
});

test('a paused order can only be looked at, then the scanner goes on', async () => {
  const [onStep, onPressScan] = [jest.fn(), jest.fn()];
  const businessBill = {id: 1, billCode: 'YW1', stop: 'Y'} as BusinessOrder;
  await open('HHMS', {businessBill, onStep, onPressScan});
  expect(screen.getByText(/YW1 has been stopped/)).toBeVisible();
  expect(onStep).toHaveBeenCalledWith('Choose Work Center');
  expect(company().requests('/v1/api/scan/code/wc/list/YW1')).toEqual([]);
  await press('button', 'Back to Scan');
  expect(onPressScan).toHaveBeenCalledTimes(1);
});

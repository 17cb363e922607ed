import {act, fireEvent, screen, waitFor} from '@testing-library/react-native';
import type {CameraViewProps} from 'expo-camera';
import type * as React from 'react';
import {AppState, BackHandler, Linking, Platform, Text} from 'react-native';
import type {DocumentList} from '@/documents/lists/DocumentList';
import {press, renderScreen} from '../../../tests/renderScreen';
import {FormFieldDocumentPicker} from '../fields/FormFieldDocumentPicker';
import {FormFieldTextInput} from '../fields/FormFieldTextInput';
import {Form} from '../Form';
import {FormView} from '../FormView';
import {formRoutes} from '../routes';
import {QrCodeHandler, type QrCodeHandlerContext} from './QrCodeHandler';
import {TextInputQrCodeHandler} from './TextInputQrCodeHandler';

/** The phone: its camera is there while it runs. */
const mockPhone = {
  camera: undefined as CameraViewProps | undefined,
  permission: {granted: true, canAskAgain: true},
  request: jest.fn(),
};
jest.mock('expo-camera', () => {
  const {useEffect} = jest.requireActual<typeof React>('react');
  return {
    CameraView: (props: CameraViewProps) => {
      useEffect(() => {
        mockPhone.camera = props;
        return () => void (mockPhone.camera = undefined);
      });
      return null;
    },
    Camera: {
      getCameraPermissionsAsync: async () => mockPhone.permission,
      requestCameraPermissionsAsync: async () => mockPhone.request(),
    },
  };
});

const see = (camera: CameraViewProps | undefined, ...codes: string[]) =>
  act(() => {
    for (const data of codes) camera?.onBarcodeScanned?.({data} as never);
  });
const pass = (milliseconds: number) => act(() => jest.advanceTimersByTime(milliseconds));
const cameraIsOn = () => waitFor(() => expect(mockPhone.camera).toBeDefined());

class ParcelForm extends Form {
  constructor(private readonly qrCodeHandler: QrCodeHandler) {
    super();
  }

  override getFields() {
    const documentList = {createDocumentKey: (order: {id: number}) => `order ${order.id}`};
    return [
      new FormFieldTextInput({fieldName: 'parcel', title: 'Parcel', scanner: true}),
      new FormFieldDocumentPicker({
        fieldName: 'order',
        title: 'Order',
        documentLabelFieldName: 'billCode',
        documentList: documentList as unknown as DocumentList,
        qrCodeHandler: this.qrCodeHandler,
      }),
    ];
  }
}

/** Shows each code, and hands nothing back. */
class ShowingHandler extends QrCodeHandler {
  readonly name = 'Next code';
  context?: QrCodeHandlerContext;

  override getView() {
    return (context: QrCodeHandlerContext) => {
      this.context = context;
      return <Text>{`Code ${context.qrCodeContent}`}</Text>;
    };
  }
}

/** Shows a form for each code. */
class ParcelHandler extends QrCodeHandler {
  readonly name = 'Parcel';

  override getView() {
    const form = new ParcelForm(this);
    return () => <FormView form={form} onSubmitFormValues={onSubmit} />;
  }
}

const onSubmit = jest.fn();

async function openScanner(
  row: 'Parcel' | 'Order' = 'Parcel',
  handler: QrCodeHandler = new ShowingHandler(),
) {
  renderScreen(<FormView form={new ParcelForm(handler)} onSubmitFormValues={onSubmit} />, formRoutes);
  await press('button', `Scan ${row}`);
}

beforeAll(() => jest.useFakeTimers({now: new Date(2026, 0, 31), advanceTimers: true}));
beforeEach(() => {
  AppState.currentState = 'active';
  mockPhone.permission = {granted: true, canAskAgain: true};
});
afterEach(() => jest.restoreAllMocks());

test('a scanned text fills its row, however often the camera reports it', async () => {
  await openScanner();
  await cameraIsOn();
  const {camera} = mockPhone;
  see(camera, '', 'SN 1', 'sn 2 ');
  expect(mockPhone.camera).toBeUndefined();
  see(camera, 'SN 3');
  expect(await screen.findByDisplayValue('sn 2 ')).toBeVisible();
  see(camera, 'SN 3');
  await press('button', 'Submit');
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({parcel: 'sn 2'}));
});

test('the scanner takes one code after the other, and the torch stays as it was', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  let pressBack: () => boolean | null | undefined = () => false;
  jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, listener) => {
    pressBack = listener as typeof pressBack;
    return {remove: () => {}};
  });
  const handler = new ShowingHandler();
  await openScanner('Order', handler);
  await cameraIsOn();
  expect(pressBack()).toBe(false);
  await press('button', 'Tap to Turn on');

  see(mockPhone.camera, 'A');
  act(() => handler.context?.onChangeTitle('Work'));
  expect(screen.getByRole('heading', {name: 'Work'})).toBeVisible();
  expect([handler.context?.qrCodeContent, handler.context?.params]).toEqual(['A', {}]);
  act(() => handler.context?.onRequestContineScan());
  await cameraIsOn();
  expect(mockPhone.camera?.enableTorch).toBe(true);
  expect(screen.getByRole('heading', {name: 'Next code'})).toBeVisible();

  act(() => mockPhone.camera?.onBarcodeScanned?.({data: 'B…', raw: 'B'} as never));
  expect(screen.getByText('Code B')).toBeVisible();
  act(() => {
    expect(pressBack()).toBe(true);
  });
  expect(screen.queryByText('Code B')).toBeNull();
  await cameraIsOn();
});

test('a sheet that still lies there is not worked on twice; held up again, it is', async () => {
  const handler = new ShowingHandler();
  await openScanner('Order', handler);
  await cameraIsOn();
  see(mockPhone.camera, 'A');
  pass(60_000); // the work on it
  act(() => handler.context?.onRequestContineScan());
  await cameraIsOn();
  pass(5000); // the camera starts
  act(() => mockPhone.camera?.onCameraReady?.());
  for (let second = 0; second < 5; second++) {
    see(mockPhone.camera, 'A');
    pass(1000);
    jest.setSystemTime(Date.now() + 60_000); // the phone corrects its clock
  }
  expect(screen.queryByText('Code A')).toBeNull();
  expect(screen.getByText(/^This code has just been read/)).toBeVisible();

  pass(2000);
  see(mockPhone.camera, 'A');
  expect(screen.getByText('Code A')).toBeVisible();
});

test('nor is a sheet whose number was typed', async () => {
  const handler = new ShowingHandler();
  await openScanner('Order', handler);
  await press('button', 'Cannot Identify');
  await press('button', '7$');
  await press('button', 'Submit');
  expect(await screen.findByText('Code 7')).toBeVisible();
  act(() => handler.context?.onRequestContineScan());
  await cameraIsOn();
  see(mockPhone.camera, '7');
  expect(screen.queryByText('Code 7')).toBeNull();
});

test('a form within the scanner opens a scanner of its own, also after a double tap only one', async () => {
  await openScanner('Order', new ParcelHandler());
  await cameraIsOn();
  see(mockPhone.camera, 'E7');
  const button = screen.getByRole('button', {name: 'Scan Parcel'});
  await act(async () => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
  await cameraIsOn();
  see(mockPhone.camera, 'SN 7');
  expect(await screen.findByDisplayValue('SN 7')).toBeVisible();
});

test('a scanned document counts as one of the list that the row offers', async () => {
  await openScanner('Order', new TextInputQrCodeHandler('Scan'));
  await cameraIsOn();
  see(mockPhone.camera, {id: 7, billCode: 'E7', documentKey: 'scanned'} as never);
  expect(await screen.findByText('E7')).toBeVisible();
  await press('button', 'Submit');
  const order = {id: 7, billCode: 'E7', documentKey: 'order 7'};
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({order}));
});

test('a code can be typed where the camera is refused, with last month in January too', async () => {
  mockPhone.permission = {granted: false, canAskAgain: false};
  const openSettings = jest.spyOn(Linking, 'openSettings').mockResolvedValue();
  await openScanner();
  await press('button', 'No Camera Permission');
  expect(openSettings).toHaveBeenCalled();

  await press('button', 'Cannot Identify');
  expect(screen.getByRole('button', {name: 'Submit'})).toBeDisabled();
  for (const key of ['SH', '202512', '00', '7']) await press('button', `${key}$`);
  await press('button', 'Submit');
  expect(await screen.findByDisplayValue('SH202512007')).toBeVisible();
});

test('Android hears what the camera is for before it is asked; an error of the camera can be tapped away', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  jest.spyOn(BackHandler, 'addEventListener').mockReturnValue({remove: () => {}});
  mockPhone.permission = {granted: false, canAskAgain: true};
  mockPhone.request.mockImplementation(() => (mockPhone.permission = {granted: true, canAskAgain: true}));
  await openScanner();
  expect(await screen.findByText('For taking photos and scanning codes')).toBeVisible();
  expect(mockPhone.request).not.toHaveBeenCalled();
  await press('button', 'Confirm');
  await cameraIsOn();

  act(() => mockPhone.camera?.onMountError?.({message: 'The camera is in use'}));
  expect(mockPhone.camera).toBeUndefined();
  await press('button', 'The camera is in use');
  await cameraIsOn();
});

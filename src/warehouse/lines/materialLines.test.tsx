import {act, fireEvent, screen, userEvent, waitFor} from '@testing-library/react-native';
import type {CameraViewProps} from 'expo-camera';
import type * as React from 'react';
import {AppState} from 'react-native';
import {Form} from '@/forms/Form';
import {FormView} from '@/forms/FormView';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {stopClock} from '../../../tests/stopClock';
import {warehouseRoutes} from '../routes';
import {FormFieldProductItems, type FormFieldProductItemsProps} from './FormFieldProductItems';
import type {ProductItemsValue, ProductItemValues} from './ProductItemValues';

/** What the phone's camera reports to, while it runs. */
const mockPhone = {camera: undefined as CameraViewProps | undefined};
jest.mock('expo-camera', () => {
  const {useEffect} = jest.requireActual<typeof React>('react');
  return {
    CameraView: (props: CameraViewProps) => {
      useEffect(() => {
        mockPhone.camera = props;
        props.onCameraReady?.();
        return () => void (mockPhone.camera = undefined);
      });
      return null;
    },
    Camera: {getCameraPermissionsAsync: async () => ({granted: true})},
  };
});

const company = sampleCompany();
beforeEach(() => logIn(company()));

const board: ProductItemValues = {
  productId: 1,
  productCode: 'CL0001',
  productName: 'Board',
  amount: '2',
  unit: '张',
};
const film: ProductItemValues = {
  productId: 2,
  productCode: 'CL0002',
  productName: 'Film',
  unitPrice: '4.5',
  amount: '1',
};

const onSubmit = jest.fn<void, [{lines: ProductItemsValue}]>();

function open(props: FormFieldProductItemsProps, ...items: ProductItemValues[]) {
  class LinesForm extends Form<{lines: ProductItemsValue}> {
    override getFields() {
      return [new FormFieldProductItems({fieldName: 'lines', title: 'Materials', ...props})];
    }
  }
  const form = new LinesForm({lines: {items, initialStorehouseId: 1}});
  renderScreen(<FormView form={form} onSubmitFormValues={onSubmit} />, [...formRoutes, ...warehouseRoutes]);
}

async function fill(label: string, text: string) {
  const input = await screen.findByLabelText(label);
  await userEvent.clear(input);
  await userEvent.type(input, text);
}

/** What the document's form sends. */
async function submitted() {
  await press('button', 'Submit');
  return onSubmit.mock.lastCall?.[0].lines;
}

/** Two taps so quick that nothing could be drawn between them. */
async function tapTwice(name: string) {
  const button = await screen.findByRole('button', {name});
  act(() => {
    fireEvent.press(button);
    fireEvent.press(button);
  });
}

const PRODUCTS = '/v1/api/product/list/page';
const asked = () => company().requests(PRODUCTS).at(-1)?.body;

test('a material is chosen from the stock of the storehouse, only once', async () => {
  open({needStorehouse: true});
  await press('button', 'Manual Add');
  await press('checkbox', 'CL0001');
  expect(asked()).toMatchObject({storehouseId: 1, stockType: 'UPPER_ZERO'});
  expect(await screen.findByPlaceholderText('In Stock: 90')).toBeVisible();
  await fill('Quantity', '100');
  await tapTwice('Submit');
  const line = {productId: 1, productCode: 'CL0001', productName: '亚克力板 透明 3mm', amount: '100'};
  expect(screen.queryByText('Do not add duplicate materials')).toBeNull();
  expect(await submitted()).toMatchObject({initialStorehouseId: 1, items: [line]});

  await press('button', 'Manual Add');
  await press('checkbox', 'CL0001');
  await fill('Quantity', '5');
  await press('button', 'Submit');
  expect(await screen.findByText('Do not add duplicate materials')).toBeVisible();
  await press('button', 'OK');
  expect((await submitted())?.items).toMatchObject([line]);
});

test('another storehouse; the search and the stock filter outlive each other, and a look at the next step', async () => {
  open({needStorehouse: true});
  await press('button', 'Manual Add');
  await press('tab', 'Select Warehouse');
  await press('checkbox', 'Printing Materials');
  const search = await screen.findByPlaceholderText('Search');
  await userEvent.type(search, '灯布', {submitEditing: true});
  await press('checkbox', 'Only show materials with stock');
  await waitFor(() => expect(asked()).toMatchObject({storehouseId: 2, stockType: 'ALL', searchKey: '灯布'}));
  await press('checkbox', 'CL0010');
  await screen.findByLabelText('Quantity');
  await press('tab', 'Select Material');
  expect(screen.getByPlaceholderText('Search')).toHaveDisplayValue('灯布');
  expect(screen.getByRole('checkbox', {name: 'Only show materials with stock'})).not.toBeChecked();
});

test('where no storehouse is asked for, stock plays no part; the last price is proposed', async () => {
  open({showUnitPrice: true, useHistoryUnitPrice: true});
  await press('button', 'Manual Add');
  await press('checkbox', 'CL0001');
  expect(asked()).not.toHaveProperty('storehouseId');
  expect(asked()).not.toHaveProperty('stockType');
  expect(await screen.findByDisplayValue('168')).toBeVisible();
  expect(screen.queryByPlaceholderText(/In Stock/)).toBeNull();
});

test('an edited line keeps its place, but no price that its form does not ask for', async () => {
  open({hideAddButton: true, hideDeleteMaterialButton: true}, film, board);
  expect(screen.queryAllByRole('button', {name: /Add|Clear/})).toEqual([]);
  await press('button', 'Film');
  await fill('Quantity', '7.50');
  await press('button', 'Submit');
  const edited = {productId: 2, productCode: 'CL0002', productName: 'Film', amount: '7.5'};
  expect((await submitted())?.items).toEqual([edited, board]);
});

test('a material without a unit reads without one', () => {
  open({}, {...film, unit: null as never});
  expect(screen.getByText(/^Quantity: 1$/)).toBeVisible();
});

async function scan(code: string) {
  // The scanner goes on a second after a success.
  await waitFor(() => expect(mockPhone.camera).toBeDefined());
  const goOn = stopClock(performance.now() + 5000); // a label that still lies there is not read again
  act(() => mockPhone.camera?.onBarcodeScanned?.({data: code} as never));
  goOn();
}

test('the scanner adds one material after the other, none twice', async () => {
  AppState.currentState = 'active';
  open({}, board);
  await press('button', 'Scan to Add');
  await scan('CL0003');
  await fill('Quantity', '3');
  await tapTwice('Submit');
  expect(await screen.findByText(/^Added .*CL0003/)).toBeVisible();

  await scan('CL0002');
  await fill('Quantity', '2');
  await press('button', 'Submit');
  expect(await screen.findByText(/^Added .*CL0002/)).toBeVisible();

  await scan('CL0003');
  await fill('Quantity', '1');
  await press('button', 'Submit');
  expect(await screen.findByText(/CL0003.* already exists/)).toBeVisible();
  await press('button', 'OK');

  await scan('no material');
  expect(await screen.findByText('Unable to recognize this QR code!')).toBeVisible();
  await press('button', 'OK');
  await scan('CL0004');
  await screen.findByLabelText('Quantity');
  await press('button', 'Back'); // the wrong one: the camera comes first, then the lines
  await waitFor(() => expect(mockPhone.camera).toBeDefined());
  await press('button', 'Back');
  const codes = (await submitted())?.items.map(({productCode, amount}) => [productCode, amount]);
  expect(codes).toEqual([
    ['CL0001', '2'],
    ['CL0003', '3'],
    ['CL0002', '2'],
  ]);
});

import {screen, userEvent} from '@testing-library/react-native';
import {DateUtils} from '@/core/dates/DateUtils';
import {OperationService} from '@/core/state/OperationService';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {caiGouTuiHuoDanModelToFormValuesModel} from '../caiGou/caiGouTuiHuoDanValues';
import {purchasingRoutes} from '../routes';
import {waiXieDanModelToFormValuesModel} from '../waiXie/waiXieDanValues';
import {WaiXieList} from '../waiXie/WaiXieList';
import type {OutsourcedReceipt} from './OutsourcedReceipt';
import {
  waiXieDanModelToShouHuoDanFormValuesModel,
  waiXieShouHuoDanFormValuesToSaveOrUpdateModel,
  waiXieShouHuoDanModelToFormValuesModel,
  type OutsourcedReceiptValues,
} from './shouHuoDanValues';
import {ShouHuoList} from './ShouHuoList';
import {WaiXieListXZWXSHD} from './WaiXieListXZWXSHD';
import {WaiXieShouHuoDanForm} from './WaiXieShouHuoDanForm';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...purchasingRoutes];

test.each([
  ['takes exactly the rest of a part', {amount: 10, gatheredAmount: 3.333}, ['6.667']],
  ['takes all of what has not begun to come', {amount: 10}, ['10']],
  ['leaves out what has come', {amount: 10, gatheredAmount: 10}, []],
  ['leaves out what has come twice', {amount: 10, gatheredAmount: 12}, []],
])('a new receipt %s', (_, item, amounts) => {
  const order = {id: 3, cooperBillCode: 'WX3', gatherRequire: 'Dry', items: [{id: 31, ...item}]};
  const {items, remark} = waiXieDanModelToShouHuoDanFormValuesModel(order);
  expect(items?.map(({amount}) => amount)).toEqual(amounts);
  expect(remark).toBe('Dry');
});

test('what is due later may come back today', async () => {
  await logIn(company());
  const list = new WaiXieListXZWXSHD();
  const {data} = await list.getListData(list.getListDefaultParams()).promise;
  const {startDate: tomorrow = ''} = DateUtils.dateFlagToTimeInterval('tomorrow');
  expect(data.filter(({gatherDate = ''}) => gatherDate >= tomorrow)).not.toEqual([]);
});

test('an edit sends all lines and files as they are now', () => {
  OperationService.load([], true);
  const receipt: OutsourcedReceipt = {
    id: 7,
    gatherBillCode: 'WS7',
    cooperBillId: 3,
    gatherDate: '2026-12-01',
    phone: '0755-81 23',
    tallySetId: 1,
    tallySetName: 'Main',
    items: [
      {cooperBillItemId: 31, currentGatherQuantity: 2},
      {cooperBillItemId: 32, currentGatherQuantity: 4},
    ],
  };
  const form = new FormState(new WaiXieShouHuoDanForm(waiXieShouHuoDanModelToFormValuesModel(receipt)));
  form.change('items', [{cooperBillItemId: 32, amount: '1.5'}]);
  expect(waiXieShouHuoDanFormValuesToSaveOrUpdateModel(form.submit() as OutsourcedReceiptValues)).toEqual({
    id: 7,
    billCode: 'WS7',
    cooperBillId: 3,
    tallySetId: 1,
    gatherDate: '2026-12-01',
    description: '',
    remark: '',
    linkman: '',
    phone: '0755-81 23',
    accessories: [],
    items: [{cooperBillItemId: 32, amount: 1.5}],
  });
});

test('bills open for an edit also where the server writes null for no lines and no files', () => {
  const none = JSON.parse('{"items": null, "accessories": null}') as object;
  const empty = {items: [], accessories: []};
  expect(waiXieShouHuoDanModelToFormValuesModel({id: 7, gatherBillCode: 'WS7', ...none})).toMatchObject(
    empty,
  );
  const order = waiXieDanModelToFormValuesModel({id: 3, cooperBillCode: 'WX3', ...none});
  expect(order).toMatchObject({itemsValue: {items: []}, currentItems: [], accessories: []});
  const purchase = caiGouTuiHuoDanModelToFormValuesModel({id: 5, billCode: 'CG5', ...none});
  expect(purchase.itemsValue).toEqual({items: []});
});

test.each([
  [{billCount: 3}, ['3']],
  [{}, []],
])('the list sums up %p', (summary, expected) => {
  const tiles = new ShouHuoList('WXSHGL').listSummaryDataToSummaryItems(summary);
  expect(tiles.map(({value}) => value)).toEqual(expected);
});

/** Items can be opened and taken away; other rows have a button for the latter alone. */
async function openFirstItem() {
  const buttons = await screen.findAllByRole('button', {name: /^Clear /});
  const names = buttons.map(({props}) => (props.accessibilityLabel as string).replace('Clear ', ''));
  const [item] = names.flatMap((name) => screen.queryAllByRole('button', {name}).at(-1) ?? []);
  await userEvent.press(item!);
}

test('an order comes back in parts: after the first it shows so, and waits for the rest', async () => {
  await logIn(company());
  const list = new WaiXieList('WXGL', {examined: 'Y', gathered: 'N'});
  renderScreen(<DocumentListContainer documentList={list} />, routes);
  const [card] = await screen.findAllByRole('button', {name: /^WX/});
  await userEvent.press(card!);
  await press('button', 'Receive');
  await openFirstItem();
  const amount = await screen.findByLabelText(/^Current Receipt/);
  await userEvent.clear(amount);
  await userEvent.type(amount, '1');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByRole('button', {name: 'Receive'})).toBeVisible();
  const [save, ...more] = company().requests('/v1/api/gather/bill/saveOrUpdate');
  expect(more).toEqual([]);
  expect(save?.body).toMatchObject({items: expect.arrayContaining([expect.objectContaining({amount: 1})])});
  await press('button', 'Receive');
  expect(await screen.findByText(/^Current Receipt/)).toBeVisible();
});

import {screen} from '@testing-library/react-native';
import type {QueryKey} from '@tanstack/react-query';
import {useEffect} from 'react';
import {useScreenResult} from '@/core/query/useScreenResult';
import {TLImageDataRemote} from '@/core/files/TLImageDataRemote';
import {CustomerDetail} from '@/customers/CustomerDetail';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import type {OrderItemValues} from '../items/OrderItemValues';
import {orderRoutes} from '../routes';
import type {BusinessOrder} from './BusinessOrder';
import {CreateYeWuDanScreen} from './CreateYeWuDan';
import {EditYeWuDan} from './EditYeWuDan';
import type {OrderFormValues} from './OrderFormValues';
import type {OrderRowValues} from './orderFormRules';
import {YeWuDanForm} from './YeWuDanForm';
import {yeWuDanFormValuesModelToSaveOrUpdateModel, yeWuDanModelToFormValuesModel} from './yeWuDanValues';

const SAVE = '/v1/api/business/bill/saveOrUpdate';

const company = sampleCompany();
beforeEach(() => logIn(company()));

describe('what changes with a row', () => {
  const withTax = [{value: 1, extra: {id: 1, typeName: 'VAT', taxRate: 0.13}}];
  const itemsValue = {items: [{cost: '600'}, {cost: '400'}], estId: 4};
  const cheaper = {items: [{cost: '600'}]};
  test.each<[string, OrderRowValues, string, OrderRowValues, OrderRowValues?]>([
    ['the tax, with the invoice type', {noteType: withTax}, 'noteType', {taxCost: '130', cost: 1130}],
    [
      'no tax without one',
      {taxCost: '130', favCost: '50'},
      'noteType',
      {taxCost: '0', cost: 950},
      {noteType: withTax},
    ],
    [
      'a typed tax stays',
      {noteType: withTax, taxCost: '7', favCost: '50'},
      'favCost',
      {taxCost: '7', cost: 957},
    ],
    [
      'also when the words of an item change',
      {noteType: withTax, taxCost: '7', cost: 1007},
      'itemsValue',
      {taxCost: '7', cost: 1007},
      {noteType: withTax},
    ],
    [
      'until the items cost something else',
      {noteType: withTax, taxCost: '7'},
      'itemsValue',
      {taxCost: '130', cost: 1130},
      {noteType: withTax, itemsValue: cheaper},
    ],
    [
      'nothing, with a discount that nobody can read',
      {favCost: '1,200', taxCost: '7', cost: 1007},
      'favCost',
      {cost: 1007},
    ],
    [
      'where a chosen contact is',
      {contact: {mobile: '139', address: 'Desk 2', deliAreaId: 2, deliAreaName: 'West'}},
      'contact',
      {phone: '139', addressValue: {address: 'Desk 2'}, deliverArea: [{label: 'West', value: 2}]},
    ],
    ['nothing, with a typed name', {contact: {contactName: 'Li'}, phone: '137'}, 'contact', {phone: '137'}],
    [
      'who makes the items, with the billing tally set',
      {
        itemsValue: {items: [{cost: '5', innerBusi: {innerTsId: 3}}]},
        tallySet: [{value: 2, extra: {id: 2, name: 'B', innerBusi: 'Y'}}],
      },
      'tallySet',
      {
        innerBusi: 'Y',
        itemsValue: {items: [{cost: '5', innerBusi: {tallySetId: 2, innerBusi: 'Y'}}]},
      },
    ],
    [
      'nothing, with the billing tally set that the order has already',
      {
        itemsValue: {items: [{cost: '5', innerBusi: {innerTsId: 3}}], tallySetId: 2, innerBusi: 'Y'},
        tallySet: [{value: 2, extra: {id: 2, name: 'B', innerBusi: 'Y'}}],
      },
      'tallySet',
      {itemsValue: {items: [{innerBusi: {innerTsId: 3}}]}},
    ],
  ])('%s', (_, values, changed, expected, before = {}) => {
    const form = new YeWuDanForm();
    const next = form.updateOtherFieldValue({itemsValue, ...values}, changed, {itemsValue, ...before});
    expect(next).toMatchObject(expected);
  });
});

const order: DocumentRecord<BusinessOrder> = {
  id: 7,
  billCode: 'YW7',
  documentKey: '7',
  timestamp: 1,
  tallySetId: 1,
  tallySetName: 'A',
  customerId: 4,
  customerName: 'Hotel',
  orderDate: '2026-12-01',
  deliverDate: '2026-12-03',
  checkDate: '2026-12-31',
  ladiType: 'SH',
  items: [
    {id: 1, makeTypeId: 2, amount: 3, unitPrice: 0.012345, priceType: 'AMOUNT', imageSmall: 'small.jpg'},
  ],
  accessories: [{id: 5, fileName: 'a.pdf', filePath: 'files/a.pdf', accType: 'CONTRACT', extId: 3}],
};

const edit = (changes: OrderRowValues = {}, stored = order) => {
  const form = new FormState(new YeWuDanForm(yeWuDanModelToFormValuesModel(stored)));
  for (const [field, value] of Object.entries(changes)) form.change(field, value);
  return form.submit() as OrderFormValues;
};

test.each([
  ['an invoice', 2],
  ['none', 0],
])('with %s, an edit of one row sends back what the form could not show', (_, ntId) => {
  const unshown = {payModeId: 3, ntId, taxCost: 3, managerId: 6, areaId: 9, accountId: 8};
  const accessories = [...order.accessories!, {id: 6, fileName: '', filePath: ''}];
  const stored = {...order, ...unshown, accessories};
  const body = yeWuDanFormValuesModelToSaveOrUpdateModel(edit({remark: 'Soon'}, stored));
  expect(body).toMatchObject({...unshown, remark: 'Soon'});
  expect(body.items).toMatchObject([
    {operType: 'EDIT', id: 1, imageBig: '', imageSmall: 'small.jpg', price: 0.012345},
  ]);
  expect(body.accessories).toEqual([]);
});

test('a described attachment keeps a type that this version does not know', () => {
  const drawing = {id: 6, fileName: 'b.pdf', filePath: 'files/b.pdf', accType: 'DRAWING'};
  const values = edit({}, {...order, accessories: [drawing]});
  const accessories = values.accessories!.map((file) => file.with({remark: 'front'}));
  const body = yeWuDanFormValuesModelToSaveOrUpdateModel({...values, accessories});
  expect(body.accessories).toMatchObject([
    {operType: 'DELETE', id: 6},
    {operType: 'NEW', type: 'DRAWING', accType: 'DRAWING'},
  ]);
});

test('after a lost answer, an edit with new photos and items is known again', () => {
  const editor = new EditYeWuDan();
  const photo = new TLImageDataRemote('', 'files/b.jpg', 'b.jpg');
  const values = edit();
  const mine = {
    ...values,
    accessories: [...values.accessories!, photo],
    itemsValue: {items: [{makeTypeId: 3, amount: '2'}]},
  };
  const saved = {
    ...order,
    timestamp: 2,
    items: [{id: 9, makeTypeId: 3, amount: 2}],
    accessories: [...order.accessories!, {id: 8, fileName: 'b.jpg', filePath: 'files/b.jpg'}],
  };
  expect(editor.isSaved(mine, saved, order)).toBe(true);
  expect(editor.isSaved(mine, {...saved, accessories: order.accessories}, order)).toBeUndefined();
});

test('an order is made for a customer, on their terms, and saved once', async () => {
  renderScreen(<CreateYeWuDanScreen route={{params: undefined}} />, [
    ...documentRoutes,
    ...formRoutes,
    ...orderRoutes.filter(({name}) => name !== 'CreateYeWuDanItem'),
    {name: 'CreateYeWuDanItem', getComponent: () => AddSign},
  ]);
  await press('button', 'KH');
  await press('button', 'Add New');
  expect(await screen.findByText('Total: 40')).toBeVisible();
  await press('button', 'Save');
  expect(await screen.findByText(/^YW/)).toBeVisible();
  expect(screen.queryByRole('tab')).toBeNull();

  const [save, ...more] = company().requests(SAVE);
  expect(more).toEqual([]);
  const {customerId} = save!.body as {customerId: number};
  const customer = await new CustomerDetail().getDocumentDetail({id: customerId, documentKey: ''});
  const {payModeId, ntId, linkman, linkmanPhone: phone} = customer;
  expect(save!.body).toMatchObject({
    generateRule: 'AUTO',
    payModeId,
    ntId,
    linkman,
    phone,
    items: [{operType: 'NEW', makeTypeId: 2, amount: 4}],
  });
});

/** In place of the wizard that makes new items. */
function AddSign({route}: {route: {params: {queryKey: QueryKey}}}) {
  const handBack = useScreenResult<OrderItemValues[]>(route.params.queryKey);
  useEffect(() => handBack([{makeTypeId: 2, makeTypeName: 'Sign', amount: '4', price: '10', cost: '40'}]));
  return null;
}

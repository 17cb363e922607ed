import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Privilege} from '@/core/state/LoginData';
import {OperationService} from '@/core/state/OperationService';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {purchasingRoutes} from '../routes';
import {CreateWaiXieDanScreen} from './CreateWaiXieDan';
import type {OutsourcingOrder} from './OutsourcingOrder';
import {WaiXieDanForm} from './WaiXieDanForm';
import {
  waiXieDanFormValuesToSaveOrUpdateModel,
  waiXieDanModelToFormValuesModel,
  type OutsourcingOrderFormValues,
} from './waiXieDanValues';
import {WaiXieDetail} from './WaiXieDetail';
import {WaiXieList} from './WaiXieList';
import {waiXieOperations} from './waiXieOperations';
import {YeWuListYWXDYWD} from './YeWuListYWXDYWD';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...purchasingRoutes];

/** Behind each card comes the button that copies its number. */
async function openFirst(name: RegExp) {
  const [card] = await screen.findAllByRole('button', {name});
  await userEvent.press(card!);
}

const order: OutsourcingOrder = {
  id: 7,
  cooperBillCode: 'WX7',
  cooperatorId: 12,
  cooperator: 'Lin Metal',
  linkman: 'Lin',
  phone: '0755-8123',
  cooperDate: '2026-12-01 10:00',
  gatherDate: '2026-12-02 10:00',
  payModeId: 3,
  tallySetId: 1,
  tallySetName: 'Main',
  examined: 'N',
  items: [
    {id: 1, makeTypeName: 'Sign', priceType: 'AMOUNT', amount: 1, unitPrice: 120.5},
    {id: 2, makeTypeName: 'Box', priceType: 'AMOUNT', amount: 3, unitPrice: 10},
  ],
};

describe('the form', () => {
  const open = (changes: Partial<OutsourcingOrder> = {}) =>
    new FormState(new WaiXieDanForm(waiXieDanModelToFormValuesModel({...order, ...changes})));

  test.each([
    ['a discount lowers the amount', 'favCost', '10', {cost: 140.5}],
    ['no discount', 'favCost', '', {cost: 150.5}],
    ['a discount above the amount', 'favCost', '200', {cost: -49.5}],
    ['other items', 'itemsValue', {items: [{cost: '8'}, {}]}, {cost: 8}],
    ['a contact brings a phone', 'contact', {contactName: 'Wu', mobile: '139'}, {phone: '139'}],
    ['a typed name brings none', 'contact', {contactName: 'Wu'}, {phone: '0755-8123'}],
  ])('%s', (_, field, value, expected) => {
    const form = open();
    form.change(field, value);
    expect(form.read().context.formValues).toMatchObject(expected);
  });

  test('saves what it shows', () => {
    OperationService.load([], true);
    const values = open().submit() as OutsourcingOrderFormValues;
    const body = waiXieDanFormValuesToSaveOrUpdateModel(values);
    expect(body).toMatchObject({
      id: 7,
      billCode: 'WX7',
      cooperatorId: 12,
      linkman: 'Lin',
      phone: '0755-8123',
    });
    expect(body).toMatchObject({payModeId: 0, tallySetId: 1, favCost: 0, accessories: []});
    expect(body.items.map(({id, operType}) => [id, operType])).toEqual([
      [1, 'EDIT'],
      [2, 'EDIT'],
    ]);
    expect(body).not.toHaveProperty('cost');
  });
});

test.each<[string, Partial<OutsourcingOrder>, string]>([
  ['to examine', {examined: 'N', gathered: 'N', checked: 'N', debtCost: 8}, 'Adjust Void Examine Edit'],
  [
    'examined',
    {examined: 'Y', gathered: 'P', checked: 'N', debtCost: 8},
    'Receive Accept Pay Adjust Void Unexamine',
  ],
  [
    'done',
    {examined: 'Y', gathered: 'Y', checked: 'Y', debtCost: 0},
    'Undo Acceptance Adjust Void Unexamine',
  ],
])('what can be done to an order: %s', (_, state, expected) => {
  const valid = waiXieOperations().filter((operation) => operation.isValid({...order, ...state}));
  expect(valid.map(({name}) => name).join(' ')).toBe(expected);
});

test('administrators, too, need the rights to receive and to adjust', () => {
  const allowed = (privileges: string[]) => {
    const held = privileges.map((code, id): Privilege => ({id, pid: 0, code, name: '', enabled: 'Y'}));
    OperationService.load(held, true);
    return waiXieOperations().filter(({isHavePermission}) => isHavePermission).length;
  };
  expect([allowed([]), allowed(['GATH_BILL', 'ADJU_BILL_SEAR'])]).toEqual([7, 9]);
});

test.each([
  ['only that of an examined order', 'Y', true],
  ['not before', 'N', false],
] as const)('the debt is shown: %s', (_, examined, isShown) => {
  const {sections} = new WaiXieDetail().documentToGenericDetail({
    ...order,
    cost: 20,
    debtCost: 8,
    examined,
    documentKey: '',
  });
  const rows = sections.flatMap(({data}) => data);
  const amounts = rows.flatMap((row) => (row.type === 'Amount' ? (row.items ?? []) : []));
  expect(amounts.some(({amount}) => amount === 8)).toBe(isShown);
});

test('a sales order is outsourced with those of its items that others make', async () => {
  await logIn(company());
  renderScreen(<CreateWaiXieDanScreen route={{params: {}}} />, routes);
  await openFirst(/^YW/);
  await press('button', 'KH');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  const [save, ...more] = company().requests('/v1/api/cooper/bill/saveOrUpdate');
  expect(more).toEqual([]);
  expect(save?.body).toMatchObject({
    description: expect.stringMatching(/^YW/),
    cooperatorId: expect.any(Number),
    items: expect.arrayContaining([
      expect.objectContaining({operType: 'NEW', price: 0, businessBillCode: expect.stringMatching(/^YW/)}),
    ]),
  });
});

test.each([
  ['is not offered again', false],
  ['is offered again once that is voided', true],
])('a sales order that was outsourced %s', async (_, isVoided) => {
  await logIn(company());
  renderScreen(<DocumentListContainer documentList={new YeWuListYWXDYWD()} />, routes);
  await openFirst(/^YW/);
  await press('button', 'Outsource');
  await press('button', 'KH');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  const [save] = company().requests('/v1/api/cooper/bill/saveOrUpdate');
  const [order] = /^YW\d+/.exec((save!.body as {description: string}).description)!;
  const isOffered = () => screen.queryAllByRole('button', {name: new RegExp(`^${order}`)}).length > 0;
  const answer = company().hold({path: ServerEndpoints.yeWuListYWXDYWD});
  if (isVoided) {
    await press('button', 'Void');
    await userEvent.type(await screen.findByLabelText(/Reason/), 'Wrong supplier');
    await press('button', 'Void');
  } else {
    await press('button', 'Back');
  }
  expect(await screen.findAllByRole('button', {name: /^YW/})).not.toEqual([]);
  expect(screen.queryByText('Business Order Details')).toBeNull();
  expect(isOffered()).toBe(false); // nor while the list is on its way
  answer();
  await waitFor(() => expect(isOffered()).toBe(isVoided));
});

test('without a sales order the items are typed in', async () => {
  await logIn(company());
  renderScreen(<CreateWaiXieDanScreen route={{params: {}}} />, routes);
  await press('button', 'Skip');
  await press('button', 'KH');
  expect(await screen.findByRole('button', {name: 'Add New'})).toBeVisible();
});

test('an order that has been paid shows at once that nothing is owed', async () => {
  await logIn(company());
  const list = new WaiXieList('WXGL', {examined: 'Y', paied: 'N', gathered: 'N'});
  renderScreen(<DocumentListContainer documentList={list} />, routes);
  await openFirst(/^WX/);
  await press('button', 'Pay');
  await press('button', 'Save');
  await waitFor(() => expect(screen.queryByRole('button', {name: 'Pay'})).not.toBeOnTheScreen());
  expect(await screen.findByRole('button', {name: 'Adjust'})).toBeVisible();
});

import {screen, userEvent, waitFor} from '@testing-library/react-native';
import {OperationService} from '@/core/state/OperationService';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {financeRoutes} from '@/finance/routes';
import {registerFinance} from '@/finance/register';
import {warehouseRoutes} from '@/warehouse/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {caiGou} from '../../../tests/sampleDocuments';
import {purchasingRoutes} from '../routes';
import {CaiGouTuiHuoDanForm} from './CaiGouTuiHuoDanForm';
import {
  caiGouTuiHuoDanFormValuesToSaveOrUpdateModel,
  caiGouTuiHuoDanModelToFormValuesModel,
  type PurchaseFormValues,
} from './caiGouTuiHuoDanValues';
import {CaiGouTuiHuoDetail} from './CaiGouTuiHuoDetail';
import {CaiGouTuiHuoList} from './CaiGouTuiHuoList';
import {caiGouTuiHuoOperations} from './caiGouTuiHuoOperations';
import {CreateCaiGouTuiHuoDanScreen} from './CreateCaiGouTuiHuoDan';
import type {PurchaseBill} from './PurchaseBill';

registerFinance();
const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...warehouseRoutes, ...financeRoutes, ...purchasingRoutes];

const bill: PurchaseBill = {
  id: 7,
  billCode: 'CG7',
  billType: 'BUY',
  providerId: 12,
  provider: 'Lin Boards',
  purchaseDate: '2026-12-01 10:00',
  stoId: 3,
  stoName: 'Main',
  managerId: 5,
  managerName: 'Wu',
  tallySetId: 1,
  tallySetName: 'Main',
  examined: 'N',
  items: [
    {id: 1, productId: 5, amount: 3, unitPrice: 1.0005},
    {id: 2, productId: 6, amount: 2},
  ],
};

test('an edit sends all lines anew, and their sum as on paper', async () => {
  await logIn(company());
  const submit = (changes: Partial<PurchaseBill>) => {
    const values = caiGouTuiHuoDanModelToFormValuesModel({...bill, ...changes});
    const submitted = new FormState(new CaiGouTuiHuoDanForm('BUY', values)).submit();
    return submitted && caiGouTuiHuoDanFormValuesToSaveOrUpdateModel(submitted as PurchaseFormValues, 'BUY');
  };
  const body = submit({attachFile: '/voucher.png'});
  expect(body).toMatchObject({id: 7, operType: 'EDIT', billType: 'BUY', providerId: 12, storehouseId: 3});
  expect(body).toMatchObject({attachFile: '/voucher.png', cost: 3 * 1.0005});
  expect(body?.items).toEqual([
    {productId: 5, amount: 3, unitPrice: 1.0005, cost: 3 * 1.0005, remark: ''},
    {productId: 6, amount: 2, unitPrice: 0, cost: 0, remark: ''},
  ]);
  const odd = [300.6, -100.2].map((unitPrice, id) => ({id, productId: id + 1, amount: 1, unitPrice}));
  expect(submit({items: odd})?.cost).toBe(200.4); // a computer's own sum is 200.40000000000003
  expect(submit({})?.attachFile).toBe('');
  expect(submit({provider: ''})).toBeUndefined(); // the supplier has to be chosen again
});

test.each<[string, Partial<PurchaseBill>, string]>([
  ['to examine', {examined: 'N', stocked: 'N', debtCost: 8}, 'Examine Void Edit Related Documents'],
  [
    'examined',
    {examined: 'Y', stocked: 'N', debtCost: 8},
    'Unexamine Void Stock In Adjust Pay Related Documents',
  ],
  [
    'stocked and paid',
    {examined: 'Y', stocked: 'Y', debtCost: 0},
    'Unexamine Void Reverse Stock-in Adjust Related Documents',
  ],
])('what can be done to a purchase: %s', (_, state, expected) => {
  const valid = caiGouTuiHuoOperations('BUY').filter((operation) => operation.isValid({...bill, ...state}));
  expect(valid.map(({name}) => name).join(' ')).toBe(expected);
});

test('the detail names an account only where something was paid in advance', () => {
  OperationService.load([], true);
  const titles = (imprest?: number) => {
    const record = {...bill, accountName: 'ICBC', imprest, documentKey: ''};
    const rows = new CaiGouTuiHuoDetail().documentToGenericDetail(record).sections.flatMap(({data}) => data);
    return rows.flatMap((row) => (row.type === 'TitleDesc' ? [row.title] : []));
  };
  expect(titles(5)).toEqual(expect.arrayContaining(['Payment Account：', 'Prepayment：']));
  expect(titles(0)).not.toContain('Payment Account：');
});

test('a return is made for its supplier, and saved as one', async () => {
  await logIn(company());
  renderScreen(<CreateCaiGouTuiHuoDanScreen route={{params: {billType: 'BACK'}}} />, routes);
  await press('button', 'KH');
  await press('button', 'Manual Add');
  await press('checkbox', 'CL0010');
  await userEvent.type(await screen.findByLabelText(/^Quantity/), '3');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  const [save, ...more] = company().requests('/v1/api/purchase/bill/saveOrUpdate');
  expect(more).toEqual([]);
  expect(save?.body).toMatchObject({operType: 'NEW', billType: 'BACK', items: [{productId: 10, amount: 3}]});
});

async function openPurchase(state: object) {
  await logIn(company());
  const list = new CaiGouTuiHuoList('BUY', undefined, {...state, startDate: undefined});
  renderScreen(<DocumentListContainer documentList={list} />, routes);
  const [card] = await screen.findAllByRole('button', {name: /^CG/});
  await userEvent.press(card!);
}

test('materials come in, and out again, while the bill is open', async () => {
  await openPurchase({examined: 'Y', stocked: 'N'});
  await press('button', 'Stock In');
  await press('button', 'Stock In');
  await press('button', 'Reverse Stock-in');
  await waitFor(() => expect(screen.queryByRole('button', {name: 'Reverse Stock-in'})).not.toBeOnTheScreen());
  const moves = company().requests('/v1/api/purchase/bill/stock');
  expect(moves.map(({body}) => (body as {eventType: string}).eventType)).toEqual(['STOCK', 'UN_STOCK']);
  expect(moves[0]?.body).not.toHaveProperty('attachFile');
});

test('materials that have come in since the form was opened do not come in twice', async () => {
  await openPurchase({examined: 'Y', stocked: 'N'});
  await press('button', 'Stock In');
  for (const {id} of caiGou.rows(company().company))
    caiGou.change(company().company, id, () => ({stocked: 'Y'}));
  await press('button', 'Stock In');
  expect(await screen.findByText('Stock In has already been done')).toBeVisible();
  expect(company().requests('/v1/api/purchase/bill/stock')).toEqual([]);
});

test('a payment that is taken back is out of the related documents, and owed again', async () => {
  await openPurchase({examined: 'Y', paied: 'N'});
  await press('button', 'Pay');
  await press('button', 'Save');
  await waitFor(() => expect(screen.queryByRole('button', {name: 'Pay'})).not.toBeOnTheScreen());
  await press('button', 'Related Documents');
  await press('button', 'FK');
  await press('button', 'Void');
  await userEvent.type(await screen.findByLabelText(/Reason/), 'Twice');
  await press('button', 'Void');
  expect(await screen.findByText('No Data')).toBeVisible();
  await press('button', 'Back');
  expect(await screen.findByRole('button', {name: 'Pay'})).toBeVisible();
});

import {screen, userEvent} from '@testing-library/react-native';
import {OperationService} from '@/core/state/OperationService';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CreatePanDianDanScreen} from './CreatePanDianDan';
import {PanDianDanForm} from './PanDianDanForm';
import {
  panDianDanFormValuesToSaveOrUpdateModel,
  panDianDanModelToFormValuesModel,
  type StockCountFormValues,
} from './panDianDanValues';
import {PanDianDetail} from './PanDianDetail';
import type {StockCountBill} from './StockCountBill';

const company = sampleCompany();
const bill: StockCountBill = {
  id: 7,
  billCode: 'PD7',
  checkDate: '2026-12-01',
  examined: 'Y',
  stoId: 3,
  stoName: 'Main',
  managerId: 5,
  managerName: 'Lin',
  tallySetId: 1,
  tallySetName: 'Huacai',
  items: [
    {productId: 8, amount: 2, unitPrice: 3},
    {productId: 6, amount: 0, unitPrice: 5},
    {productId: 9, amount: 4},
  ],
};

test('an edit sends the materials in their order, and of each nothing more', () => {
  const state = new FormState(new PanDianDanForm(panDianDanModelToFormValuesModel(bill)));
  const body = panDianDanFormValuesToSaveOrUpdateModel(state.submit() as StockCountFormValues);
  expect(body).toMatchObject({id: 7, operType: 'EDIT', stoId: 3, stoName: 'Main'});
  expect(body.items).toEqual([{productId: 8}, {productId: 6}, {productId: 9}]);
});

test.each([
  ['a completed count to those who may know', 'Y', true, true],
  ['no count that is only examined', 'N', true, false],
  ['nobody without the right', 'Y', false, false],
] as const)('the detail tells the value of %s', (_, completed, isAdmin, expected) => {
  OperationService.load([], isAdmin);
  const record = {...bill, completed, documentKey: ''};
  const text = JSON.stringify(new PanDianDetail().documentToGenericDetail(record).sections);
  expect(text.includes('Total：¥6"')).toBe(expected);
  expect(text.includes('¥')).toBe(expected);
});

test('the detail shows also where the server writes null for no lines', () => {
  const record = {...bill, items: null as never, documentKey: ''};
  expect(JSON.stringify(new PanDianDetail().documentToGenericDetail(record).sections)).toContain('PD7');
});

test('materials are ticked in the catalogue, where they can be taken out again', async () => {
  await logIn(company());
  renderScreen(<CreatePanDianDanScreen />, formRoutes);
  await press('button', 'Save');
  expect(await screen.findByText('Inventory Details cannot be empty')).toBeVisible();
  await press('button', 'Add New');
  expect(await screen.findByText('Select Materials')).toBeVisible();
  await press('checkbox', 'CL0002');
  await press('checkbox', 'CL0001');
  await press('button', 'Confirm');
  await press('button', 'Add New');
  await press('checkbox', 'CL0002');
  await press('checkbox', 'CL0003');
  await press('button', 'Confirm');
  await userEvent.press(screen.getByRole('button', {name: 'Save'}));
  expect(await screen.findByText('Not Examined')).toBeVisible();
  expect(company().requests('/v1/api/check/bill/saveOrUpdate')).toMatchObject([
    {body: {operType: 'NEW', items: [{productId: 1}, {productId: 3}]}},
  ]);
});

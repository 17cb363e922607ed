import {screen, userEvent} from '@testing-library/react-native';
import {OperationService} from '@/core/state/OperationService';
import {FormState} from '@/forms/FormState';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {warehouseRoutes} from '../routes';
import {CreateDiaoBoDanScreen} from './CreateDiaoBoDan';
import {DiaoBoDanForm} from './DiaoBoDanForm';
import {
  diaoBoDanFormValuesToSaveOrUpdateModel,
  diaoBoDanModelToFormValuesModel,
  type StockTransferFormValues,
} from './diaoBoDanValues';
import {DiaoBoDetail} from './DiaoBoDetail';
import type {StockTransferBill} from './StockTransferBill';

const company = sampleCompany();
const bill: StockTransferBill = {
  id: 7,
  billCode: 'DB7',
  alloDate: '2026-12-01',
  examined: 'N',
  fromStoId: 1,
  fromStoName: 'Main',
  toStoId: 2,
  toStoName: 'Suzhou',
  managerId: 5,
  managerName: 'Lin',
  tallySetId: 1,
  tallySetName: 'Huacai',
  description: 'Refill',
  cost: 9,
  items: [{id: 1, productId: 5, productCode: 'CL5', amount: 2, unitPrice: 4.5}],
};

test('an edit keeps the lines when another storehouse gives them, and clears a summary', () => {
  const state = new FormState(new DiaoBoDanForm(diaoBoDanModelToFormValuesModel(bill)));
  state.change('_fromSto', [{label: 'Printing', value: 3}]);
  state.change('description', undefined);
  const values = state.submit() as StockTransferFormValues;
  expect(values.itemsValue?.initialStorehouseId).toBe(3);
  expect(diaoBoDanFormValuesToSaveOrUpdateModel(values)).toEqual({
    id: 7,
    billCode: 'DB7',
    operType: 'EDIT',
    alloDate: '2026-12-01',
    managerId: 5,
    managerName: 'Lin',
    fromStoId: 3,
    toStoId: 2,
    tallySetId: 1,
    description: '',
    remark: '',
    items: [{productId: 5, productCode: 'CL5', amount: 2, unitPrice: 4.5, cost: 9, remark: ''}],
  });
});

test('the detail tells what the materials cost once the bill is examined', () => {
  OperationService.load([], true);
  const textOf = (examined: 'Y' | 'N') =>
    JSON.stringify(new DiaoBoDetail().documentToGenericDetail({...bill, examined, documentKey: ''}).sections);
  expect(textOf('N')).not.toContain('¥');
  expect(textOf('Y')).toContain('"Total: ¥9"');
});

test('material moves from one storehouse to another, of which it is taken first', async () => {
  await logIn(company());
  renderScreen(<CreateDiaoBoDanScreen route={{params: undefined}} />, warehouseRoutes);
  await press('checkbox', 'Semi-Finished Goods');
  await press('checkbox', 'Suzhou Warehouse');
  await press('button', 'Manual Add');
  await press('checkbox', 'CL0010');
  expect(company().requests('/v1/api/product/list/page').at(-1)?.body).toMatchObject({storehouseId: 3});
  await userEvent.type(await screen.findByLabelText(/^Quantity/), '3');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  expect(company().requests('/v1/api/allocate/bill/saveOrUpdate')).toMatchObject([
    {body: {operType: 'NEW', fromStoId: 3, toStoId: 4, items: [{productId: 10, amount: 3}]}},
  ]);
});

import {act, screen, userEvent} from '@testing-library/react-native';
import {FlatList} from 'react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {OperationService} from '@/core/state/OperationService';
import {refreshDocument} from '@/documents/details/refreshDocument';
import type {DocumentRecord} from '@/documents/DocumentRecord';
import {documentRoutes} from '@/documents/routes';
import {DocumentListContainer} from '@/documents/lists/DocumentListContainer';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {warehouseRoutes} from '../routes';
import {CreateRuKuDanScreen} from './CreateRuKuDan';
import {RuKuDanForm} from './RuKuDanForm';
import {RuKuDetail} from './RuKuDetail';
import {RuKuList} from './RuKuList';
import {
  ruKuDanFormValuesToSaveOrUpdateModel,
  ruKuDanModelToFormValuesModel,
  type StockInFormValues,
} from './ruKuDanValues';
import type {StockInBill} from './StockInBill';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...warehouseRoutes];
const SAVE = '/v1/api/in/bill/saveOrUpdate';

const bill = {id: 7, billCode: 'RK7', inDate: '2026-12-01', examined: 'N' as const};

test('an edit keeps a party and a type without a name, and sums up the lines', () => {
  const stored = {
    ...bill,
    offererType: 'PROVIDER',
    offererId: 12,
    inTypeId: 4,
    managerId: 5,
    managerName: 'Lin',
    storehouseId: 3,
    tallySetId: 1,
    items: [
      {id: 1, productId: 5, amount: 2, unitPrice: 1.5},
      {id: 2, productId: 6, amount: 3, unitPrice: 1.1},
    ],
  };
  const form = new FormState(new RuKuDanForm(ruKuDanModelToFormValuesModel(stored)));
  const body = ruKuDanFormValuesToSaveOrUpdateModel(form.submit() as StockInFormValues);
  expect(body).toMatchObject({id: 7, operType: 'EDIT', offererType: 'PROVIDER', offererId: 12, cost: 6.3});
  expect(body).toMatchObject({inTypeId: 4, storehouseId: 3, tallySetId: 1});
  expect(body.items.map(({id, cost}) => [id, cost])).toEqual([
    [1, 3],
    [2, 3.3],
  ]);
});

test('the detail shows no total when the server leaves it out', () => {
  OperationService.load([], true);
  const total = (materialCostSum?: number) => {
    const record = {
      ...bill,
      items: [{id: 1, productId: 5, productName: 'Acrylic'}],
      materialCostSum,
      documentKey: '',
    };
    const headers = new RuKuDetail().documentToGenericDetail(record).sections.map(({header}) => header);
    return headers.flatMap((header) => (header?.type === 'titleDesc' ? [header.desc] : []));
  };
  expect([total(9), total()]).toEqual([['Total：¥9'], [undefined]]);
});

test('a new stock-in is saved once, with the material that was picked, and examined', async () => {
  await logIn(company());
  renderScreen(<CreateRuKuDanScreen />, routes);
  await press('button', 'Manual Add');
  await press('checkbox', 'CL0010');
  await userEvent.type(await screen.findByLabelText(/^Quantity/), '3');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  const [save, ...more] = company().requests(SAVE);
  expect(more).toEqual([]);
  expect(save?.body).toMatchObject({operType: 'NEW', items: [{productId: 10, amount: 3}]});
});

test('what it cost is for those who may know', async () => {
  await logIn(company(), 'worker');
  renderScreen(<DocumentListContainer documentList={new RuKuList('RKGL')} />, routes);
  await screen.findAllByRole('button', {name: /^RK/});
  expect(screen.queryByText(/Amount/)).toBeNull();
});

test('the card of an edited stock-in says its new amount', async () => {
  await logIn(company());
  renderScreen(<DocumentListContainer documentList={new RuKuList('RKGL')} />, routes);
  await screen.findAllByRole('button', {name: /^RK/});
  const [row] = screen.UNSAFE_getByType(FlatList).props.data as [DocumentRecord<StockInBill>];
  const {id, timestamp} = await new RuKuDetail().getDocumentDetail(row);
  const items = [{productId: 10, amount: 7, unitPrice: 111}];
  await createHTTPTask(SAVE, {id, timestamp, operType: 'EDIT', items}).promise;
  await act(() => refreshDocument(new RuKuDetail(), row));
  expect(screen.getByText(/¥777/)).toBeVisible();
});

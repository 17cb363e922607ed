import {screen, userEvent} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {getBusinessBillWithYeWuListSimple} from '@/orders/select/YeWuListSimple';
import {warehouseRoutes} from '@/warehouse/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CreateLingliaoDan} from './CreateLingliaoDan';
import {LingLiaoDanForm} from './LingLiaoDanForm';
import type {LingLiaoDanModel} from './LingLiaoDanModel';
import {
  lingLiaoDanFormValuesToSaveOrUpdateModel,
  lingLiaoDanModelToFormValuesModel,
  type LingLiaoDanFormValuesModel,
} from './lingLiaoDanValues';
import {lingLiaoOperations} from './lingLiaoOperations';
import {LingLiaoListCJLLSH} from './workshopLists';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...warehouseRoutes];

const stored: LingLiaoDanModel = {
  id: 7,
  billCode: 'LL7',
  getStuffDate: '2026-12-01',
  storehouseId: 3,
  storehouseName: 'North',
  managerId: 5,
  managerName: 'Lin',
  tallySetId: 1,
  tallySetName: 'Main',
  businessBillId: 21,
  businessBillCode: 'YW21',
  items: [
    {id: 71, productId: 5, materialName: 'Acrylic', amount: 2.5, amountOut: 1, mark: 'clear'},
    {id: 72, productId: 6, materialName: 'LED', amount: 40},
  ],
};

const lines = [
  {productId: 5, amount: 2.5, amountOut: 0, mark: 'clear'},
  {productId: 6, amount: 40, amountOut: 0, mark: ''},
];

test.each<[string, object, Record<string, unknown>, object]>([
  ['sends all lines anew', {}, {}, {operType: 'EDIT', businessBillId: 21, businessBillCode: 'YW21'}],
  ['lets go of the order', {}, {businessBill: undefined}, {businessBillId: 0, businessBillCode: ''}],
  ['has no order without its number', {businessBillCode: ''}, {}, {businessBillId: 0}],
  [
    'keeps the lines when another storehouse is to issue them',
    {},
    {_storehouse: [{label: 'South', value: 4}]},
    {storehouseId: 4},
  ],
])('an edit %s', (_, record, changes, expected) => {
  const form = new FormState(new LingLiaoDanForm(lingLiaoDanModelToFormValuesModel({...stored, ...record})));
  for (const name in changes) form.change(name, changes[name]);
  const body = lingLiaoDanFormValuesToSaveOrUpdateModel(form.submit() as LingLiaoDanFormValuesModel);
  expect(body).toMatchObject({id: 7, managerId: 5, tallySetId: 1, ...expected});
  expect(body.items).toEqual(lines);
});

test('new lines begin at the storehouse that is chosen now', () => {
  const values = {itemsValue: {initialStorehouseId: 3, items: []}};
  const change = (_storehouse: object[]) =>
    new LingLiaoDanForm().updateOtherFieldValue({...values, _storehouse} as never, '_storehouse').itemsValue;
  expect(change([{label: 'South', value: 4}])).toEqual({initialStorehouseId: 4, items: []});
  expect(change([])).toEqual({initialStorehouseId: undefined, items: []});
});

test.each([
  [{enabled: 'Y', examined: 'N'}, ['Examine', 'Void', 'Edit']],
  [{enabled: 'Y', examined: 'Y'}, ['Unexamine', 'Void']],
  [{enabled: 'N', examined: 'N'}, ['Void']],
  [{examined: 'N'}, ['Examine', 'Void']],
])('what can be done to %p', (flags, expected) => {
  const bill = {...stored, ...flags} as LingLiaoDanModel;
  const valid = lingLiaoOperations().filter((operation) => operation.isValid(bill));
  expect(valid.map(({name}) => name)).toEqual(expected);
});

test('a requisition for a given order is saved, examined and shown', async () => {
  await logIn(company());
  const {rows} = await createHTTPTask<{rows: LingLiaoDanModel[]}>(ServerEndpoints.yeWuDanList, {pageSize: 1})
    .promise;
  const businessBill = getBusinessBillWithYeWuListSimple(rows[0]?.id, rows[0]?.billCode);
  renderScreen(
    <CreateDocumentScreenView
      creater={new CreateLingliaoDan({businessBill, operType: 'EDIT'})}
      onRequestClose={jest.fn()}
    />,
    routes,
  );
  await press('button', 'Manual Add');
  await press('checkbox', 'CL0010');
  await userEvent.type(await screen.findByLabelText(/^Quantity/), '3');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  expect(screen.getByRole('button', {name: `Copy ${businessBill?.billCode}`})).toBeVisible();
  expect(company().requests(ServerEndpoints.saveOrUpdateLingLiao)).toEqual([
    expect.objectContaining({
      body: expect.objectContaining({
        operType: 'ADD',
        generateRule: 'AUTO',
        businessBillId: businessBill?.id,
        items: [{productId: 10, amount: 3, amountOut: 0, mark: ''}],
      }),
    }),
  ]);
});

test('the board of the warehouse names what it wants examined, the module doesn’t', async () => {
  await logIn(company());
  const list = new LingLiaoListCJLLSH();
  const ask = (initialParams?: object) =>
    list.getListData({...list.getListDefaultParams(), ...initialParams}).promise;
  await ask();
  await ask({eventType: 'GET_STUFF_EXAM'});
  const sent = company().requests(ServerEndpoints.lingLiaoList);
  expect(sent.map(({body}) => body)).toMatchObject([
    {examined: 'N'},
    {examined: 'N', eventType: 'GET_STUFF_EXAM'},
  ]);
  expect(sent[0]?.body).not.toHaveProperty('eventType');
});

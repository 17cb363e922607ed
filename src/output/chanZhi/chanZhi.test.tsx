import {screen, userEvent} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {TLRoleService} from '@/core/state/TLRoleService';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {outputRoutes} from '../routes';
import type {ChanZhiDanModel} from './ChanZhiDanModel';
import {ChanZhiDanForm} from './ChanZhiDanForm';
import {ChanZhiDanItemForm} from './ChanZhiDanItemForm';
import {
  chanZhiDanFormValuesToSaveOrUpdateModel,
  chanZhiDanModelToFormValuesModel,
  type ChanZhiDanFormValues,
} from './chanZhiDanValues';
import {ChanZhiListItem} from './ChanZhiListItem';
import {CreateChanZhiDanScreen} from './CreateChanZhiDan';
import {getChanZhiDanFormParams} from './getChanZhiDanFormParams';

const company = sampleCompany();
const routes = [...documentRoutes, ...formRoutes, ...outputRoutes];

const stored: ChanZhiDanModel = {
  id: 7,
  billCode: 'CZ7',
  outDate: '2026-12-01',
  departmentId: 7,
  departmentName: 'Workshop',
  tallySetId: 1,
  tallySetName: 'Main',
  estId: 4,
  customerName: 'Northgate',
  items: [
    {stafferId: 5, stafferName: 'Lin', ovType: '制作', amount: 3, unitPrice: 1.1, cost: 3.3},
    {stafferId: 6, stafferName: 'Ma', ovType: '其他', amount: -1, unitPrice: 3, cost: -3},
  ],
};
const order = {businessBillId: 3, businessBillCode: 'YW3'};

afterEach(() => {
  SystemConfigService.data = undefined;
});

test.each<[string, Partial<ChanZhiDanModel>, object]>([
  ['an order', order, {...order, businessBillItemId: 0, estId: 4}],
  ['an item of an order', {...order, businessBillItemId: 31}, {...order, businessBillItemId: 31, estId: 4}],
  ['an order without its number', {businessBillId: 3}, {businessBillId: 0, businessBillCode: ''}],
  ['a customer without a name', {estId: 9, customerName: ''}, {businessBillId: 0, estId: 9}],
  ['no customer', {estId: 0, customerName: 'Somebody'}, {businessBillId: 0, estId: 0}],
])('what an untouched edit sends of a record with %s', (_, link, expected) => {
  // The company has changed its mind since: the record keeps its kind of link.
  SystemConfigService.data = {ovBillRela: link.businessBillItemId ? 'BB' : 'BI'};
  const values = chanZhiDanModelToFormValuesModel({...stored, ...link});
  const form = new FormState(new ChanZhiDanForm(values, getChanZhiDanFormParams(values)));
  const body = chanZhiDanFormValuesToSaveOrUpdateModel(form.submit() as ChanZhiDanFormValues);
  expect(body).toMatchObject({id: 7, cost: 0.3, ...expected});
  expect(body.items.map(({stafferId, cost}) => [stafferId, cost])).toEqual([
    [5, 3.3],
    [6, -3],
  ]);
});

const customer = {id: 4, customerName: 'Northgate'};

test.each<[string, string, object, object]>([
  [
    'an order brings its customer',
    'businessBill',
    {businessBill: {customerId: 4, customerName: 'Northgate'}},
    {customer, customerName: 'Northgate'},
  ],
  [
    'so does an item of an order',
    'businessBillItem',
    {businessBillItem: {estId: 4, estName: 'Northgate'}},
    {customer, customerName: 'Northgate'},
  ],
  [
    'the customer goes with the order',
    'businessBill',
    {customer, customerName: 'Northgate'},
    {customer: undefined, customerName: undefined},
  ],
  [
    'another customer has no order yet',
    'customer',
    {customer, businessBill: {customerId: 5}},
    {customer, businessBill: undefined},
  ],
  [
    'without a customer the order stays',
    'customer',
    {businessBill: {customerId: 5}},
    {businessBill: {customerId: 5}},
  ],
])('%s', (_, changed, values, expected) => {
  const form = new ChanZhiDanForm({}, getChanZhiDanFormParams());
  expect(form.updateOtherFieldValue(values, changed)).toMatchObject(expected);
});

test('a standard brings its unit and its price, if it has one', () => {
  const choose = (extra: object) =>
    new ChanZhiDanItemForm().updateOtherFieldValue(
      {unit: 'm', unitPrice: '9', _ovStandard: [{label: 'Polish', value: 1, extra}]} as never,
      '_ovStandard',
    );
  expect(choose({id: 1, unit: 'h', ovInfo: '18.50'})).toMatchObject({unit: 'h', unitPrice: '18.5'});
  expect(choose({id: 1, unit: 'h', ovInfo: 0}).unitPrice).toBeUndefined();
});

test.each([
  ['worker', 'SCY', {ovType: '制作', stafferName: '张磊'}, undefined],
  ['production', 'SCFZR', {ovType: '制作'}, {id: 6, departmentName: 'Workshop'}],
  ['delivery', 'SHY', {ovType: '送货', stafferName: '高鹏'}, undefined],
  ['sales', 'XSY', undefined, undefined],
])('new items of "%s" begin with what the role %s does', async (account, role, item, department) => {
  await logIn(company(), account);
  expect(TLRoleService.activeRole?.code).toBe(role);
  const {newItems} = getChanZhiDanFormParams();
  expect(newItems.initialData && {...newItems.initialData, ovTypeName: undefined}).toEqual(
    item && expect.objectContaining(item),
  );
  expect(newItems.initialDepartment).toEqual(department);
});

test('the card of a changed record names those who are in it now', () => {
  const item = {...stored, outputStaffer: 'Wu', documentKey: '7'};
  renderScreen(<ChanZhiListItem item={item} />);
  expect(screen.getByText(/Lin,Ma/)).toBeVisible();
});

test('workers record what they have done, and are not asked who they are', async () => {
  await logIn(company(), 'worker');
  renderScreen(<CreateChanZhiDanScreen />, routes);
  await press('button', 'Add Output Details');
  await press('checkbox', 'Letter Grinding');
  await press('tab', 'Project');
  await press('button', 'Skip'); // the price stays
  await userEvent.type(await screen.findByLabelText(/^Quantity/), '4');
  await press('button', 'Submit');
  await press('button', 'Save');
  expect(await screen.findByText('Not Examined')).toBeVisible();
  const [save, ...more] = company().requests(ServerEndpoints.saveOrUpdateChanZhi);
  expect(more).toEqual([]);
  const item = {stafferName: '张磊', ovType: '制作', ovStandardId: 0, unit: 'pc', amount: 4, cost: 74};
  expect(save?.body).toMatchObject({generateRule: 'AUTO', cost: 74, items: [item]});
});

import type {AddressRow} from '@/core/state/referenceLists';
import {SystemConfigService, type SystemConfig} from '@/core/state/SystemConfigService';
import type {Customer} from '@/customers/Customer';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import type {OrderFormValues} from '../yeWu/OrderFormValues';
import {customerModelToYeWuDanFormValues, getCustomerTerms} from './customerDefaults';
import {payModeToYeWuDanFormValues, toNoteType, toPayMode} from './paymentTerms';

test.each([
  ['some days after the order', '2024-01-15 10:00', 'DATE', 30, '2024-02-14'],
  ['on a day of the month after it', '2024-01-15 10:00', 'MONTH', 10, '2024-02-10'],
  ['in that month also after a 31st', '2024-01-31 09:30', 'MONTH', 10, '2024-02-10'],
  ['later, where that month is too short', '2024-01-15 10:00', 'MONTH', 31, '2024-03-02'],
  ['at the end of the month of the order', '2024-01-15 10:00', 'MONTH', 0, '2024-01-31'],
  ['at once, where nobody knows the days', '2024-01-15 10:00', 'DATE', undefined, '2024-01-15'],
])('an order is due %s', (_, orderDate, payModeType, payModeDays, checkDate) => {
  const payMode = toPayMode({payModeId: 1, payModeName: 'Later', payModeDays, payModeType});
  expect(payModeToYeWuDanFormValues({orderDate, payMode})).toEqual({checkDate});
});

test('an invoice type without a name can still be seen, and saved again', () => {
  expect(toNoteType({ntId: 5, taxRate: 0.13})).toMatchObject([
    {label: 'id:5', value: 5, extra: {taxRate: 0.13}},
  ]);
  expect(toNoteType({ntId: 0})).toEqual([]);
});

const company = sampleCompany();

describe('the people of a new order', () => {
  beforeEach(() => logIn(company()));

  const owner = {managerId: 7, managerName: 'Lin'};
  const none = {managerId: undefined, managerName: undefined};
  test.each<[string, SystemConfig['busiMng'], Partial<Customer>, object]>([
    ['the owner of the customer', 'EST_MNG', owner, owner],
    ['left as they are, where the customer has none', 'EST_MNG', {}, {}],
    ['nobody', 'NONE', owner, none],
    ['left as they are, where nothing is set', undefined, owner, {}],
  ])('%s', (_, busiMng, customer, expected) => {
    SystemConfigService.data = {busiMng};
    expect(customerModelToYeWuDanFormValues(customer)).toStrictEqual(expected);
  });

  test('with their shares', () => {
    SystemConfigService.data = {busiFoll: 'EST_MNG', busiDesi: 'NONE'};
    expect(customerModelToYeWuDanFormValues(owner)).toEqual({
      followerIdStr: ';7:1;',
      followerNameStr: 'Lin 1',
      designerIdStr: '',
      designerNameStr: '',
    });
  });
});

const home = {address: 'Home 1', deliAreaId: 1, deliAreaName: 'North'};
const contact = {contactName: 'Li', mobile: '139', isMain: 'Y' as const};
const store = {address: 'Store 3', deliAreaId: 3, deliAreaName: 'East', isDefault: 'Y'};

test.each<[string, Partial<Customer>, AddressRow | undefined, OrderFormValues]>([
  [
    'to the address marked for deliveries',
    {contacts: [{...contact, address: 'Desk 2'}]},
    store,
    {addressValue: {...store, estId: 9}, deliverAreaId: 3, phone: '139'},
  ],
  [
    'to the main contact, in an area that is known',
    {contacts: [{...contact, address: 'Desk 2', deliAreaId: 2}]},
    undefined,
    {addressValue: {estId: 9, address: 'Desk 2'}, deliverAreaId: 1},
  ],
  [
    'to the customer, who has no contacts',
    {linkman: 'Wu', linkmanPhone: '137'},
    undefined,
    {contact: {estId: 9, contactName: 'Wu'}, phone: '137', addressValue: {estId: 9, address: 'Home 1'}},
  ],
])('a new order goes %s', (_, customer, defaultAddress, expected) => {
  expect(getCustomerTerms({id: 9, ...home, ...customer}, defaultAddress)).toMatchObject(expected);
});

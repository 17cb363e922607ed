import {TLLoginDataService} from '@/core/state/TLLoginDataService';
import {sampleCompany} from '../../../../tests/company';
import {logIn} from '../../../../tests/logIn';
import type {Picker} from '../Picker';
import {BankAccountPicker} from './tallySetPickers';
import {DeliverAreaPicker} from './orderPickers';
import {DepartmentPicker} from './departmentPickers';
import {MyWorkCenterPicker} from './workCenterPickers';
import {ProductPicker} from './ProductPicker';
import {CollectionPaymentAccountPicker} from './settingPickers';
import {UnitPicker} from './itemPickers';

const company = sampleCompany();
beforeEach(() => logIn(company()));

const firstPage = {pageNum: 1, pageSize: 3};

test.each<[string, () => Picker, object, boolean]>([
  ['a short list whole', () => new UnitPicker(), {label: 'pc', value: 'pc'}, false],
  ['a long list in pages', () => new DeliverAreaPicker(), {label: 'Pudong', value: 1}, true],
  [
    'the accounts of one tally set',
    () => new BankAccountPicker(2),
    {label: '建设银行(华彩标识苏州分公司)', value: 2},
    false,
  ],
  [
    'the options of a setting',
    () => new CollectionPaymentAccountPicker(),
    {label: '工商银行(华彩标识有限公司)', value: 1},
    true,
  ],
])('gives %s', async (_, create, first, hasNextPage) => {
  expect(await create().getValues(firstPage)).toMatchObject({data: {0: first}, hasNextPage});
});

test('a department stands under its parent and is chosen without its indent', async () => {
  const {data} = await new DepartmentPicker().getValues();
  const place = data.findIndex(({label}) => label === 'Sales');
  expect(data[place + 1]).toMatchObject({
    label: 'Key Accounts',
    labelWithPrefix: '   |__Key Accounts',
    value: 3,
  });
});

test('products tell their stock only where a storehouse is asked for', async () => {
  const amounts = async (params: object) => {
    const {data} = await new ProductPicker().getValues({...firstPage, ...params});
    return data.map(({extra}) => typeof extra?.amount);
  };
  expect(await amounts({})).toEqual(['undefined', 'undefined', 'undefined']);
  expect(await amounts({storehouseId: 1})).toEqual(['number', 'number', 'number']);
});

test("one's own work centres are searched on the phone; without any the user learns why", async () => {
  const picker = new MyWorkCenterPicker();
  expect((await picker.getValues({searchKey: 'Engrav'})).data).toEqual([{label: 'Engraving', value: 2}]);
  TLLoginDataService.loginData!.permission.workCenters = [];
  await expect(picker.getValues()).rejects.toThrow('work center');
});

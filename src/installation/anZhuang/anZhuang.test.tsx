import {screen, userEvent} from '@testing-library/react-native';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import type {Privilege} from '@/core/state/LoginData';
import {OperationService} from '@/core/state/OperationService';
import {SystemConfigService} from '@/core/state/SystemConfigService';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {FormView} from '@/forms/FormView';
import {formRoutes} from '@/forms/routes';
import {FormFieldStaffer} from '@/forms/staffers/FormFieldStaffer';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {AnZhuangDanForm} from './AnZhuangDanForm';
import {
  anZhuangDanFormValuesToSaveOrUpdateModel,
  anZhuangDanModelToFormValuesModel,
  yeWuDanModelToAnZhuangDanFormValuesModel,
  type InstallationFormValues,
} from './anZhuangDanValues';
import type {LimitedValues} from './AnZhuangFormLimited';
import {AnZhuangDetail} from './AnZhuangDetail';
import {CreateAnZhuangDanScreen} from './CreateAnZhuangDan';
import {EditAnZhuangDanLimited} from './editAnZhuangDan';
import type {InstallationOrder} from './InstallationOrder';

const SAVE = ServerEndpoints.saveOrUpdateAnZhuang;
const company = sampleCompany();

const order: InstallationOrder & {documentKey: string} = {
  documentKey: '7_AZGL',
  id: 7,
  billCode: 'AZ7',
  customerName: 'Harbour Hotel',
  phone: '0755-8123 4567',
  billDate: '2026-12-01 09:00',
  planStar: '2026-12-03 09:00',
  planDate: '2026-12-03 17:00',
  setupIdStr: ';12:0.6;15:0.4;',
  setupNameStr: 'Ann Li 0.6;Wang 0.4',
  examImgSmall: '/small.jpg',
  needWeld: 'Y',
  needStee: 'Y',
  tallySetId: 1,
  tallySetName: 'Main',
  items: [
    {id: 1, businessBillItemId: 41, currentSetupQuantity: 2, unitPrice: 15.5},
    {id: 2, businessBillItemId: 42, currentSetupQuantity: 1, unitPrice: 40, remark: 'left door'},
    {id: 3, businessBillItemId: 43, currentSetupQuantity: 5, unitPrice: 9},
  ],
};

test('an edit keeps what it does not change, and leaves out the items that are switched off', () => {
  const values = anZhuangDanModelToFormValuesModel(order);
  const form = new FormState(new AnZhuangDanForm(values));
  form.change(
    'items',
    values.items?.map((item) => ({...item, enabled: item.id !== 3})),
  );
  const body = anZhuangDanFormValuesToSaveOrUpdateModel(form.submit() as InstallationFormValues);
  expect(body).toMatchObject({
    id: 7,
    billCode: 'AZ7',
    operType: 'EDIT',
    phone: '0755-8123 4567',
    setupIdStr: ';12:0.6;15:0.4;',
    setupNameStr: 'Ann Li 0.6;Wang 0.4',
    managerId: 0,
    needCar: 'N',
    needWeld: 'Y',
    needStee: 'Y',
    examImg: '',
    examImgSmall: '/small.jpg',
    cost: 71,
  });
  expect(body.items).toEqual([
    {businessBillItemId: 41, currentSetupQuantity: 2, price: 15.5, cost: 31, remark: ''},
    {businessBillItemId: 42, currentSetupQuantity: 1, price: 40, cost: 40, remark: 'left door'},
  ]);
});

test.each([
  ['3 times 4.1', [[3, 4.1]], 12.3],
  [
    '0.1 and 0.2',
    [
      [1, 0.1],
      [1, 0.2],
    ],
    0.3,
  ],
  ['all decimals of a product', [[1.2345, 1.11]], 1.370295],
])('the cost of an installation is as on paper: %s', (_, lines, cost) => {
  const items = lines.map(([currentSetupQuantity, unitPrice], id) => ({id, currentSetupQuantity, unitPrice}));
  const values = anZhuangDanModelToFormValuesModel({...order, items});
  expect(anZhuangDanFormValuesToSaveOrUpdateModel(values).cost).toBe(cost);
});

test('an order that installs nothing is not sent', () => {
  const items = anZhuangDanModelToFormValuesModel(order).items?.map((item) => ({...item, enabled: false}));
  const form = new FormState(new AnZhuangDanForm({...anZhuangDanModelToFormValuesModel(order), items}));
  expect(form.submit()).toBeUndefined();
  expect(form.toldError('items')).toBe('Installation Details is required!');
});

test.each([
  ['anybody', 'BUSI', [], true],
  ['those who may not know what installing costs', undefined, ['NO_SETU_COST'], false],
  ['those who may not know selling prices, where it is sold at such', 'BUSI', ['NO_BUSI_COST'], false],
  ['them, where installing has a price of its own', undefined, ['NO_BUSI_COST'], true],
])('the price of an item and %s', async (_, setuBillCost, rights, isShown) => {
  SystemConfigService.data = {setuBillCost};
  OperationService.load(
    rights.map((code) => ({code}) as Privilege),
    false,
  );
  const save = jest.fn<void, [InstallationFormValues]>();
  const items = [{id: 1, projectName: 'Letters', currentSetupQuantity: 2, unitPrice: 15.5}];
  const form = new AnZhuangDanForm(anZhuangDanModelToFormValuesModel({...order, items}));
  renderScreen(<FormView form={form} onSubmitFormValues={save} />, formRoutes);
  expect(screen.queryAllByText(/15\.5/)).toHaveLength(isShown ? 1 : 0);
  await press('button', 'Letters');
  await userEvent.type(await screen.findByLabelText(/^This Installation/), '0');
  expect(screen.queryAllByDisplayValue('15.5')).toHaveLength(isShown ? 1 : 0);
  await press('button', 'Submit');
  await press('button', 'Submit');
  expect(anZhuangDanFormValuesToSaveOrUpdateModel(save.mock.lastCall![0])).toMatchObject({cost: 310});
});

test.each([
  ['planStar', '2026-12-05 08:00', ['2026-12-05 08:00', '2026-12-05 08:00']],
  ['planDate', '2026-12-02 18:00', ['2026-12-02 18:00', '2026-12-02 18:00']],
  ['planDate', '2026-12-04 18:00', ['2026-12-03 09:00', '2026-12-04 18:00']],
])('the plan stays in order when %s becomes %s', (field, time, expected) => {
  const form = new FormState(new AnZhuangDanForm(anZhuangDanModelToFormValuesModel(order)));
  form.change(field, time);
  const {planStar, planDate} = form.read().context.formValues;
  expect([planStar, planDate]).toEqual(expected);
});

test('a new installation has what is left to install, at the price of the order where the company wants it so', () => {
  const item = {isSetup: 'Y', makeTypeName: 'Letters', amount: 5, setuAmount: 2, unitPrice: 30} as const;
  const sold = {
    id: 4,
    billCode: 'YW4',
    items: [
      {...item, id: 41},
      {...item, id: 42, setuAmount: 5},
      {...item, id: 43, setuAmount: undefined},
      {...item, id: 45, setuAmount: null},
      {...item, id: 44, isSetup: 'N'},
    ],
  } satisfies BusinessOrder;
  const readItems = (setuBillCost?: string) => {
    SystemConfigService.data = {setuBillCost};
    return yeWuDanModelToAnZhuangDanFormValuesModel(sold).items?.map((one) => [
      one.businessBillItemId,
      one.currentSetupQuantity,
      one.unitPrice,
    ]);
  };
  expect(readItems('BUSI')).toEqual([
    [41, '3', '30'],
    [45, '5', '30'],
  ]);
  expect(readItems()?.[0]).toEqual([41, '3', '']);
});

test('the limited edit sends the plan alone, with cleared values as empty ones', () => {
  const editor = new EditAnZhuangDanLimited();
  const stored = {...order, cost: 0, managerId: 5, managerName: 'Lin', remark: 'call first'};
  const form = new FormState(editor.getForm(editor.getFormInitialData(stored)));
  const manager = form.read().fields.find((field) => field instanceof FormFieldStaffer);
  form.change(manager!.fieldName, undefined);
  form.change('remark', '');
  expect(editor.getDocumentDataToSave(form.submit() as LimitedValues, stored)).toEqual({
    id: 7,
    planStar: order.planStar,
    planDate: order.planDate,
    setupIdStr: order.setupIdStr,
    setupNameStr: order.setupNameStr,
    managerId: 0,
    managerName: '',
    cost: 0,
    remark: '',
  });
});

describe('the detail', () => {
  const rows = (record: Partial<InstallationOrder>) =>
    new AnZhuangDetail()
      .documentToGenericDetail({...order, cost: 71, ...record})
      .sections.flatMap(({data}) => data.map((row) => ('title' in row ? row.title : row.type)));

  test('says what it costs to those who may know', () => {
    OperationService.load([], false);
    expect(rows({})).toContain('Project Amount：');
    OperationService.load([{code: 'NO_SETU_COST', enabled: 'Y'} as Privilege], false);
    expect(rows({})).not.toContain('Project Amount：');
  });

  test('says who has completed it once all of it is', () => {
    const completed = {compName: 'Wang', compTime: '2026-12-03 17:00'};
    expect(rows({...completed, comp: 'P'})).not.toContain('Completion Time：');
    expect(rows({...completed, comp: 'Y'})).toContain('Completion Time：');
  });
});

test('a new installation of an order is saved once, examined, and shown', async () => {
  await logIn(company());
  renderScreen(<CreateAnZhuangDanScreen route={{params: {}}} />, [...documentRoutes, ...formRoutes]);
  await press('button', 'YW');
  await press('button', 'Save');
  expect(await screen.findByText('Examined')).toBeVisible();
  const [save, ...more] = company().requests(SAVE);
  expect(more).toEqual([]);
  expect(save?.body).toMatchObject({operType: 'NEW', businessBillId: expect.any(Number)});
});

const lost = {path: SAVE, drop: true, times: 1};
const noList = {path: ServerEndpoints.AnZhuangDanList, drop: true, times: 1};

test.each([
  ['counts where the list shows it', {...lost, isCarriedOut: true}, [], 1],
  ['counts as soon as the list can be read', {...lost, isCarriedOut: true, next: noList}, ['OK', 'Save'], 1],
  ['is sent again where the list shows nothing of it', lost, ['OK', 'Save'], 2],
])('a new installation whose answer was lost %s', async (_, fault, presses, sent) => {
  await logIn(company());
  renderScreen(<CreateAnZhuangDanScreen route={{params: {}}} />, [...documentRoutes, ...formRoutes]);
  await press('button', 'YW');
  await screen.findByRole('button', {name: 'Save'});
  company().addFault(fault);
  for (const name of ['Save', ...presses]) await press('button', name);
  expect(await screen.findByText(/^(Saved|Examined)/)).toBeVisible();
  expect(company().requests(SAVE)).toHaveLength(sent);
});

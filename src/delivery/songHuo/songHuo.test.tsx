import {screen, waitFor} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {OperationService} from '@/core/state/OperationService';
import {documentRoutes} from '@/documents/routes';
import {FormState} from '@/forms/FormState';
import {formRoutes} from '@/forms/routes';
import type {BusinessOrder} from '@/orders/yeWu/BusinessOrder';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {CreateSongHuoDanScreen} from './CreateSongHuoDan';
import {EditSongHuoDanLimited} from './editSongHuoDan';
import {SongHuoDanForm} from './SongHuoDanForm';
import type {SongHuoDanModel} from './SongHuoDanModel';
import {
  songHuoDanFormValuesToSaveOrUpdateModel,
  songHuoDanModelToFormValuesModel,
  yeWuDanModelToSongHuoDanFormValuesModel,
  type SongHuoDanFormValuesModel,
} from './songHuoDanValues';
import {SongHuoDetail} from './SongHuoDetail';

const company = sampleCompany();

const delivery: SongHuoDanModel & {documentKey: string} = {
  id: 7,
  billCode: 'SH7',
  documentKey: '7_WHGL',
  businessBillId: 3,
  customerId: 12,
  customerName: 'Lin Signs',
  deliverDate: '2026-12-01',
  phone: '0755-8123',
  address: 'Harbour Road 1',
  lat: 22.5,
  lng: 114,
  deliverAreaId: 6,
  deliverAreaName: 'North',
  tallySetId: 1,
  tallySetName: 'Main',
  examined: 'N',
  signed: 'N',
  items: [
    {businessBillItemId: 31, orderQuantity: 5, currentDeliveryQuantity: 2},
    {businessBillItemId: 32, orderQuantity: 4, currentDeliveryQuantity: 4},
  ],
};

const order: BusinessOrder = {id: 3, billCode: 'YW3', customerId: 12};

test.each([
  ['takes the rest of a part, rounded', {amount: 5, deliAmount: 2.333, isDeli: 'Y'}, ['2.67']],
  ['leaves out what is delivered', {amount: 5, deliAmount: 5, isDeli: 'Y'}, []],
  ['leaves out what was delivered twice', {amount: 5, deliAmount: 6, isDeli: 'Y'}, []],
  ['leaves out what nobody delivers', {amount: 5, isDeli: 'N'}, []],
  ['leaves out an item without a quantity', {deliAmount: 0, isDeli: 'Y'}, []],
] as const)('a new delivery %s', (_, item, quantities) => {
  const {items} = yeWuDanModelToSongHuoDanFormValuesModel({...order, items: [{id: 31, ...item}]});
  expect(items?.map(({currentDeliveryQuantity}) => currentDeliveryQuantity)).toEqual(quantities);
});

describe('an edit', () => {
  const submit = (change: (form: FormState) => void) => {
    const form = new FormState(new SongHuoDanForm(songHuoDanModelToFormValuesModel(delivery)));
    change(form);
    const values = form.submit();
    return values && songHuoDanFormValuesToSaveOrUpdateModel(values as SongHuoDanFormValuesModel);
  };
  const switchOff = (form: FormState, ...ids: number[]) => {
    const items = form.read().context.formValues.items as SongHuoDanFormValuesModel['items'];
    form.change(
      'items',
      items?.map((item) => ({...item, enabled: !ids.includes(item.businessBillItemId)})),
    );
  };

  test('sends what the form holds, without the items that stay behind', () => {
    expect(submit((form) => switchOff(form, 31))).toMatchObject({
      id: 7,
      operType: 'EDIT',
      businessBillId: 3,
      phone: '0755-8123',
      address: 'Harbour Road 1',
      lat: 22.5,
      sendId: 0,
      items: [{businessBillItemId: 32, currentDeliveryQuantity: 4, amount: 4}],
    });
  });

  test('needs an item to deliver', () => {
    expect(submit((form) => switchOff(form, 31, 32))).toBeUndefined();
  });

  test.each([
    ['a logistics company is named after its area', {deliType: 'LOGI'}, {deliComp: 'Express', sendId: 0}],
    ['an area has its driver', {deliType: 'SELF', sendId: 5, sendName: 'Wu'}, {deliComp: '', sendId: 5}],
  ])('%s', (_, extra, expected) => {
    const area = {label: 'Express', value: 9, extra: {id: 9, areaName: 'Express', ...extra}};
    expect(submit((form) => form.change('deliverArea', [area]))).toMatchObject({
      deliverAreaId: 9,
      ...expected,
    });
  });
});

describe('of an examined delivery', () => {
  const editor = new EditSongHuoDanLimited();
  const edit = (stored: Partial<SongHuoDanModel>, changes: object = {}) => {
    const document = {...delivery, ...stored};
    const form = new FormState(editor.getForm(editor.getFormInitialData(document)));
    for (const [field, value] of Object.entries(changes)) form.change(field, value);
    return editor.getDocumentDataToSave(form.submit() as SongHuoDanFormValuesModel, document);
  };

  test.each([
    ['an emptied number is sent empty', {deliCode: 'SF1'}, {deliCode: ''}, {deliCode: ''}],
    ['one that was never there is not sent', {}, {}, {deliCode: undefined, remark: undefined}],
    ['the area names the logistics company', {deliType: 'LOGI' as const}, {}, {deliComp: 'North'}],
    ['the date stays while it is on its way', {deliveryStatus: 'DOING'}, {}, {deliverDate: '2026-12-01'}],
    [
      'a later day can be set once it has come back',
      {deliveryStatus: 'BACK'},
      {deliverDate: '2026-12-05'},
      {deliverDate: '2026-12-05'},
    ],
  ])('%s', (_, stored, changes, expected) => {
    const data = edit(stored, changes);
    expect(data).toMatchObject({id: 7, accessories: []});
    for (const [field, value] of Object.entries(expected)) expect(data).toHaveProperty(field, value);
  });
});

test.each([
  ['with a handwritten signature', {signHand: '/hand.png'}, ['Signing Time：']],
  ['not without one', {}, []],
])('the detail tells when it was signed: %s', (_, signature, titles) => {
  OperationService.load([], true);
  const record = {...delivery, signTime: '2026-12-01 14:07:33', ...signature};
  const rows = new SongHuoDetail().documentToGenericDetail(record).sections.flatMap(({data}) => data);
  const shown = rows.flatMap((row) => (row.type === 'TitleDesc' ? [row.title] : []));
  expect(shown.filter((title) => title.startsWith('Signing'))).toEqual(titles);
});

const SAVE = ServerEndpoints.saveOrUpdateSongHuo;
const lost = {path: SAVE, isCarriedOut: true, drop: true};
const noList = {path: ServerEndpoints.SongHuoDanList, drop: true, times: 1};

test.each([
  ['is found', lost, []],
  ['is found once there is a connection', {...lost, next: noList}, ['OK', 'Save']],
])('a new delivery whose answer was lost %s, and examined like any other', async (_, fault, presses) => {
  await logIn(company());
  renderScreen(<CreateSongHuoDanScreen route={{params: {}}} />, [...documentRoutes, ...formRoutes]);
  await press('button', 'YW');
  await screen.findByRole('button', {name: 'Save'});
  company().addFault(fault);
  for (const name of ['Save', ...presses]) await press('button', name);
  expect(await screen.findByText('Examined')).toBeVisible();
  expect(company().requests(SAVE)).toHaveLength(1);
});

test.each([
  ['from the order', [true, true]],
  ['by choosing the order in the list', [true, false]],
  ['as the first time, from the "+" of a list', [false, false]],
])(
  'who goes back while one is saved, and begins it again %s, does not deliver the same twice',
  async (_, from) => {
    await logIn(company());
    const {rows} = await createHTTPTask<{rows: BusinessOrder[]}>(ServerEndpoints.yeWuDanListXZSWD).promise;
    const order = rows[0]!;
    const bindedBusinessBill = {...order, documentKey: `${order.id}_YWGL`};
    const show = async (isFromOrder?: boolean) => {
      const params = isFromOrder ? {bindedBusinessBill} : {};
      renderScreen(<CreateSongHuoDanScreen route={{params}} />, [...documentRoutes, ...formRoutes]);
      if (!isFromOrder) await press('button', order.billCode);
    };
    await show(from[0]);
    const answer = company().hold({path: SAVE});
    await press('button', 'Save');
    await waitFor(() => expect(company().requests(SAVE)).toHaveLength(1));
    screen.unmount();
    await show(from[1]);
    setTimeout(answer, 300); // a look at the order would come before it
    expect(await screen.findByText(/has no items for delivery/)).toBeVisible();
  },
);

import {screen, waitFor} from '@testing-library/react-native';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {NotificationService} from '@/core/notifications/NotificationService';
import {OperationService} from '@/core/state/OperationService';
import {CreateDocumentScreenView} from '@/documents/creation/CreateDocumentScreenView';
import {FormState} from '@/forms/FormState';
import type {LingLiaoDanModel} from '@/output/lingLiao/LingLiaoDanModel';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {press, renderScreen} from '../../../tests/renderScreen';
import {ChuKuDanForm} from './ChuKuDanForm';
import {
  chuKuDanFormValuesToSaveOrUpdateModel,
  chuKuDanModelToFormValuesModel,
  type StockOutFormValues,
} from './chuKuDanValues';
import {ChuKuDetail} from './ChuKuDetail';
import {CreateChuKuDanCJLLCK} from './CreateChuKuDanCJLLCK';
import type {StockOutBill} from './StockOutBill';

const SAVE = '/v1/api/out/bill/saveOrUpdate';
const EXAMINE = '/v1/api/out/bill/to/examine';
const LIST = '/v1/api/out/bill/list/page';
const REQUISITION = '/v1/api/getstuff/bill';

const company = sampleCompany();

const bill: StockOutBill = {
  id: 7,
  billCode: 'CK7',
  outDate: '2026-12-01',
  examined: 'N',
  storehouseId: 3,
  stoName: 'Main',
  requirerType: 'WORK_CENTER',
  requirerId: 2,
  managerId: 5,
  managerName: 'Lin',
  departmentId: 1,
  departmentName: 'Stock',
  tallySetId: 1,
  tallySetName: 'Huacai',
  gsId: 40,
  gsCode: 'LL40',
  cost: 9,
  items: [{id: 1, productId: 5, productName: 'Acrylic', amount: 2, unitPrice: 4.5, cost: 9, gsItemId: 4001}],
};

describe('an edit', () => {
  const edit = (change: (state: FormState) => void = () => {}, stored = bill) => {
    const state = new FormState(new ChuKuDanForm(chuKuDanModelToFormValuesModel(stored)));
    change(state);
    return state.submit() as StockOutFormValues;
  };

  test('keeps the party without a name, the requisition and its lines', () => {
    expect(chuKuDanFormValuesToSaveOrUpdateModel(edit())).toMatchObject({
      id: 7,
      operType: 'EDIT',
      storehouseId: 3,
      requirerType: 'WORK_CENTER',
      requirerId: 2,
      cost: 0,
      gsId: 40,
      gsCode: 'LL40',
      items: [{productId: 5, amount: 2, cost: 9, gsItemId: 4001}],
    });
  });

  test('says that the party was cleared, but clears none that never showed', () => {
    const cleared = edit((state) => state.change('requirerValue', undefined));
    expect(chuKuDanFormValuesToSaveOrUpdateModel(cleared)).toMatchObject({requirerType: '', requirerId: 0});
    const untouched = edit(undefined, {...bill, requirerType: 'NOT_STO', requirerId: 0});
    expect(chuKuDanFormValuesToSaveOrUpdateModel(untouched)).not.toHaveProperty('requirerType');
  });

  test.each([
    ['another storehouse', [{label: 'Suzhou', value: 4}], 4],
    ['no storehouse', undefined, undefined],
  ])('to %s keeps the lines, and offers new ones from there', (_, storehouse, expected) => {
    const state = new FormState(new ChuKuDanForm(chuKuDanModelToFormValuesModel(bill)));
    state.change('_storehouse', storehouse);
    expect(state.read().context.formValues.itemsValue).toMatchObject({
      initialStorehouseId: expected,
      items: [{productId: 5}],
    });
  });
});

test('the detail tells what the materials cost once the bill is examined, and the kind of a nameless party', () => {
  OperationService.load([], true);
  const textOf = (changes: Partial<StockOutBill>) =>
    JSON.stringify(
      new ChuKuDetail().documentToGenericDetail({...bill, ...changes, documentKey: ''}).sections,
    );
  expect(textOf({})).not.toContain('¥');
  expect(textOf({examined: 'Y'})).toContain('Total：¥9');
  expect(textOf({requirerType: 'NOT_STO'})).toContain('"Warehouse"');
  expect(textOf({requirerType: 'ROBOT'})).toContain('"ROBOT"');
});

describe('from a requisition', () => {
  /** 10 and 5 of one material, and another one that has been issued. */
  const items = [
    {productId: 10, amount: 10, amountOut: 0},
    {productId: 10, amount: 5.3, amountOut: 5.2},
    {productId: 11, amount: 3, amountOut: 3},
  ];

  async function open() {
    await logIn(company());
    const body = {operType: 'NEW', items, storehouseId: 2, tallySetId: 2};
    const {id, billCode} = await createHTTPTask<LingLiaoDanModel>(`${REQUISITION}/saveOrUpdate`, body)
      .promise;
    const row = {id, billCode, getStuffDate: '2026-12-01', documentKey: `${id}_LLGL_CJLLCK`};
    const onClose = jest.fn();
    const creater = () => new CreateChuKuDanCJLLCK(row);
    const show = () =>
      renderScreen(<CreateDocumentScreenView creater={creater()} onRequestClose={onClose} />);
    return {id, onClose, show};
  }

  test('each line is issued by itself, and the requisition is shown anew', async () => {
    const announce = jest.spyOn(NotificationService, 'send');
    const {id, onClose, show} = await open();
    show();
    expect(await screen.findByRole('button', {name: 'Save'})).toBeVisible();
    expect(screen.queryByRole('button', {name: /^(Manual Add|Clear .*Acrylic)/})).toBeNull();
    expect(company().requests(ServerEndpoints.TarselSettingListPage)).toEqual([]); // it names storehouse and tally set
    await press('button', 'Save');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(
      company()
        .requests(SAVE)
        .map(({body}) => body),
    ).toEqual([
      expect.objectContaining({
        gsId: id,
        storehouseId: 2,
        tallySetId: 2,
        generateRule: 'AUTO',
        items: [
          expect.objectContaining({productId: 10, amount: 10, gsItemId: id * 100 + 1}),
          expect.objectContaining({productId: 10, amount: 0.1, gsItemId: id * 100 + 2}),
        ],
      }),
    ]);
    const updated = {documentKey: `${id}_LLGL_CJLLCK`, outed: 'A'};
    await waitFor(() =>
      expect(announce).toHaveBeenCalledWith(
        expect.objectContaining({updatedDocument: expect.objectContaining(updated)}),
      ),
    );

    show();
    expect(await screen.findByText('Nothing left to stock out for this requisition')).toBeVisible();
  });

  test('who goes back while it is saved, and begins again, does not issue the same once more', async () => {
    const {show} = await open();
    show();
    const answer = company().hold({path: SAVE});
    await press('button', 'Save');
    await waitFor(() => expect(company().requests(SAVE)).toHaveLength(1));
    screen.unmount();
    const asked = company().requests(LIST).length;
    show();
    await waitFor(() => expect(company().requests(LIST).length).toBeGreaterThan(asked));
    answer();
    expect(await screen.findByText('Nothing left to stock out for this requisition')).toBeVisible();
  });

  test('a stock-out that could not be examined is shown, and the requisition anew once it is', async () => {
    const {id, onClose, show} = await open();
    show();
    company().addFault({path: EXAMINE, envelope: {code: 500, msg: 'It is being counted'}, times: 1});
    await press('button', 'Save');
    await press('button', 'OK');
    expect(await screen.findByText('Not Examined')).toBeVisible();
    expect(onClose).not.toHaveBeenCalled();
    const readings = () => company().requests(`${REQUISITION}/detail/${id}`);
    const before = readings().length;
    await press('button', 'Examine');
    await waitFor(() => expect(readings()).toHaveLength(before + 1));
  });

  test('one whose examination was done without an answer counts as examined', async () => {
    const {onClose, show} = await open();
    show();
    company().addFault({path: EXAMINE, isCarriedOut: true, drop: true});
    await press('button', 'Save');
    await waitFor(() => expect(onClose).toHaveBeenCalled());
    expect(screen.queryByText('Examine Failed')).toBeNull();
  });
});

import {screen, userEvent, waitFor} from '@testing-library/react-native';
import type {TLImageData} from '@/core/files/TLImageData';
import {createHTTPTask} from '@/core/net/createHTTPTask';
import {ServerEndpoints} from '@/core/net/ServerEndpoints';
import {billNumber} from '@/forms/fields/billFields';
import {FormFieldTextInput} from '@/forms/fields/FormFieldTextInput';
import {Form} from '@/forms/Form';
import {FormFieldImagePicker} from '@/forms/images/FormFieldImagePicker';
import {sampleCompany} from '../../../tests/company';
import {logIn} from '../../../tests/logIn';
import {phoneUploads} from '../../../tests/phoneUploads';
import {press, renderScreen} from '../../../tests/renderScreen';
import {kinds} from '../../../tests/sampleDocuments';
import {takenPhoto} from '../../../tests/takenPhoto';
import {DocumentDetail} from '../details/DocumentDetail';
import type {DocumentRecord} from '../DocumentRecord';
import type {DocumentModule} from '../operations/examineOperations';
import {CreateDocumentScreenView} from './CreateDocumentScreenView';
import {CreateNumberedDocument} from './CreateNumberedDocument';

const {
  saveOrUpdateRuKuDan: SAVE,
  RuKuDanList: LIST,
  RuKuDanDetail: DETAIL,
  UploadFile3: UPLOAD,
} = ServerEndpoints;
const EXAMINE = '/v1/api/in/bill/to/examine';

type StockIn = {id: number; billCode?: string; remark: string; examined: string; photos?: TLImageData[]};

class StockInForm extends Form<StockIn> {
  isNumberedByHand?: boolean;
  getFields() {
    return [
      ...billNumber('Number', undefined, this.isNumberedByHand),
      new FormFieldTextInput({fieldName: 'remark', title: 'Remark'}),
      new FormFieldImagePicker({fieldName: 'photos'}),
    ];
  }
}

class StockInDetail extends DocumentDetail<StockIn> {
  override endPoint = DETAIL;
  getSections({remark, examined}: DocumentRecord<StockIn>) {
    return [{data: [{type: 'TitleDesc' as const, title: '', desc: `${remark}, examined: ${examined}`}]}];
  }
}

class CreateStockIn extends CreateNumberedDocument<StockIn> {
  documentName = '入库单';
  codeRuleKey = 'IN_BILL' as const;
  override examineModuleCode?: DocumentModule = 'RKGL';
  form = {
    endPoint: SAVE,
    getDetail: () => new StockInDetail(),
    getForm: (values?: Partial<StockIn>, isNumberedByHand?: boolean) =>
      Object.assign(new StockInForm(values), {isNumberedByHand}),
    toSaveBody: ({billCode, remark, photos = []}: StockIn) => ({
      billCode,
      remark,
      photo: photos[0]?.name,
      items: [],
      cost: 1.275,
      tallySetId: 1,
    }),
  };

  async getDefaultValues() {
    return {remark: 'Usual', photos: [takenPhoto('a.jpg')]};
  }
}

class CreateByHand extends CreateStockIn {
  override acceptsManualNumber = true;
}

class CreateFromAnother extends CreateStockIn {
  override examineModuleCode = undefined;
  override async operationAfterCreateDocument() {
    throw new Error('The quotation has gone');
  }
}

const company = sampleCompany();
phoneUploads();
const saved = () => company().requests(SAVE);
const noList = {path: LIST, drop: true, times: 1};

async function open(creater = new CreateStockIn(), privilege = 'Y') {
  company().changeAccount({userName: 'boss', privileges: {IN_EXAM: privilege}});
  await logIn(company());
  const onSuccess = jest.fn();
  renderScreen(
    <CreateDocumentScreenView creater={creater} onRequestClose={jest.fn()} onSuccess={onSuccess} />,
  );
  return onSuccess;
}

test.each([
  ['is examined at once', 'Y', 'Examine Successful'],
  ['stays as it is where the user may not examine', 'N', 'Saved, not examined yet'],
])('a new document is saved by its rule, shown, and %s', async (_, privilege, message) => {
  const onSuccess = await open(new CreateStockIn({remark: 'Given'}), privilege);
  await press('button', 'Save');
  expect(await screen.findByText(message)).toBeVisible();
  expect(await screen.findByText(`Given, examined: ${privilege}`)).toBeVisible();
  expect(saved().map(({body}) => body)).toEqual([
    expect.objectContaining({generateRule: 'AUTO', remark: 'Given', photo: 'a.jpg'}),
  ]);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('numbers typed by hand are refused in place of the form, unless it has a row for them', async () => {
  company().changeServer({codeRules: {IN_BILL: 'MANUAL'}});
  await open();
  expect(await screen.findByText(/^新增入库单功能不支持手工录入单号模式！\s.*自动生成单号$/)).toBeVisible();
  expect(screen.queryByRole('button', {name: 'Save'})).toBeNull();
  screen.unmount();
  await open(new CreateByHand());
  expect(await screen.findByRole('button', {name: 'Save'})).toBeVisible();
});

test.each([
  ['a refusal is told', {envelope: {code: 500, msg: 'The period is closed'}}, /^The period is closed$/],
  ['a request that broke off is told', {drop: true}, /^No connection[^]*no change so far/],
  ['a server that may still be at work is told', {status: 504}, /^Gateway Timeout[^]*may still be at work/],
])('%s, and what was typed can be saved again', async (_, fault, message) => {
  company().addFault({path: LIST, envelope: {code: 200, data: {rows: [{id: 1}]}}});
  await open();
  company().addFault({path: SAVE, ...fault, times: 1});
  await userEvent.type(await screen.findByLabelText('Remark'), ' things');
  await press('button', 'Save');
  expect(await screen.findByText(message)).toBeVisible();
  await press('button', 'OK');
  await press('button', 'Save');
  expect(await screen.findByText('Usual things, examined: Y')).toBeVisible();
  expect(company().requests(UPLOAD)).toHaveLength(1);
});

test.each([
  ['is found', {}, []],
  ['is found once there is a connection', {next: noList}, ['OK', 'Save']],
])('a document whose answer was lost %s, and is not saved again', async (_, more, presses) => {
  await open();
  await screen.findByRole('button', {name: 'Save'});
  company().addFault({path: SAVE, isCarriedOut: true, drop: true, ...more});
  for (const name of ['Save', ...presses]) await press('button', name);
  expect(await screen.findByText('Usual, examined: Y')).toBeVisible();
  expect(saved()).toHaveLength(1);
});

test('a document whose answer was lost is not saved a second time with what was changed since then', async () => {
  await open();
  await screen.findByRole('button', {name: 'Save'});
  company().addFault({path: SAVE, isCarriedOut: true, drop: true, next: noList});
  await press('button', 'Save');
  await press('button', 'OK');
  await userEvent.type(screen.getByLabelText('Remark'), ' things');
  await press('button', 'Save');
  expect(await screen.findByText('Saved without your last changes')).toBeVisible();
  await press('button', 'OK');
  expect(await screen.findByText('Usual, examined: N')).toBeVisible();
  expect(saved()).toHaveLength(1);
});

/** Ten of the user's documents have higher numbers than any new one. */
function numberOtherwise() {
  const {company: data} = company();
  const createrId = data.accounts.find(({userName}) => userName === 'boss')?.stafferId;
  for (let id = 1; id <= 10; id++) kinds.ruKu?.change(data, id, () => ({billCode: `Z${id}`, createrId}));
}

test.each([
  ['the line was down when the form opened', () => company().addFault(noList)],
  [
    'the line was so slow that the list would tell the new document, too',
    () => company().addFault({path: LIST, delayMs: 1000, times: 1}),
  ],
  ['documents of an earlier numbering come first', numberOtherwise],
])('a document whose answer was lost is found also where %s', async (_, prepare) => {
  prepare();
  company().addFault({path: SAVE, isCarriedOut: true, drop: true});
  await open();
  await press('button', 'Save');
  expect(await screen.findByText('Usual, examined: Y')).toBeVisible();
  expect(saved()).toHaveLength(1);
});

test('a server that is still at work when the connection breaks has time to finish', async () => {
  await logIn(company());
  const save = (body: object) => createHTTPTask(SAVE, {...body}).promise;
  await save({tallySetId: 1, items: []}); // an older one
  await open();
  const hasLooked = (times: number) =>
    waitFor(() => expect(company().requests(LIST)).toHaveLength(2 * times)); // in two orders
  await hasLooked(1);
  company().addFault({path: SAVE, drop: true, times: 1});
  company().addFault({path: LIST, times: 2}); // the first look is answered at once
  const answer = company().hold({path: LIST});
  await press('button', 'Save');
  await hasLooked(3);
  await save(saved()[1]?.body as object);
  answer();
  expect(await screen.findByText('Usual, examined: Y')).toBeVisible();
  expect(saved()).toHaveLength(3);
});

test.each([
  ['found', true, 'Usual, examined: Y'],
  ['known to be missing', false, /no change so far/],
])('a lost document that was numbered by hand is %s by its number', async (_, isCarriedOut, message) => {
  await logIn(company());
  await createHTTPTask(SAVE, {tallySetId: 1, items: []}).promise; // an older one
  company().changeServer({codeRules: {IN_BILL: 'MANUAL'}});
  company().addFault({path: SAVE, isCarriedOut, drop: true});
  await open(new CreateByHand());
  await userEvent.type(await screen.findByLabelText(/^Number/), 'A-1');
  await press('button', 'Save');
  expect(await screen.findByText(message)).toBeVisible();
  expect(company().requests(LIST).at(-1)?.body).toMatchObject({searchKey: 'A-1'});
});

test.each([
  ['leaves out and rounds some numbers', {tallySetId: null, cost: 1.29}, 'Usual, examined: Y'],
  ['tells other numbers', {tallySetId: 2}, /look into the list “入库单”/],
])('a lost document is not called missing where the list %s', async (_, row, message) => {
  await open();
  await screen.findByRole('button', {name: 'Save'});
  const {nextId} = company().company;
  const next = {path: LIST, envelope: {code: 200, data: {rows: [{id: nextId, ...row}]}}};
  company().addFault({path: SAVE, isCarriedOut: true, drop: true, next});
  await press('button', 'Save');
  expect(await screen.findByText(message)).toBeVisible();
});

test.each([
  ['refused', {code: 500, msg: 'No permission'}],
  ['empty', {code: 200, data: {rows: []}}],
])('who may not see the list that would tell reads its name, also where it comes %s', async (_, envelope) => {
  company().addFault({path: LIST, envelope});
  company().addFault({path: SAVE, drop: true});
  await open();
  await press('button', 'Save');
  expect(await screen.findByText(/look into the list “入库单”/)).toBeVisible();
});

const refusal = {envelope: {code: 500, msg: 'It is being counted'}};
const silence = {drop: true, times: 1};

test.each([
  [
    'is refused',
    CreateStockIn,
    [refusal],
    'Examine Failed',
    /^Saved, not examined yet\s+It is being counted$/,
  ],
  [
    'has no answer',
    CreateStockIn,
    [silence, silence],
    'Saved, but Examine got no answer',
    /may have done it/,
  ],
  ['fails', CreateFromAnother, [], 'Saved, but a later step failed', 'The quotation has gone'],
])('a document is shown and not saved again when what follows %s', async (_, Creater, faults, title, why) => {
  await open(Object.assign(new Creater(), {showDetailAfterCreated: false}));
  faults.forEach((fault, place) => company().addFault({path: place ? `${DETAIL}/*` : EXAMINE, ...fault}));
  await press('button', 'Save');
  expect(await screen.findByText(title)).toBeVisible();
  expect(screen.getByText(why)).toBeVisible();
  await press('button', 'Save'); // still there behind the message
  await press('button', 'OK');
  expect(await screen.findByText('Usual, examined: N')).toBeVisible();
  expect(saved()).toHaveLength(1);
});

test.each([
  ['its id alone is examined', 7, ['7']],
  ['nothing is not', undefined, []],
])('a new document of which the server tells %s', async (_, data, examined) => {
  const onSuccess = await open();
  company().addFault({path: SAVE, envelope: {code: 200, data}});
  company().addFault({path: EXAMINE, envelope: {code: 200}});
  await press('button', 'Save');
  await waitFor(() => expect(onSuccess).toHaveBeenCalled());
  expect(
    company()
      .requests(EXAMINE)
      .map(({query}) => query.billId),
  ).toEqual(examined);
});
